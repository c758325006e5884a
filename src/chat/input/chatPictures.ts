import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {picturePicker} from '../../platform/media/picturePicker';
import {getAppState} from '../../shell/AppState';
import {savePicture} from '../pictures/savePicture';
import type {ChatInputProps} from './ChatInputProps';
import {checkVerified} from './verification';

const PICTURE_SIZE = {width: 300, height: 400};

type Send = ChatInputProps['onPictureSendPress'];
type Choose = typeof picturePicker.takeWithCamera;

const choosePicture = async (event: string, choose: Choose, send: Send) => {
  if (!checkVerified()) return;
  // The return from the camera or the gallery is none to the foreground.
  getAppState().setShouldBlockAppState(true);
  getAnalyticsStore().sendEvent(event);
  const picture = await choose(PICTURE_SIZE).catch(() => undefined);
  if (!picture) return;
  send(await savePicture(picture.data));
  await picturePicker.remove(picture).catch(() => {});
};

export const openChatCamera = (send: Send) => choosePicture(analyticsEvents.HV_TRY_CAMERA_UPLOAD, picturePicker.takeWithCamera, send);
export const openChatGallery = (send: Send) => choosePicture(analyticsEvents.HV_TRY_GALLERY_UPLOAD, picturePicker.chooseFromGallery, send);
