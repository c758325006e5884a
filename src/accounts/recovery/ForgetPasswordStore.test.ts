import type {APIResponse} from '../../core/api/APIPost';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {ForgetPasswordStore} from './ForgetPasswordStore';

const refuse = (errorCode: string): APIResponse => ({status: 'ERROR', errorCode});

test.each<[string, APIResponse | undefined, string]>([
  ['no answer', undefined, 'SERVER_ENCOUNTERED_ERROR'],
  ['INVALID_INPUT', refuse('INVALID_INPUT'), 'SERVER_ENCOUNTERED_ERROR'],
  ['an old code', refuse('RESET_CODE_NOT_EXISTS'), 'RESET_CODE_NOT_EXISTS'],
  ['too many tries, which the member has been told', refuse('TRY_AGAIN_LATER'), ''],
])('a code check that meets %s', async (_case, reply, error) => {
  const check = jest.spyOn(PublicAPIAdapter, 'checkResetCode').mockResolvedValue(reply as never);
  const store = new ForgetPasswordStore();
  store.setForgetCheckCode(' ١٢٣ ٤٥٦', true);
  await store.submitCode();
  expect(check).toHaveBeenCalledWith('', '123456');
  expect([store.forgetPasswordError, store.forgetCheckCode, store.forgetCheckLoading]).toEqual([error, '', false]);
});

test('a half-typed code stays for the same address, and for no other', async () => {
  jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue(undefined as never);
  jest.spyOn(PublicAPIAdapter, 'requestNewPassword').mockImplementation(async email => {
    const user_id = email.length;
    return {status: 'OK', data: {user_id, uuid: `u-${user_id}`}};
  });
  const store = new ForgetPasswordStore();
  const askForCode = (email: string) => {
    store.setForgetPasswordEmail(email, true);
    return store.continueSubmitEmail();
  };
  await askForCode('me@example.com');
  store.setForgetCheckCode('123', true);
  await askForCode('me@example.com');
  expect(store.forgetCheckCode).toBe('123');
  await askForCode('other@example.com');
  expect(store.forgetCheckCode).toBe('');
});

test('a code refused after the member went back leaves the address without a word', async () => {
  getNavigationStore().setCurrentPage('forgotCheck');
  jest.spyOn(PublicAPIAdapter, 'checkResetCode').mockImplementation(async () => {
    getNavigationStore().setCurrentPage('forgot');
    return refuse('INVALID_RESET_CODE');
  });
  const store = new ForgetPasswordStore();
  store.setForgetCheckCode('123456', true);
  await store.submitCode();
  expect(store.forgetPasswordError).toBe('');
});

test.each<[string, APIResponse, string]>([
  ['accepted', {status: 'OK'}, ''],
  ['too weak for the server', refuse('INVALID_PASSWORD'), 'PASSWORD_REQUIRMENTS'],
  ['refused by name', refuse('INVALID_RESET_CODE'), 'INVALID_RESET_CODE'],
  ['refused without a name', refuse('NO_ERROR_CODE'), 'SERVER_ENCOUNTERED_ERROR'],
])('a new password that is %s', async (_case, reply, error) => {
  const update = jest.spyOn(PublicAPIAdapter, 'updatePassword').mockResolvedValue(reply as never);
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue(undefined as never);
  getGlobalStore().setAccessToken('of somebody who signed in meanwhile');
  const store = new ForgetPasswordStore();
  Object.assign(store, {forgetPasswordUserId: 7, forgetPasswordToken: 'reset', forgetCheckCode: '123456'});
  store.setNewPassord('abc123');
  store.setConfirmPassword('abc123');
  await store.submitNewPassword();

  expect(update).toHaveBeenCalledWith(7, 'reset', 'abc123', '123456');
  expect(getGlobalStore().accessToken).toBe('of somebody who signed in meanwhile');
  expect([store.forgetPasswordError, store.newPassword, store.confirmPassword]).toEqual([error, '', '']);
  const isDone = reply.status === 'OK';
  expect([store.forgetCheckCode, store.forgetPasswordToken]).toEqual(isDone ? ['', ''] : ['123456', 'reset']);
  expect(toPage.mock.calls).toEqual(isDone ? [['auth']] : []);
});

test.each([
  ['abc123', ''],
  ['abc124', 'RESET_CODE_NOT_EXISTS'],
])('after "abc123" got no answer, a spent code and "%s"', async (second, error) => {
  jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue(undefined as never);
  jest.spyOn(PublicAPIAdapter, 'updatePassword').mockResolvedValueOnce({}).mockResolvedValue(refuse('RESET_CODE_NOT_EXISTS'));
  const store = new ForgetPasswordStore();
  store.setNewPassord('abc123');
  store.setConfirmPassword('abc123');
  await store.submitNewPassword();
  expect(store).toMatchObject({forgetPasswordError: 'SERVER_ENCOUNTERED_ERROR', newPassword: 'abc123', confirmPassword: 'abc123'});
  store.setNewPassord(second);
  store.setConfirmPassword(second);
  await store.submitNewPassword();
  expect(store).toMatchObject({forgetPasswordError: error, newPassword: '', confirmPassword: ''});
});
