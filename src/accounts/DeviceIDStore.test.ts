import {getRootStore} from '../app/RootStore';
import type {APIResponse} from '../core/api/APIPost';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getDeviceStore} from '../core/time/DeviceStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {DeviceIDStore} from './DeviceIDStore';

const spyOnCall = (name: 'checkIfDeviceIDLinked' | 'loginByUUID' | 'checkDeviceBanned', reply: APIResponse | undefined) =>
  jest.spyOn(PublicAPIAdapter, name).mockResolvedValue(reply as never);
const personal = {user_id: 7, uuid: 'u', access_token: 't', state: 'build_profile'};

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  localStorage.clear();
  jest.spyOn(getRootStore(), 'startApplicationAfterLogin').mockResolvedValue();
});

test.each<[string, object | undefined, boolean, APIResponse | undefined, string | undefined, number]>([
  ['not linked', {uuid: 'NOT_LINKED'}, false, undefined, 'NOT_LINKED', 0],
  ['linked', {uuid: 'u', isSignedOut: 0}, false, {status: 'OK', data: {personal}}, 'SUCCESS', 1],
  ['linked, without a session in the answer', {uuid: 'u'}, false, {status: 'OK', data: {}}, 'ERROR', 1],
  ['linked to a banned account', {uuid: 'u'}, false, {status: 'ERROR', errorCode: 'USER_BANNED'}, undefined, 1],
  ['signed out, as the server knows', {uuid: 'u', isSignedOut: 1}, false, undefined, 'USER_SIGNED_OUT', 0],
  ['signed out, which the server never heard', {uuid: 'u', isSignedOut: 0}, true, undefined, 'USER_SIGNED_OUT', 0],
  ['unknown', undefined, false, undefined, 'ERROR', 0],
])('a device that is %s', async (_case, result, isSignedOutHere, reply, status, logins) => {
  if (isSignedOutHere) MMKVStorageAdapter.cacheCallSetSignedOutHere(true);
  spyOnCall('checkIfDeviceIDLinked', result && {status: 'OK', data: {result}});
  const login = spyOnCall('loginByUUID', reply);
  const store = new DeviceIDStore();
  expect((await store.checkIfDeviceIDLinkedAndLogin())?.status).toBe(status);
  expect([login.mock.calls.length, store.userHasSignedOutBefore]).toEqual([logins, status === 'USER_SIGNED_OUT']);
});

test('a connection that breaks once keeps nobody from the linked account', async () => {
  const answers = [{result: {uuid: 'u', isSignedOut: 0}}, {personal}].map(data => ({
    status: 200,
    headers: new Headers(),
    json: async () => ({status: 'OK', data}),
  }));
  let calls = 0;
  global.fetch = jest.fn(async () => {
    if (calls++ % 2 === 0) throw new TypeError('Network request failed');
    return answers.shift() as never;
  });
  expect(await new DeviceIDStore().checkIfDeviceIDLinkedAndLogin()).toEqual({status: 'SUCCESS'});
});

test('a sign-in that comes when nobody waits any more keeps the link for the visitor to use', async () => {
  spyOnCall('checkIfDeviceIDLinked', {status: 'OK', data: {result: {uuid: 'u', isSignedOut: 0}}});
  let isAwaited = true;
  jest.spyOn(PublicAPIAdapter, 'loginByUUID').mockImplementation(async () => {
    isAwaited = false;
    return {status: 'OK', data: {personal}} as never;
  });
  const store = new DeviceIDStore();
  await store.checkIfDeviceIDLinkedAndLogin(() => isAwaited);
  expect(store.userHasSignedOutBefore).toBe(true);
  expect(getRootStore().startApplicationAfterLogin).not.toHaveBeenCalled();
});

test.each<[string, APIResponse | undefined, string, boolean]>([
  ['nothing', undefined, 'POP_UP_ERROR_TITLE_ALL', true],
  ['a failure of its own', {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'}, 'POP_UP_ERROR_TITLE_ALL', true],
  ['that there is no such account', {status: 'ERROR', errorCode: 'USER_NOT_ACTIVE'}, 'POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT', false],
])('signing in with the linked account when the server answers %s', async (_case, reply, title, isLinkKept) => {
  spyOnCall('checkIfDeviceIDLinked', {status: 'OK', data: {result: {uuid: 'u', isSignedOut: 1}}});
  spyOnCall('loginByUUID', reply);
  const store = new DeviceIDStore();
  await store.checkIfDeviceIDLinkedAndLogin();
  expect(await store.loginFromRegisterLater()).toEqual({status: 'ERROR'});
  expect([getModalStore().modalTitle, store.userHasSignedOutBefore]).toEqual([title, isLinkKept]);
});

test.each<[string, APIResponse | undefined, string, number]>([
  ['a good answer', {status: 'OK', operationStatus: 'SUCCESS', serverTime: Date.now() + 5_000_000}, 'CAN_CONTINUE', 5000],
  ['no answer', {operationStatus: 'ERROR'}, 'NO_CONNECTION', 1000],
  ['too many questions', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER', operationStatus: 'SUCCESS'}, 'CAN_CONTINUE', 1000],
  ['a ban', {status: 'ERROR', errorCode: 'USER_BANNED', operationStatus: 'SUCCESS'}, 'SHOULD_RETURN', 1000],
])('the ban check with %s', async (_case, reply, result, offsetInSeconds) => {
  getDeviceStore().updateServerTimeOffset(Date.now() + 1_000_000);
  spyOnCall('checkDeviceBanned', reply);
  expect(await new DeviceIDStore().checkDeviceBannedAndServerTime()).toBe(result);
  expect(Math.round(getDeviceStore().serverTimeOffset / 10_000) * 10).toBe(offsetInSeconds);
});
