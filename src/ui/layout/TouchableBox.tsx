import type {ReactNode} from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type GestureResponderEvent,
  Platform,
  type Role,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import {changeStyle} from '../theme/direction';
import {withLiteObserver} from '../theme/observers';
import {getShadowStyle, type ShadowName} from '../theme/shadows';

export type TouchableBoxProps = {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  onLongPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  shadow?: ShadowName;
  testID?: string;
  /** Needed where the content is only an icon or a picture. */
  accessibilityLabel?: string;
  /** "button" unless it is something else, such as "tab", "radio" or "checkbox". */
  accessibilityRole?: AccessibilityRole & Role;
  accessibilityState?: AccessibilityState;
};

export const TouchableBox = withLiteObserver<TouchableBoxProps>(function TouchableBox({
  style,
  children,
  shadow = 'none',
  accessibilityLabel,
  accessibilityRole = 'button',
  accessibilityState,
  ...pressable
}) {
  return (
    <TouchableOpacity
      {...pressable}
      // The browser knows only the one name of the role, this component on a device only the other.
      {...(Platform.OS === 'web' ? {role: accessibilityRole} : {accessibilityRole})}
      aria-label={accessibilityLabel}
      aria-checked={accessibilityState?.checked}
      aria-selected={accessibilityState?.selected}
      aria-expanded={accessibilityState?.expanded}
      aria-busy={accessibilityState?.busy}
      style={{...changeStyle(style), ...getShadowStyle(shadow)}}
    >
      {children}
    </TouchableOpacity>
  );
});
