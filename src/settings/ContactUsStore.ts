import {makeAutoObservable} from 'mobx';
import {getRecaptchaStore} from '../accounts/recaptcha/RecaptchaStore';
import {analyticsEvents, getAnalyticsStore} from '../core/AnalyticsModel';
import {AppUtilities} from '../core/AppUtilities';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {getDynamicLinksStore} from '../core/DynamicLinksStore';
import {memberStore} from '../core/memberStores';
import {session} from '../core/session';
import {inputValidator} from '../core/textChecks/validators';
import type {TextKey} from '../i18n/AppTranslations';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {openErrorPopUp, openSuccessPopUp, wasErrorShown} from '../shell/popups/notices';
import {getKeyBoardStore} from '../ui/keyboard/KeyBoardStore';

/** Elsewhere nobody would see what stands under the field. */
const PAGES = ['contactUs', 'contactUsBlocked'];

/** Whoever leaves an address gets an e-mail to answer with the question. */
export class ContactUs {
  email = '';
  contactUsLoading = false;
  /** Under the field. */
  contactUsError: TextKey | '' = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setEmail(text: string) {
    this.contactUsError = '';
    this.email = text;
  }

  setContactUsError(key: TextKey | '') {
    this.contactUsError = key;
  }

  setContactUsLoading(value: boolean) {
    this.contactUsLoading = value;
  }

  async onSubmitPress() {
    const email = this.email.trim();
    getKeyBoardStore().hideKeyboard();
    if (!inputValidator.isValidEmail(email)) this.setContactUsError('CONTACT_US_INVALID_EMAIL');
    else if (!inputValidator.isPersonalEmail(email)) this.setContactUsError('USE_YOUR_PERSONAL_EMAIL_ADDRESS');
    else if (getDynamicLinksStore().recaptchaType === 'OFF' || session.isMember) await this.onContinueSubmitPress();
    else getRecaptchaStore().open(this.onContinueSubmitPress);
  }

  async onContinueSubmitPress() {
    this.setContactUsLoading(true);
    try {
      const request = {
        email: this.email.trim(),
        deviceID: AppUtilities.getDeviceID(),
        recaptchaVerification: getRecaptchaStore().tokenToUse,
      };
      const reply = await PublicAPIAdapter.submitContact(request);
      this.setEmail('');
      if (reply?.status === 'OK') {
        openSuccessPopUp('POP_UP_CONTACT_US_SEND_SUCCESSFULLY');
        void getAnalyticsStore().sendEvent(analyticsEvents.HV_CONTACT_US_SUCCESS);
      } else if (!PAGES.includes(getNavigationStore().currentPage)) openErrorPopUp(reply?.errorCode);
      else if (reply?.errorCode === 'INVALID_EMAIL') this.setContactUsError('INVALID_EMAIL');
      else if (!wasErrorShown(reply?.errorCode)) this.setContactUsError('SOMETHING_WRONG');
    } catch (error) {
      getCrashlyticsStore().logError(error, 'CONTACT_US', {});
      this.setContactUsError('SOMETHING_WRONG');
    }
    this.setContactUsLoading(false);
  }
}

export const getContactUsStore = memberStore(() => new ContactUs());
