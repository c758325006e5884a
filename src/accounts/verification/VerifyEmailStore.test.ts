/*
 * Checks the e-mail verification store from the form to the confirmed code, with the server's
 * replies mocked. All tests work on one store and one phone storage, so both are reset before each
 * test. The cases cover what is refused before sending, how refusals are shown, which address a
 * code belongs to, and codes that arrive by a link.
 */
import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalProfileStore} from '../../profiles/own/PersonalProfileStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getAuthStore} from '../AuthStore';
import {handleFromVerificationCode} from './emailProgress';
import {getVerifyEmailStore} from './VerifyEmailStore';

const store = getVerifyEmailStore();
/**
 * Serves both requests: sending a code looks at the outer status, checking one at the status
 * inside result.
 */
const ok = {status: 'OK', data: {result: {status: 'OK'}}};
/**
 * A valid reply without a verified flag, so asking for the status doesn't turn a refused code into
 * a success.
 */
const notVerified = {status: 'OK', data: {}};

/**
 * Without a third argument the password is repeated correctly.
 */
const fill = (email: string, password: string, retyped = password) => {
  store.setEmail(email);
  store.setPassword(password);
  store.setRetypePassword(retyped);
};

/**
 * The three requests have replies of different types, hence the cast.
 */
const answer = (name: 'sendEmailWithVerificationCode' | 'checkEmailVerificationCode' | 'verificationStatus', reply?: APIResponse) =>
  jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue(reply as never);

beforeEach(() => {
  // The stored address decides where a code is checked and whether a typed one is kept, so one
  // test's address must not reach the next.
  MMKVStorageAdapter.removeVerifyEmailPassword();
  store.setPageToShow('EMAIL_PASSWORD_PAGE');
  store.setVerificationStatus('');
  store.setVerifyByEmailErrorEmail('');
  store.setVerifyByEmailErrorRetypePassword('');
  getModalStore().resetPopUpsInCaseBlocked();
  // The profile fails in each test, so a success here also shows that a confirmed code doesn't
  // depend on it.
  jest.spyOn(getPersonalProfileStore(), 'getMyProfileFromServer').mockRejectedValue(new Error('no answer'));
});

// The first row has two faults, a bad address and passwords that differ, and expects an error for
// the address alone: the form stops at the first one.
test.each([
  ['no address', 'salaam123', 'salaam1', 'INVALID_EMAIL', ''],
  ['me@example.com', 'short', 'short', '', 'PASSWORD_REQUIRMENTS'],
  ['me@example.com', 'salaam123', 'salaam124', '', 'PASSWORD_SELECT_DONT_MATCH'],
])('"%s" with "%s" and "%s" is not sent', async (email, password, retyped, emailError, passwordError) => {
  const send = answer('sendEmailWithVerificationCode', ok);
  fill(email, password, retyped);
  await store.sendEmailWithVerificationCode();
  expect(send).not.toHaveBeenCalled();
  expect(store).toMatchObject({verifyByEmailErrorEmail: emailError, verifyByEmailErrorRetypePassword: passwordError});
});

// An error about the address goes under that field, an empty reply becomes the general server
// error, and a refusal that was already shown leaves both empty. In each case the form stays open
// and the loading state ends.
test.each<[string, APIResponse | undefined, string, string]>([
  ['known address', {status: 'ERROR', errorCode: 'EMAIL_ALREADY_EXISTS'}, 'EMAIL_ALREADY_EXISTS', ''],
  ['no answer', {}, '', 'SERVER_ENCOUNTERED_ERROR'],
  ['told before', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, '', ''],
])('refused address: %s', async (_case, reply, emailError, otherError) => {
  answer('sendEmailWithVerificationCode', reply);
  fill('me@example.com', 'salaam123');
  await store.sendEmailWithVerificationCode();
  expect(store).toMatchObject({
    verifyByEmailErrorEmail: emailError,
    errorVerificationCode: otherError,
    pageToShow: 'EMAIL_PASSWORD_PAGE',
    verifyEmailisLoading: false,
  });
});

describe('after a code was mailed', () => {
  beforeEach(async () => {
    answer('sendEmailWithVerificationCode', ok);
    fill('me@example.com', 'salaam123');
    await store.sendEmailWithVerificationCode();
  });

  test('the passwords stay for whoever corrects the address, and the code belongs to the address it was mailed to', async () => {
    const passwords = {password: 'salaam123', retypePassword: 'salaam123'};
    expect(store).toMatchObject({pageToShow: 'VERIFICATION_CODE_PAGE', verificationStatus: 'PENDING', ...passwords});
    answer('verificationStatus', notVerified);
    const check = answer('checkEmailVerificationCode', {status: 'ERROR', errorCode: 'WRONG_VERIFICATION_CODE'});
    // Changes the field only; the code was mailed to the address before, and that one is expected
    // in the check below.
    store.setEmail('other@example.com');
    // As it was copied from an Arabic mail.
    store.setVerificationCode('\u200fABC123 ');
    await store.checkEmailVerificationCode();
    // The direction mark in front and the space at the end are gone before the code is sent.
    expect(check).toHaveBeenCalledWith('me@example.com', 'ABC123');
    expect(store).toMatchObject({
      errorVerificationCode: 'WRONG_VERIFICATION_CODE',
      verificationStatus: 'PENDING',
      email: 'other@example.com',
    });
  });

  test.each([
    ['me@example.com', 'ABC'],
    ['other@example.com', ''],
  ])('a new code for %s finds "%s" in the field', async (email, left) => {
    store.setVerificationCode('ABC');
    fill(email, 'salaam123');
    await store.sendEmailWithVerificationCode();
    expect(store.verificationCode).toBe(left);
  });

  test('a code that was taken without an answer has confirmed the address all the same', async () => {
    // The code is refused but the status says the address is confirmed, as happens when an earlier
    // reply got lost.
    answer('checkEmailVerificationCode', {status: 'ERROR', errorCode: 'WRONG_VERIFICATION_CODE'});
    answer('verificationStatus', {status: 'OK', data: {isUserEmailVerified: true}});
    store.setVerificationCode('ABC123');
    await store.checkEmailVerificationCode();
    expect(store).toMatchObject({errorVerificationCode: '', verificationStatus: 'SUCCESS', password: '', retypePassword: ''});
  });

  // The third link fails although the server would accept: anything after the code spoils it. Both
  // failures open a pop-up, because the member isn't on the e-mail page.
  test.each<[string, APIResponse | undefined, string, string]>([
    ['halvira://app/verification-code?code=ABC123', ok, 'SUCCESS', ''],
    ['halvira://app/verification-code?code=ABC123', {}, 'PENDING', 'ERROR_MODAL'],
    ['halvira://app/verification-code?code=ABC123&more=1', ok, 'PENDING', 'ERROR_MODAL'],
  ])('the link %s', async (link, reply, status, popUp) => {
    answer('verificationStatus', notVerified);
    answer('checkEmailVerificationCode', reply);
    // Mocked so that no page changes; the calls are counted, as only a confirmed code may lead on.
    const leave = jest.spyOn(getAuthStore(), 'conditionalNavigation').mockReturnValue();
    await handleFromVerificationCode(link);
    expect(store).toMatchObject({verificationStatus: status, verifyEmailisLoading: false});
    expect(getModalStore().modalToShow.modalType).toBe(popUp);
    expect(leave).toHaveBeenCalledTimes(status === 'SUCCESS' ? 1 : 0);
  });
});

// The second reply is empty, which must not be read as a status of not verified.
test('a verified member stays verified when the server does not answer', async () => {
  answer('verificationStatus', {status: 'OK', data: {isUserVerified: true}});
  await getAuthStore().checkUserVerificationStatus(true);
  answer('verificationStatus', {});
  await getAuthStore().checkUserVerificationStatus(true);
  expect(getAuthStore()).toMatchObject({isUserVerified: true, isUserEmailVerified: false});
});
