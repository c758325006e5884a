import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getTapArea} from './tapArea';

type Props = {style: {width: number; height: number}; children: ReactNode};

const MOST = 5;
const DOUBLE_TAP = 2.5;

const styles = StyleSheet.create({window: {overflow: 'hidden'}});

const within = (value: number, limit: number) => {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
};

const useZoom = ({width, height}: Props['style']) => {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({scale: 1, x: 0, y: 0});

  /** The content always fills its window. */
  const moveTo = (newX: number, newY: number) => {
    'worklet';
    x.value = within(newX, ((scale.value - 1) * width) / 2);
    y.value = within(newY, ((scale.value - 1) * height) / 2);
  };
  const remember = () => {
    'worklet';
    start.value = {scale: scale.value, x: x.value, y: y.value};
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate(event => {
      scale.value = Math.min(Math.max(start.value.scale * event.scale, 1), MOST);
      moveTo(start.value.x, start.value.y);
    });
  const pan = Gesture.Pan()
    .onStart(remember)
    .onUpdate(event => moveTo(start.value.x + event.translationX, start.value.y + event.translationY));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      scale.value = withTiming(scale.value > 1 ? 1 : DOUBLE_TAP);
      x.value = withTiming(0);
      y.value = withTiming(0);
    });
  return {gesture: Gesture.Simultaneous(pinch, pan, doubleTap), scale, x, y};
};

const usePlace = (scale: SharedValue<number>, x: SharedValue<number>, y: SharedValue<number>) =>
  useAnimatedStyle(() => ({transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}]}));

/** A window onto its content: two fingers or a double tap zoom, one finger moves. It lets no touch through. */
export const ZoomableView = ({style, children}: Props) => {
  const {gesture, scale, x, y} = useZoom(style);
  const place = usePlace(scale, x, y);
  return (
    <View style={[styles.window, style]}>
      <GestureDetector gesture={gesture}>
        <View style={style} {...getTapArea()}>
          <Animated.View style={[style, place]}>{children}</Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
};
