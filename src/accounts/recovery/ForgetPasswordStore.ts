import {makeAutoObservable} from 'mobx';
import type {APIResponse} from '../../core/api/APIPost';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {isDefinedString} from '../../core/checks';
import {getDynamicLinksStore} from '../../core/DynamicLinksStore';
import {toID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {inputValidator} from '../../core/textChecks/validators';
import {type TextKey, toTextKey} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openSuccessPopUp, wasErrorShown} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {handleAuthErrors, readAuthError} from '../handleAuthErrors';
import {readTyped} from '../phone/phoneNumber';
import {getRecaptchaStore} from '../recaptcha/RecaptchaStore';

const ADDRESS_ERRORS = ['EMAIL_NOT_EXISTS', 'INVALID_EMAIL'];
const CODE_ERRORS = ['RESET_CODE_NOT_EXISTS', 'INVALID_RESET_CODE'];
const BANS = ['USER_BANNED', 'USER_TEMPORARY_BANNED', 'USER_ACCOUNT_UNDER_INVESTIGATION'];

const isOn = (page: string) => getNavigationStore().currentPage === page;

/** The server mails a code to the member's address; the code allows a new password. */
export class ForgetPasswordStore {
  forgetPasswordEmail = '';
  forgetPasswordLoading = false;
  forgetCheckCode = '';
  forgetCheckLoading = false;
  newPassword = '';
  confirmPassword = '';
  resetPasswordLoading = false;
  forgetPasswordUserId = -1;
  forgetPasswordUUID = '';
  /** Allows the change of the password, and nothing else. */
  forgetPasswordToken = '';
  /** If the server has taken it, the code is spent, and refused from then on. */
  private unansweredPassword = '';
  /** Under the fields of whichever page is shown. */
  forgetPasswordError: TextKey | '' = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setForgetPasswordError(key: TextKey | '') {
    this.forgetPasswordError = key;
  }

  setForgetPasswordUserID(value: number) {
    this.forgetPasswordUserId = value;
  }

  setForgetPasswordUUID(value: string) {
    this.forgetPasswordUUID = value;
  }

  setAccessToken(value: string) {
    this.forgetPasswordToken = value;
  }

  setForgetPasswordLoading(value: boolean) {
    this.forgetPasswordLoading = value;
  }

  setForgetCheckLoading(value: boolean) {
    this.forgetCheckLoading = value;
  }

  setResetPasswordLoading(value: boolean) {
    this.resetPasswordLoading = value;
  }

  setForgetPasswordEmail(text: string, isTyped: boolean) {
    if (isTyped && text) this.forgetPasswordError = '';
    this.forgetPasswordEmail = text;
  }

  setForgetCheckCode(text: string, isTyped: boolean) {
    if (isTyped && text) this.forgetPasswordError = '';
    this.forgetCheckCode = readTyped(text);
  }

  setNewPassord(text: string) {
    this.forgetPasswordError = '';
    this.newPassword = text;
  }

  setConfirmPassword(text: string) {
    this.forgetPasswordError = '';
    this.confirmPassword = text;
  }

  async submitEmail() {
    getKeyBoardStore().hideKeyboard();
    if (!inputValidator.isValidEmail(this.forgetPasswordEmail)) {
      this.setForgetPasswordError('INVALID_EMAIL');
      this.setForgetPasswordLoading(false);
    } else if (getDynamicLinksStore().recaptchaType === 'OFF') await this.continueSubmitEmail();
    else getRecaptchaStore().open(this.continueSubmitEmail);
  }

  async continueSubmitEmail() {
    const {currentPage} = getNavigationStore();
    this.setForgetPasswordLoading(true);
    const reply = await PublicAPIAdapter.requestNewPassword(this.forgetPasswordEmail, getRecaptchaStore().tokenToUse);
    this.setForgetPasswordLoading(false);
    const {uuid = ''} = reply?.data ?? {};
    const user_id = toID(reply?.data?.user_id);
    // Without the account's ids no code could be checked.
    if (reply?.status !== 'OK' || !(user_id > 0) || !uuid) {
      this.setForgetPasswordEmail('', false);
      this.showRefusal(reply, ADDRESS_ERRORS);
      return;
    }
    this.setForgetPasswordError('');
    // What was typed of a code belongs to the account that it was mailed for.
    if (user_id !== this.forgetPasswordUserId) this.setForgetCheckCode('', false);
    this.setForgetPasswordUserID(user_id);
    this.setForgetPasswordUUID(uuid);
    await this.goOn('forgotCheck', currentPage);
  }

  async submitCode() {
    getKeyBoardStore().hideKeyboard();
    if (!inputValidator.isValidForgotCode(this.forgetCheckCode)) {
      this.setForgetPasswordError('WRONG_VERIFICATION_CODE');
      return;
    }
    const {currentPage} = getNavigationStore();
    this.setForgetCheckLoading(true);
    const reply = await PublicAPIAdapter.checkResetCode(this.forgetPasswordUUID, this.forgetCheckCode);
    this.setForgetCheckLoading(false);
    const token = reply?.data?.access_token;
    if (reply?.status === 'OK' && isDefinedString(token)) {
      this.setAccessToken(token);
      this.setForgetPasswordError('');
      await this.goOn('forgotReset', currentPage);
      return;
    }
    this.setForgetCheckCode('', false);
    const errorCode = reply?.errorCode ?? '';
    if (BANS.includes(errorCode)) handleAuthErrors(readAuthError(reply));
    else if (isOn(currentPage)) this.showRefusal(reply, CODE_ERRORS);
  }

  async submitNewPassword() {
    const {newPassword, confirmPassword} = this;
    if (newPassword !== confirmPassword) {
      this.setForgetPasswordError('PASSWORD_NOT_MATCHED');
      return;
    }
    getKeyBoardStore().hideKeyboard();
    if (!inputValidator.isValidPassword(newPassword)) {
      this.setForgetPasswordError('PASSWORD_REQUIRMENTS');
      return;
    }
    const {currentPage} = getNavigationStore();
    this.setResetPasswordLoading(true);
    const {forgetPasswordUserId, forgetPasswordToken, forgetCheckCode} = this;
    const reply = await PublicAPIAdapter.updatePassword(forgetPasswordUserId, forgetPasswordToken, newPassword, forgetCheckCode);
    const wasTaken = reply?.errorCode === 'RESET_CODE_NOT_EXISTS' && newPassword === this.unansweredPassword;
    this.endReset(reply?.status ? '' : newPassword);
    if (reply?.status !== 'OK' && !wasTaken) {
      if (isOn(currentPage)) this.showRefusal(reply);
      return;
    }
    this.setForgetCheckCode('', false);
    this.setAccessToken('');
    openSuccessPopUp('POP_UP_PASSWORD_RESET_CORRECTLY');
    await this.goOn('auth', currentPage);
  }

  /** Without an answer the fields stay as they are, to be sent again. */
  private endReset(unansweredPassword: string) {
    this.resetPasswordLoading = false;
    this.unansweredPassword = unansweredPassword;
    if (unansweredPassword) return;
    this.setNewPassord('');
    this.setConfirmPassword('');
  }

  /** A late answer fetches nobody back who has left the page. */
  private async goOn(page: 'forgotCheck' | 'forgotReset' | 'auth', previous: string) {
    if (isOn(previous)) await getNavigationStore().toPage(page);
  }

  /** Without a list, every name that the server gives is shown in its own words. */
  private showRefusal(reply: APIResponse | undefined, explained?: string[]) {
    const errorCode = reply?.errorCode ?? '';
    if (wasErrorShown(errorCode)) return;
    if (errorCode === 'INVALID_PASSWORD') this.setForgetPasswordError('PASSWORD_REQUIRMENTS');
    else this.setForgetPasswordError(toTextKey(!explained || explained.includes(errorCode) ? errorCode : ''));
  }
}

export const getForgetPasswordStore = memberStore(() => new ForgetPasswordStore());
