import {files} from '../platform/storage/files';
import {isDefinedString} from './checks';

const reservedNames = ['.', '..', 'storage'];
/** Other members choose attachment names: only a plain one may become a path beside the encrypted store. */
const isPlainName = (name: unknown): name is string => isDefinedString(name) && !/[/\\]/.test(name) && !reservedNames.includes(name);

const inDocuments = (name: string) => `${files.documentsDirectory()}/${name}`;

let downloads = 0;

/** Saves the answer only when it is the file asked for. The status is -1 when there was none, or nowhere to save it. */
export const downloadFile = async (source: string, target: string): Promise<{statusCode: number}> => {
  try {
    const name = target.slice(target.lastIndexOf('/') + 1);
    if (!isPlainName(name) || target !== inDocuments(name)) return {statusCode: -1};
    const unfinished = inDocuments(`unfinished_${Date.now()}_${++downloads}`);
    try {
      const statusCode = await files.download(source, unfinished);
      if (statusCode === 200) await files.move(unfinished, target);
      return {statusCode};
    } finally {
      await files.remove(unfinished).catch(() => {});
    }
  } catch {
    return {statusCode: -1};
  }
};

export const checkIfFileExists = async (path: string): Promise<boolean> => {
  try {
    return await files.exists(path);
  } catch {
    return false;
  }
};

/** The file as base64 text; the empty text when it can't be read. */
export const readFile = async (path: string): Promise<string> => {
  try {
    return await files.readAsBase64(path);
  } catch {
    return '';
  }
};

/** What an image view shows for a file in the documents directory, also when it doesn't exist yet. */
export const getImageFilePathFromLocal = async (name: string): Promise<string> => {
  try {
    return isPlainName(name) ? await files.getAddress(inDocuments(name)) : '';
  } catch {
    return '';
  }
};

/** Rejects when the phone can't tell. */
export const checkAttachmentDownloaded = async (name: string): Promise<boolean> => isPlainName(name) && files.exists(inDocuments(name));
