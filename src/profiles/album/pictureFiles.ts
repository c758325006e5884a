import {getAppConfig} from '../../config/AppConfig';
import {isDefinedString} from '../../core/checks';
import {checkIfFileExists, downloadFile, getDocumentPath} from '../../core/localFiles';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';

export const getRemotePicturePath = (picturePath: string) => getAppConfig().pictureCenterURL + picturePath;

/** Different addresses give different names: a blurred picture and its clear one must never share a file. */
const toFileName = (address: string) => `picture_${address.replace(/[^a-z\d.-]/gi, sign => `_${sign.charCodeAt(0).toString(16)}_`)}`;

const find = async (picturePath: string): Promise<string | undefined> => {
  const address = getRemotePicturePath(picturePath);
  const name = toFileName(address);
  const path = getDocumentPath(`${name}.png`);
  if (!path) return undefined;
  if (MMKVStorageAdapter.cacheCallGetImageStatus(name) === 'FINISHED' && (await checkIfFileExists(path))) return path;
  const isHere = (await downloadFile(address, path)).statusCode === 200;
  MMKVStorageAdapter.cacheCallSetImageStatus(name, isHere ? 'FINISHED' : 'UNFINISHED');
  return isHere ? path : undefined;
};

const running = new Map<string, ReturnType<typeof find>>();

/** The picture's copy on this phone, brought here the first time. */
export const checkAndDownloadImage = async (picturePath: string): Promise<{URLToUse: string} | 'ERROR'> => {
  if (!isDefinedString(picturePath)) return 'ERROR';
  // Every row of a list that shows the member asks at once.
  const search = running.get(picturePath) ?? find(picturePath).finally(() => running.delete(picturePath));
  running.set(picturePath, search);
  const path = await search;
  return path ? {URLToUse: path} : 'ERROR';
};
