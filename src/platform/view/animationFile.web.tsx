import lottie, {type AnimationItem} from 'lottie-web/build/player/lottie_light';
import {type ComponentType, useEffect, useRef} from 'react';
import {View} from 'react-native';
import {useAnimatedReaction} from 'react-native-reanimated';
import type {AnimatedLottieViewProps} from './animationFile';

export const AnimatedLottieView: ComponentType<AnimatedLottieViewProps> = ({source, progress, style}) => {
  const container = useRef<View>(null);
  const player = useRef<AnimationItem>(null);

  useEffect(() => {
    player.current = lottie.loadAnimation({
      container: container.current as unknown as Element,
      // The player writes into the data that it is given.
      animationData: structuredClone(source),
      renderer: 'svg',
      autoplay: false,
      loop: false,
    });
    return () => player.current?.destroy();
  }, [source]);

  useAnimatedReaction(
    () => progress.value,
    value => player.current?.goToAndStop(value * (player.current.totalFrames - 1), true),
  );

  return <View ref={container} style={style} />;
};
