import {notificationsToShowImage} from '../../config/constants';
import {isDefinedString, isPositiveNumber} from '../../core/checks';
import {toID} from '../../core/ids';
import {soon} from '../../core/soon';
import {files} from '../../platform/storage/files';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {getAppUnderMaintenanceStore} from '../../shell/gates/AppUnderMaintenanceStore';
import {getUpdateVersionStore} from '../../shell/gates/UpdateVersionStore';
import {vt7Images} from '../../ui/pictures/vt7Images';
import type {PushNotificationRecord} from '../push/PushNotificationRecord';
import {getNotificationAlertStore} from './NotificationAlertStore';
import {pressNotification} from './pressNotification';

/** The sender's newest picture, or the service's own. */
export const imageToShowAsAvatar = async (type: string, clearPictureUrl: string, userID: number, userUUID: string) => {
  if (!notificationsToShowImage.includes(type) || clearPictureUrl === 'HALVIRA' || !isPositiveNumber(userID))
    return vt7Images.AvatarHalvobeGCC;
  const picture = await getAlbumStore({userUUID}).getLastImageByUserID(userID);
  if (picture === 'ERROR' || !isDefinedString(picture.URLToUse)) return vt7Images.AvatarHalvobeGCC;
  return {uri: await files.getAddress(picture.URLToUse)};
};

type BannerRecord = Pick<
  PushNotificationRecord,
  'title' | 'type' | 'message' | 'senderID' | 'senderUUID' | 'external_url' | 'conversationID' | 'senderClearPictureUrl'
>;

/** Announces what happened while the application is in sight, and until its page is. */
export const presentNotification = async (push: BannerRecord, isNeedless?: () => boolean) => {
  if (getAppUnderMaintenanceStore().isUnderMaintenance || getUpdateVersionStore().shouldShowForceUpdate) return;
  const {title, type, message, senderID, senderUUID, external_url, conversationID, senderClearPictureUrl} = push;
  getNotificationAlertStore().showAlert({
    title,
    message,
    alertType: 'success',
    titleNumberOfLines: 1,
    messageNumberOfLines: 5,
    avatar: await soon(imageToShowAsAvatar(type, senderClearPictureUrl, senderID, senderUUID), vt7Images.AvatarHalvobeGCC),
    isNeedless,
    onTapped: () => pressNotification({type, actionID: toID(senderID), externalURL: external_url, conversationID, actionUUID: senderUUID}),
  });
};
