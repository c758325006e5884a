import {type ReactNode, useEffect} from 'react';
import Animated, {cancelAnimation, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {SPLASH_SCREEN_EXITING_ANIMATION_DURATION} from '../../config/constants';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getSplachScreenStore} from './SplachScreenStore';

const reportExit = () => getSplachScreenStore().setSplachScreenExited(true);

/** Slides up and away once the application is loaded. */
export const SplashExitContainer = withLiteObserverAndTheme<{children: ReactNode}>(function SplashExitContainer({theme, children}) {
  const {showExitingSplachScreen} = getSplachScreenStore();
  const offset = useSharedValue(0);

  useEffect(() => {
    if (!showExitingSplachScreen) return;
    // A slide that is stopped counts as well, or the splash would stay.
    offset.value = withTiming(-200 * theme.unitY, {duration: SPLASH_SCREEN_EXITING_ANIMATION_DURATION}, () => {
      scheduleOnRN(reportExit);
    });
    return () => cancelAnimation(offset);
  }, [showExitingSplachScreen]);

  const slide = useAnimatedStyle(() => ({transform: [{translateY: offset.value}]}));
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          top: 0,
          left: 0,
          width: 108 * theme.unitX,
          height: 192 * theme.unitY + getTheme().bottomInset,
          backgroundColor: theme.newHvColors.PURPLE,
          overflow: 'hidden',
        },
        slide,
      ]}
    >
      {children}
    </Animated.View>
  );
});
