import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getModalStore} from '../../shell/popups/ModalStore';
import {signInByProof} from '../signIn/signInByProof';
import {finishSignIn} from '../signIn/signInResult';
import {finishVerification} from '../verification/finishVerification';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';

export const loginBySMS = async (phoneNumber: string, platformUserID: string) =>
  finishSignIn(await PublicAPIAdapter.loginBySMS(phoneNumber, platformUserID));

export const checkSMSUserLogin = async (phoneNumber: string, platformUserID: string) => {
  const isSignedIn = await signInByProof({
    checkStatus: () => PublicAPIAdapter.checkSMSUserStatus(phoneNumber),
    signIn: () => loginBySMS(phoneNumber, platformUserID),
    loginType: 'SMS',
  });
  if (!isSignedIn) return;
  getModalStore().closePopUp();
  await getPhoneAuthenticationStore().resetStatus();
};

/** Marks the member's account as verified by a confirmed number. */
export const verifyBySMS = async (phoneNumber: string) => {
  const reply = await PrivateAPIAdapter.verifyBySMS(phoneNumber);
  // A closed gate holds the request back, and says so itself.
  if (!reply) return;
  if (reply.status === 'OK') getModalStore().closePopUp();
  const isVerified = await finishVerification(reply, 'sms', 'POP_UP_ERROR_ACCOUNT_ALREADY_EXISTS_FOOTER');
  if (isVerified) await getPhoneAuthenticationStore().resetStatus();
};
