import {makeAutoObservable} from 'mobx';
import {getRecaptchaStore} from '../../accounts/recaptcha/RecaptchaStore';
import {clearDelay, delay} from '../../core/delay';
import {getOpenConversation} from '../../matchmaker/conversation/HalvirasConversation';
import {backButton} from '../../platform/system/backButton';
import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {getGlobalStore} from '../GlobalStore';
import {getCurrentGate} from '../gates/currentGate';
import {getNavigationStore} from '../navigation/Navigation';
import {getPage} from '../navigation/pageTable';
import {getDropDownStore} from '../popups/DropDownStore';
import {getModalStore} from '../popups/ModalModel';
import {askYesOrNo} from '../popups/notices';
import {getWebViewStore} from '../popups/WebViewStore';

/** Both are asked by a step back itself. Pressing again leaves them up. */
const OWN_QUESTIONS = ['CONFIRM_EDIT_PROFILE_CANCEL', 'POP_UP_PREFERENCES_NOT_SAVED'];
const FIRST_PAGES = ['mainSearchTab', 'welcome', 'auth', 'main', 'preSocial', ''];

const leaveApplication = async () => {
  await delay(1000, 'BACK_BUTTON_REJECT_ACTION');
  clearDelay('BACK_BUTTON_REJECT_ACTION');
  backButton.leaveApplication();
};

const askToLeave = () =>
  askYesOrNo({title: 'POP_UP_QUESTION_LEAVE_APP', image: 'ATTENTION', yes: 'POP_UP_ACCEPT', no: 'POP_UP_CANCEL', onYes: leaveApplication});

/** Each answers whether it took the press. */
const closePopUp = () => {
  const {modalType, modalKey} = getModalStore().modalToShow;
  if (!modalType) return false;
  if (!OWN_QUESTIONS.some(title => modalKey.includes(title))) getModalStore().closePopUp();
  return true;
};

const closeWebPage = () => {
  if (!getWebViewStore().shouldShow) return false;
  getWebViewStore().setShouldShow(false);
  return true;
};

const closeAlbum = () => {
  const album = getAlbumStoreState();
  if (!album.isAlbumOpened) return false;
  if (album.isAddPictureExpended) album.setAddPictureExpended(false);
  else album.closeAlbum();
  return true;
};

const closeDropDown = () => {
  if (!getDropDownStore().isDropDownOpened) return false;
  getDropDownStore().closeDropDown();
  return true;
};

const closeKeyboardPanel = (page: string) => {
  const {conversationPeerUUID} = getGlobalStore();
  if (!getKeyBoardStore().isCustomizedKeyboardOpen) return false;
  if (page === 'conversation') {
    getKeyBoardStore().closeCustomKeyboard(conversationPeerUUID);
    return true;
  }
  const matchmaking = getOpenConversation();
  if (!matchmaking) return false;
  getKeyBoardStore().closeCustomKeyboard(matchmaking.containerKey);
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
    if (getCurrentGate() || getGlobalStore().isAppLoading || !getGlobalStore().isAppLoaded) return true;
    if (getRecaptchaStore().isChecking) getRecaptchaStore().closeModal();
    else if (closeWebPage() || closePopUp() || closeAlbum() || closeDropDown() || closeKeyboardPanel(page) || getPage(page)?.onBack?.())
      return true;
    else if (FIRST_PAGES.includes(page)) askToLeave();
    else void getNavigationStore().toPrevPage();
    return true;
  }
}

let store: SideMenuStore | undefined;
export const getSideMenuStore = () => (store ??= new SideMenuStore());
