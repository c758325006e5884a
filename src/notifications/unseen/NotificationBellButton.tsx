import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import {UnseenMark} from '../../shell/navigation/UnseenMark';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNotificationStore} from './NotificationStore';

const openNotifications = () => {
  getTabStore().setNotificationSelectedTab('general');
  getNavigationStore().navigate('notification', {screen: 'general'});
};

export const NotificationBellButton = withLiteObserverAndTheme(function NotificationBellButton({theme}) {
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
