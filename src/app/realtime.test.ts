import {autorun} from 'mobx';
import {BehaviorSubject, Subject} from 'rxjs';
import {additionalDataDB} from '../core/realtime/additionalDataDB';
import {listenTo, update} from '../core/realtime/realtimeAccess';
import {getPeer, getTypingStore} from '../core/realtime/TypingStore';
import {getTypingStoreHalviras} from '../core/realtime/TypingStoreHalviras';
import {latestTypingPaths} from '../core/realtime/typingFlags';
import * as platform from '../platform/storage/realtimeDatabase';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {PresenceStore} from './PresenceStore';

jest.mock('../platform/storage/realtimeDatabase', () => ({getRealtimeDatabase: jest.fn(), databaseTimestamp: () => 'now'}));

const mockConnection = new BehaviorSubject('ONLINE');
const mockAppState = new Subject<string>();
jest.mock('../shell/gates/NoConnectionStore', () => ({
  ...jest.requireActual('../shell/gates/NoConnectionStore'),
  getUserConnectionStatus$$: () => mockConnection,
}));
jest.mock('../shell/AppState', () => ({
  ...jest.requireActual('../shell/AppState'),
  getUserAppStateStatus$$: () => mockAppState,
}));

let log: string[];
let listeners: Record<string, (value: unknown) => void>;
let failures = 0;
let returnToDatabase = () => {};

const note = async (operation: string, path: string, value?: object) => {
  log.push([operation, path, value && JSON.stringify(value)].filter(Boolean).join(' '));
  if (failures-- > 0) throw new Error('refused');
};

/** After a break nothing is heard any more of what was left for the connection's end. */
let isAnswered = true;
const noteLater = async (...operation: Parameters<typeof note>) => {
  await note(...operation);
  if (!isAnswered) await new Promise(() => {});
};

const settle = () => new Promise(resolve => setTimeout(resolve));

beforeEach(() => {
  log = [];
  listeners = {};
  failures = 0;
  isAnswered = true;
  jest.mocked(platform.getRealtimeDatabase).mockImplementation(() => ({
    listen: (path, onChange) => {
      listeners[path] = onChange as (value: unknown) => void;
      return () => delete listeners[path];
    },
    update: (path, value) => note('update', path, value),
    remove: path => note('remove', path),
    onDisconnect: path => ({
      update: value => noteLater('later update', path, value),
      remove: () => noteLater('later remove', path),
      cancel: () => noteLater('cancel', path),
    }),
    listenToReturns: onReturn => {
      returnToDatabase = onReturn;
      return () => {};
    },
  }));
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  getPersonalStore().editProfileValueInStore('basic_info', 'uuid', 'me');
  getPersonalStore().editProfileValueInStore('basic_info', 'user_id', 7);
  jest.spyOn(getPersonalStore(), 'updateUserLogin').mockResolvedValue();
});

const env = 'testing';

test.each([
  ['a/b', 1],
  ['a//b', 0],
  ["a'b", 0],
  ['a?b', 0],
])('a write to %s happens %d times', async (path, writes) => {
  await update(path, {x: 1});
  expect(log).toHaveLength(writes);
});

test('a write is tried five times and then dropped', async () => {
  failures = 9;
  await update('a/b', {x: 1});
  expect(log).toHaveLength(5);
});

test('a path has one stream; a refused path has none', () => {
  expect(listenTo('one')).toBe(listenTo('one', {databaseURL: 'elsewhere'}));
  expect(listenTo('one$')).toBeUndefined();
});

test.each(['', 'a/b', 'a#b', 'a$b', 'a[b', 'a]b', "a'b", 'a?b', undefined])('the id %j writes nothing and reads nobody', async uuid => {
  const broken = uuid as string;
  for (const getStore of [getTypingStore, getTypingStoreHalviras]) {
    getStore({userID: 7, userUUID: 'me', peerID: 8, peerUUID: broken}).setUserTyping(true);
    getStore({userID: 7, userUUID: broken, peerID: 8, peerUUID: 'peer'}).setUserTyping(false);
  }
  getTypingStore({userID: 7, userUUID: 'me', peerID: 8, peerUUID: broken}).removeUserTypingOnBackground();
  expect(getPeer(broken).isTyping.get()).toBe(false);
  getPersonalStore().editProfileValueInStore('basic_info', 'uuid', broken);
  const presence = new PresenceStore();
  await presence.setOnline();
  await presence.setOffline(false);
  await settle();
  expect(log).toEqual([]);
  expect(listeners).toEqual({});
  expect(presence.isOnline).toBe(false);
});

test('typing is written, removed, and removed by the database when the connection ends', async () => {
  const writer = getTypingStore({userID: 7, userUUID: 'me', peerID: 8, peerUUID: 'peer'});
  writer.setUserTyping(true);
  writer.setUserTyping(false);
  expect(log).toEqual([
    `later remove ${env}/typingUUID/me/peer/`,
    `update ${env}/typingUUID/me/peer/ {"isTyping":true}`,
    `cancel ${env}/typingUUID/me/peer/`,
    `update ${env}/typingUUID/me/ {"peer":null}`,
  ]);
  expect(latestTypingPaths).toEqual({typingUUIDDB: `${env}/typingUUID/me/peer/`});
  delete latestTypingPaths.typingUUIDDB;
});

test('a peer types while the entry says true, and is listened to while somebody looks', () => {
  const {isTyping} = getPeer('writer');
  expect(listeners).toEqual({});
  const leave = autorun(() => void isTyping.get());
  const seen = [true, false, true, 'true', true, null].map(value => {
    listeners[`${env}/typingUUID/writer/me/isTyping/`]?.(value);
    return isTyping.get();
  });
  expect(seen).toEqual([true, false, true, false, true, false]);
  expect(getPeer('writer').isTyping).toBe(isTyping);
  leave();
  expect(listeners).toEqual({});
});

test('presence follows connection and foreground', async () => {
  const presence = new PresenceStore();
  await presence.initPresenceStateAndSubscribe();
  await settle();
  const online = [
    `later update ${env}/lastLogin/me/ {"lastLogin":"now"}`,
    `later remove ${env}/presenceUUID/me`,
    `update ${env}/presenceUUID/ {"me":{"uid":7,"uuid":"me","updatedOn":"now","status":"online"}}`,
  ];
  expect(log).toEqual(online);

  mockConnection.next('ONLINE');
  expect(log).toHaveLength(3);

  // After a break that the phone didn't notice.
  log = [];
  isAnswered = false;
  returnToDatabase();
  await settle();
  expect(log).toEqual(online);

  log = [];
  mockAppState.next('UNACTIVE');
  await settle();
  expect(log).toEqual([`update ${env}/presenceUUID/ {"me":null}`, `cancel ${env}/presenceUUID/me`, `cancel ${env}/lastLogin/me/`]);
  expect(getPersonalStore().updateUserLogin).toHaveBeenCalledTimes(1);

  log = [];
  mockConnection.next('OFFLINE');
  mockAppState.next('ACTIVE');
  returnToDatabase();
  expect([log, presence.isOnline]).toEqual([[], false]);
  mockConnection.next('ONLINE');
  await settle();
  expect(log).toEqual(online);
});

const update8 = {isUpdatable: true, status: 'new_version_required', platform: 'ALL'};
const maintenance = {active: true, platform: 'ALL', versions: 'ALL'};

test.each([
  ['versions/8_4_6/', update8, true],
  ['versions/8_4_6/', {...update8, platform: 'symbian'}, false],
  ['versions/8_4_6/', {...update8, status: ''}, false],
  ['versions/8_4_6/', null, false],
  ['versions/8_4_6/', 'text', false],
  ['u_maintenance', maintenance, true],
  ['u_maintenance', {...maintenance, versions: '8_4_5,8_4_6'}, true],
  ['u_maintenance', {...maintenance, versions: '8_4_5, 8_4_6'}, false],
  ['u_maintenance', {...maintenance, versions: ''}, false],
  ['u_maintenance', {...maintenance, active: 0}, false],
])('the switch %s with %j is %s', (path, record, isOn) => {
  const seen: boolean[] = [];
  const {version, appUnderMaintenance} = additionalDataDB;
  const stream = path === 'u_maintenance' ? appUnderMaintenance.isAppUnderMaintenance$$() : version.isUpdatable$$('8_4_6');
  stream.subscribe(value => seen.push(value));
  listeners[`${env}/${path}`]?.(record);
  expect(seen).toEqual([isOn]);
});
