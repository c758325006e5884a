import {getPresenceStore} from '../app/PresenceStore';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {facebookSession} from '../platform/signIn/facebookSession';
import * as restart from '../platform/system/restart';
import {GlobalStore, getGlobalStore} from './GlobalStore';
import {getNavigationStore} from './navigation/Navigation';

const storedKeys = () =>
  Object.keys(localStorage)
    .filter(key => key.startsWith('VonteraApp:'))
    .map(key => key.slice('VonteraApp:'.length))
    .sort();

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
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
  const store = new GlobalStore();
  await store.signOut();
  await Promise.all([store.restartAndRemoveAccessApp(), store.restartAndRemoveAccessApp()]);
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

test.each([
  ['', true, true],
  ['welcome', true, false],
  ['preSocial', false, true],
  ['main', false, false],
])('on page "%s": public %s, not social %s', (page, isInPublic, isNotSocial) => {
  getNavigationStore().setCurrentPage(page);
  expect([getGlobalStore().isInPublic(), getGlobalStore().isNotSocial()]).toEqual([isInPublic, isNotSocial]);
});
