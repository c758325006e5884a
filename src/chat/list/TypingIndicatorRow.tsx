import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getCorners, getEdge} from '../message/bubbleStyles';

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'}});

const Dot = withLiteObserverAndTheme<{wait: number}>(function Dot({theme, wait}) {
  const {unitX, newHvColors} = theme;
  const opacity = useSharedValue(1);
  useEffect(() => {
    const pulse = withSequence(withTiming(0.5, {duration: 500}), withTiming(1, {duration: 300}));
    opacity.value = withDelay(wait, withRepeat(pulse, -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity, wait]);
  const pulsing = useAnimatedStyle(() => ({opacity: opacity.value}));
  const dot = {width: 2.7 * unitX, height: 2.7 * unitX, borderRadius: 2.7 * unitX, marginHorizontal: unitX};
  return <Animated.View style={[dot, {backgroundColor: newHvColors.PURPLE}, pulsing]} />;
});

export const TypingDots = () => (
  <View style={styles.row}>
    <Dot wait={0} />
    <Dot wait={500} />
    <Dot wait={1000} />
  </View>
);

const TypingBubble = withLiteObserverAndTheme(function TypingBubble({theme}) {
  const {childX, childY, newHvColors} = theme;
  const bubble = {...getCorners('received', BUBBLE_RADIUS * childX), borderTopLeftRadius: 5 * childX, borderTopRightRadius: 5 * childX};
  return (
    <View
      testID="typing"
      style={{
        alignSelf: getEdge('received') === 'left' ? 'flex-start' : 'flex-end',
        width: 20 * childX,
        height: 10 * childY,
        justifyContent: 'center',
        marginHorizontal: 4.4 * childX,
        marginBottom: 4.4 * childY,
        backgroundColor: newHvColors.LIGHT_PURPLE,
        ...bubble,
      }}
    >
      <TypingDots />
    </View>
  );
});

/** Below the newest message. */
export const TypingIndicatorRow = ({isTyping}: {isTyping: boolean}) => (isTyping ? <TypingBubble /> : null);
