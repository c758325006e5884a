import type {ComponentType} from 'react';
import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {Icon} from '../../ui/icons/Icon';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNavigationStore} from './Navigation';
import {EmptyHeaderSlot} from './PageHeaderLeftButtons';

export type RightButtons = '' | 'notificationBell' | 'deleteButton';

const UnseenMark = withLiteObserverAndTheme(function UnseenMark({theme}) {
  return (
    <View
      style={{
        position: 'absolute',
        top: 4 * theme.childY,
        right: 4 * theme.childX,
        width: 4.4 * theme.childX,
        height: 4.4 * theme.childY,
        borderRadius: 4.4 * theme.childX,
        backgroundColor: theme.newHvColors.PINK,
        justifyContent: 'center',
        alignItems: 'center',
        zIndex: 100,
      }}
    >
      <ThemedText numberOfLines={1} fontSize={3} fontFamily="BOLD" color={theme.newHvColors.WHITE} textAlign="auto">
        !
      </ThemedText>
    </View>
  );
});

const openNotifications = () => getNavigationStore().navigate('notification', {});

const NotificationBellButton = withLiteObserverAndTheme(function NotificationBellButton({theme}) {
  // TODO(notifications): unseenNotifications of the NotificationStore
  const hasUnseen = false;
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('NOTIFICATION')}
      onPress={openNotifications}
      style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL'), justifyContent: 'center', alignItems: 'center'}}
    >
      {hasUnseen && <UnseenMark />}
      <Icon name="BELL" size={8 * theme.childX} color={theme.newHvColors.NAVY} reversed={false} />
    </TouchableBox>
  );
});

const DeleteSelectedButton = withLiteObserverAndTheme(function DeleteSelectedButton({theme}) {
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('DELETE')}
      onPress={() => getUserInboxSidedStore().deleteSelectedConversations()}
      style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL'), justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name="DELETE" size={8 * theme.childX} color={theme.newHvColors.NAVY} reversed={false} />
    </TouchableBox>
  );
});

const buttons: Record<RightButtons, ComponentType> = {
  '': EmptyHeaderSlot,
  notificationBell: NotificationBellButton,
  deleteButton: DeleteSelectedButton,
};

export const PageHeaderRightButtons = ({rightButtons}: {rightButtons: RightButtons}) => {
  const Buttons = buttons[rightButtons];
  return <Buttons />;
};
