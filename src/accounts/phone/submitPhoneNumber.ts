import {getAppConfig} from '../../config/AppConfig';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {type PhoneSignInEvent, phoneSignIn} from '../../platform/signIn/phoneSignIn';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {getDeviceIDStore} from '../DeviceIDStore';
import {openAccountNotFoundPopUp} from '../handleAuthErrors';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';
import {handleAutoVerify} from './submitVerificationCode';

/** The member has been told already. */
const stay = () => {};

type Finding = {phoneNumber: string; refuse?: () => void};

/** The first form that an account has. Without an answer the message goes out: the sign-in asks again. */
const findNumberOfAccount = async ([phoneNumber = '', ...others]: string[]): Promise<Finding> => {
  const reply = await PublicAPIAdapter.checkIfPhoneNumberExists({phoneNumber});
  switch (reply?.errorCode) {
    case 'USER_PHONE_DOES_NOT_EXIST':
      return others.length ? findNumberOfAccount(others) : {phoneNumber, refuse: openAccountNotFoundPopUp};
    case 'TRY_AGAIN_LATER':
      return {phoneNumber, refuse: stay};
    case 'INVALID_INPUT':
      if (others.length) return findNumberOfAccount(others);
      return {phoneNumber, refuse: () => openRefusalPopUp('POP_UP_SOMETHING_WRONG')};
    default:
      return {phoneNumber};
  }
};

/** The last form, if no account has any of them. */
const findFreeNumber = async ([phoneNumber = '', ...others]: string[]): Promise<Finding> => {
  const reply = await PrivateAPIAdapter.checkSMSDataWithDeviceID(phoneNumber, getDeviceIDStore().deviceID);
  if (reply?.errorCode === 'TRY_AGAIN_LATER') return {phoneNumber, refuse: stay};
  if (reply?.data?.result === 'ALREADY_HAS_ACCOUNT')
    return {phoneNumber, refuse: () => openRefusalPopUp('DEVICE_ID_WITH_SMS_ALREADY_LINKED')};
  return others.length ? findFreeNumber(others) : {phoneNumber};
};

const onEvent = ({state, verificationId, code}: PhoneSignInEvent, phoneNumber: string) => {
  const store = getPhoneAuthenticationStore();
  store.setPhoneButtonDisabled(false);
  if (state === 'sent') store.rememberSentCode(verificationId ?? '', phoneNumber);
  else if (state === 'error') store.setError('NETWORK_FAILURE');
  else if (state === 'verified') void handleAutoVerify({verificationID: verificationId, code, phoneNumber});
};

/** Has a code sent to the number, given in every form that it may have. Whatever is typed meanwhile, the code stays with the number it was asked for. */
export const submitPhoneNumber = async (forms: string[]) => {
  const store = getPhoneAuthenticationStore();
  const isNewest = store.startRequest();
  const isSignIn = store.state === 'PRESOCIAL';
  store.setPhoneButtonDisabled(true);
  try {
    const {phoneNumber, refuse} = await (isSignIn ? findNumberOfAccount : findFreeNumber)(forms);
    if (!isNewest()) return;
    if (refuse) {
      // A number that is taken stays taken: SEND waits for another.
      if (isSignIn || refuse === stay) store.setPhoneButtonDisabled(false);
      refuse();
      return;
    }
    store.setPhoneNumber(phoneNumber);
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
