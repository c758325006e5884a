import {createContext, type ReactNode, useContext, useEffect, useId, useRef, useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {holdFocus} from '../../platform/modalFocus';
import {getTapArea} from './tapArea';

const CoverName = createContext('');

/** The id for the text inside a cover that names it. */
export const useCoverName = () => useContext(CoverName);

/** Milliseconds. The second tap of a hasty member must not close what the first one opened. */
const DOUBLE_TAP = 300;

type Props = {
  /** A tap that no control of the content takes. */
  onPress?: () => void;
  /** The Escape key, or a screen reader's gesture for leaving. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What lies over the whole page and must be dealt with first: it takes every touch, and the focus. */
export const Cover = ({onPress, onEscape, style, children}: Props) => {
  const name = useId();
  const [shownOn] = useState(Date.now);
  const view = useRef<View>(null);
  const escape = useRef(onEscape);
  escape.current = onEscape;

  useEffect(() => (view.current ? holdFocus(view.current, () => escape.current?.()) : undefined), []);

  const pressOutside = () => {
    if (Date.now() - shownOn > DOUBLE_TAP) onPress?.();
  };

  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-labelledby={name}
      tabIndex={-1}
      onAccessibilityEscape={onEscape}
      {...getTapArea(pressOutside)}
      style={style}
    >
      <CoverName.Provider value={name}>{children}</CoverName.Provider>
    </View>
  );
};
