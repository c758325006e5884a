import {observable, onBecomeObserved, onBecomeUnobserved, runInAction} from 'mobx';
import {Observable, type Subscription} from 'rxjs';
import {getAppConfig} from '../../config/AppConfig';
import {getRealtimeDatabase, type RealtimeValue} from '../../platform/storage/realtimeDatabase';

export type RealtimeEvent = {data: RealtimeValue; dataPath: string; additionalData?: unknown};
type ListenOptions = {databaseURL?: string; extraData?: unknown};

/** A path that holds any of these but the last two ends the application on iOS. */
const REFUSED = /[#$[\].'?]/;
const hasEmptySegment = (path: string) => path.indexOf('//', 1) !== -1;
const warn = (path: string) => console.warn(`Danger WARNING CHECK !!!! Listening To Wrong Path ${path}`);

/** An id can stand in a path only when it names a node of its own: an empty one names everybody's. */
export const isUsableUUID = (uuid: unknown): uuid is string =>
  typeof uuid === 'string' && uuid !== '' && !uuid.includes('/') && !REFUSED.test(uuid);

export const getFullPath = (path: string) => `${getAppConfig().firebaseEnv}/${path}`;

const getDefaultURL = () => getAppConfig().firebase.databasesUrls.defaultDB;

const createStream = (path: string, options?: ListenOptions): Observable<RealtimeEvent> | undefined => {
  if (hasEmptySegment(path)) warn(path);
  if (REFUSED.test(path)) {
    warn(path);
    return undefined;
  }
  const database = getRealtimeDatabase(options?.databaseURL ?? getDefaultURL());
  const event = {dataPath: path, ...(options ? 'extraData' in options && {additionalData: options.extraData} : {additionalData: ''})};
  return new Observable(subscriber => database.listen(getFullPath(path), data => subscriber.next({data: data ?? null, ...event})));
};

const streams = new Map<string, Observable<RealtimeEvent> | undefined>();

/** The values at a path. One stream a path: later options are not looked at. Undefined for a path that is refused. */
export const listenTo = (path: string, options?: ListenOptions) => {
  if (!streams.has(path)) streams.set(path, createStream(path, options));
  return streams.get(path);
};

export async function retry<T>(operation: () => Promise<T>, attempts = 5): Promise<T | undefined> {
  for (let failures = 0; failures < attempts; failures++) {
    try {
      return await operation();
    } catch {
      // The next attempt follows at once; the last failure is dropped.
    }
  }
  return undefined;
}

/** Merges the fields into the node; a null field deletes that child. Never fails towards the caller. */
export async function update(path: string, value: object = {}, options?: {databaseURL?: string}): Promise<void> {
  const fullPath = getFullPath(path);
  if (hasEmptySegment(fullPath) || REFUSED.test(path)) return warn(path);
  await retry(() => getRealtimeDatabase(options?.databaseURL ?? getDefaultURL()).update(fullPath, value));
}

/** The stream's latest value, for screens. It is listened to while one of them shows it. */
export function streamToBox<T>(stream: Observable<T> | undefined, initial: T) {
  const box = observable.box<T>(initial, {deep: false});
  const set = (value: T) => runInAction(() => box.set(value));
  let subscription: Subscription | undefined;
  onBecomeObserved(box, () => {
    subscription = stream?.subscribe(set);
  });
  onBecomeUnobserved(box, () => {
    subscription?.unsubscribe();
    set(initial);
  });
  return box;
}
