import type {ReactNode} from 'react';
import {View} from 'react-native';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const ROWS = 192;

/** While conversations are being selected, only deleting them is offered. */
export const InboxHeader = ({isSelecting = false}: {isSelecting?: boolean}) => (
  <PageHeader
    page="inbox"
    title="INBOX"
    isDynamic={false}
    leftButtons={isSelecting ? '' : 'profile'}
    rightButtons={isSelecting ? 'deleteButton' : 'notificationBell'}
  />
);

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
