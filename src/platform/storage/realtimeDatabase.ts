import {getApp} from '@react-native-firebase/app';
import {getDatabase, onDisconnect, onValue, ref, remove, serverTimestamp, update} from '@react-native-firebase/database';

export type RealtimeValue = string | number | boolean | null | {[child: string]: RealtimeValue | object};

/** One hosted database, named by its URL. Writes reject when the database refuses them. */
type RealtimeDatabase = {
  /** Calls back with the value at the path, then with each later one; null stands for nothing. Returns the way to stop. */
  listen: (path: string, onChange: (value: RealtimeValue) => void) => () => void;
  /** Merges the fields into the node; a null field deletes that child. */
  update: (path: string, value: object) => Promise<void>;
  remove: (path: string) => Promise<void>;
  /** What the database does by itself when this device's connection ends. */
  onDisconnect: (path: string) => {
    update: (value: object) => Promise<void>;
    remove: () => Promise<void>;
    cancel: () => Promise<void>;
  };
  /** Calls back when the connection is there again after a break: what was left for its end has been done. Returns the way to stop. */
  listenToReturns: (onReturn: () => void) => () => void;
};

export type GetRealtimeDatabase = (url: string) => RealtimeDatabase;

export const getRealtimeDatabase: GetRealtimeDatabase = url => {
  const node = (path: string) => ref(getDatabase(getApp(), url), path);
  return {
    listen: (path, onChange) => onValue(node(path), snapshot => onChange(snapshot.val() ?? null)),
    update: (path, value) => update(node(path), value),
    remove: path => remove(node(path)),
    onDisconnect: path => {
      const pending = onDisconnect(node(path));
      return {update: value => pending.update(value), remove: () => pending.remove(), cancel: () => pending.cancel()};
    },
    listenToReturns: onReturn => {
      let wasConnected = false;
      return onValue(node('.info/connected'), snapshot => {
        // iOS gives 1 and 0.
        const isConnected = !!snapshot.val();
        if (isConnected && wasConnected) onReturn();
        wasConnected ||= isConnected;
      });
    },
  };
};

/** Stands in a written value for the moment at which the database stores it. */
export const databaseTimestamp: () => object = () => serverTimestamp();
