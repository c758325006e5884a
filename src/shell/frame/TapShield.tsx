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
/** Milliseconds after which a tap has brought nothing any more. */
const LONGEST_EFFECT = 600;
/** Points to each side of a tap within which the next one repeats it. */
const REACH = 40;

const styles = StyleSheet.create({fill: {flex: 1}, shield: {position: 'absolute'}});

type Tap = {time: number; x: number; y: number};

/** Shared by all windows: the tap that opens one was in another. */
let lastTap: Tap = {time: -LONGEST_EFFECT, x: 0, y: 0};

const isRepeated = (tap: Tap, next: Tap) => Math.max(Math.abs(tap.x - next.x), Math.abs(tap.y - next.y)) <= REACH;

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
  /** Until when. Not by the clock, which a member can set back. */
  const deaf = useRef({everywhere: 0, atTap: 0, tap: lastTap});

  const update = () => {
    const {everywhere, atTap, tap} = deaf.current;
    const now = performance.now();
    clearTimeout(timer.current);
    if (now < everywhere) setArea({left: 0, top: 0, right: 0, bottom: 0});
    else if (now < atTap) setArea({left: tap.x - REACH, top: tap.y - REACH, width: 2 * REACH, height: 2 * REACH});
    else return setArea(undefined);
    timer.current = setTimeout(update, (now < everywhere ? everywhere : atTap) - now);
  };
  const shieldAll = (time: number) => {
    deaf.current.everywhere = Math.max(deaf.current.everywhere, performance.now() + time);
    update();
  };
  const shieldTap = (time: number) => {
    deaf.current.atTap = Math.max(deaf.current.atTap, performance.now() + time);
    update();
  };
  const shieldCause = (time: number) => {
    deaf.current.tap = lastTap;
    if (performance.now() - lastTap.time < LONGEST_EFFECT) shieldTap(time);
    else shieldAll(QUIET);
  };

  // Before it is drawn: a tap may be waiting.
  useLayoutEffect(() => {
    const {page, target, popup} = before.current;
    before.current = shown;
    shieldCause(shown.page === page && shown.step ? QUIET_WITHIN_PAGE : QUIET);
    if (isLossAsked()) shieldAll(QUIET_BEFORE_LOSS);
    else if (shown.page === page && shown.target !== target) shieldAll(QUIET_WITHIN_PAGE);
    // Often an answer brings it, while the finger is on its way elsewhere.
    else if (shown.popup !== popup) shieldAll(QUIET);
  }, Object.values(shown));
  useEffect(() => () => clearTimeout(timer.current), []);

  const [watchCovers] = useState(() => () => {
    shieldCause(QUIET_WITHIN_PAGE);
    return () => shieldCause(QUIET);
  });

  const noteTap = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    lastTap = {time: performance.now(), x: pageX, y: pageY};
    // Whoever has moved the finger has seen what came.
    if (area && !isRepeated(deaf.current.tap, lastTap)) {
      deaf.current.atTap = 0;
      update();
    }
    return false;
  };
  const swallow = () => {
    if (isRepeated(deaf.current.tap, lastTap)) shieldTap(isLossAsked() ? QUIET_BEFORE_LOSS : QUIET);
    return true;
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTap}>
      <CoverWatch value={watchCovers}>{children}</CoverWatch>
      {area && <View {...leaveFocus} onStartShouldSetResponder={swallow} style={[styles.shield, area]} />}
    </View>
  );
});
