import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View, type ViewStyle} from 'react-native';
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
/** What changes only a part of the page takes longer to notice. */
const QUIET_WITHIN_PAGE = 600;
/** Whoever taps on every half second hasn't read what they would lose. */
const QUIET_BEFORE_LOSS = 800;
/** Points to each side of a tap within which the next one repeats it. */
const REACH = 40;

const EVERYWHERE = {left: 0, top: 0, right: 0, bottom: 0};

const styles = StyleSheet.create({fill: {flex: 1}, shield: {position: 'absolute'}});

type Tap = {time: number; x: number; y: number};

/** Shared by all windows: the tap that opens one was in another. */
let lastTap: Tap = {time: 0, x: 0, y: 0};

const isNear = (one: Tap, other: Tap) => Math.max(Math.abs(one.x - other.x), Math.abs(one.y - other.y)) <= REACH;

const describeShown = () => {
  const {currentPage} = getNavigationStore();
  const page = getPage(currentPage);
  const popup = [getModalStore().modalToShow.modalKey, getDropDownStore().isDropDownOpened, getWebViewStore().shouldShow];
  return {page: currentPage, step: page?.getStep?.() ?? '', target: String(page?.getTarget?.()), popup: popup.join()};
};

/** What a member agrees to here is deleted, hidden or signed out. */
const isLossAsked = () => {
  const {modalToShow, modalQuestionType} = getModalStore();
  return modalToShow.modalType === 'ASK_AGAIN_MODAL' || modalQuestionType === 'WARN' || modalQuestionType === 'LONG';
};

/**
 * The next tap of a hasty member was meant for what has just gone: it must not reach what came in its place. Where a tap
 * brought it, only that place is deaf; what comes or moves by itself hears nobody at first.
 */
export const TapShield = withLiteObserver<{children?: ReactNode}>(function TapShield({children}) {
  const shown = describeShown();
  const before = useRef(shown);
  const [area, setArea] = useState<ViewStyle>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useRef(0);
  /** The last one before what came. */
  const cause = useRef(lastTap);

  const hear = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
    setArea(undefined);
  };
  const hearAfter = (time: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(hear, time);
    end.current = Date.now() + time;
  };
  const shield = (place: ViewStyle, time: number) => {
    cause.current = lastTap;
    setArea(place);
    hearAfter(time);
  };
  const shieldLastTap = (time: number) => {
    const {x, y} = lastTap;
    if (Date.now() - lastTap.time >= QUIET_WITHIN_PAGE) shield(EVERYWHERE, QUIET);
    else shield({left: x - REACH, top: y - REACH, width: 2 * REACH, height: 2 * REACH}, time);
  };

  // Before it is drawn: a tap may be waiting.
  useLayoutEffect(() => {
    const {page, target, popup} = before.current;
    before.current = shown;
    if (isLossAsked()) shield(EVERYWHERE, QUIET_BEFORE_LOSS);
    else if (shown.page === page && shown.target !== target) shield(EVERYWHERE, QUIET_WITHIN_PAGE);
    // Often an answer brings it, while the finger is on its way elsewhere.
    else if (shown.popup !== popup) shield(EVERYWHERE, QUIET);
    else shieldLastTap(shown.page === page && shown.step ? QUIET_WITHIN_PAGE : QUIET);
  }, Object.values(shown));
  useEffect(() => () => clearTimeout(timer.current), []);

  const [watchCover] = useState(() => () => {
    // For a popup all of the page is deaf already.
    const shieldUnlessUp = (time: number) => {
      if (!timer.current) shieldLastTap(time);
    };
    shieldUnlessUp(QUIET_WITHIN_PAGE);
    return () => shieldUnlessUp(QUIET);
  });

  const noteTap = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    lastTap = {time: Date.now(), x: pageX, y: pageY};
    // Whoever has moved the finger has seen what came.
    if (area?.width && !isNear(lastTap, cause.current)) hear();
    return false;
  };
  const swallow = () => {
    const quiet = isLossAsked() ? QUIET_BEFORE_LOSS : QUIET;
    if (isNear(lastTap, cause.current)) hearAfter(Math.max(quiet, end.current - Date.now()));
    return true;
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTap}>
      <CoverWatch value={watchCover}>{children}</CoverWatch>
      {area && <View {...leaveFocus} onStartShouldSetResponder={swallow} style={[styles.shield, area]} />}
    </View>
  );
});
