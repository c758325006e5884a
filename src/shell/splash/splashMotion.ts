import {Easing, interpolate, type SharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {
  SPLASH_SCREEN_BORDER_RADIUS_ANIMATION_DURATION,
  SPLASH_SCREEN_LAUNCH_DELAY,
  SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DELAY,
  SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DURATION,
  SPLASH_SCREEN_WIDTH_AND_HEIGHT_ANIMATION_DURATION,
} from '../../config/constants';

const curve = Easing.bezier(0.25, 0.1, 0.25, 1);
const ROUND = 999;

/** The square that fills the screen becomes a circle of 99 rows. */
export const circleZoomingAnimation = (size: SharedValue<number>, radius: SharedValue<number>, childY: number) => {
  const zoom = withTiming(99 * childY, {duration: SPLASH_SCREEN_WIDTH_AND_HEIGHT_ANIMATION_DURATION, easing: curve});
  size.value = withDelay(SPLASH_SCREEN_LAUNCH_DELAY, zoom);
  const rounding = withTiming(ROUND, {duration: SPLASH_SCREEN_BORDER_RADIUS_ANIMATION_DURATION});
  radius.value = withDelay(SPLASH_SCREEN_LAUNCH_DELAY, rounding);
};

/** The circle makes room for the title, which follows the same value. */
export const circleSlidingAnimation = (slide: SharedValue<number>, childY: number) => {
  const rise = withTiming(-30 * childY, {duration: SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DURATION, easing: curve});
  slide.value = withDelay(SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DELAY, rise);
};

export const getAnimatedCircleStyle = (slide: number, radius: number, size: number, childY: number) => {
  'worklet';
  return {
    width: size,
    height: size,
    borderRadius: radius,
    transform: [{translateY: slide}, {scale: interpolate(slide, [-30 * childY, 0], [0.7, 1])}],
  };
};

export const getAnimatedImageStyle = (size: number, unitY: number, childY: number) => {
  'worklet';
  return {transform: [{translateY: interpolate(size, [99 * childY, 200 * unitY], [-5 * childY, 0])}]};
};

export const getAnimatedTextViewStyle = (slide: number, childY: number) => {
  'worklet';
  return {transform: [{translateY: interpolate(slide, [-40 * childY, 0], [-68 * childY, 80 * childY])}]};
};
