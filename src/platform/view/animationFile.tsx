import LottieView, {type LottieViewProps} from 'lottie-react-native';
import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {type SharedValue, useAnimatedProps} from 'react-native-reanimated';

export type AnimatedLottieViewProps = {
  /** The animation file, as `require` gives it. */
  source: object;
  /** 0 is the first frame, 1 the last. */
  progress: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
};

const AnimatedView = Animated.createAnimatedComponent(LottieView);

/** An animation file whose frame follows an animated value. */
export const AnimatedLottieView: ComponentType<AnimatedLottieViewProps> = ({source, progress, style}) => {
  const animatedProps = useAnimatedProps(() => ({progress: progress.value}));
  return <AnimatedView source={source as LottieViewProps['source']} animatedProps={animatedProps} style={style} />;
};
