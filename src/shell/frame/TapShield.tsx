import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {withLiteObserver} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/NavigationStore';
import {getPage} from '../navigation/pageTable';
import {getDropDownStore} from '../popups/DropDownStore';
import {getModalStore} from '../popups/ModalStore';
import {getWebViewStore} from '../popups/WebViewStore';

/** Milliseconds without a tap. */
const QUIET = 300;
/** A card that gives way to the next one moves nothing: that takes longer to notice. */
const QUIET_AFTER_CARD = 600;
/** Whoever taps on every half second hasn't read what they would lose. */
const QUIET_BEFORE_LOSS = 800;

const describeShown = () =>
  [
    getNavigationStore().currentPage,
    getModalStore().modalToShow.modalKey,
    getDropDownStore().isDropDownOpened,
    getWebViewStore().shouldShow,
  ].join();

/** What a member agrees to here is deleted, hidden or signed out. */
const isLossAsked = () => {
  const {modalToShow, modalQuestionType} = getModalStore();
  return modalToShow.modalType === 'ASK_AGAIN_MODAL' || modalQuestionType === 'WARN' || modalQuestionType === 'LONG';
};

const describeTarget = () => String(getPage(getNavigationStore().currentPage)?.getTarget?.());

/** The next tap of a hasty member was meant for what has just gone: it must not reach what came in its place. */
export const TapShield = withLiteObserver(function TapShield() {
  const shown = describeShown();
  const target = describeTarget();
  const quiet = isLossAsked() ? QUIET_BEFORE_LOSS : QUIET;
  const [isUp, setIsUp] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const listenAfter = (time: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsUp(false), time);
    return true;
  };
  const raise = (time: number) => {
    setIsUp(true);
    listenAfter(time);
  };
  useEffect(() => raise(QUIET_AFTER_CARD), [target]);
  // Last, for another page brings other cards.
  useEffect(() => raise(quiet), [shown]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return isUp ? <View onStartShouldSetResponder={() => listenAfter(quiet)} style={StyleSheet.absoluteFill} /> : null;
});
