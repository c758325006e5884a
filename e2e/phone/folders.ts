import {mkdirSync, mkdtempSync, realpathSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

/** Where an application's files lie. `pictures` is outside of what is its own: Android's outer storage, the temporary folder of iOS. */
export const makeFolders = (isAndroid: boolean, root = mkdtempSync(join(realpathSync(tmpdir()), 'phone-'))) => {
  const make = (place: string) => {
    mkdirSync(join(root, place), {recursive: true});
    return join(root, place);
  };
  return {
    root,
    documents: make(isAndroid ? 'data/files' : 'Documents'),
    caches: make(isAndroid ? 'data/cache' : 'Library/Caches'),
    pictures: make(isAndroid ? 'storage/emulated/0/Android/data/app/files/Pictures' : 'tmp/react-native-image-crop-picker'),
  };
};

export type Folders = ReturnType<typeof makeFolders>;
