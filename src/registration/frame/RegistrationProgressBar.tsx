import {useEffect} from 'react';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getSplachScreenStore} from '../../shell/splash/SplachScreenStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

const LENGTH = 99;
const SHORTEST = 2;

export const RegistrationProgressBar = withLiteObserverAndTheme(function RegistrationProgressBar({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const {presocialQuestion, presocialStates} = getPreSocialStore();
  const level = presocialQuestion?.level ?? 0;
  const count = Object.keys(presocialStates).length;
  const target = count ? (LENGTH * unitX * (level + 1)) / count : 0;
  const {showSplachScreen} = getSplachScreenStore();

  const width = useSharedValue(0);
  useEffect(() => {
    width.value = withTiming(target, {duration: 200, easing: Easing.linear});
  }, [target, showSplachScreen]);
  const shortest = SHORTEST * unitX;
  const longest = (LENGTH - 0.4) * unitX;
  const fill = useAnimatedStyle(() => ({width: Math.min(Math.max(width.value, shortest), longest)}));

  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={Math.min(level + 1, count)}
      style={{
        width: LENGTH * unitX,
        height: 2.2 * unitY,
        paddingHorizontal: 0.2 * unitX,
        borderRadius: 7 * childX,
        justifyContent: 'flex-end',
        backgroundColor: newHvColors.LIGHT_PURPLE,
      }}
    >
      <Animated.View style={[{height: 2.1 * unitY, borderRadius: 7 * unitX, backgroundColor: newHvColors.PURPLE}, fill]} />
    </FlexBox>
  );
});
