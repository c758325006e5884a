import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

type Props = {
  style: {width: number; height: number};
  children: ReactNode;
  /**
   * For a view inside a list that is swiped: at its normal size one finger is left to the list.
   * Called with true when the view takes every touch over, and with false when it gives them back.
   */
  onZoom?: (isZoomed: boolean) => void;
  /** Out of sight the content goes back to its normal size. */
  isShown?: boolean;
};

const MOST = 5;
const DOUBLE_TAP = 2.5;

const styles = StyleSheet.create({window: {overflow: 'hidden'}});

const within = (value: number, limit: number) => {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
};

const useZoom = ({style: {width, height}, onZoom, isShown = true}: Props) => {
  const [isZoomed, setIsZoomed] = useState(false);
  const isPinched = useSharedValue(false);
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

  const tell = (isNow: boolean) => {
    setIsZoomed(isNow);
    onZoom?.(isNow);
  };
  useAnimatedReaction(
    () => isPinched.value || scale.value > 1,
    (isNow, wasBefore) => {
      if (wasBefore !== null && isNow !== wasBefore) scheduleOnRN(tell, isNow);
    },
  );
  useEffect(() => {
    if (isShown) return;
    scale.value = 1;
    x.value = 0;
    y.value = 0;
  }, [isShown]);

  const pinch = Gesture.Pinch()
    .onTouchesDown(event => {
      isPinched.value = event.numberOfTouches > 1;
    })
    .onFinalize(() => {
      isPinched.value = false;
    })
    .onStart(remember)
    .onUpdate(event => {
      scale.value = Math.min(Math.max(start.value.scale * event.scale, 1), MOST);
      moveTo(start.value.x, start.value.y);
    });
  const pan = Gesture.Pan()
    .enabled(isZoomed || !onZoom)
    .onStart(remember)
    .onUpdate(event => moveTo(start.value.x + event.translationX, start.value.y + event.translationY));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      scale.value = withTiming(scale.value > 1 ? 1 : DOUBLE_TAP);
      x.value = withTiming(0);
      y.value = withTiming(0);
    });
  const touchAction: 'pan-x' | 'none' = onZoom && !isZoomed ? 'pan-x' : 'none';
  return {gesture: Gesture.Simultaneous(pinch, pan, doubleTap), touchAction, scale, x, y};
};

const usePlace = (scale: SharedValue<number>, x: SharedValue<number>, y: SharedValue<number>) =>
  useAnimatedStyle(() => ({transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}]}));

/** A window onto its content: two fingers or a double tap zoom, one finger moves. */
export const ZoomableView = (props: Props) => {
  const {style, children} = props;
  const {gesture, touchAction, scale, x, y} = useZoom(props);
  const place = usePlace(scale, x, y);
  return (
    <GestureDetector gesture={gesture} touchAction={touchAction}>
      <View style={[styles.window, style]}>
        <Animated.View style={[style, place]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
};
