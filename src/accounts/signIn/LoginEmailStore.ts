import {makeAutoObservable} from 'mobx';
import {errorInvalidUsernamePassword} from '../../core/api/errorCodes';
import {delay} from '../../core/delay';
import {memberStore} from '../../core/memberStores';
import {inputValidator} from '../../core/textChecks/validators';
import type {TextKey} from '../../i18n/AppTranslations';
import {wasErrorShown} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {handleAuthErrors} from '../handleAuthErrors';
import {loginByEmail} from './loginByEmail';
import type {LoginAttemptResult} from './signInResult';

/** The form of the sign-in by e-mail. */
export class LoginEmail {
  email = '';
  password = '';
  loginEmailisLoading = false;
  /** Under the fields. */
  loginError: TextKey | '' = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setEmail(text: string) {
    this.email = text;
    if (!this.loginEmailisLoading) this.loginError = '';
  }

  setPasswrod(text: string) {
    this.password = text;
    if (!this.loginEmailisLoading) this.loginError = '';
  }

  setLoginError(key: TextKey | '') {
    this.loginError = key;
  }

  setLoginEmailisLoading(value: boolean) {
    this.loginEmailisLoading = value;
  }

  async submitEmail() {
    this.setLoginEmailisLoading(true);
    const {email, password} = this;
    getKeyBoardStore().hideKeyboard();
    if (!inputValidator.isValidEmail(email) || !inputValidator.isValidPassword(password)) {
      this.setLoginError('INVALID_USERNAME_PASSWORD');
      // Long enough for the press to be seen.
      await delay(100, 'ERROR_LOADING');
      this.setLoginEmailisLoading(false);
      return;
    }
    const result = await loginByEmail(email, password);
    this.setLoginEmailisLoading(false);
    this.setPasswrod('');
    this.showRefusal(result);
  }

  private showRefusal(result: LoginAttemptResult) {
    if (result.status === 'SUCCESS') return;
    if (result.status === 'ERROR') {
      this.setLoginError('SERVER_ENCOUNTERED_ERROR');
      return;
    }
    const {errorCode, serverData} = result;
    if (handleAuthErrors({errorCode, statusChangeDateMS: serverData.statusChangeDate}) === 'SHOULD_RETURN') return;
    if (errorInvalidUsernamePassword.includes(errorCode)) this.setLoginError('INVALID_USERNAME_PASSWORD');
    else if (!wasErrorShown(errorCode)) this.setLoginError('SERVER_ENCOUNTERED_ERROR');
  }
}

export const getLoginEmailStore = memberStore(() => new LoginEmail());
