/*
 * Draws a track with one or two handles and turns drags, keys and screen reader actions into a new
 * `Range`. All three ways end in `move`, which lets `moveHandle` apply the limits. The value
 * belongs to the caller; the start of the current drag is kept in a ref, so that writing it causes
 * no render. Drags and horizontal arrow keys change sign when the app reads from right to left.
 */
import {useRef} from 'react';
import {type AccessibilityActionEvent, Platform, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserverAndTheme} from '../theme/observers';
import {getShadowStyle} from '../theme/shadows';
import {chooseHandle, type Handle, moveHandle, type Range, type RangeLimits} from './rangeHandles';

/**
 * These four are in `childX`. `LENGTH` is the way a handle's centre travels, so the control is
 * `LENGTH + HANDLE` = 90 wide, with half a handle beyond each end of the track.
 */
const LENGTH = 81;
const THICKNESS = 1.6;
const HANDLE = 9;
const HEIGHT = 13;

/** Screen readers of phones know no other way to move a handle: this many steps lead over the whole track. */
const MOST_ACTIONS = 100;

/** In steps; left and right stand for the reading direction of Latin letters. */
const keySteps: Record<string, number> = {
  ArrowRight: 1,
  ArrowLeft: -1,
  ArrowUp: 1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

const actions = [{name: 'increment'}, {name: 'decrement'}];

// On iOS the browser's role takes the actions away.
const role = Platform.OS === 'web' ? {role: 'slider'} : {accessibilityRole: 'adjustable'};

type Key = {key: string; preventDefault: () => void};

type HandleProps = {
  name: string;
  value: number;
  lowest: number;
  highest: number;
  isReversed: boolean;
  /**
   * The edge of the handle's box in pixels; its centre lies half a `HANDLE` further.
   */
  left: number;
  /**
   * Infinite for Home and End; `moveHandle` stops that at the limit or the other handle.
   */
  onStep: (steps: number) => void;
};

const HandleMark = withLiteObserverAndTheme<HandleProps>(function HandleMark({
  theme,
  name,
  value,
  lowest,
  highest,
  isReversed,
  left,
  onStep,
}) {
  const {childX, newHvColors} = theme;
  const onKeyDown = (event: Key) => {
    // Keys that are not in the table keep their effect in the browser, so Tab still leaves the
    // handle.
    const steps = keySteps[event.key];
    if (!steps) return;
    // The page would scroll as well.
    event.preventDefault();
    // From right to left ArrowLeft raises the value, while ArrowUp does so in both directions.
    onStep(isReversed && /Left|Right/.test(event.key) ? -steps : steps);
  };
  const onAccessibilityAction = ({nativeEvent}: AccessibilityActionEvent) => {
    // Rounded up to stay a whole number of at least 1 on any track with a length: 0 to 250 gives
    // 3, so 84 actions cross it.
    const step = Math.ceil((highest - lowest) / MOST_ACTIONS);
    onStep(nativeEvent.actionName === 'increment' ? step : -step);
  };
  return (
    <View
      {...(role as object)}
      {...({onKeyDown} as object)}
      accessible
      tabIndex={0}
      aria-label={name}
      aria-valuemin={lowest}
      aria-valuemax={highest}
      aria-valuenow={value}
      aria-valuetext={`${value}`}
      accessibilityActions={actions}
      onAccessibilityAction={onAccessibilityAction}
      style={{
        position: 'absolute',
        left,
        top: ((HEIGHT - HANDLE) / 2) * childX,
        width: HANDLE * childX,
        height: HANDLE * childX,
        borderRadius: (HANDLE / 2) * childX,
        borderWidth: 0.3 * childX,
        borderColor: newHvColors.CONSTANT_WHITE,
        backgroundColor: newHvColors.LIGHT_GRAY,
        ...getShadowStyle('MIN-HIGH'),
      }}
    />
  );
});

type Props = RangeLimits & {
  value: Range;
  /** Called while a handle moves, and only when a whole number changes. */
  onChange: (value: Range) => void;
};

/** One or two handles on a track of whole numbers. It shows `value`, so the caller has to store what `onChange` brings. */
export const RangeSlider = withLiteObserverAndTheme<Props>(function RangeSlider({theme, value, onChange, ...limits}) {
  const {childX, newHvColors} = theme;
  const {lowest, highest, hasOneHandle} = limits;
  const isReversed = getAppLanguageStore().appDirection === 'RTL';
  // With limits of 0 and 162, one `childX` of travel is worth 2 units, or -2 from right to left.
  const unitsInPixel = ((highest - lowest) / (LENGTH * childX)) * (isReversed ? -1 : 1);
  const drag = useRef<{from: number; start: Range; handle?: Handle}>({from: 0, start: value});

  // `from` is the range before the movement, `value` the one shown now. Comparing with `value`
  // means that a drag back to its start is reported too.
  const move = (from: Range, handle: Handle, to: number) => {
    const moved = moveHandle(from, handle, to, limits);
    if (moved[0] !== value[0] || moved[1] !== value[1]) onChange(moved);
  };

  // Runs on the JS thread because the callbacks use a ref and call `onChange`. Moving 12 up or
  // down before the drag has started ends the gesture, which leaves vertical scrolling alone.
  const pan = Gesture.Pan()
    .runOnJS(true)
    .maxPointers(1)
    .activeOffsetX([-3, 3])
    .failOffsetY([-12, 12])
    .onBegin(({x}) => {
      // The new object has no `handle`, so the choice of the last drag is gone.
      drag.current = {from: x, start: value};
    })
    .onUpdate(({x}) => {
      const {from, start} = drag.current;
      const distance = (x - from) * unitsInPixel;
      // Without a distance there is no direction to choose a handle by.
      if (!distance) return;
      // The value where the finger went down; the track begins half a handle in. With limits of 0
      // and 162, an x of 45 `childX` gives (45 - 4.5) × 2 = 81.
      const touched = (isReversed ? highest : lowest) + (from - (HANDLE / 2) * childX) * unitsInPixel;
      const reach = (HANDLE / 2) * childX * Math.abs(unitsInPixel);
      // Chosen once per drag. Otherwise, with both handles close together, a drag that turns back
      // past its start would switch to the other one.
      drag.current.handle ??= chooseHandle(start, touched, distance, reach, limits);
      const handle = drag.current.handle;
      // A start outside the limits is drawn at the end of the track, so it has to count from
      // there: 90 with a highest of 50 moves by -1 to 49, not to 89.
      move(start, handle, Math.max(lowest, Math.min(start[handle === 'LOWER' ? 0 : 1], highest)) + distance);
    });

  // Pixels from the left end of the track. The span is the divisor, so `highest` has to lie above
  // `lowest`.
  const placeOf = (number: number) => {
    const part = (Math.max(lowest, Math.min(number, highest)) - lowest) / (highest - lowest);
    return (isReversed ? 1 - part : part) * LENGTH * childX;
  };
  const [lowerPlace, upperPlace] = [hasOneHandle ? placeOf(lowest) : placeOf(value[0]), placeOf(value[1])];
  const line = {position: 'absolute', top: ((HEIGHT - THICKNESS) / 2) * childX, height: THICKNESS * childX} as const;
  const mark = (handle: Handle, name: string, left: number) => {
    const now = value[handle === 'LOWER' ? 0 : 1];
    const onStep = (steps: number) => move(value, handle, now + steps);
    return <HandleMark {...{name, lowest, highest, isReversed, left, onStep}} value={now} />;
  };
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={{width: (LENGTH + HANDLE) * childX, height: HEIGHT * childX}}>
        <View
          style={{
            ...line,
            left: (HANDLE / 2) * childX,
            width: LENGTH * childX,
            borderRadius: THICKNESS * childX,
            backgroundColor: newHvColors.GRAY_STROKE,
          }}
        />
        <View
          style={{
            ...line,
            left: (HANDLE / 2) * childX + Math.min(lowerPlace, upperPlace),
            width: Math.abs(upperPlace - lowerPlace),
            backgroundColor: newHvColors.GREEN,
          }}
        />
        {!hasOneHandle && mark('LOWER', AppTranslations.get('AT_LEAST'), lowerPlace)}
        {mark('UPPER', AppTranslations.get('AT_MOST'), upperPlace)}
      </View>
    </GestureDetector>
  );
});
