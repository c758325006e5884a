import {getAuthStore} from '../../accounts/AuthStore';
import {AppUtilities} from '../../core/AppUtilities';
import {clearDelay, delay} from '../../core/delay';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getGlobalStore} from '../GlobalStore';
import {getModalStore} from '../popups/ModalModel';
import {getTabStore} from './TabModel';

/** Pages that show what other members wrote or look like: no screenshots. */
const PRIVATE_PAGES = ['conversation', 'inboxSided', 'halvirasInbox', 'halviras101C', 'halviras101M', 'halviras102'];

const markProfileShown = async (isShown: boolean) => {
  const name = isShown ? 'TO_RENDER_BUTTON_ENTER' : 'TO_RENDER_BUTTON_LEAVE';
  await delay(isShown ? 150 : 100, name);
  clearDelay(name);
  getGlobalStore().setInProfile(isShown);
};

const onEnterPage = async (page: string) => {
  if (PRIVATE_PAGES.includes(page)) AppUtilities.disableScreenshot();
  switch (page) {
    case 'personal':
      getPersonalStore().setIsInProfile(true);
      break;
    case 'profile':
      AppUtilities.disableScreenshot();
      await markProfileShown(true);
      break;
    case 'matches':
    case 'match_accept':
    case 'match_reject':
    case 'match_request':
      getTabStore().setNotificationSelectedTab('matches');
      break;
    case 'viewer':
    case 'viewers':
      getTabStore().setNotificationSelectedTab('viewers');
      break;
    case 'notification':
      getTabStore().handleNotificationSelectedTab();
      break;
    case 'register':
      getAuthStore().setProviderData({
        provider: 'fake-email',
        authData: {accessToken: '', phoneNumber: '', appleUserID: '', appleEmail: '', appleName: ''},
      });
      break;
  }
};

const onExitPage = async (page: string) => {
  if (PRIVATE_PAGES.includes(page) || page === 'notification') AppUtilities.enableScreenshot();
  switch (page) {
    case 'personal':
      getPersonalStore().setIsInProfile(false);
      break;
    case 'contactUsBlocked': {
      const {title, subTitle} = getAuthStore().currentAuthError;
      getModalStore().openPopUp({
        modalType: 'BANNED_MODAL',
        isClosable: false,
        BANNED_MODAL_OPTIONS: {title, subtitle: subTitle, modalImage: 'ATTENTION'},
      });
      break;
    }
    case 'profile':
      AppUtilities.enableScreenshot();
      await markProfileShown(false);
      break;
  }
};

const warn = (error: unknown) => {
  if (__DEV__) console.warn('page transition', error);
};

/** Neither step is waited for; the one of the page left begins first. */
export const postPageTransition = (page: string, previousPage: string) => {
  onExitPage(previousPage).catch(warn);
  onEnterPage(page).catch(warn);
};
