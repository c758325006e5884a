import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {type PhoneSignInEvent, type PhoneSignInFailure, phoneSignIn} from '../../platform/signIn/phoneSignIn';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getAuthStore} from '../AuthStore';
import {getPhoneAuthenticationStore, type PhonePurpose} from './PhoneAuthenticationStore';
import {getNumberForms} from './phoneNumber';

type Request = {phoneNumber: string; report: (event: PhoneSignInEvent) => void; fail: (failure: PhoneSignInFailure) => void};

let store = getPhoneAuthenticationStore();
let requests: Request[] = [];

const open = async (purpose: PhonePurpose = 'PRESOCIAL') => {
  store.openAndSetPhoneAuthenticationType({
    type: purpose,
    titleText: '',
    subtitleTextPhone: '',
    subtitleTextCode: '',
    codeButtonText: '',
  });
  await store.setSMSInit();
};

const sendNumber = async (typed: string) => {
  store.setInputTextEnterPhoneNumber(typed);
  await store.onSubmitEditingPhoneNumber();
};

const sendCode = async (typed: string) => {
  store.setInputTextEnterVerificationCode(typed);
  await store.onSubmitEditingVerificatinoCode();
};

beforeEach(async () => {
  forgetMember();
  store = getPhoneAuthenticationStore();
  requests = [];
  jest.spyOn(phoneSignIn, 'requestCode').mockImplementation((phoneNumber, report, fail) => void requests.push({phoneNumber, report, fail}));
  jest.spyOn(phoneSignIn, 'signIn').mockResolvedValue('platform-user');
  jest.spyOn(PublicAPIAdapter, 'checkIfPhoneNumberExists').mockResolvedValue({status: 'OK'});
  jest.spyOn(PublicAPIAdapter, 'logRequest').mockResolvedValue({status: 'OK'});
  jest.spyOn(getPersonalStore(), 'getUserResidenceCountry').mockResolvedValue('SA');
  jest.spyOn(getAuthStore(), 'checkSMSUserLogin').mockResolvedValue();
  jest.spyOn(getAuthStore(), 'verifyBy').mockResolvedValue();
  await store.resetStatus();
  await open();
});

test.each([
  ['SA', '966', '050 123 4567', ['+9660501234567', '+966501234567']],
  ['SA', '966', '٥٠١٢٣٤٥٦٧', ['+966501234567']],
  ['GB', '44', '07400 123456', ['+4407400123456', '+447400123456']],
  ['IT', '39', '06 1234 5678', ['+390612345678']],
  ['IR', '98', '۹۱۲۳۴۵۶۷۸۹', ['+989123456789']],
  ['GB', '44', '+966 501234567', ['+966501234567']],
  ['GB', '44', '\u202a+966 50 123 4567\u202c', ['+966501234567']],
  ['', '', '966501234567', ['+966501234567']],
])('in %s, with the calling code "%s", "%s" is asked for as %s', (country, callingCode, typed, forms) => {
  expect(getNumberForms(country, callingCode, typed)).toEqual(forms);
});

test.each<[PhonePurpose, string, string[], string[]]>([
  ['PRESOCIAL', 'as it was typed', ['+9660500000001'], ['+9660500000001']],
  ['PRESOCIAL', 'without the zero', ['+966500000001'], ['+966500000001']],
  ['PRESOCIAL', 'in no form', [], []],
  ['SOCIAL', 'in no form', [], ['+966500000001']],
  ['SOCIAL', 'as it was typed', ['+9660500000001'], []],
])('%s: a number that an account has %s', async (purpose, _case, known, asked) => {
  await open(purpose);
  const refusal = {status: 'ERROR', errorCode: 'USER_PHONE_DOES_NOT_EXIST'};
  jest
    .spyOn(PublicAPIAdapter, 'checkIfPhoneNumberExists')
    .mockImplementation(async ({phoneNumber}) => (known.includes(phoneNumber) ? {status: 'OK'} : refusal));
  jest
    .spyOn(PrivateAPIAdapter, 'checkSMSDataWithDeviceID')
    .mockImplementation(async phoneNumber => ({data: {result: known.includes(phoneNumber) ? 'ALREADY_HAS_ACCOUNT' : 'CAN_CONTINUE'}}));
  await sendNumber('0500000001');
  expect(requests.map(({phoneNumber}) => phoneNumber)).toEqual(asked);
  getModalStore().closePopUp();
});

test('a number that is refused with its home zero is asked for without it', async () => {
  jest
    .spyOn(PublicAPIAdapter, 'checkIfPhoneNumberExists')
    .mockImplementation(async ({phoneNumber}) =>
      phoneNumber.startsWith('+9660') ? {status: 'ERROR', errorCode: 'INVALID_INPUT'} : {status: 'OK'},
    );
  await sendNumber('0500000001');
  expect(requests.map(({phoneNumber}) => phoneNumber)).toEqual(['+966500000001']);
});

test('a number waits for its calling code, unless it was typed with it', async () => {
  store.setIsFlagLoading(true);
  await sendNumber('500000001');
  await sendNumber('+966500000002');
  expect(requests.map(({phoneNumber}) => phoneNumber)).toEqual(['+966500000002']);
});

describe('a code stays with the number it was sent to', () => {
  test('while another number is being typed', async () => {
    await sendNumber('500000001');
    store.setInputTextEnterPhoneNumber('500000002');
    requests[0]?.report({state: 'sent', verificationId: 'first'});
    await sendCode('\u061c١٢٣ ٤٥٦ ');
    expect(phoneSignIn.signIn).toHaveBeenCalledWith('first', '123456');
    expect(getAuthStore().checkSMSUserLogin).toHaveBeenCalledWith('+966500000001', 'platform-user');
  });

  test('when an older request answers last', async () => {
    await sendNumber('500000001');
    await sendNumber('500000002');
    requests[1]?.report({state: 'sent', verificationId: 'second'});
    requests[0]?.report({state: 'sent', verificationId: 'first'});
    requests[0]?.fail({code: 'auth/unknown'});
    expect(store.errorCode).toBe('');
    await sendCode('123456');
    expect(phoneSignIn.signIn).toHaveBeenCalledWith('second', '123456');
    expect(getAuthStore().checkSMSUserLogin).toHaveBeenCalledWith('+966500000002', 'platform-user');
  });

  test('when the phone reads it by itself', async () => {
    await open('SOCIAL');
    await sendNumber('500000001');
    store.setInputTextEnterPhoneNumber('500000002');
    requests[0]?.report({state: 'sent', verificationId: 'first'});
    requests[0]?.report({state: 'verified', verificationId: 'first', code: '123456'});
    await new Promise(resolve => setTimeout(resolve));
    expect(getAuthStore().verifyBy).toHaveBeenCalledWith({verifyBy: 'SMS', phoneNumber: '+966500000001'});
    // The spent code isn't asked for again.
    expect(MMKVStorageAdapter.cacheCallGetVerificationCode()).toBe('');
  });
});

test('a number that is verified without a message signs in', async () => {
  await sendNumber('500000001');
  requests[0]?.report({state: 'verified', verificationId: null, code: null});
  await new Promise(resolve => setTimeout(resolve));
  expect(phoneSignIn.signIn).toHaveBeenCalledWith(null, null);
  expect(getAuthStore().checkSMSUserLogin).toHaveBeenCalledWith('+966500000001', 'platform-user');
});

test('a pending code survives leaving the page', async () => {
  await sendNumber('500000001');
  requests[0]?.report({state: 'sent', verificationId: 'first'});
  store.setSMSState('phone_number');
  await open();
  expect(store).toMatchObject({SMSState: 'enter_code', verificationID: 'first', phoneNumber: '+966500000001'});
});

test.each([
  ['auth/invalid-phone-number', 'INVALID_PHONE_NUMBER'],
  ['auth/too-many-requests', 'NUMBER_BLCOKED_TOO_MANY_REQUESTS'],
  ['auth/session-expired', 'SESSION_EXPIRED'],
  ['auth/something-new', 'in the words of the service'],
])('a request refused with %s can be sent again', async (code, shown) => {
  await sendNumber('500000001');
  requests[0]?.fail({code, message: 'in the words of the service'});
  expect(store.errorCode).toBe(shown);
  await store.onSubmitEditingPhoneNumber();
  expect(requests).toHaveLength(2);
});

test('a request that breaks on the way says so and can be sent again', async () => {
  jest.spyOn(phoneSignIn, 'setTestNumber').mockRejectedValue(new Error('no service'));
  await sendNumber('500000001');
  expect(store).toMatchObject({errorCode: 'NETWORK_FAILURE', phoneButtonDisabled: false});
});

test.each([
  ['USER_PHONE_DOES_NOT_EXIST', 'ACTION_MODAL'],
  ['INVALID_INPUT', 'ERROR_MODAL'],
])('no message is sent after %s', async (errorCode, modalType) => {
  jest.spyOn(PublicAPIAdapter, 'checkIfPhoneNumberExists').mockResolvedValue({status: 'ERROR', errorCode});
  await sendNumber('500000001');
  expect(requests).toHaveLength(0);
  expect(getModalStore().modalToShow.modalType).toBe(modalType);
  getModalStore().closePopUp();
});

test.each([
  ['auth/invalid-verification-code', 'WRONG_VERIFICATION_CODE', 'first'],
  ['auth/credential-already-in-use', 'PHONE_NUMBER_ALREADY_USED_ERROR', 'first'],
  ['auth/internal-error', 'NETWORK_FAILURE', 'first'],
  ['auth/network-request-failed', 'NETWORK_FAILURE', 'first'],
  ['auth/too-many-requests', 'NUMBER_BLCOKED_TOO_MANY_REQUESTS', 'first'],
  ['auth/code-expired', 'SESSION_EXPIRED', ''],
])('a code refused with %s', async (code, shown, pending) => {
  await sendNumber('500000001');
  requests[0]?.report({state: 'sent', verificationId: 'first'});
  jest.spyOn(phoneSignIn, 'signIn').mockRejectedValue({code, message: ''});
  await sendCode('123456');
  expect(store).toMatchObject({errorCode: shown, inputTextEnterVerificationCode: '', isVerificationReady: true});
  expect(MMKVStorageAdapter.cacheCallGetVerificationCode()).toBe(pending);
});

test('the country that was picked stays with the number when the sign-in fails, also after leaving the page', async () => {
  store.onChangeFlag({cca2: 'EG', callingCode: ['20']});
  await sendNumber('1001234567');
  requests[0]?.report({state: 'sent', verificationId: 'first'});
  await sendCode('123456');
  await open();
  expect(store.SMSState).toBe('phone_number');
  await sendNumber('1001234567');
  expect(requests.map(({phoneNumber}) => phoneNumber)).toEqual(['+201001234567', '+201001234567']);
});

test('a look-up that ends after a country was picked changes nothing', async () => {
  let find: (country: string) => void = () => {};
  jest.spyOn(getPersonalStore(), 'getUserResidenceCountry').mockReturnValue(new Promise(resolve => (find = resolve)));
  const opened = open();
  store.onChangeFlag({cca2: 'EG', callingCode: ['20']});
  find('SA');
  await opened;
  expect(store).toMatchObject({countryCode: 'EG', countryPhoneCode: '20'});
});

test('after an expired code the same number can be sent another', async () => {
  await sendNumber('500000001');
  requests[0]?.report({state: 'sent', verificationId: 'first'});
  jest.spyOn(phoneSignIn, 'signIn').mockRejectedValue({code: 'auth/code-expired'});
  await sendCode('123456');
  expect(store).toMatchObject({SMSState: 'phone_number', errorCode: 'SESSION_EXPIRED', canSendNumber: true});
  await store.onSubmitEditingPhoneNumber();
  expect(requests[1]?.phoneNumber).toBe('+966500000001');
});

test.each([
  ['without a country', () => Promise.resolve('NO_COUNTRY_CODE')],
  ['with a failed look-up', () => Promise.reject(new Error('no answer'))],
])('%s the member is asked for one, and the code goes out', async (_case, findCountry) => {
  jest.spyOn(getPersonalStore(), 'getUserResidenceCountry').mockImplementation(findCountry);
  store.setCountryPhoneCode('');
  await open();
  await sendNumber('500000001');
  expect([requests.length, store.isCountryListOpen]).toEqual([0, true]);
  store.onChangeFlag({cca2: 'SA', callingCode: ['966']});
  await store.onSubmitEditingPhoneNumber();
  requests[0]?.report({state: 'sent', verificationId: 'first'});
  await sendCode('123456');
  expect(store.isFlagLoading).toBe(false);
  expect(getAuthStore().checkSMSUserLogin).toHaveBeenCalled();
});
