import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {phoneSignIn} from '../../platform/signIn/phoneSignIn';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getAuthStore} from '../AuthStore';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';
import {expiredSession} from './phoneFailures';
import {readTyped} from './phoneNumber';

const log = (type: string) =>
  void PublicAPIAdapter.logRequest(type, `SUBMIT_VERIFICATION_CODE_${getPhoneAuthenticationStore().state}`, '{}');

/** The number is the member's: the server signs them in, or marks their account as verified. The code is spent. */
const handOver = async (phoneNumber: string, platformUserID: string | undefined) => {
  const store = getPhoneAuthenticationStore();
  store.forgetSentCode();
  if (store.state === 'PRESOCIAL') await getAuthStore().checkSMSUserLogin(phoneNumber, platformUserID ?? 'NO_USER_ID');
  else await getAuthStore().verifyBy({verifyBy: 'SMS', phoneNumber});
  // Whoever is still here needs another code.
  store.setInputTextEnterVerificationCode('');
  store.setSMSState('phone_number');
};

/** The typed code. */
export const submitVerificationCode = async () => {
  const store = getPhoneAuthenticationStore();
  const verificationID = MMKVStorageAdapter.cacheCallGetVerificationCode();
  const phoneNumber = MMKVStorageAdapter.cacheCallGetPhoneNumber() ?? '';
  if (!isDefinedString(verificationID)) {
    store.handleErrorSubmitVerificationCode({error: expiredSession});
    return;
  }
  const isSignIn = store.state === 'PRESOCIAL';
  if (isSignIn) getGlobalStore().openLoading();
  try {
    const userID = await phoneSignIn.signIn(verificationID, readTyped(store.inputTextEnterVerificationCode));
    log(isSignIn ? 'SMS_LOGIN_SUCCESS' : 'SMS_VERIFICATION_SUCCESS');
    await handOver(phoneNumber, userID);
  } catch (error) {
    if (isSignIn) log('SMS_LOGIN_ERROR');
    store.handleErrorSubmitVerificationCode({error});
  } finally {
    if (isSignIn) getGlobalStore().closeLoading();
  }
};

type ReadCode = {verificationID?: string | null; code?: string | null; phoneNumber: string};

/** The phone has read the code by itself, or needed none. */
export const handleAutoVerify = async ({verificationID = null, code = null, phoneNumber}: ReadCode) => {
  const store = getPhoneAuthenticationStore();
  // The same code may have been typed faster.
  if (!store.isVerificationReady) return;
  store.setIsVerificationReady(false);
  try {
    // The event itself proves the number of a member who is signed in.
    const userID = store.state === 'PRESOCIAL' ? await phoneSignIn.signIn(verificationID, code) : undefined;
    await handOver(phoneNumber, userID);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'HANDLE_AUTO_VERIFY', {});
    // Whoever was sent a code can still type it.
    if (store.SMSState === 'phone_number') store.handleErrorSubmitPhoneNumber({error});
  }
  store.setIsVerificationReady(true);
};
