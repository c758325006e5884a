import {AppUtilities} from '../../core/AppUtilities';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {openErrorPopUp} from '../../shell/popups/notices';
import {FacebookLoginHelper} from '../social/FacebookLoginHelper';
import {getLoginSocialStore} from './LoginSocialStore';
import {onSocialLoginError} from './onSocialLoginError';
import {finishSignIn, reportSignIn} from './signInResult';

const subtitles = {
  INVALID_USERNAME_PASSWORD: 'POP_UP_INVALID_USERNAME_PASSWORD',
  INVALID_INPUT: 'POP_UP_FACEBOOK_ERROR_EMAIL',
} as const;

export const loginByFacebook = async () => {
  const {setLoginButtonsDisabled} = getLoginSocialStore();
  setLoginButtonsDisabled(true);
  try {
    const credentials = await FacebookLoginHelper.login('LOGIN_OR_VERIFY');
    if (!credentials) return;
    const result = await finishSignIn(await PublicAPIAdapter.loginByFacebook(credentials.accessToken, AppUtilities.getDeviceID()));
    if (result.status === 'SUCCESS') reportSignIn('FACEBOOK');
    else onSocialLoginError(result, subtitles);
  } catch {
    openErrorPopUp();
  } finally {
    setLoginButtonsDisabled(false);
  }
};
