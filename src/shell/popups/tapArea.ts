import {type GestureResponderEvent, Platform, type ViewProps} from 'react-native';

type Click = Pick<GestureResponderEvent, 'stopPropagation'>;

const take = () => true;

/**
 * For a view that takes the taps which no control inside it takes.
 * A browser's click follows the lifted finger: what closes before the click lets it fall on the page beneath.
 */
export const getTapArea = (onPress?: () => void): ViewProps => {
  if (Platform.OS !== 'web') return {onStartShouldSetResponder: take, onResponderRelease: onPress};
  const onClick = (event: Click) => {
    event.stopPropagation();
    onPress?.();
  };
  return {onClick} as ViewProps;
};
