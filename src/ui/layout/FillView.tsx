import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {withLiteObserver} from '../theme/observers';

const styles = StyleSheet.create({fill: {flex: 1}});

export const FillView = withLiteObserver<{style?: StyleProp<ViewStyle>; children?: ReactNode}>(function FillView({style, children}) {
  return <View style={[styles.fill, style]}>{children}</View>;
});
