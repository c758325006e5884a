import {createContext, type ReactNode, useContext, useEffect, useId, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {holdFocus} from '../../platform/view/modalFocus';
import {getTapArea} from './tapArea';

const styles = StyleSheet.create({deaf: {pointerEvents: 'box-only'}});

const CoverName = createContext('');

/** The id for the text inside a cover that names it. */
export const useCoverName = () => useContext(CoverName);

/** Milliseconds. The second tap of a hasty member isn't meant for what the first one opened. */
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
  const [isDeaf, setIsDeaf] = useState(true);
  const view = useRef<View>(null);
  const escape = useRef(onEscape);
  escape.current = onEscape;

  useEffect(() => (view.current ? holdFocus(view.current, () => escape.current?.()) : undefined), []);

  useEffect(() => {
    const timer = setTimeout(() => setIsDeaf(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-labelledby={name}
      tabIndex={-1}
      onAccessibilityEscape={onEscape}
      {...getTapArea(isDeaf ? undefined : onPress)}
      style={[style, isDeaf && styles.deaf]}
    >
      <CoverName.Provider value={name}>{children}</CoverName.Provider>
    </View>
  );
};
