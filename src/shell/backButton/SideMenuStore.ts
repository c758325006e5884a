import {makeAutoObservable} from 'mobx';
import {getRecaptchaStore} from '../../accounts/recaptcha/RecaptchaStore';
import {leaveRecoveryPage} from '../../accounts/recovery/leaveRecoveryPage';
import {VT7_HALVIRAS_CHAT_PAGES} from '../../config/constants';
import {clearDelay, delay} from '../../core/delay';
import {backButton} from '../../platform/system/backButton';
import {endProfileEdit} from '../../profiles/own/endProfileEdit';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {getGlobalStore} from '../GlobalStore';
import {getCurrentGate} from '../gates/currentGate';
import {getNavigationStore} from '../navigation/Navigation';
import {getDropDownStore} from '../popups/DropDownStore';
import {getModalStore} from '../popups/ModalModel';
import {getWebViewStore} from '../popups/WebViewStore';

/** Pages with a way back of their own. Their own two questions stay up when the button is pressed again. */
const PAGES_WITH_OWN_STEPS = ['personal', 'searchPreferencesAndHideMeFrom'];
const OWN_QUESTIONS = ['CONFIRM_EDIT_PROFILE_CANCEL', 'POP_UP_PREFERENCES_NOT_SAVED'];
const RECOVERY_PAGES = ['forgot', 'forgotCheck', 'forgotReset'];
const FIRST_PAGES = ['mainSearchTab', 'welcome', 'auth', 'main', ''];

const goBackOnePage = () => void getNavigationStore().toPrevPage();

const leaveApplication = async () => {
  await delay(1000, 'BACK_BUTTON_REJECT_ACTION');
  clearDelay('BACK_BUTTON_REJECT_ACTION');
  backButton.leaveApplication();
};

const askToLeave = () =>
  getModalStore().openPopUp({
    modalType: 'QUESTION_MODAL',
    isClosable: true,
    QUESTION_MODAL_OPTIONS: {
      modalQuestionType: 'WARN',
      modalImage: 'ATTENTION',
      title: 'POP_UP_QUESTION_LEAVE_APP',
      subtitle: '',
      subtitleExtraData: '',
      acceptText: 'POP_UP_CANCEL',
      rejectText: 'POP_UP_ACCEPT',
      rejectAction: leaveApplication,
      hasContactUs: false,
    },
  });

const openRateUs = () =>
  getModalStore().openPopUp({
    modalType: 'RATE_US_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {modalImage: 'RATE', title: '', subtitle: '', subtitleExtraData: '', hasContactUs: false},
  });

/** Each answers whether it took the press. */
const closePopUp = () => {
  if (!getModalStore().modalToShow.modalType) return false;
  getModalStore().closePopUp();
  return true;
};

const closeDropDown = () => {
  if (!getDropDownStore().isDropDownOpened) return false;
  getDropDownStore().closeDropDown();
  return true;
};

const stepBackWithinPage = (page: string) => {
  const isOwnQuestion = OWN_QUESTIONS.some(title => getModalStore().modalToShow.modalKey.includes(title));
  if (!isOwnQuestion && (closePopUp() || closeDropDown())) return true;
  if (page === 'personal') {
    // TODO(profiles): hide the add-picture sheet of the AlbumStoreState when the profile isn't being edited
    if (!getPersonalStore().isEditing) return false;
    endProfileEdit();
    return true;
  }
  // TODO(search): onSearchModelBackPress of the SearchStore for "PREFERENCES", the HideMyProfileFromStore's main list for "HIDE_ME"
  goBackOnePage();
  return true;
};

const closeKeyboardPanel = (page: string) => {
  const {conversationPeerUUID} = getGlobalStore();
  if (!getKeyBoardStore().isCustomizedKeyboardOpen) return false;
  if (page === 'conversation') {
    getKeyBoardStore().closeCustomKeyboard(conversationPeerUUID);
    return true;
  }
  if (!(VT7_HALVIRAS_CHAT_PAGES as readonly string[]).includes(page)) return false;
  // TODO(matchmaker): closeCustomKeyboard with getHalvirasConversationContainerKey of the open conversation
  return true;
};

export class SideMenuStore {
  /** Somebody is signed in, and their pages are loaded. */
  canOpenSideMenu = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setCanOpenSideMenu(value: boolean) {
    this.canOpenSideMenu = value;
  }

  /** Always takes the press, so that the system's own way back never runs. */
  onBackPress() {
    this.onBackButtonPress();
    return true;
  }

  onBackButtonPress() {
    const page = getNavigationStore().currentPage;
    if (getCurrentGate() || getGlobalStore().isAppLoading) return true;
    if (getRecaptchaStore().isChecking) {
      getRecaptchaStore().closeModal();
      return true;
    }
    if (PAGES_WITH_OWN_STEPS.includes(page) && stepBackWithinPage(page)) return true;
    if (!getGlobalStore().isAppLoaded) return true;
    if (getWebViewStore().shouldShow) getWebViewStore().setShouldShow(false);
    else if (page === 'rateUs') {
      openRateUs();
      goBackOnePage();
    } else if (closePopUp()) return true;
    // TODO(profiles): closeAlbum of the AlbumStoreState while isAlbumOpened
    else if (closeDropDown() || closeKeyboardPanel(page)) return true;
    else if (RECOVERY_PAGES.includes(page)) leaveRecoveryPage();
    else if (FIRST_PAGES.includes(page)) askToLeave();
    else goBackOnePage();
    return true;
  }
}

let store: SideMenuStore | undefined;
export const getSideMenuStore = () => (store ??= new SideMenuStore());
