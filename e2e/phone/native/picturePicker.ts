import {randomUUID} from 'node:crypto';
import {copyFileSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';
import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

type Options = {width: number; height: number};

/** The file that every choice gives. */
const PICTURE = 'dev-server/portraits/1001-1.webp';

/**
 * react-native-image-crop-picker: PickerModule.java and ImageCropPicker.mm. Gallery and cropper are screens of their own on Android;
 * iOS tells nothing of them. Android gives an address among the application's outer files, iOS a bare path.
 */
export const picturePicker = (_application: Application, phone: Phone): NativeModules => {
  const {isAndroid, folders} = phone;
  const cut = ({width, height}: Options) => {
    const path = join(folders.pictures, `${randomUUID()}.jpg`);
    copyFileSync(PICTURE, path);
    const data = readFileSync(path).toString('base64');
    return {path: isAndroid ? `file://${path}` : path, data, width, height, mime: 'image/jpeg', size: data.length};
  };
  return {
    RNCImageCropPicker: {
      clean: async () => {
        for (const name of readdirSync(folders.pictures)) rmSync(join(folders.pictures, name));
      },
      openPicker: async (options: Options) => {
        for (const _screen of ['gallery', 'cropper']) await (isAndroid ? phone.cover(300) : wait(300));
        return cut(options);
      },
    },
  };
};
