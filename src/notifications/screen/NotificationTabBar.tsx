import type {TextKey} from '../../i18n/AppTranslations';
import {HeaderTabBar, HeaderTabButton} from '../../shell/navigation/HeaderTabBar';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import type {NotificationTab} from '../../shell/navigation/tabs';
import {UnseenMark} from '../../shell/navigation/UnseenMark';
import type {IconName} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNotificationStore} from '../unseen/NotificationStore';

const buttonOrder: NotificationTab[] = ['matches', 'viewers', 'general'];

const looks: Record<NotificationTab, {label: TextKey; icon: IconName}> = {
  general: {label: 'NOTIFICATION', icon: 'BELL'},
  viewers: {label: 'VIEWERS', icon: 'EYE_ALT'},
  matches: {label: 'NOTIFICATIONS_REVEALS', icon: 'FACE_ID'},
};

const NotificationTabButton = withLiteObserverAndTheme<{page: NotificationTab}>(function NotificationTabButton({theme, page}) {
  const {notificationSelectedTab, setNotificationSelectedTab, shouldShowNotificationBadge} = getTabStore();
  const onPress = () => {
    setNotificationSelectedTab(page);
    getNavigationStore().navigate(page);
    getNotificationStore().shouldSetSeen(page);
  };
  return (
    <HeaderTabButton
      {...looks[page]}
      isSelected={page === notificationSelectedTab}
      onPress={onPress}
      badge={shouldShowNotificationBadge(page) && <UnseenMark style={{bottom: 1.5 * theme.childY, marginHorizontal: theme.childX}} />}
    />
  );
});

export const NotificationTabBar = () => (
  <HeaderTabBar>
    {buttonOrder.map(page => (
      <NotificationTabButton key={page} page={page} />
    ))}
  </HeaderTabBar>
);
