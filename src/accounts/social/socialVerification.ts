/*
 * Ends a verification by Apple or Facebook: one function carries out the success, the other
 * explains a refusal.
 */
import {sendVerifiedRegisterAnalytics} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPersonalProfileStore} from '../../profiles/PersonalProfileStore';
import {wasErrorShown} from '../../shell/popups/ModalModel';
import {getGlobalStore} from '../../shell/start/GlobalStore';
import {getAuthStore} from '../AuthStore';
import {getVerifyEmailStore} from '../verification/VerifyEmail';
import {openSocialErrorPopUp} from './socialErrorPopUp';

/** The account is verified: shows what that opens up. */
export const finishSocialVerification = async (provider: 'apple' | 'facebook') => {
  sendVerifiedRegisterAnalytics(provider);
  // Awaited so that the refreshed status is there before conditionalNavigation runs.
  await getAuthStore().checkUserVerificationStatus(false);
  getVerifyEmailStore().setVerificationStatus('SUCCESS');
  getGlobalStore().closeLoading();
  getAuthStore().conditionalNavigation();
  // Comes last, so a slow profile holds up neither the end of the loading state nor the
  // navigation.
  await getPersonalProfileStore().getMyProfileFromServer();
};

export const explainRefusedVerification = (reply: APIResponse | undefined) => {
  const errorCode = reply?.errorCode ?? '';
  if (errorCode === 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT') openSocialErrorPopUp('', 'POP_UP_VERIFIED_ANOTHER_ACCOUNT');
  else if (!wasErrorShown(errorCode)) {
    // The code doubles as the key of its text; a missing one or 'NO_ERROR_CODE' becomes
    // 'SERVER_ENCOUNTERED_ERROR'.
    const isNamed = errorCode && errorCode !== 'NO_ERROR_CODE';
    openSocialErrorPopUp(AppTranslations.get(isNamed ? errorCode : 'SERVER_ENCOUNTERED_ERROR'));
  }
};
