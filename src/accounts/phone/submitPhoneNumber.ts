import {getAppConfig} from '../../config/AppConfig';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {type PhoneSignInEvent, phoneSignIn} from '../../platform/signIn/phoneSignIn';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {getDeviceIDStore} from '../DeviceIDStore';
import {openAccountNotFoundPopUp} from '../handleAuthErrors';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationModel';
import {handleAutoVerify} from './submitVerificationCode';

/** The member has been told already. */
const stay = () => {};

/** Without an answer the message goes out: the sign-in asks again. */
const checkIfPhoneNumberExists = async (phoneNumber: string) => {
  const reply = await PublicAPIAdapter.checkIfPhoneNumberExists({phoneNumber});
  if (reply?.errorCode === 'USER_PHONE_DOES_NOT_EXIST') return openAccountNotFoundPopUp;
  if (reply?.errorCode === 'TRY_AGAIN_LATER') return stay;
  return reply?.errorCode === 'INVALID_INPUT' ? () => openRefusalPopUp('POP_UP_SOMETHING_WRONG') : undefined;
};

const checkIfNumberIsFree = async (phoneNumber: string) => {
  const reply = await PrivateAPIAdapter.checkSMSDataWithDeviceID(phoneNumber, getDeviceIDStore().deviceID);
  if (reply?.errorCode === 'TRY_AGAIN_LATER') return stay;
  return reply?.data?.result === 'ALREADY_HAS_ACCOUNT' ? () => openRefusalPopUp('DEVICE_ID_WITH_SMS_ALREADY_LINKED') : undefined;
};

const onEvent = ({state, verificationId, code}: PhoneSignInEvent, phoneNumber: string) => {
  const store = getPhoneAuthenticationStore();
  store.setPhoneButtonDisabled(false);
  if (state === 'sent') store.rememberSentCode(verificationId ?? '', phoneNumber);
  else if (state === 'error') store.setError('NETWORK_FAILURE');
  else if (state === 'verified') void handleAutoVerify({verificationID: verificationId, code, phoneNumber});
};

/** Has a code sent to the number. Whatever is typed meanwhile, the code stays with the number it was asked for. */
export const submitPhoneNumber = async (phoneNumber: string) => {
  const store = getPhoneAuthenticationStore();
  const isNewest = store.startRequest();
  const isSignIn = store.state === 'PRESOCIAL';
  store.setPhoneButtonDisabled(true);
  try {
    const refuse = await (isSignIn ? checkIfPhoneNumberExists : checkIfNumberIsFree)(phoneNumber);
    if (!isNewest()) return;
    if (refuse) {
      // A number that is taken stays taken: SEND waits for another.
      if (isSignIn || refuse === stay) store.setPhoneButtonDisabled(false);
      refuse();
      return;
    }
    const {testPhone} = getAppConfig();
    if (testPhone) await phoneSignIn.setTestNumber(testPhone.phoneNumber, testPhone.code);
    phoneSignIn.requestCode(
      phoneNumber,
      event => isNewest() && onEvent(event, phoneNumber),
      failure => {
        if (!isNewest()) return;
        store.setPhoneButtonDisabled(false);
        store.handleErrorSubmitPhoneNumber({error: failure});
      },
    );
  } catch {
    if (!isNewest()) return;
    store.setPhoneButtonDisabled(false);
    store.setError('NETWORK_FAILURE');
  }
};
