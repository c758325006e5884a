import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {withLiteObserverAndTheme} from '../theme/observers';

/** The translucent grey behind popups and the picker. */
export const Vt7BlurView = withLiteObserverAndTheme<{style?: StyleProp<ViewStyle>; children?: ReactNode}>(function Vt7BlurView({
  theme,
  style,
  children,
}) {
  return <View style={[style, {backgroundColor: theme.newHvColors.OPACITY.POPUP_GRAY}]}>{children}</View>;
});
