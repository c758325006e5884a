import {deleteAsync, readDirectoryAsync} from 'expo-file-system/legacy';
import {Platform} from 'react-native';
import ImagePicker, {type Image, type Options} from 'react-native-image-crop-picker';
import {PictureError, type PictureProblem} from './PictureError';

export type PictureSize = {width: number; height: number};

/** A JPEG of the asked size, upright and without its place: in base64, and as the address of a temporary file for image views. */
export type CutPicture = {data: string; path: string};

/** The member cuts every picture to its size. All resolve to undefined when the member backs out, and reject with a `PictureError`. */
export type PicturePicker = {
  chooseFromGallery: (size: PictureSize) => Promise<CutPicture | undefined>;
  /**
   * iOS never answers when the member takes a picture and then backs out of cutting it:
   * let no loading state wait for the answer, and allow the next press.
   */
  takeWithCamera: (size: PictureSize) => Promise<CutPicture | undefined>;
  /** `address` may also lie on the network. */
  cut: (address: string, size: PictureSize) => Promise<CutPicture | undefined>;
  /** Deletes the temporary file, once nothing shows it any more. */
  remove: (picture: Pick<CutPicture, 'path'>) => Promise<void>;
};

const problems: Record<string, PictureProblem> = {
  E_NO_LIBRARY_PERMISSION: 'REFUSED',
  E_NO_CAMERA_PERMISSION: 'REFUSED',
  E_CAMERA_IS_NOT_AVAILABLE: 'NO_CAMERA',
  E_CANNOT_LAUNCH_CAMERA: 'NO_CAMERA',
  E_PICKER_CANNOT_RUN_CAMERA_ON_SIMULATOR: 'NO_CAMERA',
  E_NO_IMAGE_DATA_FOUND: 'UNREADABLE',
  E_CROPPER_IMAGE_NOT_FOUND: 'UNREADABLE',
  E_LOW_MEMORY_ERROR: 'UNREADABLE',
};

const getOptions = (size: PictureSize) =>
  ({
    ...size,
    mediaType: 'photo',
    cropping: true,
    includeBase64: true,
    writeTempFile: true,
    disableCropperColorSetters: true,
  }) satisfies Options;

const settle = async (picking: Promise<Image | Image[]>): Promise<CutPicture | undefined> => {
  try {
    const [picture] = [await picking].flat();
    if (!picture?.data) throw new PictureError('UNREADABLE');
    // Android answers with an address, iOS with a bare path.
    return {data: picture.data, path: picture.path.replace(/^(?=\/)/, 'file://')};
  } catch (error) {
    if (error instanceof PictureError) throw error;
    const {code = ''} = error as {code?: string};
    if (code === 'E_PICKER_CANCELLED') return undefined;
    throw new PictureError(problems[code] ?? 'FAILED', error);
  }
};

const remove = (path: string) => deleteAsync(path, {idempotent: true});

/** Android keeps the uncut shots, some megabytes each, in the folder of the cut picture. */
const removeShots = async (path: string) => {
  if (Platform.OS !== 'android') return;
  const folder = path.slice(0, path.lastIndexOf('/') + 1);
  const shots = (await readDirectoryAsync(folder)).filter(name => name.startsWith('image-'));
  await Promise.all(shots.map(name => remove(folder + name)));
};

export const picturePicker: PicturePicker = {
  chooseFromGallery: size => settle(ImagePicker.openPicker({...getOptions(size), enableRotationGesture: true})),
  takeWithCamera: async size => {
    const picture = await settle(ImagePicker.openCamera(getOptions(size)));
    if (picture) await removeShots(picture.path).catch(() => {});
    return picture;
  },
  cut: (address, size) => settle(ImagePicker.openCropper({...getOptions(size), path: address})),
  remove: ({path}) => remove(path),
};
