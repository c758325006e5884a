import type {TextKey} from '../../i18n/AppTranslations';
import {OwnPictureButton} from '../../profiles/own/OwnPictureButton';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {NotificationBellButton} from './NotificationBellButton';

/** From each of the main tabs, the own profile and the notifications are one tap away. */
export const MainTabHeader = ({title}: {title: TextKey}) => (
  <PageHeader title={title} leftButtons={<OwnPictureButton />} rightButtons={<NotificationBellButton />} isDynamic={false} />
);
