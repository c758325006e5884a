import {analyticsEvents, analyticsUserProperties, answersloginType, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {clearDelay, delay} from '../../core/delay';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getModalStore, openErrorPopUp} from '../../shell/popups/ModalModel';
import {getGlobalStore} from '../../shell/start/GlobalStore';
import {handleAuthErrors, openAccountNotFoundPopUp} from '../handleAuthErrors';
import {finishSignIn} from '../signIn/signInResult';
import {openSocialErrorPopUp} from './socialErrorPopUp';
import {explainRefusedVerification, finishSocialVerification} from './socialVerification';

/** A field that Apple left out is empty. */
export type AppleCredentialRecord = {
  appleUserID: string;
  appleEmail: string;
  /** The given name alone. */
  appleName: string;
  identityToken: string;
  nonce: string;
};

export const loginByApple = async (appleUserID: string) => finishSignIn(await PublicAPIAdapter.loginByApple({appleUserID}));

const signIn = async (appleUserID: string) => {
  const result = await loginByApple(appleUserID).finally(getGlobalStore().closeLoading);
  if (result.status === 'SUCCESS') {
    // The member's pages are on their way.
    await delay(1000, 'REDIRECT');
    clearDelay('REDIRECT');
    void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType.APPLE);
    void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
    return;
  }
  if (result.status === 'ERROR') return openErrorPopUp();
  const {errorCode, serverData} = result;
  if (handleAuthErrors({errorCode, statusChangeDateMS: serverData.statusChangeDate}) === 'SHOULD_RETURN') return;
  if (errorCode === 'INVALID_INPUT') openSocialErrorPopUp('POP_UP_SOMETHING_WRONG');
  else openErrorPopUp(errorCode);
};

/** The server's own words, if it has any. */
const explainStatus = (code = '', message = '', errorCode = '') => {
  if (errorCode === 'APPLE_SERVER_NOT_VERIFIED') return;
  const title = code && AppTranslations.get(code);
  const subtitle = message && AppTranslations.get(message);
  if (!title && !subtitle) {
    openErrorPopUp(errorCode);
    return;
  }
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs: false, subtitleExtraData: ''},
  });
};

/** Signs in the account that belongs to the Apple ID, or offers a new one. */
export const checkAppleLogin = async ({appleUserID, identityToken, nonce}: AppleCredentialRecord) => {
  const app = getGlobalStore();
  app.openLoading();
  const reply = await PublicAPIAdapter.checkAppleUserStatus(appleUserID, identityToken, nonce);
  const {code, message} = reply?.data?.result ?? {};
  if (code === 'USER_APPLE_EXISTS') return signIn(appleUserID);
  app.closeLoading();
  if (code === 'USER_APPLE_DOES_NOT_EXIST') openAccountNotFoundPopUp();
  else explainStatus(code, message, reply?.errorCode);
};

/** Marks the member's account as verified by an Apple ID. */
export const verifyByApple = async ({appleUserID, appleEmail, appleName, identityToken, nonce}: AppleCredentialRecord) => {
  const app = getGlobalStore();
  app.openLoading();
  try {
    const reply = await PrivateAPIAdapter.verifyByApple(appleUserID, appleEmail, appleName, identityToken, nonce);
    if (reply?.status === 'OK') await finishSocialVerification('apple');
    else explainRefusedVerification(reply);
  } catch {
    // The account is verified; what could not be loaded comes with the next start.
  } finally {
    app.closeLoading();
  }
};
