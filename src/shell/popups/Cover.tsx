import {createContext, type ReactNode, useContext, useEffect, useId, useRef} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {holdFocus} from '../../platform/view/modalFocus';
import {useCover} from './Layers';
import {getTapArea} from './tapArea';

const CoverName = createContext('');

/** The id for the text inside a cover that names it. */
export const useCoverName = () => useContext(CoverName);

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
  const view = useRef<View>(null);
  const escape = useRef(onEscape);
  escape.current = onEscape;

  useCover();
  useEffect(() => (view.current ? holdFocus(view.current, () => escape.current?.()) : undefined), []);

  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-labelledby={name}
      tabIndex={-1}
      onAccessibilityEscape={onEscape}
      {...getTapArea(onPress)}
      style={style}
    >
      <CoverName.Provider value={name}>{children}</CoverName.Provider>
    </View>
  );
};
