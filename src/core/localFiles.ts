import {files} from '../platform/storage/files';
import {isDefinedString} from './checks';

const reservedNames = ['.', '..', 'storage'];
/** Other members choose attachment names: only a plain one may become a path beside the encrypted store. */
const isPlainName = (name: unknown): name is string => isDefinedString(name) && !/[/\\]/.test(name) && !reservedNames.includes(name);

/** The folder for pictures that the member sends. */
export const SENT_PICTURES = 'vontera';

const inDocuments = (name: string) => `${files.documentsDirectory()}/${name}`;

/** For pictures and voice notes, also over a slow connection. */
const LONGEST_DOWNLOAD = 120_000;

const download = async (source: string, path: string) => {
  const end = new AbortController();
  const tooLate = new Promise<never>((_, reject) =>
    end.signal.addEventListener('abort', () => reject(new Error('The download took too long'))),
  );
  const timer = setTimeout(() => end.abort(), LONGEST_DOWNLOAD);
  try {
    return await Promise.race([files.download(source, path, end.signal), tooLate]);
  } finally {
    clearTimeout(timer);
  }
};

/** What is still under way for them is dropped. */
let hasMemberLeft = false;

/**
 * Deletes the pictures and voice notes that lie on this phone, others' too. The folders beside them belong to the encrypted store
 * and to libraries, and so does one file on Android, by which push messages know the phone.
 */
export const removeLocalFiles = async () => {
  hasMemberLeft = true;
  await files.remove(inDocuments(SENT_PICTURES));
  const names = (await files.list()).filter(name => !name.startsWith('PersistedInstallation.'));
  const remove = async (path: string) => (await files.exists(path)) && files.remove(path);
  await Promise.all(names.map(name => remove(inDocuments(name))));
};

const UNFINISHED = /^unfinished_\d+_\d+$/;
let downloads = 0;
let tidying: Promise<void> | undefined;

/** A run that was ended during a download leaves half a file behind. */
const removeLeftovers = async () => {
  for (const name of await files.list()) if (UNFINISHED.test(name)) await files.remove(inDocuments(name));
};

/** Saves the answer only when it is the file asked for. The status is -1 when there was none, or nowhere to save it. */
export const downloadFile = async (source: string, target: string): Promise<{statusCode: number}> => {
  try {
    const name = target.slice(target.lastIndexOf('/') + 1);
    if (!isPlainName(name) || target !== inDocuments(name)) return {statusCode: -1};
    await (tidying ??= removeLeftovers().catch(() => {}));
    const unfinished = inDocuments(`unfinished_${Date.now()}_${++downloads}`);
    try {
      const statusCode = await download(source, unfinished);
      if (statusCode === 200 && !hasMemberLeft) await files.move(unfinished, target);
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

/** Where a file of that name lies or would lie; nothing for a name that could lead elsewhere. */
export const getDocumentPath = (name: unknown) => (isPlainName(name) ? inDocuments(name) : undefined);

/** Brings an attachment from its store into the documents directory, under the same name. */
export const downloadAttachment = async (storeURL: string, name: string): Promise<boolean> => {
  const path = getDocumentPath(name);
  return path !== undefined && (await downloadFile(`${storeURL}/${encodeURIComponent(name)}`, path)).statusCode === 200;
};
