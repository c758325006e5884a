import type {PhoneSignIn, PhoneSignInFailure} from './phoneSignIn';

/**
 * No message leaves a browser. Every number gets the code 123456, which holds for five minutes;
 * 000000 is answered as a code that has expired, and any other as a wrong one.
 * A number that ends in 999 has asked too often. The test number's code is read automatically.
 */
const CODE = '123456';
const EXPIRED_CODE = '000000';
const LIFETIME = 5 * 60 * 1000;
const MESSAGE_TAKES = 300;

const failures = {
  invalidNumber: {code: 'auth/invalid-phone-number', message: 'The phone number is not valid.'},
  tooMany: {code: 'auth/too-many-requests', message: 'This number has asked too often.'},
  offline: {code: 'auth/network-request-failed', message: 'The service could not be reached.'},
  expired: {code: 'auth/session-expired', message: 'The code has expired.'},
  wrongCode: {code: 'auth/invalid-verification-code', message: 'The code is wrong.'},
} satisfies Record<string, PhoneSignInFailure>;

let testNumber = {phoneNumber: '', code: ''};

const findFault = (phoneNumber: string) => {
  if (!navigator.onLine) return failures.offline;
  if (!/^\+[1-9]\d{7,14}$/.test(phoneNumber)) return failures.invalidNumber;
  return phoneNumber.endsWith('999') ? failures.tooMany : undefined;
};

export const phoneSignIn: PhoneSignIn = {
  setTestNumber: async (phoneNumber, code) => {
    testNumber = {phoneNumber, code};
  },
  requestCode: (phoneNumber, onEvent, onFailure) => {
    setTimeout(() => {
      const fault = findFault(phoneNumber);
      if (fault) {
        onEvent({state: 'error'});
        onFailure(fault);
        return;
      }
      // The id must outlive a reload, as it does on a phone.
      const verificationId = `${Date.now()}`;
      onEvent({state: 'sent', verificationId});
      if (phoneNumber !== testNumber.phoneNumber) return;
      setTimeout(() => onEvent({state: 'verified', verificationId, code: testNumber.code}), MESSAGE_TAKES);
    }, MESSAGE_TAKES);
  },
  signIn: async (verificationID, code) => {
    if (!navigator.onLine) throw failures.offline;
    if (code === EXPIRED_CODE || Date.now() - Number(verificationID) > LIFETIME) throw failures.expired;
    if (code !== CODE && code !== testNumber.code) throw failures.wrongCode;
    return 'browser-user';
  },
};
