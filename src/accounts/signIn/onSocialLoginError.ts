import type {PopupText} from '../../i18n/PopupTranslations';
import {openErrorPopUp, openRefusalPopUp} from '../../shell/popups/notices';
import {handleAuthErrors, openAccountNotFoundPopUp} from '../handleAuthErrors';
import type {LoginAttemptResult} from './signInResult';

/** Says why a provider's user was not signed in. Some errors mean something else with each provider. */
export const onSocialLoginError = (result: LoginAttemptResult, subtitles: Partial<Record<string, PopupText>>) => {
  if (result.status !== 'serverWarning') return;
  const {errorCode, serverData} = result;
  if (errorCode === 'PROVIDER_ACCOUNT_NOT_EXISTS') {
    openAccountNotFoundPopUp();
    return;
  }
  if (handleAuthErrors({errorCode, statusChangeDateMS: serverData.statusChangeDate}) === 'SHOULD_RETURN') return;
  const subtitle = subtitles[errorCode];
  if (subtitle) openRefusalPopUp(subtitle);
  else openErrorPopUp(errorCode);
};
