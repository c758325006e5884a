/*
 * Verifies an account by e-mail and holds all that its two pages show. Sending the form checks it,
 * asks the server for a code, stores the address and turns to the code page; confirming the code
 * refreshes the member's status and leads on. The stored address ties the steps together, since
 * the member may change the field while a code is under way. Refusals land in one of three error
 * fields, and in a pop-up when the page isn't open.
 */
import {makeAutoObservable} from 'mobx';
import {sendVerifiedRegisterAnalytics} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {inputValidator} from '../../core/textChecks/validators';
import {AppTranslations, type TextKey, toTextKey} from '../../i18n/AppTranslations';
import {getPersonalProfileStore} from '../../profiles/own/PersonalProfileStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openRefusalPopUp, wasErrorShown} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getAuthStore} from '../AuthStore';
import {readTyped} from '../phone/phoneNumber';

/**
 * Refusals that concern the address itself, shown under its field; others go to the general error.
 */
const EMAIL_ERRORS = ['EMAIL_ALREADY_EXISTS', 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT'];

/** The text that explains a refusal; none when the member has been told. */
const explain = (errorCode?: string) => (wasErrorShown(errorCode) ? '' : toTextKey(errorCode));

/** The page shows its errors itself; whoever has left it, or came by a link, is told where they are. */
const tellElsewhere = (errorCode: TextKey | '') => {
  if (errorCode && getNavigationStore().currentPage !== 'verifyEmail') openRefusalPopUp(AppTranslations.get(errorCode));
};

/** The member gives an address and a password, the server mails a code, and the code verifies the account. */
export class VerifyEmail {
  email = '';
  password = '';
  retypePassword = '';
  verificationCode = '';
  /** Under the fields. */
  verifyByEmailErrorEmail: TextKey | '' = '';
  /**
   * One error for both password fields, whether the password is too weak or the two differ.
   */
  verifyByEmailErrorRetypePassword: TextKey | '' = '';
  /**
   * Shown by both pages: for a refused code, and on the form for a refusal that isn't about the
   * address.
   */
  errorVerificationCode: TextKey | '' = '';
  verifyEmailisLoading = false;
  pageToShow: 'EMAIL_PASSWORD_PAGE' | 'VERIFICATION_CODE_PAGE' = 'EMAIL_PASSWORD_PAGE';
  /** Empty while no code was mailed. Any other way of verifying counts as success too. */
  verificationStatus: '' | 'PENDING' | 'SUCCESS' = '';

  constructor() {
    // With autoBind the pages can pass methods on as plain functions. The methods are actions as
    // well, but code after an await no longer runs inside its action, so changes there go through
    // other methods.
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setEmail(value: string) {
    this.email = value;
  }

  setPassword(value: string) {
    this.password = value;
  }

  setRetypePassword(value: string) {
    this.retypePassword = value;
  }

  setVerificationCode(value: string) {
    this.verificationCode = readTyped(value);
  }

  setVerifyByEmailErrorEmail(value: TextKey | '') {
    this.verifyByEmailErrorEmail = value;
  }

  setVerifyByEmailErrorRetypePassword(value: TextKey | '') {
    this.verifyByEmailErrorRetypePassword = value;
  }

  setErrorVerificationCode(value: TextKey | '') {
    this.errorVerificationCode = value;
  }

  setVerifyEmailisLoading(value: boolean) {
    this.verifyEmailisLoading = value;
  }

  setPageToShow(value: VerifyEmail['pageToShow']) {
    this.pageToShow = value;
  }

  setVerificationStatus(value: VerifyEmail['verificationStatus']) {
    this.verificationStatus = value;
  }

  async sendEmailWithVerificationCode() {
    this.setErrorVerificationCode('');
    getKeyBoardStore().hideKeyboard();
    if (!this.checkForm()) return;
    this.setVerifyEmailisLoading(true);
    // Taken before the request, so what is stored afterwards is the address the code was mailed
    // to, even if the field was changed meanwhile.
    const {email, password} = this;
    const reply = await PrivateAPIAdapter.sendEmailWithVerificationCode(email, password);
    if (reply?.status === 'OK') this.expectCode(email);
    else if ((reply?.status ?? 'ERROR') === 'ERROR') this.showRefusedAddress(reply?.errorCode);
    this.setVerifyEmailisLoading(false);
  }

  async checkEmailVerificationCode() {
    this.setErrorVerificationCode('');
    // A code of the wrong form is refused here without a request, in the same words as one the
    // server rejects.
    if (inputValidator.isValidVerificationCode(this.verificationCode)) await this.confirmCode();
    else this.setErrorVerificationCode('WRONG_VERIFICATION_CODE');
    // Called after both branches; when the code was accepted the error is empty and nothing opens.
    tellElsewhere(this.errorVerificationCode);
  }

  private async confirmCode() {
    this.setVerifyEmailisLoading(true);
    // The field may hold another address by now.
    const email = MMKVStorageAdapter.cacheCallGetVerifyEmailPassword()?.email ?? this.email;
    const reply = await PrivateAPIAdapter.checkEmailVerificationCode(email, this.verificationCode);
    // Either the reply confirms the code, or it is an explicit error and the status shows the
    // address as confirmed anyway. An empty reply is not followed up: it ends as a server error.
    const isConfirmed = (reply?.data?.result?.status ?? 'ERROR') !== 'ERROR' || (reply?.status === 'ERROR' && (await this.wasConfirmed()));
    if (isConfirmed) await this.finish();
    else this.setErrorVerificationCode(explain(reply?.errorCode));
    this.setVerifyEmailisLoading(false);
  }

  /** A code whose answer was lost is spent, and refused from then on. */
  private async wasConfirmed() {
    // Awaited, because the flag read next is the one that this refresh updates.
    await getAuthStore().checkUserVerificationStatus(true);
    return getAuthStore().isUserEmailVerified;
  }

  /**
   * Reports the first fault only, from the address to the repeated password. A fault sets its
   * error and returns false; nothing is cleared here, as the fields take their errors away while
   * typing.
   */
  private checkForm(): boolean {
    const {email, password, retypePassword} = this;
    if (!inputValidator.isValidEmail(email)) this.setVerifyByEmailErrorEmail('INVALID_EMAIL');
    else if (!inputValidator.isPersonalEmail(email)) this.setVerifyByEmailErrorEmail('USE_YOUR_PERSONAL_EMAIL_ADDRESS');
    else if (!inputValidator.isValidPassword(password)) this.setVerifyByEmailErrorRetypePassword('PASSWORD_REQUIRMENTS');
    else if (password !== retypePassword) this.setVerifyByEmailErrorRetypePassword('PASSWORD_SELECT_DONT_MATCH');
    else return true;
    return false;
  }

  private expectCode(email: string) {
    // What was typed of a code belongs to the address that it was mailed to.
    if (email !== MMKVStorageAdapter.cacheCallGetVerifyEmailPassword()?.email) this.verificationCode = '';
    this.pageToShow = 'VERIFICATION_CODE_PAGE';
    this.verificationStatus = 'PENDING';
    // Only the address is stored on the phone; the password stays in memory.
    MMKVStorageAdapter.cacheCallSetVerifyEmailPassword({email});
  }

  private showRefusedAddress(errorCode?: string) {
    // 'EMAIL_ALREADY_EXISTS' goes under the address, while a missing code gives the general server
    // error below the passwords.
    if (errorCode && EMAIL_ERRORS.includes(errorCode)) this.verifyByEmailErrorEmail = toTextKey(errorCode);
    else this.errorVerificationCode = explain(errorCode);
    tellElsewhere(this.verifyByEmailErrorEmail || this.errorVerificationCode);
  }

  /**
   * Empties the code, the passwords and the stored address, none of which is needed once the
   * address is confirmed.
   */
  private async finish() {
    this.setVerificationStatus('SUCCESS');
    this.setVerificationCode('');
    this.setPassword('');
    this.setRetypePassword('');
    MMKVStorageAdapter.removeVerifyEmailPassword();
    // Awaited before conditionalNavigation, so the status is up to date when the member is led on.
    await getAuthStore().checkUserVerificationStatus(true);
    getAuthStore().conditionalNavigation();
    sendVerifiedRegisterAnalytics('email');
    // By now the account is verified and the member led on. A profile that fails to load is
    // therefore only logged, and confirmCode can still end the loading state.
    try {
      await getPersonalProfileStore().getMyProfileFromServer();
    } catch (error) {
      getCrashlyticsStore().logError(error, 'checkEmailVerificationCode', {});
    }
  }
}

export const getVerifyEmailStore = memberStore(() => new VerifyEmail());
