import {WebSocket} from 'ws';
import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';
import type {SendEvent} from './firebaseEvents';

type Registration = {eventRegistrationKey: string};
type Listener = {key: string; path: string; registration: Registration};
type Reply = {id?: number; ok?: boolean; error?: string; event?: string; path: string; value?: unknown};

const CONNECTED = '.info/connected';

/**
 * The realtime databases of the development server, as RNFBDatabase*Module.m and their Java halves hand them over.
 * Writes made without a connection wait for the next one; the server does by itself what was left for the connection's end.
 */
export const firebaseDatabase = (application: Application, phone: Phone, send: SendEvent): NativeModules => {
  let listeners: Listener[] = [];
  const answers = new Map<number, (reply: Reply) => void>();
  let unsent: string[] = [];
  let lastID = 0;
  let socket: WebSocket | undefined;

  const toPath = (url: string, path: string) => [new URL(url).searchParams.get('ns'), ...path.split('/').filter(Boolean)].join('/');
  const tell = (path: string, value: unknown = null) => {
    for (const {key, registration} of listeners.filter(each => each.path === path)) {
      const data = {key: path.split('/').at(-1), value, exists: value !== null, childKeys: [], childPriorities: {}, priority: null};
      send('database_sync_event', {eventName: 'database_sync_event', body: {key, eventType: 'value', registration, data}});
    }
  };
  const tellConnected = () => {
    for (const path of new Set(listeners.map(each => each.path))) if (path.endsWith(CONNECTED)) tell(path, socket !== undefined);
  };
  const request = (op: string, path: string, value?: unknown) => {
    const text = JSON.stringify({id: ++lastID, op, path, value});
    if (socket) socket.send(text);
    else unsent.push(text);
    return lastID;
  };
  const listen = (path: string) => {
    if (socket && !path.endsWith(CONNECTED)) request('listen', path);
  };
  const write = (op: string) => (_app: string, url: string, path: string, change?: {value?: unknown; values?: unknown}) =>
    new Promise((resolve, reject) => {
      answers.set(request(op, toPath(url, path), change?.values ?? change?.value), ({ok, error = ''}) => {
        if (ok) resolve(null);
        else reject(application.refusal('database/unknown', error));
      });
    });
  const connect = () => {
    if (!phone.isConnected) return;
    const opening = new WebSocket(`${phone.server.address.replace('http', 'ws')}/realtime`);
    system.once('offline', () => opening.terminate());
    opening.on('open', () => {
      socket = opening;
      for (const path of new Set(listeners.map(each => each.path))) listen(path);
      for (const text of unsent.splice(0)) socket.send(text);
      tellConnected();
    });
    opening.on('message', text => {
      const reply = JSON.parse(String(text)) as Reply;
      if (reply.event === 'value') return tell(reply.path, reply.value);
      answers.get(reply.id ?? 0)?.(reply);
      answers.delete(reply.id ?? 0);
    });
    opening.on('close', () => {
      socket = undefined;
      tellConnected();
    });
    opening.on('error', () => {});
  };
  const {system} = application;
  system.on('online', connect);
  connect();

  return {
    RNFBDatabaseModule: {},
    RNFBDatabaseReferenceModule: {set: write('set'), update: write('update'), remove: write('remove')},
    RNFBDatabaseQueryModule: {
      on: (_app: string, url: string, {key, path, registration}: Listener) => {
        const place = toPath(url, path);
        listeners.push({key, path: place, registration});
        if (place.endsWith(CONNECTED)) tell(place, socket !== undefined);
        else listen(place);
      },
      off: (_key: string, registrationKey: string) => {
        listeners = listeners.filter(each => each.registration.eventRegistrationKey !== registrationKey);
      },
    },
    RNFBDatabaseOnDisconnectModule: {
      onDisconnectCancel: write('onDisconnectCancel'),
      onDisconnectRemove: write('onDisconnectRemove'),
      onDisconnectUpdate: write('onDisconnectUpdate'),
    },
    RNFBDatabaseTransactionModule: {},
  };
};
