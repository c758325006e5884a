import {analyticsEvents, analyticsUserProperties, answersloginType, getAnalyticsStore} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {openErrorPopUp} from '../../shell/popups/ModalModel';
import {handleAuthErrors, openAccountNotFoundPopUp} from '../handleAuthErrors';
import {FacebookLoginHelper} from '../social/FacebookLoginHelper';
import {openSocialErrorPopUp} from '../social/socialErrorPopUp';
import {getLoginSocialStore} from './LoginSocial';
import {finishSignIn, type LoginAttemptResult} from './signInResult';

const subtitles: Record<string, string | undefined> = {
  INVALID_USERNAME_PASSWORD: 'POP_UP_INVALID_USERNAME_PASSWORD',
  INVALID_INPUT: 'POP_UP_FACEBOOK_ERROR_EMAIL',
};

export const onSocialLoginError = (result?: LoginAttemptResult) => {
  if (result?.status !== 'serverWarning') return;
  const {errorCode, serverData} = result;
  if (errorCode === 'PROVIDER_ACCOUNT_NOT_EXISTS') {
    openAccountNotFoundPopUp();
    return;
  }
  if (handleAuthErrors({errorCode, statusChangeDateMS: serverData.statusChangeDate}) === 'SHOULD_RETURN') return;
  const subtitle = subtitles[errorCode];
  if (subtitle) openSocialErrorPopUp(subtitle);
  else openErrorPopUp(errorCode);
};

export const loginByFacebook = async () => {
  const {setLoginButtonsDisabled} = getLoginSocialStore();
  setLoginButtonsDisabled(true);
  try {
    const credentials = await FacebookLoginHelper.login('LOGIN_OR_VERIFY');
    if (!credentials) return;
    const result = await finishSignIn(await PublicAPIAdapter.loginByFacebook(credentials.accessToken, AppUtilities.getDeviceID()));
    if (result.status === 'SUCCESS') {
      void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType.FACEBOOK);
      void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
    } else onSocialLoginError(result);
  } catch {
    openErrorPopUp();
  } finally {
    setLoginButtonsDisabled(false);
  }
};
