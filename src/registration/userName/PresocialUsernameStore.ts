import {makeAutoObservable} from 'mobx';
import {handleAuthErrors} from '../../accounts/handleAuthErrors';
import {getRecaptchaStore} from '../../accounts/recaptcha/RecaptchaStore';
import {analyticsEvents, getAnalyticsStore, sendQuestionAnalytics} from '../../core/AnalyticsModel';
import {application} from '../../core/application';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {getDynamicLinksStore} from '../../core/DynamicLinksStore';
import {memberStore} from '../../core/memberStores';
import {inputValidator} from '../../core/textChecks/validators';
import {openErrorPopUp, openRefusalPopUp, wasErrorShown} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {registerAnonymous} from './registerAnonymous';

/** The shaking rule alone would blame the name for what isn't its fault. */
const tellFailure = (failure: Parameters<typeof handleAuthErrors>[0]) => {
  const {errorCode} = failure;
  if (errorCode !== 'RECAPTCHA_FAILED_VERIFICATION') getPreSocialStore().shakePossibleAnswer();
  if (wasErrorShown(errorCode)) return;
  if (errorCode === 'INVALID_USERNAME') openRefusalPopUp('POP_UP_USERNAME_NOT_AVAILABLE');
  else if (handleAuthErrors(failure) === 'CAN_CONTINUE') openErrorPopUp(errorCode);
};

/** A visitor chooses a name and gets an account for it. */
export class UserNameStore {
  registerUserName = '';
  /** Stays set after a success: the questionnaire takes the page's place. */
  registerLoading = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  onUsernameChange(name: string) {
    this.registerUserName = name;
  }

  setRegisterLoading(value: boolean) {
    this.registerLoading = value;
  }

  async onRegister() {
    if (this.registerLoading) return;
    getKeyBoardStore().hideKeyboard();
    // Keyboards end a suggested word with a blank that nobody sees.
    this.onUsernameChange(this.registerUserName.trim());
    if (!inputValidator.isValidUsername(this.registerUserName)) getPreSocialStore().shakePossibleAnswer();
    else if (getDynamicLinksStore().recaptchaType === 'OFF') await this.continueRegister();
    else getRecaptchaStore().open(this.continueRegister);
  }

  async continueRegister() {
    if (this.registerLoading) return;
    this.setRegisterLoading(true);
    try {
      const failure = await registerAnonymous(this.registerUserName);
      if (!failure) {
        await application.startForMember();
        void getAnalyticsStore().sendEvent(analyticsEvents.HV_NEWUSER);
        sendQuestionAnalytics(1);
        return;
      }
      if (failure !== 'TOO_LATE') tellFailure(failure);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'register', {});
    }
    this.setRegisterLoading(false);
  }
}

export const getPresocialUsernameStore = memberStore(() => new UserNameStore());
