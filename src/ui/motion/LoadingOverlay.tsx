import {StyleSheet} from 'react-native';
import vt7LoadingHeartAnimation from '../../../assets/animations/vt7LoadingHeartAnimation.json';
import {withLiteObserverAndTheme} from '../theme/observers';
import {LottiePlayer} from './LottiePlayer';

const ABOVE_ALL = 1000;
const ONE_BEAT = 1000;

const styles = StyleSheet.create({centre: {justifyContent: 'center', alignItems: 'center'}});

type Props = {
  show: boolean;
  /** Leaves a page's own header free: nobody has to wait for a slow server before going back. */
  isBelowHeader?: boolean;
};

/** Dims the page and takes its touches, the tab header above it and the tab bar below it included. */
export const LoadingOverlay = withLiteObserverAndTheme<Props>(function LoadingOverlay({theme, show, isBelowHeader = false}) {
  if (!show) return null;
  const edge = 70 * theme.unitX;
  return (
    <LottiePlayer
      animationSource={vt7LoadingHeartAnimation}
      animationDuration={ONE_BEAT}
      looped
      isBlocker
      containerStyle={{
        position: 'absolute',
        left: 0,
        right: 0,
        top: isBelowHeader ? theme.getHvHeaderSize('SOCIAL') : -theme.getHvTabHeaderWithMarginSize(),
        bottom: -theme.getHvFooterWithMarginSize(),
        justifyContent: 'center',
        backgroundColor: theme.newHvColors.OPACITY.BLACK,
        elevation: ABOVE_ALL,
        zIndex: ABOVE_ALL,
      }}
      animationStyle={styles.centre}
      animationSizeStyle={{width: edge, height: edge}}
    />
  );
});
