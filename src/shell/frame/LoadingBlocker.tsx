import vt7LoadingHeartAnimation from '../../../assets/animations/vt7LoadingHeartAnimation.json';
import {LottiePlayer} from '../../ui/motion/LottiePlayer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getGlobalStore} from '../GlobalStore';

const ONE_BEAT = 1000;

const centred = {justifyContent: 'center', alignItems: 'center'} as const;

/** Covers the whole device and takes every touch while something runs that nothing may disturb. */
export const LoadingBlocker = withLiteObserverAndTheme(function LoadingBlocker({theme}) {
  if (!getGlobalStore().isAppLoading) return null;
  const {topInset, anyDeviceFullWidth, anyDeviceFullHeight} = getTheme();
  const edge = 65 * theme.unitX;
  return (
    <LottiePlayer
      animationSource={vt7LoadingHeartAnimation}
      animationDuration={ONE_BEAT}
      looped
      isBlocker
      containerStyle={{
        ...centred,
        position: 'absolute',
        top: -topInset,
        left: 0,
        right: 0,
        bottom: 0,
        width: anyDeviceFullWidth,
        height: anyDeviceFullHeight,
        backgroundColor: theme.newHvColors.OPACITY.BLACK,
      }}
      animationStyle={centred}
      animationSizeStyle={{width: edge, height: edge}}
    />
  );
});
