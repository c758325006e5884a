import {getPresenceStore} from '../app/PresenceStore';
import type {APIResponse} from '../core/api/APIPost';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import type {Leaving} from '../core/records/StoredRecords';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {pushMessages} from '../platform/push/pushMessages';
import {facebookSession} from '../platform/signIn/facebookSession';
import * as restart from '../platform/system/restart';
import {getGlobalStore} from '../shell/GlobalStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {finishSignOut, leave, restartAndRemoveAccessApp} from './signOut';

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

test.each<[string, () => void, string[]]>([
  ['', () => {}, []],
  [', also when Facebook does not answer', () => jest.spyOn(facebookSession, 'getToken').mockRejectedValue(new Error()), []],
  [
    ', and what the server still has to hear',
    () => jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({operationStatus: 'ERROR'}),
    ['@UNTOLD_SIGN_OUT'],
  ],
  [
    ', and that push messages for the member still come here',
    () => jest.spyOn(pushMessages, 'deleteToken').mockRejectedValue(new Error('No connection')),
    ['@HAS_FORMER_PUSH_TOKEN'],
  ],
])('signing out leaves what belongs to the phone and restarts once%s', async (_case, breakIt, unfinished) => {
  const restarted = jest.spyOn(restart, 'restartApplication').mockResolvedValue();
  jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({status: 'OK'});
  breakIt();
  MMKVStorageAdapter.cacheCallSetUserInfo({user_id: 7, uuid: 'u', access_token: 't', state: 'social'});
  MMKVStorageAdapter.cacheCallSetLanguage('FR');
  MMKVStorageAdapter.cacheCallSetHasInstalled(true);
  MMKVStorageAdapter.cacheCallSetNotificationsSettingsAndroid13('granted');
  await Promise.all([leave({way: 'SIGN_OUT'}), restartAndRemoveAccessApp()]);
  MMKVStorageAdapter.cacheCallSetInboxNewArray([{peer: 'of a call that was still under way'}]);
  await jest.advanceTimersByTimeAsync(3000);
  expect(storedKeys()).toEqual(
    [
      '@ANALYTICS_IS_FIRST_OPEN',
      '@ANDROID_NOTIFICATIONS_SETTINGS',
      '@APP_LANGUAGE',
      '@HAS_INSTALLED',
      '@SIGNED_OUT_HERE',
      ...unfinished,
    ].sort(),
  );
  expect([MMKVStorageAdapter.cacheCallGetLanguage(), MMKVStorageAdapter.cacheCallGetNotificationSettingsAndroid13()]).toEqual([
    'FR',
    'granted',
  ]);
  expect(restarted).toHaveBeenCalledTimes(1);
});

test('the next start tells the server as the member who left, and a new sign-in leaves nothing to tell', async () => {
  const heard = jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({operationStatus: 'ERROR'});
  const member = {userID: 7, accessToken: 't'};
  MMKVStorageAdapter.cacheCallSetUntoldSignOut(member);
  await finishSignOut();
  expect(heard).toHaveBeenCalledWith({isLoggedOut: 1}, member);
  heard.mockResolvedValue({status: 'ERROR', errorCode: 'INVALID_ACCESS_TOKEN'});
  await finishSignOut();
  await finishSignOut();
  expect(heard).toHaveBeenCalledTimes(2);
  MMKVStorageAdapter.cacheCallSetUntoldSignOut(member);
  MMKVStorageAdapter.cacheCallSetUserInfo({user_id: 8, uuid: 'u', access_token: 'other', state: 'social'});
  expect(MMKVStorageAdapter.cacheCallGetUntoldSignOut()).toBeNull();
});

test('a session that the server ends while the member hides leaves the device signed out', async () => {
  jest.spyOn(restart, 'restartApplication').mockResolvedValue();
  jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({status: 'OK'});
  jest.spyOn(PrivateAPIAdapter, 'hideProfile').mockImplementation(async () => {
    await restartAndRemoveAccessApp();
    return {status: 'ERROR', errorCode: 'INVALID_ACCESS_TOKEN'};
  });
  await leave({way: 'HIDE'});
  expect([MMKVStorageAdapter.cacheCallGetSignedOutHere(), getGlobalStore().isAppLoading]).toEqual([true, true]);
});

const hide = {way: 'HIDE'} as const;
const deactivate = {way: 'DEACTIVATE', reason: 5, evaluation: 2, description: ''} as const;
const refusal = (errorCode: string) => async () => ({status: 'ERROR', errorCode});

test.each<[string, Leaving, () => Promise<APIResponse | undefined>, boolean]>([
  ['hiding that is done', hide, async () => ({status: 'OK'}), true],
  ['hiding without an answer', hide, async () => undefined, false],
  ['hiding that breaks', hide, () => Promise.reject(new Error('broken')), false],
  ['a deactivation that is refused', deactivate, refusal('INVALID_DELETE_REASON'), false],
  ['a deactivation that comes late: the account is inactive', deactivate, refusal('USER_NOT_ACTIVE'), true],
])('%s', async (_case, leaving, answer, isGone) => {
  getModalStore().resetPopUpsInCaseBlocked();
  const restarted = jest.spyOn(restart, 'restartApplication').mockResolvedValue();
  const tell = jest.spyOn(PrivateAPIAdapter, 'signOut').mockResolvedValue({status: 'OK'});
  const answerOnceStored = async () => {
    // The next start would go on from here.
    expect(MMKVStorageAdapter.cacheCallGetLeaving()).toEqual(leaving);
    return answer();
  };
  jest.spyOn(PrivateAPIAdapter, 'hideProfile').mockImplementation(answerOnceStored);
  jest.spyOn(PrivateAPIAdapter, 'deactivateAccount').mockImplementation(answerOnceStored);
  await leave(leaving);
  await jest.advanceTimersByTimeAsync(3000);
  expect(restarted).toHaveBeenCalledTimes(isGone ? 1 : 0);
  // A refused member stays as they were, here and at the server, and is told.
  expect(tell.mock.calls.map(([{isLoggedOut}]) => isLoggedOut)).toEqual(isGone ? [1] : [1, 0]);
  expect([MMKVStorageAdapter.cacheCallGetSignedOutHere(), MMKVStorageAdapter.cacheCallGetLeaving()]).toEqual([isGone, null]);
  expect([getModalStore().modalsOpened.size, getGlobalStore().isAppLoading]).toEqual(isGone ? [0, true] : [1, false]);
});
