import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {children?: ReactNode};

const styles = StyleSheet.create({
  column: {flexDirection: 'column', justifyContent: 'flex-start', alignItems: 'center'},
  fill: {flex: 1},
});

export const BackgroundPageFrame = withLiteObserverAndTheme<Props>(function BackgroundPageFrame({theme, children}) {
  return <View style={[styles.column, styles.fill, {backgroundColor: theme.newHvColors.BACKGROUND}]}>{children}</View>;
});

export const WhitePageFrame = withLiteObserverAndTheme<Props>(function WhitePageFrame({theme, children}) {
  return <View style={[styles.column, styles.fill, {backgroundColor: theme.newHvColors.WHITE}]}>{children}</View>;
});

export const FullScreenBackgroundFrame = withLiteObserverAndTheme<Props>(function FullScreenBackgroundFrame({theme, children}) {
  const size = {width: 108 * theme.unitX, height: 192 * theme.unitY};
  return <View style={[styles.column, size, {backgroundColor: theme.newHvColors.BACKGROUND}]}>{children}</View>;
});
