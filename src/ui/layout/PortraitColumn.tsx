import type {ReactNode} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {withLiteObserverAndTheme} from '../theme/observers';
import {getShadowStyle} from '../theme/shadows';
import {getTheme} from '../theme/Vt7Theme';

const styles = StyleSheet.create({
  ground: {flex: 1, alignItems: 'center'},
  // A browser scrolls to a field that takes the focus while it still slides in, and would take the whole page along.
  column: {flex: 1, overflow: Platform.OS === 'web' ? ('clip' as ViewStyle['overflow']) : 'hidden'},
});

/** Fills a window that is higher than wide. In any other, its content stands as a phone would, in the middle of a quiet ground. */
export const PortraitColumn = withLiteObserverAndTheme<{children: ReactNode}>(function PortraitColumn({theme, children}) {
  const {isColumn, anyDeviceFullWidth} = getTheme();
  return (
    <View style={[styles.ground, {backgroundColor: theme.newHvColors.LIGHT_GRAY}]}>
      <View style={[styles.column, isColumn ? [{width: anyDeviceFullWidth}, getShadowStyle('MIN-LOW')] : {alignSelf: 'stretch'}]}>
        {children}
      </View>
    </View>
  );
});
