import {type ReactNode, useEffect} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {getKeyBoardStore} from '../keyboard/KeyBoardStore';
import {withLiteObserverAndTheme} from '../theme/observers';
import {getShadowStyle} from '../theme/shadows';
import {KeyboardAvoidingWrapper} from './KeyboardAvoidingWrapper';

export type AnimationType = 'INTERPOLATE_VERTICAL' | 'SPRING' | 'OPACITY' | 'ROTATE' | 'NONE';

type Props = {
  type: AnimationType;
  /** Milliseconds of one step; the stiffness of a "SPRING". */
  duration: number;
  /** 0 runs without end. */
  iterations: number;
  /** "INTERPOLATE_VERTICAL" needs its height as a number. */
  style?: StyleProp<ViewStyle>;
  withShadow?: boolean;
  avoidKeyboard?: boolean;
  children?: ReactNode;
};

const FAINT = 0.3;
const SPRING_DAMPING = 3;

const runs: Record<AnimationType, ((duration: number) => number) | undefined> = {
  INTERPOLATE_VERTICAL: duration => withTiming(0, {duration, easing: Easing.linear}),
  SPRING: stiffness => withSpring(1, {stiffness, damping: SPRING_DAMPING, mass: 1}),
  OPACITY: duration => withSequence(withTiming(1, {duration}), withTiming(FAINT, {duration})),
  ROTATE: duration => withTiming(360, {duration, easing: Easing.linear}),
  NONE: undefined,
};

const useEntry = (type: AnimationType, motion: SharedValue<number>) =>
  useAnimatedStyle((): ViewStyle => {
    if (type === 'INTERPOLATE_VERTICAL') return {transform: [{translateY: motion.value}]};
    if (type === 'SPRING') return {transform: [{scale: motion.value}]};
    if (type === 'OPACITY') return {opacity: motion.value};
    return type === 'ROTATE' ? {transform: [{rotate: `${motion.value}deg`}]} : {};
  });

export const AnimatedBox = withLiteObserverAndTheme<Props>(function AnimatedBox({
  type,
  duration,
  iterations,
  style,
  withShadow = false,
  avoidKeyboard = false,
  children,
}) {
  const {height} = StyleSheet.flatten(style) ?? {};
  const numericHeight = typeof height === 'number' ? height : 0;
  const starts: Partial<Record<AnimationType, number>> = {INTERPOLATE_VERTICAL: numericHeight, OPACITY: FAINT};
  const motion = useSharedValue(starts[type] ?? 0);

  // One animation from mount to unmount, with the properties of the first drawing.
  useEffect(() => {
    const run = runs[type];
    if (run) motion.value = withRepeat(run(duration), iterations || -1, false);
    return () => cancelAnimation(motion);
  }, []);

  const entry = useEntry(type, motion);
  const box = <Animated.View style={[style, withShadow && getShadowStyle('HIGH'), entry]}>{children}</Animated.View>;
  if (!avoidKeyboard) return box;

  return (
    <KeyboardAvoidingWrapper userID={-1} height={numericHeight} offset={getKeyBoardStore().keyBoardExtraBottom}>
      {box}
    </KeyboardAvoidingWrapper>
  );
});
