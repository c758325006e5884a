import type {ReactNode} from 'react';
import {View} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const ROWS = 192;

/** The room that the inbox's tab bar covers. */
export const InboxTabHeaderSpacer = withLiteObserverAndTheme(function InboxTabHeaderSpacer({theme}) {
  return <View style={{width: 108 * theme.unitX, height: theme.getHvTabHeaderWithMarginSize()}} />;
});

export const InboxListArea = withLiteObserverAndTheme<{children?: ReactNode}>(function InboxListArea({theme, children}) {
  const {unitX, unitY, getHvHeaderSize, getHvTabHeaderWithMarginSize} = theme;
  const height = ROWS * unitY - getHvHeaderSize('SOCIAL') - getHvTabHeaderWithMarginSize();
  return (
    <View style={{flexDirection: 'row', width: 108 * unitX, height, justifyContent: 'center', alignItems: 'flex-start'}}>{children}</View>
  );
});
