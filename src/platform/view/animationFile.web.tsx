import lottie, {type AnimationItem} from 'lottie-web/build/player/lottie_light';
import {type ComponentType, useEffect, useRef} from 'react';
import {View} from 'react-native';
import {useAnimatedReaction} from 'react-native-reanimated';
import type {AnimatedLottieViewProps} from './animationFile';

/** Nobody sees finer steps, and each one draws the whole picture. */
const STEPS_PER_FRAME = 4;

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

  const lastFrame = (source as {op: number}).op - 1;
  useAnimatedReaction(
    () => Math.round(progress.value * lastFrame * STEPS_PER_FRAME) / STEPS_PER_FRAME,
    (frame, before) => {
      if (frame !== before) player.current?.goToAndStop(frame, true);
    },
  );

  return <View ref={container} style={style} />;
};
