import {useEffect} from 'react';
import {View} from 'react-native';
import Animated, {cancelAnimation, Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getAppLanguageStore} from '../../i18n/LanguageModel';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getSplachScreenStore} from './SplachScreenStore';

/** The same colours by day and by night. */
const TRACK = '#F0F1F8';
const FILL = '#2CD0C6';

export const SplashLoadingBar = withLiteObserverAndTheme(function SplashLoadingBar({theme}) {
  const {toValue, duration} = getSplachScreenStore();
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(toValue, {duration, easing: Easing.linear});
  }, [progress, toValue, duration]);
  useEffect(() => () => cancelAnimation(progress), [progress]);

  const width = 56 * theme.childX;
  const height = 3 * theme.childY;
  const bar = {width, height, borderRadius: height / 2};
  const advance = useAnimatedStyle(() => ({transform: [{translateX: (progress.value - 1) * width}]}));
  const isTurned = getAppLanguageStore().appDirection === 'RTL';
  return (
    <View style={[bar, {backgroundColor: TRACK, overflow: 'hidden'}, isTurned && {transform: [{rotate: '180deg'}]}]}>
      <Animated.View style={[bar, {backgroundColor: FILL}, advance]} />
    </View>
  );
});
