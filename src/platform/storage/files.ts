import {
  createDownloadResumable,
  deleteAsync,
  documentDirectory,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readAsStringAsync,
  readDirectoryAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';

/** Files of this application by absolute path. Whatever goes wrong rejects. */
export type Files = {
  documentsDirectory: () => string;
  /** The names in the documents directory. */
  list: () => Promise<string[]>;
  /**
   * Writes the answer to the path, whatever its HTTP status, and resolves to that status. It goes on in the background.
   * A phone without a connection waits for one, so only the signal ends every download.
   */
  download: (url: string, path: string, signal: AbortSignal) => Promise<number>;
  exists: (path: string) => Promise<boolean>;
  readAsBase64: (path: string) => Promise<string>;
  /** Makes the folder too when it is missing. */
  writeBase64: (path: string, content: string) => Promise<void>;
  /** Replaces a file that stands at the target. */
  move: (from: string, to: string) => Promise<void>;
  remove: (path: string) => Promise<void>;
  /** What an image view shows for the path. */
  getAddress: (path: string) => Promise<string>;
};

const toURI = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

export const files: Files = {
  documentsDirectory: () => decodeURIComponent((documentDirectory ?? '').replace(/^file:\/\//, '').replace(/\/$/, '')),
  list: () => readDirectoryAsync(documentDirectory ?? ''),
  download: async (url, path, signal) => {
    // The plain download can't be ended, and on Android it never answers when the connection breaks midway.
    const task = createDownloadResumable(url, toURI(path), {cache: true});
    const end = () => void task.cancelAsync().catch(() => {});
    signal.addEventListener('abort', end);
    try {
      const result = await task.downloadAsync();
      if (!result) throw new Error('The download was ended');
      return result.status;
    } finally {
      signal.removeEventListener('abort', end);
      // A task that is over keeps listening for its progress until it is ended.
      end();
    }
  },
  exists: async path => {
    const {exists, isDirectory} = await getInfoAsync(toURI(path));
    return exists && !isDirectory;
  },
  readAsBase64: path => readAsStringAsync(toURI(path), {encoding: 'base64'}),
  writeBase64: async (path, content) => {
    await makeDirectoryAsync(toURI(path.slice(0, path.lastIndexOf('/'))), {intermediates: true});
    await writeAsStringAsync(toURI(path), content, {encoding: 'base64'});
  },
  move: (from, to) => moveAsync({from: toURI(from), to: toURI(to)}),
  remove: path => deleteAsync(toURI(path), {idempotent: true}),
  getAddress: async path => toURI(path),
};
