import {AccessibilityInfo, type View} from 'react-native';

/** Brings a keyboard or a screen reader to what covers the page. Returns the way to let go again. */
export type HoldFocus = (cover: View, onEscape: () => void) => () => void;

/** The system keeps its reader within a modal view by itself, and has a gesture of its own for leaving. */
export const holdFocus: HoldFocus = cover => {
  AccessibilityInfo.sendAccessibilityEvent(cover, 'focus');
  return () => {};
};
