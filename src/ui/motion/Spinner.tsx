import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {cancelAnimation, Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {Icon} from '../icons/Icon';
import {withLiteObserverAndTheme} from '../theme/observers';
import {DOWNLOADING_AJAX_SPINNER_DURATION} from './durations';

const styles = StyleSheet.create({centre: {justifyContent: 'center', alignItems: 'center'}});

/** Turns from 0 to 360 degrees again and again while it is mounted. */
export const useTurning = (duration: number) => {
  const angle = useSharedValue(0);
  useEffect(() => {
    angle.value = withRepeat(withTiming(360, {duration, easing: Easing.linear}), -1, false);
    return () => cancelAnimation(angle);
  }, [angle, duration]);
  return useAnimatedStyle(() => ({transform: [{rotate: `${angle.value}deg`}]}));
};

/** `size` counts `unitX`. */
export const Spinner = withLiteObserverAndTheme<{color: string; size: number}>(function Spinner({theme, color, size}) {
  const turning = useTurning(DOWNLOADING_AJAX_SPINNER_DURATION);
  return (
    <Animated.View style={[styles.centre, turning]}>
      <Icon name="LOADING" size={size * theme.unitX} color={color} reversed={false} />
    </Animated.View>
  );
});
