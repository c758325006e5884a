import {useEffect} from 'react';
import {View} from 'react-native';
import {cancelAnimation, Easing, useSharedValue, withTiming} from 'react-native-reanimated';
import splachScreenAnimation from '../../../assets/animations/splachScreenAnimation.json';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AnimatedLottieView} from '../../platform/view/animationFile';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getSplachScreenStore} from './SplachScreenStore';

export const SplashLoadingBar = withLiteObserverAndTheme(function SplashLoadingBar({theme}) {
  const {toValue, duration} = getSplachScreenStore();
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(toValue, {duration, easing: Easing.linear});
  }, [progress, toValue, duration]);
  useEffect(() => () => cancelAnimation(progress), [progress]);

  const size = {width: 56 * theme.childX, height: 3 * theme.childY};
  const isTurned = getAppLanguageStore().appDirection === 'RTL';
  return (
    <View style={[size, isTurned && {transform: [{rotate: '180deg'}]}]}>
      <AnimatedLottieView source={splachScreenAnimation} progress={progress} style={size} />
    </View>
  );
});
