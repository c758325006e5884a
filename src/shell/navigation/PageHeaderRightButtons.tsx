import type {ComponentType} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {getNotificationStore} from '../../notifications/unseen/NotificationStore';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNavigationStore} from './Navigation';
import {EmptyHeaderSlot} from './PageHeaderLeftButtons';
import {UnseenMark} from './UnseenMark';

export type RightButtons = '' | 'notificationBell' | 'deleteButton';

const openNotifications = () => getNavigationStore().navigate('notification', {});

const NotificationBellButton = withLiteObserverAndTheme(function NotificationBellButton({theme}) {
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('NOTIFICATION')}
      onPress={openNotifications}
      style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL'), justifyContent: 'center', alignItems: 'center'}}
    >
      {getNotificationStore().unseenNotifications && (
        <UnseenMark style={{position: 'absolute', top: 4 * theme.childY, right: 4 * theme.childX, zIndex: 100}} />
      )}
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
      <Icon name="DELETE" size={9 * theme.childX} color={theme.newHvColors.PINK} reversed={false} />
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
