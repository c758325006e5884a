import {Platform} from 'react-native';
import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {picturePicker} from '../../platform/media/picturePicker';
import {getAppState} from '../../shell/AppState';
import {getPermissionStore, type PermissionName} from '../../shell/permissions/PermissionStore';
import {getCutPage, pickOnce, pickPicture} from '../../shell/permissions/pickPicture';
import {savePicture} from '../pictures/savePicture';
import type {ChatInputProps} from './ChatInputProps';
import {checkVerified} from './verification';

const PICTURE_SIZE = {width: 300, height: 400};

type Send = ChatInputProps['onPictureSendPress'];
type Source = {event: string; choose: typeof picturePicker.takeWithCamera; permission?: PermissionName};

const choosePicture = async ({event, choose, permission}: Source, send: Send) => {
  if (!checkVerified()) return;
  // The picker would ask by itself, and say nothing once it was refused for good.
  if (permission && !(await getPermissionStore().hasPermission(permission, false, 'IMAGE'))) return;
  // The return from the camera or the gallery is none to the foreground.
  getAppState().setShouldBlockAppState(true);
  getAnalyticsStore().sendEvent(event);
  const picture = await pickPicture(event, () => choose(getCutPage(PICTURE_SIZE)));
  if (!picture) return;
  send(await savePicture(picture.data));
  await picturePicker.remove(picture).catch(() => {});
};

export const openChatCamera = (send: Send) =>
  pickOnce(() =>
    choosePicture({event: analyticsEvents.HV_TRY_CAMERA_UPLOAD, choose: picturePicker.takeWithCamera, permission: 'CAMERA'}, send),
  );

/** Android opens its gallery to every application. */
export const openChatGallery = (send: Send) =>
  choosePicture(
    {
      event: analyticsEvents.HV_TRY_GALLERY_UPLOAD,
      choose: picturePicker.chooseFromGallery,
      permission: Platform.OS === 'ios' ? 'STORAGE' : undefined,
    },
    send,
  );
