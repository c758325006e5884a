import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View, type ViewStyle} from 'react-native';
import {withLiteObserver} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/NavigationStore';
import {getPage} from '../navigation/pageTable';
import {getDropDownStore} from '../popups/DropDownStore';
import {getModalStore} from '../popups/ModalStore';
import {getWebViewStore} from '../popups/WebViewStore';

/** Milliseconds until a member has seen what came. */
const UNSEEN_FOR = 600;
/** Milliseconds in which nobody has read anything. */
const QUIET = 300;
/** Whoever taps on every half second hasn't read what they would lose. */
const QUIET_BEFORE_LOSS = 800;
/** Points to each side of a tap within which the next one repeats it. */
const REACH = 40;

const styles = StyleSheet.create({fill: {flex: 1}, shield: {position: 'absolute'}});

/** Wherever it was: a list that lies in a window of its own has a shield of its own. */
let lastTap = {time: 0, x: 0, y: 0};

const describeShown = () => {
  const {currentPage} = getNavigationStore();
  const page = getPage(currentPage);
  const popup = [getModalStore().modalToShow.modalKey, getDropDownStore().isDropDownOpened, getWebViewStore().shouldShow];
  return {page: currentPage, step: String(page?.getStep?.()), target: String(page?.getTarget?.()), popup: popup.join()};
};

/** What a member agrees to here is deleted, hidden or signed out. */
const isLossAsked = () => {
  const {modalToShow, modalQuestionType} = getModalStore();
  return modalToShow.modalType === 'ASK_AGAIN_MODAL' || modalQuestionType === 'WARN' || modalQuestionType === 'LONG';
};

/**
 * The next tap of a hasty member was meant for what has just gone: it must not reach what came in its place. Where a tap
 * brought it, only that place is deaf; what comes by itself hears nobody at first.
 */
export const TapShield = withLiteObserver<{children?: ReactNode}>(function TapShield({children}) {
  const shown = describeShown();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [area, setArea] = useState<ViewStyle>();

  /** Where the member tapped before the last change. */
  const tapBefore = useRef({x: 0, y: 0});
  const isRepeated = ({x, y}: {x: number; y: number}) =>
    Math.max(Math.abs(x - tapBefore.current.x), Math.abs(y - tapBefore.current.y)) <= REACH;

  const noteTap = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    // Whoever has moved the finger has seen what came.
    if (area?.width && !isRepeated({x: pageX, y: pageY})) setArea(undefined);
    lastTap = {time: Date.now(), x: pageX, y: pageY};
    return false;
  };
  const listenAfter = (time: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setArea(undefined), time);
  };
  const coverLastTap = () => {
    const {x, y} = lastTap;
    setArea({left: x - REACH, top: y - REACH, width: 2 * REACH, height: 2 * REACH});
  };
  const before = useRef(shown);
  const coverAll = (time: number) => {
    setArea({left: 0, top: 0, right: 0, bottom: 0});
    listenAfter(time);
  };
  // Before it is drawn: a tap may be waiting.
  useLayoutEffect(() => {
    const {page, target, popup} = before.current;
    before.current = shown;
    tapBefore.current = lastTap;
    if (isLossAsked()) coverAll(QUIET_BEFORE_LOSS);
    // These also come or move by themselves, right after a tap on something else.
    else if (shown.page === page && shown.target !== target) coverAll(UNSEEN_FOR);
    else if (shown.popup !== popup || Date.now() - lastTap.time >= UNSEEN_FOR) coverAll(QUIET);
    else {
      coverLastTap();
      // On another page a finger may be about to scroll.
      listenAfter(shown.page === page ? UNSEEN_FOR : QUIET);
    }
  }, Object.values(shown));
  useEffect(() => () => clearTimeout(timer.current), []);
  const swallow = () => {
    if (isLossAsked() && isRepeated(lastTap)) listenAfter(QUIET_BEFORE_LOSS);
    return true;
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTap}>
      {children}
      {area && <View onStartShouldSetResponder={swallow} style={[styles.shield, area]} />}
    </View>
  );
});
