import {getAuthStore} from '../accounts/AuthStore';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getTutorialStore} from '../registration/tutorial/TutorialStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {type Edges, type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {getModalStore} from '../shell/popups/ModalStore';
import {Conditions} from './Conditions';
import {getConditionsStore} from './ConditionsStore';
import {ContactUsPage} from './ContactUsPage';
import {BadReviewPage} from './rating/BadReviewPage';
import {leaveBadReview} from './rating/leaveBadReview';
import {Setting} from './Setting';

export type SettingsPages = {
  setting: NoParams;
  contactUs: NoParams;
  contactUsBlocked: NoParams;
  conditions: NoParams;
  rateUs: NoParams;
};

const contactEdges = (): Edges => (getGlobalStore().isInPublic() ? {top: 'BACKGROUND', bottom: 'WHITE'} : WHITE_EDGES);

/** A banned member moves only between this popup and the contact page. */
const tellOfBanAgain = () => {
  const {title, subTitle} = getAuthStore().currentAuthError;
  getModalStore().openPopUp({
    modalType: 'BANNED_MODAL',
    isClosable: false,
    BANNED_MODAL_OPTIONS: {title, subtitle: subTitle, modalImage: 'ATTENTION'},
  });
};

/** Whoever came from the picture editor finds it again. */
const leaveConditions = () => {
  if (getConditionsStore().placeEnteredFrom !== 'PICTURE') return false;
  void getNavigationStore().toPrevPage();
  getAlbumStoreState().navigateToPictureAlbum(false);
  return true;
};

export const settingsPages: PageTable<SettingsPages> = {
  setting: {screen: () => Setting, edges: {top: 'WHITE', bottom: 'BACKGROUND'}},
  contactUs: {screen: () => ContactUsPage, edges: contactEdges},
  contactUsBlocked: {
    screen: () => ContactUsPage,
    edges: contactEdges,
    onEnter: () => getTutorialStore().setShouldShowTutorial(false),
    onLeave: tellOfBanAgain,
  },
  conditions: {screen: () => Conditions, edges: WHITE_EDGES, onBack: leaveConditions},
  rateUs: {screen: () => BadReviewPage, edges: WHITE_EDGES, onBack: leaveBadReview},
};
