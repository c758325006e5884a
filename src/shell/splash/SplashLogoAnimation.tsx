import {useEffect} from 'react';
import {View} from 'react-native';
import Animated, {cancelAnimation, type SharedValue, useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {AppTranslations} from '../../i18n/AppTranslations';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {
  circleSlidingAnimation,
  circleZoomingAnimation,
  getAnimatedCircleStyle,
  getAnimatedImageStyle,
  getAnimatedTextViewStyle,
} from './splashMotion';

type Sliding = {slide: SharedValue<number>};

const centred = {justifyContent: 'center', alignItems: 'center'} as const;

const SplashLogoCircle = withLiteObserverAndTheme<Sliding>(function SplashLogoCircle({theme, slide}) {
  const {unitY, childX, childY} = theme;
  const size = useSharedValue(200 * unitY);
  const radius = useSharedValue(0);
  useEffect(() => {
    circleZoomingAnimation(size, radius, childY);
    return () => {
      cancelAnimation(size);
      cancelAnimation(radius);
    };
  }, []);

  const circle = useAnimatedStyle(() => getAnimatedCircleStyle(slide.value, radius.value, size.value, childY));
  const rise = useAnimatedStyle(() => getAnimatedImageStyle(size.value, unitY, childY));
  return (
    <Animated.View style={[centred, {backgroundColor: theme.newHvColors.GREEN, overflow: 'hidden'}, circle]}>
      <Animated.View style={[{top: 35 * childY}, rise]}>
        <Vt7Image source={vt7Images.HalviraTall} resizeMode="contain" style={{width: 125 * childX, height: 280 * childY}} />
      </Animated.View>
    </Animated.View>
  );
});

const SplashTitle = withLiteObserverAndTheme<Sliding>(function SplashTitle({theme, slide}) {
  const {childY, newHvColors} = theme;
  const rise = useAnimatedStyle(() => getAnimatedTextViewStyle(slide.value, childY));
  return (
    <Animated.View style={[{alignItems: 'center'}, rise]}>
      <ThemedText numberOfLines={1} fontSize={11} fontFamily="BOLD" color={newHvColors.CONSTANT_WHITE} textAlign="center">
        {AppTranslations.get('APP_NAME')}
      </ThemedText>
      <ThemedText numberOfLines={1} fontSize={4.4} fontFamily="MEDIUM" color={newHvColors.CONSTANT_WHITE} textAlign="center">
        {AppTranslations.get('SPLASH_SCREEN_TEXT')}
      </ThemedText>
    </Animated.View>
  );
});

export const SplashLogoAnimation = withLiteObserverAndTheme(function SplashLogoAnimation({theme}) {
  const slide = useSharedValue(0);
  useEffect(() => {
    circleSlidingAnimation(slide, theme.childY);
    return () => cancelAnimation(slide);
  }, []);
  return (
    <View style={[centred, {width: 108 * theme.unitX, height: 192 * theme.unitY}]}>
      <SplashLogoCircle slide={slide} />
      <SplashTitle slide={slide} />
    </View>
  );
});
