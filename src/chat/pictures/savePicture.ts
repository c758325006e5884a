import {CommonHelpers} from '../../core/CommonHelpers';
import {SENT_PICTURES} from '../../core/localFiles';
import {files} from '../../platform/storage/files';

/** Keeps a picture that is about to be sent: the picker's own file may go at any time. */
export const savePicture = async (base64: string): Promise<string | undefined> => {
  try {
    let path: string;
    do path = `${files.documentsDirectory()}/${SENT_PICTURES}/${CommonHelpers.getRandomNumber(0, 100_000)}.png`;
    while (await files.exists(path));
    await files.writeBase64(path, base64);
    return path;
  } catch {
    return undefined;
  }
};

/** Where a saved picture lies today: iOS moves the documents directory with every update. */
export const findSavedPicture = (path: string) => path.replace(/^.*(?=\/vontera\/)/, files.documentsDirectory());
