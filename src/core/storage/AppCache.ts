import {getAppConfig} from '../../config/AppConfig';
import {files} from '../../platform/storage/files';
import {type KeyValueStore, openKeyValueStore} from '../../platform/storage/keyValueStore';
import {reduce} from '../reduce';
import {JSONParse} from './SafeJSON';

/** What lies under a key: values never stand alone. */
type Envelope = {data?: unknown};

/** The encrypted store of this phone. */
export class AppCache {
  private store: KeyValueStore;
  /** What a full phone refuses is kept until the application ends. */
  private readonly refused = new Map<string, string>();

  constructor() {
    this.store = openKeyValueStore({id: 'VonteraApp', path: `${files.documentsDirectory()}/storage`, encryptionKey: getAppConfig().sKLD});
  }

  set(key: string, envelope: Envelope) {
    const text = JSON.stringify(envelope);
    this.refused.set(key, text);
    this.store.set(key, text);
    this.refused.delete(key);
  }

  /** Null stands for nothing stored, a stored null and damaged text alike. */
  get(key: string): unknown {
    const text = this.refused.get(key) ?? this.store.getString(key);
    if (text === undefined) return null;
    return reduce(() => JSONParse<Envelope>(text, {}).data, null);
  }

  remove(key: string) {
    this.refused.delete(key);
    this.store.remove(key);
  }

  clear() {
    this.refused.clear();
    this.store.clearAll();
  }
}

let cache: AppCache | undefined;
export const getAppCache = () => (cache ??= new AppCache());

/** Through this the application reaches its store. */
export class MMKVStorageStoreModel {
  private writableKeys: readonly string[] | undefined;

  set(key: string, envelope: Envelope) {
    if (this.writableKeys?.includes(key) ?? true) getAppCache().set(key, envelope);
  }

  /** Empties the store but for these keys. Until the application starts anew nothing else can be written: calls are still under way. */
  keepOnly(keys: readonly string[]) {
    const kept = keys.map(key => ({key, data: this.get(key)}));
    this.writableKeys = keys;
    this.clear();
    for (const {key, data} of kept) if (data !== null) this.set(key, {data});
  }

  get(key: string) {
    return getAppCache().get(key);
  }

  remove(key: string) {
    getAppCache().remove(key);
  }

  clear() {
    getAppCache().clear();
  }
}

let facade: MMKVStorageStoreModel | undefined;
export const getMMKVStorageStore = () => (facade ??= new MMKVStorageStoreModel());
