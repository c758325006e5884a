import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {withLiteObserverAndTheme} from '../theme/observers';
import {getShadowStyle} from '../theme/shadows';
import {getTheme} from '../theme/Vt7Theme';

const styles = StyleSheet.create({
  ground: {flex: 1, alignItems: 'center'},
  column: {flex: 1, overflow: 'hidden'},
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
