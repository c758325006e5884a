import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {withLiteObserver} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/Navigation';
import {getDropDownStore} from '../popups/DropDownStore';
import {getModalStore} from '../popups/ModalModel';
import {getWebViewStore} from '../popups/WebViewStore';

/** Milliseconds without a tap. */
const QUIET = 300;

const describeShown = () =>
  [
    getNavigationStore().currentPage,
    getModalStore().modalToShow.modalKey,
    getDropDownStore().isDropDownOpened,
    getWebViewStore().shouldShow,
  ].join();

/** The next tap of a hasty member was meant for what has just gone: it must not reach what came in its place. */
export const TapShield = withLiteObserver(function TapShield() {
  const shown = describeShown();
  const [isUp, setIsUp] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const waitForQuiet = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsUp(false), QUIET);
    return true;
  };
  useEffect(() => {
    setIsUp(true);
    waitForQuiet();
  }, [shown]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return isUp ? <View onStartShouldSetResponder={waitForQuiet} style={StyleSheet.absoluteFill} /> : null;
});
