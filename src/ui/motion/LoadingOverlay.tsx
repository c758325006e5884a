import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import vt7LoadingHeartAnimation from '../../../assets/animations/vt7LoadingHeartAnimation.json';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {HeaderKind} from '../theme/ThemeData';
import {LottiePlayer} from './LottiePlayer';

const ABOVE_ALL = 1000;
const ONE_BEAT = 1000;
const PATIENCE = 3000;

const styles = StyleSheet.create({centre: {justifyContent: 'center', alignItems: 'center'}});

type Props = {
  show: boolean;
  /** Leaves a page's own header free: nobody has to wait for a slow server before going back. */
  below?: HeaderKind;
  /** What lies beneath can be read already. */
  isOverContent?: boolean;
};

const useIsLate = (isRunning: boolean) => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isRunning]);
  return isLate;
};

/** Dims the page and takes its touches, the tab header above it and the tab bar below it included. After a while a slow server keeps nobody from these, nor from what is there. */
export const LoadingOverlay = withLiteObserverAndTheme<Props>(function LoadingOverlay({theme, show, below, isOverContent}) {
  const isLate = useIsLate(show);
  if (!show || (isLate && isOverContent)) return null;
  const beyond = (height: number) => (isLate ? 0 : -height);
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
        top: below ? theme.getHvHeaderSize(below) : beyond(theme.getHvTabHeaderWithMarginSize()),
        bottom: beyond(theme.getHvFooterWithMarginSize()),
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
