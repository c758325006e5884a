import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {leaveFocus} from '../../ui/keyboard/leaveFocus';
import {withLiteObserver} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/NavigationStore';
import {getPage} from '../navigation/pageTable';
import {getDropDownStore} from '../popups/DropDownStore';
import {CoverWatch} from '../popups/Layers';
import {getModalStore} from '../popups/ModalStore';
import {getWebViewStore} from '../popups/WebViewStore';

/** Milliseconds in which nobody has read anything. */
const QUIET = 300;
/** What a tap changes within the page takes longer to notice. Still later, the finger may be about to scroll there. */
const QUIET_WITHIN_PAGE = 500;
/** What moves by itself takes longest. */
const QUIET_AFTER_MOVE = 600;
/** Whoever taps on every half second hasn't read what they would lose. */
const QUIET_BEFORE_LOSS = 800;
/** Milliseconds after which a tap has brought nothing any more. */
const LONGEST_EFFECT = 600;
/** Points to each side of a tap within which the next one repeats it. */
const REACH = 40;

const styles = StyleSheet.create({fill: {flex: 1}, place: {position: 'absolute'}});

type Tap = {time: number; x: number; y: number};

/** Shared by all windows: the tap that opens one was in another. */
let lastTap: Tap = {time: -LONGEST_EFFECT, x: 0, y: 0};

const describeShown = () => {
  const {currentPage} = getNavigationStore();
  const page = getPage(currentPage);
  const popup = [getModalStore().modalToShow.modalKey, getDropDownStore().isDropDownOpened, getWebViewStore().shouldShow];
  return {page: currentPage, step: page?.getStep?.() ?? '', target: String(page?.getTarget?.()), popup: popup.join()};
};

/** What a member agrees to here is deleted, hidden or signed out. A question that may be left out from now on costs less. */
const isLossAsked = () => {
  const {modalToShow, modalQuestionType, modalAskAgainShowDontShowAgainButton} = getModalStore();
  if (modalToShow.modalType === 'ASK_AGAIN_MODAL') return !modalAskAgainShowDontShowAgainButton;
  return modalQuestionType === 'WARN' || modalQuestionType === 'LONG';
};

/** Whether it lasts, how to let it last so many milliseconds from now at least, and how to end it. */
const useMoment = () => {
  const [end, setEnd] = useState(0);
  useEffect(() => {
    if (end === 0) return;
    const timer = setTimeout(() => setEnd(0), end - performance.now());
    return () => clearTimeout(timer);
  }, [end]);
  const prolong = (time: number) => {
    // Not by the clock, which a member can set back.
    const next = performance.now() + time;
    setEnd(earlier => Math.max(earlier, next));
  };
  return [end > 0, prolong, () => setEnd(0)] as const;
};

/**
 * The next tap of a hasty member was meant for what has just gone: it must not reach what came in its place. Where a tap
 * brought it, only that place is deaf; what comes or moves by itself hears nobody at first.
 */
export const TapShield = withLiteObserver<{children?: ReactNode}>(function TapShield({children}) {
  const shown = describeShown();
  const before = useRef(shown);
  /** The last tap before something came, or the last that was swallowed. */
  const [cause, setCause] = useState(lastTap);
  const [isPlaceDeaf, deafenPlace, hearPlace] = useMoment();
  const [isAllDeaf, deafenAll] = useMoment();

  const deafenCause = (time: number) => {
    setCause(lastTap);
    if (performance.now() - lastTap.time < LONGEST_EFFECT) deafenPlace(time);
    else deafenAll(QUIET);
  };

  // Before it is drawn: a tap may be waiting.
  useLayoutEffect(() => {
    const {page, target, popup} = before.current;
    before.current = shown;
    deafenCause(shown.page === page && shown.step ? QUIET_WITHIN_PAGE : QUIET);
    if (isLossAsked()) deafenAll(QUIET_BEFORE_LOSS);
    else if (shown.page === page && shown.target !== target) deafenAll(QUIET_AFTER_MOVE);
    // Often an answer brings it, while the finger is on its way elsewhere.
    else if (shown.popup !== popup) deafenAll(QUIET);
  }, Object.values(shown));

  const [watchCovers] = useState(() => () => {
    deafenCause(QUIET_WITHIN_PAGE);
    return () => deafenCause(QUIET);
  });

  const hasFingerMoved = () => Math.max(Math.abs(lastTap.x - cause.x), Math.abs(lastTap.y - cause.y)) > REACH;
  const noteTap = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    lastTap = {time: performance.now(), x: pageX, y: pageY};
    // Whoever has moved the finger has seen what came.
    if (hasFingerMoved()) hearPlace();
    return false;
  };
  const swallow = () => {
    if (!isLossAsked()) deafenCause(QUIET);
    else if (!hasFingerMoved()) deafenAll(QUIET_BEFORE_LOSS);
    return true;
  };
  const shield = {...leaveFocus, onStartShouldSetResponder: swallow};
  const place = {left: cause.x - REACH, top: cause.y - REACH, width: 2 * REACH, height: 2 * REACH};

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTap}>
      <CoverWatch value={watchCovers}>{children}</CoverWatch>
      {isAllDeaf && <View {...shield} style={StyleSheet.absoluteFill} />}
      {isPlaceDeaf && <View {...shield} style={[styles.place, place]} />}
    </View>
  );
});
