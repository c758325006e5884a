import {makeAutoObservable} from 'mobx';
import {badReviewTextMaxLength, badReviewTextMinLength, inboxSidedCountToShowRateUs} from '../../config/constants';
import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getTimeBasedFunctionsStore} from '../../core/TimeBasedFunctionsStore';
import {inputValidator} from '../../core/textChecks/validators';
import type {TextKey} from '../../i18n/AppTranslations';
import {getMessageListStore} from '../../messaging/conversation/MessageListStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {requestStoreReview} from '../../platform/system/storeReview';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp, openSuccessPopUp} from '../../shell/popups/notices';
import {getSettingsStore} from '../SettingsStore';

export const openRateUsPopUp = () =>
  getModalStore().openPopUp({
    modalType: 'RATE_US_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title: '', subtitle: '', subtitleExtraData: '', hasContactUs: false, modalImage: 'RATE'},
  });

/** Only conversations that were open in this run know how many wrote in them. */
const hasTwoSidedConversations = () => {
  const sided = getUserInboxSidedStore().inboxSidedConversations.filter(
    ({conversation}) => getMessageListStore(conversation.userID).isTwoSided,
  );
  return sided.length >= inboxSidedCountToShowRateUs;
};

/** Once a day at most. */
const hasTimePassed = () =>
  getTimeBasedFunctionsStore().checkIfShouldCallFunction(
    MMKVStorageAdapter.cacheCallGetTimedRateUs,
    MMKVStorageAdapter.cacheCallSetTimedRateUs,
    'DAYS',
  ) === 'SHOULD_CALL_FROM_SERVER';

const openRateUsNativeIfAvailable = async () => {
  if (!(await requestStoreReview())) AppUtilities.openStore();
};

/** Whether the member likes the application: the store hears of a yes, the service of what is wrong. */
export class RateUsStore {
  thumbsStatus: 'NONE' | 'THUMBS_DOWN_ACTIVE' | 'THUMBS_UP_ACTIVE' = 'NONE';
  email = '';
  badReviewText = '';
  isLoading = false;
  emailError: TextKey | '' = '';
  /** Shakes the error once. */
  showEmailError = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isTextLongEnough() {
    const {length} = this.badReviewText;
    return length >= badReviewTextMinLength && length <= badReviewTextMaxLength;
  }

  get isButtonEnabled() {
    return this.isTextLongEnough && (getSettingsStore().emailStatus === 'VALID' || inputValidator.isValidEmail(this.email));
  }

  /** After a conversation that deserves the name. */
  async checkIfShouldShowRateUsPopup() {
    if (MMKVStorageAdapter.cacheCallGetHasAlreadyRatedUs() || !hasTwoSidedConversations() || !hasTimePassed()) return;
    const {number} = session;
    const reply = await PrivateAPIAdapter.getIfRated();
    const isRated = reply?.data?.isRated;
    if (session.number !== number || isRated === undefined) return;
    if (isRated) MMKVStorageAdapter.cacheCallSetHasAlreadyRatedUs(true);
    // A slow answer finds the member in the next conversation, where a question would only disturb.
    else if (getNavigationStore().currentPage !== 'conversation') openRateUsPopUp();
  }

  async submitButtonThumbsPage() {
    const {closePopUp, closePopUpOf, modalToShow} = getModalStore();
    if (this.thumbsStatus !== 'THUMBS_UP_ACTIVE') {
      closePopUp();
      return getNavigationStore().toPage('rateUs', {}, false);
    }
    this.setIsLoading(true);
    void attempt('openRateUsNativeIfAvailable', openRateUsNativeIfAvailable);
    const reply = await PrivateAPIAdapter.insertRateUs('POSITIVE', 'NO_DESCRIPTION', 'NO_EMAIL');
    this.setIsLoading(false);
    if (reply?.errorCode === 'TRY_AGAIN_LATER') return;
    // Another one may show by now.
    closePopUpOf(modalToShow.modalKey);
    this.resetPopup();
  }

  /** What was typed stays until the server has it. */
  async submitBadReview() {
    const hasValidEmail = getSettingsStore().emailStatus === 'VALID';
    const email = this.email.trim();
    if (!inputValidator.isPersonalEmail(email)) return this.refuseEmail('USE_YOUR_PERSONAL_EMAIL_ADDRESS');
    if (!hasValidEmail && !inputValidator.isValidEmail(email)) return this.refuseEmail('CONTACT_US_INVALID_EMAIL');
    this.setIsLoading(true);
    const reply = await PrivateAPIAdapter.insertRateUs('NEGATIVE', this.badReviewText, hasValidEmail ? 'ALREADY_VALID_EMAIL' : this.email);
    this.setIsLoading(false);
    if (reply?.status !== 'OK') return openErrorPopUp(reply?.errorCode);
    openSuccessPopUp('POP_UP_FEEDBACK_COLLECTED_TITLE', 'POP_UP_FEEDBACK_COLLECTED_SUB_TITLE');
    this.resetPopup();
    if (getNavigationStore().currentPage === 'rateUs') await getNavigationStore().toPrevPage();
  }

  resetPopup() {
    this.thumbsStatus = 'NONE';
    this.email = '';
    this.badReviewText = '';
    this.emailError = '';
    this.showEmailError = false;
  }

  setThumbsStatus(value: RateUsStore['thumbsStatus']) {
    this.thumbsStatus = value;
  }

  setEmail(text: string) {
    this.showEmailError = false;
    this.email = text;
  }

  setBadReviewText(text: string) {
    this.badReviewText = text;
  }

  setShowEmailError(value: boolean) {
    this.showEmailError = value;
  }

  private refuseEmail(error: TextKey) {
    this.emailError = error;
    this.showEmailError = true;
  }

  private setIsLoading(value: boolean) {
    this.isLoading = value;
  }
}

export const getRateUsStore = memberStore(() => new RateUsStore());
