import {deleteAsync, documentDirectory, downloadAsync, getInfoAsync, moveAsync, readAsStringAsync} from 'expo-file-system/legacy';

/** Files of this application by absolute path. Whatever goes wrong rejects. */
export type Files = {
  documentsDirectory: () => string;
  /** Writes the answer to the path, whatever its HTTP status, and resolves to that status. */
  download: (url: string, path: string) => Promise<number>;
  exists: (path: string) => Promise<boolean>;
  readAsBase64: (path: string) => Promise<string>;
  /** Replaces a file that stands at the target. */
  move: (from: string, to: string) => Promise<void>;
  remove: (path: string) => Promise<void>;
  /** What an image view shows for the path. */
  getAddress: (path: string) => Promise<string>;
};

const toURI = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

export const files: Files = {
  documentsDirectory: () => decodeURIComponent((documentDirectory ?? '').replace(/^file:\/\//, '').replace(/\/$/, '')),
  download: async (url, path) => (await downloadAsync(url, toURI(path), {cache: true})).status,
  exists: async path => {
    const {exists, isDirectory} = await getInfoAsync(toURI(path));
    return exists && !isDirectory;
  },
  readAsBase64: path => readAsStringAsync(toURI(path), {encoding: 'base64'}),
  move: (from, to) => moveAsync({from: toURI(from), to: toURI(to)}),
  remove: path => deleteAsync(toURI(path), {idempotent: true}),
  getAddress: async path => `file://${path}`,
};
