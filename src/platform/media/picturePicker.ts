import {utils} from '@react-native-firebase/app';
import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import ImagePicker, {type Image, type Options} from 'react-native-image-crop-picker';
import {PictureError, type PictureProblem} from './PictureError';

export type PictureSize = {width: number; height: number};

/** The page on which the member cuts a picture to its size. Phones give it colours of their own. */
export type CutPage = PictureSize & {
  words: Record<'title' | 'choose' | 'cancel' | 'zoom', string>;
  colors: Record<'ground' | 'text' | 'button' | 'buttonText', string>;
};

/** A JPEG of the asked size, upright and without its place: in base64, and as the address of a temporary file for image views. */
export type CutPicture = {data: string; path: string};

/** The member cuts every picture to its size. All resolve to undefined when the member backs out, and reject with a `PictureError`. */
export type PicturePicker = {
  chooseFromGallery: (page: CutPage) => Promise<CutPicture | undefined>;
  /**
   * iOS never answers when the member takes a picture and then backs out of cutting it:
   * let no loading state wait for the answer, and allow the next press.
   */
  takeWithCamera: (page: CutPage) => Promise<CutPicture | undefined>;
  /** `address` may also lie on the network. */
  cut: (address: string, page: CutPage) => Promise<CutPicture | undefined>;
  /** Deletes the temporary file, once nothing shows it any more. What was moved into the gallery stays there. */
  remove: (picture: Pick<CutPicture, 'path'>) => Promise<void>;
  /** Deletes all temporary files. */
  removeAll: () => Promise<void>;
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

const getOptions = ({width, height, words}: CutPage) =>
  ({
    width,
    height,
    cropperToolbarTitle: words.title,
    cropperChooseText: words.choose,
    cropperCancelText: words.cancel,
    mediaType: 'photo',
    cropping: true,
    includeBase64: true,
    writeTempFile: true,
    disableCropperColorSetters: true,
  }) satisfies Options;

const erase = (item: File | Directory) => {
  if (item.exists) item.delete();
};

/** On Android shots and cut pictures lie here, where the system never tidies up. */
const getPictures = () => new Directory(`file://${utils.FilePath.EXTERNAL_DIRECTORY}`, 'Pictures');
/** And here each cut once more, in full size. */
const getCuts = () => new Directory(Paths.cache, 'react-native-image-crop-picker');

/** What Android's picker leaves beside the picture that it hands over, some megabytes each time. */
const removeLeftovers = () => {
  if (Platform.OS !== 'android') return;
  try {
    erase(getCuts());
    for (const item of getPictures().list()) if (item.name.startsWith('image-')) erase(item);
  } catch {
    // The next picture tries again.
  }
};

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
  } finally {
    removeLeftovers();
  }
};

export const picturePicker: PicturePicker = {
  chooseFromGallery: page => settle(ImagePicker.openPicker({...getOptions(page), enableRotationGesture: true})),
  takeWithCamera: page => settle(ImagePicker.openCamera(getOptions(page))),
  cut: (address, page) => settle(ImagePicker.openCropper({...getOptions(page), path: address})),
  remove: async ({path}) => {
    const isInGallery = Platform.OS === 'android' && !path.startsWith(getPictures().uri);
    if (!isInGallery) erase(new File(path));
  },
  removeAll: async () => {
    if (Platform.OS === 'ios') await ImagePicker.clean();
    else for (const folder of [getPictures(), getCuts()]) erase(folder);
  },
};
