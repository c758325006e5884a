import {getPresenceStore} from '../app/PresenceStore';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {facebookSession} from '../platform/signIn/facebookSession';
import * as restart from '../platform/system/restart';
import {getGlobalStore} from '../shell/GlobalStore';
import {restartAndRemoveAccessApp, signOut} from './signOut';

const storedKeys = () =>
  Object.keys(localStorage)
    .filter(key => key.startsWith('VonteraApp:'))
    .map(key => key.slice('VonteraApp:'.length))
    .sort();

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  // Another test has signed out in this process.
  getGlobalStore().setIsRestarting(false);
  Object.assign(getMMKVStorageStore(), {writableKeys: undefined});
  jest.spyOn(getPresenceStore(), 'setOffline').mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test.each<[string, () => void]>([
  ['', () => {}],
  [', also when Facebook does not answer', () => jest.spyOn(facebookSession, 'getToken').mockRejectedValue(new Error())],
  [', also when the server does not hear of it', () => jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({})],
])('signing out leaves five keys and restarts once%s', async (_case, breakIt) => {
  const restarted = jest.spyOn(restart, 'restartApplication').mockResolvedValue();
  jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({status: 'OK'});
  breakIt();
  MMKVStorageAdapter.cacheCallSetUserInfo({user_id: 7, uuid: 'u', access_token: 't', state: 'social'});
  MMKVStorageAdapter.cacheCallSetLanguage('FR');
  MMKVStorageAdapter.cacheCallSetHasInstalled(true);
  MMKVStorageAdapter.cacheCallSetNotificationsSettingsAndroid13('granted');
  await signOut();
  await Promise.all([restartAndRemoveAccessApp(), restartAndRemoveAccessApp()]);
  MMKVStorageAdapter.cacheCallSetInboxNewArray([{peer: 'of a call that was still under way'}]);
  await jest.advanceTimersByTimeAsync(3000);
  expect(storedKeys()).toEqual([
    '@ANALYTICS_IS_FIRST_OPEN',
    '@ANDROID_NOTIFICATIONS_SETTINGS',
    '@APP_LANGUAGE',
    '@HAS_INSTALLED',
    '@SIGNED_OUT_HERE',
  ]);
  expect([MMKVStorageAdapter.cacheCallGetLanguage(), MMKVStorageAdapter.cacheCallGetNotificationSettingsAndroid13()]).toEqual([
    'FR',
    'granted',
  ]);
  expect(restarted).toHaveBeenCalledTimes(1);
});
