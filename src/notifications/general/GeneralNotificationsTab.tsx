import type {ListRenderItem} from 'react-native';
import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {openDescription} from '../../registration/description/openDescription';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {isPageName} from '../../shell/navigation/pageTable';
import {withLiteObserver} from '../../ui/theme/observers';
import {NotificationList} from '../screen/NotificationList';
import {CodeNotificationCard} from './CodeNotificationCard';
import {FavoriteNotificationCard} from './FavoriteNotificationCard';
import {type GeneralNotificationRecord, getNotificationByGenderAndLanguage} from './GeneralNotificationRecord';
import {type GeneralNotificationEntry, getGeneralNotificationStore} from './GeneralNotificationStore';
import {StatusNotificationCard} from './StatusNotificationCard';

const openLink = ({actionLink}: GeneralNotificationRecord) => {
  if (isPageName(actionLink)) void getNavigationStore().toPage(actionLink as 'personal');
};

/** Where the notice of a review leads. */
const links: Record<string, (notice: GeneralNotificationRecord) => void> = {
  approve_picture: openLink,
  approve_description: openLink,
  approve_peer_description: openLink,
  reject_picture: () => getAlbumStoreState().navigateToPictureAlbum(true),
  reject_description: () => openDescription('MY_DESCRIPTION'),
  reject_peer_description: () => openDescription('PEER_DESCRIPTION'),
};

/** A kind that this version doesn't know draws nothing. */
const GeneralNotificationItem = withLiteObserver<GeneralNotificationEntry>(function GeneralNotificationItem({notification}) {
  const {type, actionID, actionData, createdOn} = notification;
  const {description, title} = getNotificationByGenderAndLanguage(notification);
  const common = {description, dateCreated: createdOn};
  if (type === 'user_favorite') return <FavoriteNotificationCard {...common} actionID={actionID} />;
  if (type === 'otp_not') return <CodeNotificationCard {...common} title={title} code={String(actionData)} />;
  const link = Object.hasOwn(links, type) ? links[type] : undefined;
  return link ? <StatusNotificationCard {...common} status={type} onLinkPress={() => link(notification)} /> : null;
});

const getKey = ({notification}: GeneralNotificationEntry) => String(notification.notificationID);
const renderItem: ListRenderItem<GeneralNotificationEntry> = ({item}) => <GeneralNotificationItem {...item} />;

export const GeneralNotificationsTab = () => (
  <NotificationList tab="general" getStore={getGeneralNotificationStore} getKey={getKey} renderCard={renderItem} emptyPage="NOTIFICATION" />
);
