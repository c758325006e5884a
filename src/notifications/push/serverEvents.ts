import {isPositiveNumber} from '../../core/checks';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {editDescription} from '../../profiles/own/editDescription';
import {getPersonalProfileStore} from '../../profiles/own/PersonalProfileStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import type {NotificationTab} from '../../shell/navigation/tabs';
import {getGeneralNotificationStore} from '../general/GeneralNotificationStore';
import {updateRelation} from '../reveals/relations';
import {getViewerStore} from '../visitors/ViewerStore';
import type {PushNotificationRecord} from './PushNotificationRecord';

type ServerEvent = {
  /** Brings up to date what the event is about. The banner waits for it. */
  refresh?: (event: PushNotificationRecord) => unknown;
  /** The tab whose whole list `refresh` brings up to date. */
  tab?: NotificationTab;
  /** Nothing in the lists of notifications changes with it. */
  isQuiet?: true;
};

const refreshAlbum = ({senderID, senderUUID}: PushNotificationRecord) =>
  getAlbumStore({userUUID: senderUUID}).getUserAlbumFromServer(senderID);

const setBlocked =
  (isBlocked: boolean) =>
  ({senderID}: PushNotificationRecord) =>
    isPositiveNumber(senderID) && getPeerStore(senderID).setIsUserBlocked(isBlocked);

const refreshNotices = () => getGeneralNotificationStore().refreshNewest();

const visit: ServerEvent = {
  refresh: ({openedFromTray}) => {
    const isListed = getViewerStore().refreshNewest();
    // A tap leads to the visitor.
    return openedFromTray ? undefined : isListed;
  },
  tab: 'viewers',
};

const pictureReview: ServerEvent = {
  refresh: event => Promise.all([refreshAlbum(event), refreshNotices()]),
  tab: 'general',
};

const descriptionReview: ServerEvent = {
  refresh: async ({openedFromTray}) => {
    await editDescription();
    if (!openedFromTray) await refreshNotices();
  },
  tab: 'general',
};

const setRelation =
  (status: string) =>
  async ({senderID, sentTime}: PushNotificationRecord) =>
    isPositiveNumber(senderID) && updateRelation(senderID, sentTime, status);

/** The peer shows the member clear pictures now. */
const refreshPeer = async (event: PushNotificationRecord) => {
  await setRelation('ac')(event);
  await getPeerStore(event.senderID).getFullPeerProfile(true);
  await refreshAlbum(event);
};

/** What the service can tell, by name. An event without a row is only shown. */
export const serverEvents: Record<string, ServerEvent> = {
  VISIT_PROFILE: visit,
  VISIT_PROFILE_DATA: visit,
  CHANGE_USERNAME: {refresh: () => getPersonalProfileStore().getMyProfileFromServer()},
  APPROVE_PICTURE: pictureReview,
  REJECT_PICTURE: pictureReview,
  APPROVE_DESCRIPTION: descriptionReview,
  REJECT_DESCRIPTION: descriptionReview,
  APPROVE_PEER_DESCRIPTION: descriptionReview,
  REJECT_PEER_DESCRIPTION: descriptionReview,
  MATCH_REQUEST: {refresh: setRelation('pe')},
  MATCH_ACCEPT: {refresh: refreshPeer},
  MATCH_REJECT: {refresh: setRelation('de')},
  FAVORITE: {refresh: refreshNotices, tab: 'general'},
  USER_OTP: {refresh: refreshNotices, tab: 'general'},
  BLOCK: {refresh: setBlocked(true)},
  UNBLOCK: {refresh: setBlocked(false)},
  ACCOUNT_VERIFIED: {refresh: refreshNotices, tab: 'general'},
  USER_HIDE_REQUEST: {isQuiet: true},
  USER_DELETE_REQUEST: {isQuiet: true},
};
