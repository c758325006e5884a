import {createMMKV} from 'react-native-mmkv';

/** A store of texts by key, on this device alone. Every operation is synchronous and may throw. */
export type KeyValueStore = {
  set: (key: string, value: string) => void;
  getString: (key: string) => string | undefined;
  remove: (key: string) => void;
  clearAll: () => void;
};

type KeyValueStoreOptions = {id: string; path: string; encryptionKey: string};
export type OpenKeyValueStore = (options: KeyValueStoreOptions) => KeyValueStore;

export const openKeyValueStore: OpenKeyValueStore = options => createMMKV(options);
