import {Platform} from 'react-native';
import {FacebookLoginHelper} from '../../accounts/social/FacebookLoginHelper';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {moveToMediaStore} from '../../platform/media/moveToMediaStore';
import {type CutPicture, picturePicker} from '../../platform/media/picturePicker';
import {getPermissionStore, type PermissionName} from '../../shell/permissions/PermissionStore';
import {getCutPage, pickPicture} from '../../shell/permissions/pickPicture';
import {openRefusalPopUp} from '../../shell/popups/notices';

export type PictureSourceName = 'CAMERA' | 'GALLERY' | 'FACEBOOK';
type Source = () => Promise<CutPicture | undefined>;

const SIZE = {width: 500, height: 500};

const ask = (permission: PermissionName) => getPermissionStore().hasPermission(permission, false, 'IMAGE');

const getImageBySelfiePress: Source = async () => {
  // One by one: Android refuses a second question while the first is open.
  const answers = [await ask('STORAGE'), await ask('CAMERA')];
  return answers.includes(false) ? undefined : pickPicture('ERROR-getImageByCamera', () => picturePicker.takeWithCamera(getCutPage(SIZE)));
};

/** From Android 12 on a picture that was chosen and cut is kept in the gallery. */
const handleAndroidEdgeCase = async (picture: CutPicture) => {
  if (Platform.OS !== 'android' || Number(Platform.Version) < 31) return picture;
  return {...picture, path: await moveToMediaStore(picture.path).catch(() => picture.path)};
};

const getImageFromGallery: Source = async () => {
  const isGranted = await ask('STORAGE');
  await getPermissionStore().checkIfLimited();
  if (!isGranted) return undefined;
  const picture = await pickPicture('ERROR-getImageFromGallery', () => picturePicker.chooseFromGallery(getCutPage(SIZE)));
  return picture && handleAndroidEdgeCase(picture);
};

/** The member's picture there. */
const getImageFromFacebook: Source = async () => {
  try {
    const isSignedIn = await FacebookLoginHelper.login('UPLOAD_IMAGE');
    const address = isSignedIn && (await FacebookLoginHelper.getImageGraphData()).picture?.data?.url;
    if (isDefinedString(address)) return await picturePicker.cut(address, getCutPage(SIZE));
  } catch (error) {
    getCrashlyticsStore().logError(error, 'ERROR-onFacebookPressed', {});
  }
  openRefusalPopUp('POP_UP_UNABLE_GET_FACEBOOK_PICTURE');
  return undefined;
};

export const pictureSources: Record<PictureSourceName, Source> = {
  CAMERA: getImageBySelfiePress,
  GALLERY: getImageFromGallery,
  FACEBOOK: getImageFromFacebook,
};
