import {type ReactNode, useEffect} from 'react';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {withLiteObserverAndTheme} from '../theme/observers';
import {ERROR_SHAKE_ANIMATION_DIMENSION, ERROR_SHAKE_ANIMATION_DURATION} from './durations';

const LEGS = 4;

type Props = {
  /** Turning true starts one shake. */
  watched: boolean;
  /** Called when the shake has ended, to reset the flag. */
  updateWatched: () => void;
  children?: ReactNode;
};

export const ErrorShakeView = withLiteObserverAndTheme<Props>(function ErrorShakeView({watched, updateWatched, children}) {
  const offset = useSharedValue(0);
  // Only the flag starts a shake, not another handler.
  useEffect(() => {
    if (!watched) return;
    const leg = withTiming(ERROR_SHAKE_ANIMATION_DIMENSION, {duration: ERROR_SHAKE_ANIMATION_DURATION, easing: Easing.linear});
    offset.value = withRepeat(leg, LEGS, true, isFinished => {
      if (isFinished) scheduleOnRN(updateWatched);
    });
  }, [watched]);
  const shift = useAnimatedStyle(() => ({transform: [{translateX: offset.value}]}));
  return <Animated.View style={shift}>{children}</Animated.View>;
});
