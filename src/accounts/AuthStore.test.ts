import {runInAction} from 'mobx';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {getAuthStore} from './AuthStore';
import {getDeviceIDStore} from './DeviceIDStore';
import * as leaving from './signOut';

const store = getAuthStore();

beforeEach(() => {
  localStorage.clear();
  getModalStore().resetPopUpsInCaseBlocked();
});

test.each<[string, 'oldUserLogin' | 'newUserRegister', boolean, boolean, string[], number]>([
  ['"Yes"', 'oldUserLogin', false, false, ['oldUserLogin'], 0],
  ['"Yes", too often', 'oldUserLogin', false, true, ['POP_UP_RATE_LIMIT_ERROR'], 0],
  ['"Yes" where the linked account signed out', 'oldUserLogin', true, true, [], 1],
  ['"No"', 'newUserRegister', false, false, ['register'], 0],
  ['"No", too often', 'newUserRegister', false, true, ['POP_UP_RATE_LIMIT_ERROR'], 0],
  [
    '"No" where the linked account signed out',
    'newUserRegister',
    true,
    false,
    ['POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_BODY_NEW_USER_REGISTER'],
    0,
  ],
])('%s', async (_case, answer, hasSignedOut, isLimited, leadsTo, linkedSignIns) => {
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const signIn = jest.spyOn(getDeviceIDStore(), 'loginFromRegisterLater').mockResolvedValue({status: 'SUCCESS'});
  runInAction(() => {
    getDeviceIDStore().userHasSignedOutBefore = hasSignedOut;
  });
  store.setRatelimitedLogIn(isLimited);
  await store[answer]();
  const popUp = getModalStore().modalToShow.modalType ? [getModalStore().modalTitle] : [];
  expect([...toPage.mock.calls.map(([page]) => page), ...popUp]).toEqual(leadsTo);
  expect(signIn).toHaveBeenCalledTimes(linkedSignIns);
});

test.each([
  ['SOCIAL', {way: 'SIGN_OUT'}],
  ['PRESOCIAL', {way: 'SIGN_OUT_UNTOLD'}],
] as const)('signing out (%s) is asked about first', async (kind, way) => {
  const leave = jest.spyOn(leaving, 'leave').mockResolvedValue();
  store.onLogoutPress(kind);
  expect(leave).not.toHaveBeenCalled();
  await getModalStore().modalQuestionRejectAction?.();
  expect(leave).toHaveBeenCalledWith(way);
});

const none = {isUserVerified: false, isFacebookVerified: false, isSMSVerified: false, isAppleVerified: false, isUserEmailVerified: false};

test.each([
  ['nothing is known', undefined, false, {isSMSVerified: true}, 1, true],
  ['known to be verified', {...none, isUserVerified: true}, false, {}, 0, true],
  ['known to be verified, but forced', {...none, isUserVerified: true}, true, {}, 1, false],
  ['known to be unverified, without an answer', none, false, undefined, 1, false],
  ['known to be verified, forced, without an answer', {...none, isUserVerified: true}, true, undefined, 1, true],
])('verification flags when %s', async (_case, cached, force, data, calls, isVerified) => {
  const ask = jest.spyOn(PrivateAPIAdapter, 'verificationStatus').mockResolvedValue((data && {status: 'OK', data}) as never);
  store.setVerificationData(none);
  if (cached) MMKVStorageAdapter.cacheCallSetIsUserVerified(getPersonalStore().userID, cached);
  await store.checkUserVerificationStatus(force);
  expect([ask.mock.calls.length, store.isUserVerified]).toEqual([calls, isVerified]);
  expect(MMKVStorageAdapter.cacheCallGetIsUserVerified(getPersonalStore().userID)?.isUserVerified).toBe(isVerified);
});

test('an answer from before the verification takes nothing back', async () => {
  let arrive = (_reply: object) => {};
  const ask = jest.spyOn(PrivateAPIAdapter, 'verificationStatus').mockResolvedValue({status: 'OK', data: {isUserEmailVerified: true}});
  ask.mockReturnValueOnce(
    new Promise(resolve => {
      arrive = resolve;
    }),
  );
  store.setVerificationData(none);
  const early = store.checkUserVerificationStatus(false);
  await store.checkUserVerificationStatus(true);
  arrive({status: 'OK', data: none});
  await early;
  expect(store.isUserVerified).toBe(true);
});
