import {application} from '../application';
import {session} from '../session';
import {MMKVStorageAdapter} from '../storage/MMKVStorageAdapter';
import {onPostErrorPrivate, onPostErrorPublic} from './postErrors';

const handlers = {private: onPostErrorPrivate, public: onPostErrorPublic};

type Effects = {popups?: number; updates?: number; resets?: number; deletions?: number};
// Two resets lead to one restart: the store ignores the second.
const cases: [keyof typeof handlers, number, string, string, string | undefined, Effects][] = [
  ['private', 1035, 'ANY', 'token', 'NO_CONVERSATION_EXISTS', {}],
  ['private', 1000, 'USER_BANNED', 'token', 'USER_BANNED', {}],
  ['private', 7777, 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT', 'token', 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT', {}],
  ['private', 311, '', 'token', 'INVALID_HEADER_CLIENT_VERSION', {updates: 1}],
  ['private', 1019, '', 'token', 'SUSPICIOUS_USER', {popups: 1}],
  ['private', 1020, 'SENT', 'token', 'SENT', {}],
  ['private', 1017, 'INVALID_ACCESS_TOKEN', 'token', 'INVALID_ACCESS_TOKEN', {resets: 1}],
  ['private', 1016, 'UNAUTHORIZED_ROUTE', 'token', 'UNAUTHORIZED_ROUTE', {resets: 2}],
  ['private', 1017, 'INVALID_ACCESS_TOKEN', '', 'INVALID_ACCESS_TOKEN', {}],
  ['private', 7777, 'USER_NOT_EXISTS', 'token', undefined, {resets: 1, deletions: 1}],
  ['private', 429, 'TRY_AGAIN_LATER', 'token', 'TRY_AGAIN_LATER', {}],
  ['public', 1000, 'USER_BANNED', '', 'USER_BANNED', {}],
  ['public', 7777, 'UNKNOWN', '', 'NO_ERROR_CODE', {}],
  ['public', 311, '', '', undefined, {updates: 1}],
  ['public', 1019, '', '', 'SUSPICIOUS_USER', {popups: 1}],
  ['public', 1020, '', '', 'RECAPTCHA_FAILED_VERIFICATION', {popups: 1}],
  ['public', 324, 'SENT', 'token', 'SENT', {resets: 2}],
  ['public', 324, 'SENT', '', 'INVALID_DEVICE_LINKAGE', {}],
  ['public', 429, 'TRY_AGAIN_LATER', '', 'TRY_AGAIN_LATER', {}],
];

test.each([
  ['the member', {user_id: 7}, 1],
  ['nobody', {}, 1],
  ['nobody: 0', {user_id: 0}, 1],
  ['a peer', {user_id: 8}, 0],
])('an account that is gone, by the answer that of %s', async (_case, data, resets) => {
  session.setMember({userID: 7, uuid: 'own', gender: 'm'});
  const reset = jest.spyOn(application, 'endSession');
  const reply = await onPostErrorPrivate({status: 'ERROR', errorNumber: 0, errorCode: 'USER_NOT_EXISTS', data});
  expect([reset.mock.calls.length, reply?.status]).toEqual([resets, resets ? undefined : 'ERROR']);
});

test.each(cases)('%s error %i %s with the token "%s"', async (type, errorNumber, errorCode, token, result, effects) => {
  jest.useFakeTimers();
  session.setAccessToken(token);
  const count = {
    popups: jest.spyOn(application, 'tellRefusal'),
    updates: jest.spyOn(application, 'requireUpdate'),
    resets: jest.spyOn(application, 'endSession'),
    deletions: jest.spyOn(MMKVStorageAdapter, 'cacheCallDeleteUserInfo').mockImplementation(() => {}),
  };
  const reply = handlers[type]({status: 'ERROR', errorNumber, errorCode});
  await jest.advanceTimersByTimeAsync(1000);
  expect((await reply)?.errorCode).toBe(result);
  const seen = Object.fromEntries(Object.entries(count).map(([name, spy]) => [name, spy.mock.calls.length]));
  expect(seen).toEqual({popups: 0, updates: 0, resets: 0, deletions: 0, ...effects});
  jest.useRealTimers();
});
