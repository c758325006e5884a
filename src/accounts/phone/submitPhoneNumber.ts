import {getAppConfig} from '../../config/AppConfig';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {type PhoneSignInEvent, phoneSignIn} from '../../platform/phoneSignIn';
import {getModalStore} from '../../shell/popups/ModalModel';
import {getDeviceIDStore} from '../DeviceIDStore';
import {openAccountNotFoundPopUp} from '../handleAuthErrors';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationModel';
import {handleAutoVerify} from './submitVerificationCode';

export const openPhoneErrorPopUp = (subtitle: 'POP_UP_SOMETHING_WRONG' | 'DEVICE_ID_WITH_SMS_ALREADY_LINKED') =>
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {
      modalImage: 'ATTENTION',
      hasContactUs: false,
      title: 'POP_UP_ERROR_TITLE_ALL',
      subtitle,
      subtitleExtraData: '',
    },
  });

/** No message is sent to a number that has no account. Without an answer the message goes out: the sign-in asks again. */
const checkIfPhoneNumberExists = async (phoneNumber: string): Promise<boolean> => {
  const reply = await PublicAPIAdapter.checkIfPhoneNumberExists({phoneNumber});
  const isUnknown = reply?.errorCode === 'USER_PHONE_DOES_NOT_EXIST';
  if (!isUnknown && reply?.errorCode !== 'INVALID_INPUT') return true;
  getPhoneAuthenticationStore().setPhoneButtonDisabled(false);
  if (isUnknown) openAccountNotFoundPopUp();
  else openPhoneErrorPopUp('POP_UP_SOMETHING_WRONG');
  return false;
};

/** SEND then waits for another number. */
const checkIfNumberIsFree = async (phoneNumber: string): Promise<boolean> => {
  const reply = await PrivateAPIAdapter.checkSMSDataWithDeviceID(phoneNumber, getDeviceIDStore().deviceID);
  if (reply?.data?.result !== 'ALREADY_HAS_ACCOUNT') return true;
  openPhoneErrorPopUp('DEVICE_ID_WITH_SMS_ALREADY_LINKED');
  return false;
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
  store.setPhoneButtonDisabled(true);
  try {
    const check = store.state === 'PRESOCIAL' ? checkIfPhoneNumberExists : checkIfNumberIsFree;
    if (!(await check(phoneNumber)) || !isNewest()) return;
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
