import {getRecaptchaStore} from '../accounts/recaptcha/RecaptchaStore';
import {getOpenConversation} from '../matchmaker/conversation/MatchmakerConversation';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getGlobalStore} from '../shell/GlobalStore';
import {getCurrentGate} from '../shell/gates/currentGate';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {stepBack} from '../shell/navigation/stepBack';
import {getDropDownStore} from '../shell/popups/DropDownStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {getWebViewStore} from '../shell/popups/WebViewStore';
import {getKeyBoardStore} from '../ui/keyboard/KeyBoardStore';

/** Both are asked by a step back itself. Pressing again leaves them up. */
const OWN_QUESTIONS = ['CONFIRM_EDIT_PROFILE_CANCEL', 'POP_UP_PREFERENCES_NOT_SAVED'];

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

const closeKeyboardPanel = () => {
  const {conversationPeerUUID} = getGlobalStore();
  if (!getKeyBoardStore().isCustomizedKeyboardOpen) return false;
  if (getNavigationStore().currentPage === 'conversation') {
    getKeyBoardStore().closeCustomKeyboard(conversationPeerUUID);
    return true;
  }
  const matchmaking = getOpenConversation();
  if (!matchmaking) return false;
  getKeyBoardStore().closeCustomKeyboard(matchmaking.containerKey);
  return true;
};

/** Always takes the press, so that the system's own way back never runs. */
export const onBackPress = () => {
  const {isAppLoading, isAppLoaded} = getGlobalStore();
  if (getCurrentGate() || isAppLoading || !isAppLoaded) return true;
  if (getRecaptchaStore().isChecking) getRecaptchaStore().closeModal();
  else if (!(closeWebPage() || closePopUp() || closeAlbum() || closeDropDown() || closeKeyboardPanel())) void stepBack();
  return true;
};
