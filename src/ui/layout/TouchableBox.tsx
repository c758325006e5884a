import {type ReactNode, useRef} from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type GestureResponderEvent,
  Platform,
  type Role,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import {changeStyle} from '../theme/direction';
import {withLiteObserver} from '../theme/observers';
import {getShadowStyle, type ShadowName} from '../theme/shadows';

type TouchableBoxProps = {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** What returns a promise is deaf to further presses until it has settled. */
  onPress?: (event: GestureResponderEvent) => unknown;
  onLongPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  shadow?: ShadowName;
  /** How far the content fades while pressed; the platform's own value unless given. */
  activeOpacity?: number;
  /** Needed where the content is only an icon or a picture. */
  accessibilityLabel?: string;
  /** "button" unless it is something else, such as "tab", "radio" or "checkbox". */
  accessibilityRole?: AccessibilityRole & Role;
  accessibilityState?: AccessibilityState;
};

/** What a finger needs, however small the drawing. */
const FINGER_HEIGHT = 44;

const styles = StyleSheet.create({
  // Phones take a `top` in percent of the room within the padding.
  middle: {position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'center'},
  finger: {height: FINGER_HEIGHT},
});

/** Each platform knows one name of the role only, and a browser's button is "pressed" where a device's is "selected". */
const describeRole = (role: AccessibilityRole & Role, isSelected?: boolean) => {
  if (Platform.OS !== 'web') return {accessibilityRole: role, 'aria-selected': isSelected};
  return role === 'button' ? {role, 'aria-pressed': isSelected} : {role, 'aria-selected': isSelected};
};

const useSinglePress = (onPress: TouchableBoxProps['onPress']) => {
  const isBusy = useRef(false);
  if (!onPress) return undefined;
  return (event: GestureResponderEvent) => {
    if (isBusy.current) return;
    const result = onPress(event);
    if (!(result instanceof Promise)) return;
    isBusy.current = true;
    const hear = () => {
      isBusy.current = false;
    };
    result.then(hear, hear);
  };
};

export const TouchableBox = withLiteObserver<TouchableBoxProps>(function TouchableBox({
  style,
  children,
  shadow = 'none',
  accessibilityLabel,
  accessibilityRole = 'button',
  accessibilityState,
  onPress,
  ...pressable
}) {
  const press = useSinglePress(onPress);
  return (
    <TouchableOpacity
      {...pressable}
      onPress={press}
      {...describeRole(accessibilityRole, accessibilityState?.selected)}
      aria-label={accessibilityLabel}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      aria-busy={accessibilityState?.busy}
      style={{...changeStyle(style), ...getShadowStyle(shadow)}}
    >
      {/* Browsers know no `hitSlop`, so a view of its own takes the touches beside the drawing. */}
      {press && !pressable.disabled && (
        <View style={styles.middle}>
          <View collapsable={false} style={styles.finger} />
        </View>
      )}
      {children}
    </TouchableOpacity>
  );
});
