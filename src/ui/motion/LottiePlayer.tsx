import {useEffect} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {cancelAnimation, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {AnimatedLottieView} from '../../platform/view/animationFile';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  animationSource: object;
  /** Milliseconds from the first to the last frame. */
  animationDuration: number;
  looped: boolean;
  /** Whether its layers catch every touch. */
  isBlocker: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  animationStyle?: StyleProp<ViewStyle>;
  animationSizeStyle?: StyleProp<ViewStyle>;
};

export const LottiePlayer = withLiteObserverAndTheme<Props>(function LottiePlayer({
  animationSource,
  animationDuration,
  looped,
  isBlocker,
  containerStyle,
  animationStyle,
  animationSizeStyle,
}) {
  const progress = useSharedValue(0);
  // One animation from mount to unmount.
  useEffect(() => {
    const run = withTiming(1, {duration: animationDuration});
    progress.value = looped ? withRepeat(run, -1, false) : run;
    return () => cancelAnimation(progress);
  }, []);
  const pointerEvents = isBlocker ? 'auto' : 'none';
  return (
    <View style={[containerStyle, {pointerEvents}]}>
      <View style={[animationStyle, {pointerEvents}]}>
        <AnimatedLottieView source={animationSource} progress={progress} style={animationSizeStyle} />
      </View>
    </View>
  );
});
