import {
  analyticsEvents,
  analyticsUserProperties,
  answersloginType,
  getAnalyticsStore,
  sendVerifiedRegisterAnalytics,
} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {clearDelay, delay} from '../../core/delay';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getModalStore, openErrorPopUp, wasErrorShown} from '../../shell/popups/ModalModel';
import {getGlobalStore} from '../../shell/start/GlobalStore';
import {getAuthStore} from '../AuthStore';
import {handleAuthErrors, openAccountNotFoundPopUp} from '../handleAuthErrors';
import {finishSignIn} from '../signIn/signInResult';
import {getVerifyEmailStore} from '../verification/VerifyEmail';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationModel';
import {openPhoneErrorPopUp} from './submitPhoneNumber';

const NO_ERROR_CODE = 'NO_ERROR_CODE';

export const loginBySMS = async (phoneNumber: string, platformUserID: string) =>
  finishSignIn(await PublicAPIAdapter.loginBySMS(phoneNumber, platformUserID));

const openServerErrorPopUp = (title: string, subtitle: string, modalImage?: 'ATTENTION') =>
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs: false, subtitleExtraData: '', modalImage},
  });

const explainStatus = (errorCode = '', message = '') => {
  if (wasErrorShown(errorCode)) return;
  const isNamed = errorCode && errorCode !== NO_ERROR_CODE;
  const title = isNamed ? AppTranslations.get(errorCode) : '';
  const subtitle = message && AppTranslations.get(message);
  if (title || subtitle) openServerErrorPopUp(title, subtitle);
  else openErrorPopUp();
};

const signIn = async (phoneNumber: string, platformUserID: string) => {
  const result = await loginBySMS(phoneNumber, platformUserID).finally(getGlobalStore().closeLoading);
  if (result.status === 'SUCCESS') {
    // The member's pages are on their way.
    await delay(1000, 'REDIRECT');
    clearDelay('REDIRECT');
    void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType.SMS);
    void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
    getModalStore().closePopUp();
    await getPhoneAuthenticationStore().resetStatus();
    return;
  }
  if (result.status === 'ERROR') return openErrorPopUp();
  const {errorCode, serverData} = result;
  if (handleAuthErrors({errorCode, statusChangeDateMS: serverData.statusChangeDate}) === 'SHOULD_RETURN') return;
  if (errorCode === 'INVALID_INPUT') openPhoneErrorPopUp('POP_UP_SOMETHING_WRONG');
  else openErrorPopUp(errorCode);
};

/** Signs in the account of a confirmed number, or offers a new one. */
export const checkSMSUserLogin = async (phoneNumber: string, platformUserID: string) => {
  const app = getGlobalStore();
  app.openLoading();
  const reply = await PublicAPIAdapter.checkSMSUserStatus(phoneNumber);
  const {code, message} = reply?.data?.result ?? {};
  if (code === 'USER_PHONE_EXISTS') return signIn(phoneNumber, platformUserID);
  app.closeLoading();
  if (code === 'USER_PHONE_DOES_NOT_EXIST') openAccountNotFoundPopUp();
  else explainStatus(reply?.errorCode, message);
};

/** Marks the member's account as verified by a confirmed number. */
export const verifyBySMS = async (phoneNumber: string) => {
  const reply = await PrivateAPIAdapter.verifyBySMS(phoneNumber);
  // A closed gate holds the request back, and says so itself.
  if (!reply) return;
  const store = getPhoneAuthenticationStore();
  if (reply.status === 'OK') {
    getModalStore().closePopUp();
    await getAuthStore().checkUserVerificationStatus(false);
    getAuthStore().conditionalNavigation();
    if (store.state === 'SOCIAL') {
      sendVerifiedRegisterAnalytics('sms');
      getVerifyEmailStore().setVerificationStatus('SUCCESS');
    }
    await store.resetStatus();
    return;
  }
  const {errorCode = NO_ERROR_CODE} = reply;
  if (errorCode === 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT') {
    openServerErrorPopUp('POP_UP_VERIFIED_ANOTHER_ACCOUNT', 'POP_UP_ERROR_ACCOUNT_ALREADY_EXISTS_FOOTER', 'ATTENTION');
  } else if (!wasErrorShown(errorCode)) {
    const subtitle = AppTranslations.get(errorCode === NO_ERROR_CODE ? 'SERVER_ENCOUNTERED_ERROR' : errorCode);
    openServerErrorPopUp('POP_UP_ERROR_TITLE_ALL', subtitle, 'ATTENTION');
  }
};
