import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {type AppleAnswer, type AppleCredentialState, appleSignIn} from '../../platform/signIn/appleSignIn';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getAppleStore} from './AppleStore';

const answer: AppleAnswer = {user: 'id', email: null, givenName: 'Maryam', identityToken: 'token', nonce: 'nonce'};

const stubApple = (isSupported: boolean, state?: AppleCredentialState) => {
  getModalStore().resetPopUpsInCaseBlocked();
  jest.spyOn(appleSignIn, 'isSupported').mockResolvedValue(isSupported);
  jest.spyOn(appleSignIn, 'getCredentialState').mockResolvedValue(state);
  return jest.spyOn(appleSignIn, 'request').mockResolvedValue(answer);
};

test.each<[string, boolean, AppleCredentialState | undefined, string]>([
  ['no support', false, undefined, 'POP_UP_ERROR_APPLE_NOT_SUPPORTED'],
  ['a transferred credential', true, 'transferred', 'POP_UP_ERROR_APPLE_SIGN_IN_TRANSFERRED'],
  ['an unknown credential', true, 'notFound', 'POP_UP_ERROR_APPLE_SIGN_IN_NOT_FOUND'],
  ['a credential in a state of its own', true, undefined, 'POP_UP_ERROR_APPLE_SIGN_IN'],
])('%s ends the sign-in before the server hears of it', async (_case, isSupported, state, subtitle) => {
  const request = stubApple(isSupported, state);
  const check = jest.spyOn(PublicAPIAdapter, 'checkAppleUserStatus');
  await getAppleStore().loginByApple();
  expect([getModalStore().modalSubtitle, request.mock.calls.length, check.mock.calls.length]).toEqual([subtitle, isSupported ? 1 : 0, 0]);
});

test.each([
  [
    "the server's own words",
    {data: {result: {code: 'USER_ALREADY_VERIFIED', message: 'Hello'}}},
    AppTranslations.get('USER_ALREADY_VERIFIED'),
    'Hello',
  ],
  ['no words at all', {}, 'POP_UP_ERROR_TITLE_ALL', 'POP_UP_TRY_AGAIN_LATER'],
])('a status check that fails with %s', async (_case, reply, title, subtitle) => {
  stubApple(true, 'authorized');
  jest.spyOn(PublicAPIAdapter, 'checkAppleUserStatus').mockResolvedValue(reply as never);
  await getAppleStore().loginByApple();
  expect([getModalStore().modalTitle, getModalStore().modalSubtitle, getGlobalStore().isAppLoading]).toEqual([title, subtitle, false]);
});

test('a verification sends what Apple told, and empty texts for the rest', async () => {
  stubApple(true, 'authorized');
  const verify = jest.spyOn(PrivateAPIAdapter, 'verifyByApple').mockResolvedValue({status: 'ERROR', errorCode: 'NO_ERROR_CODE'});
  await getAppleStore().verifyByApple();
  expect(verify).toHaveBeenCalledWith('id', '', 'Maryam', 'token', 'nonce');
  expect(getModalStore().modalSubtitle).toBe(AppTranslations.get('SERVER_ENCOUNTERED_ERROR'));
});

test('a double tap asks Apple once', async () => {
  const request = stubApple(true, 'revoked');
  await Promise.all([getAppleStore().loginByApple(), getAppleStore().loginByApple()]);
  expect(request).toHaveBeenCalledTimes(1);
  await getAppleStore().loginByApple();
  expect(request).toHaveBeenCalledTimes(2);
});
