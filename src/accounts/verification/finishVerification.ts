import {sendVerifiedRegisterAnalytics} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {AppTranslations, toTextKey} from '../../i18n/AppTranslations';
import type {PopupText} from '../../i18n/PopupTranslations';
import {getPersonalProfileStore} from '../../profiles/own/PersonalProfileStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {openRefusalPopUp, wasErrorShown} from '../../shell/popups/notices';
import {getAuthStore} from '../AuthStore';
import {getVerifyEmailStore} from './VerifyEmailStore';

const explainRefusal = (errorCode = '', takenSubtitle: PopupText) => {
  if (errorCode === 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT') openRefusalPopUp(takenSubtitle, 'POP_UP_VERIFIED_ANOTHER_ACCOUNT');
  else if (!wasErrorShown(errorCode)) openRefusalPopUp(AppTranslations.get(toTextKey(errorCode)));
};

/** Shows what a verified account opens up, or why the server refused the proof. Answers whether the account is verified. */
export const finishVerification = async (
  reply: APIResponse | undefined,
  provider: 'apple' | 'facebook' | 'sms',
  takenSubtitle: PopupText = '',
) => {
  const isVerified = reply?.status === 'OK';
  if (isVerified) {
    sendVerifiedRegisterAnalytics(provider);
    await getAuthStore().checkUserVerificationStatus(false);
    getVerifyEmailStore().setVerificationStatus('SUCCESS');
  }
  getGlobalStore().closeLoading();
  if (!isVerified) {
    explainRefusal(reply?.errorCode, takenSubtitle);
    return false;
  }
  getAuthStore().conditionalNavigation();
  // What fails to load now comes with the next start.
  await getPersonalProfileStore()
    .getMyProfileFromServer()
    .catch(() => {});
  return true;
};
