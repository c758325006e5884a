import {getAuthStore} from '../accounts/AuthStore';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {DescriptionScreen} from './description/DescriptionScreen';
import {PreSocialScreen} from './questionnaire/PreSocialScreen';
import {getPreSocialStore} from './questionnaire/PreSocialStore';
import {onPreviousPressedFromDescription} from './questionnaire/previousStep';
import {RegisterScreen} from './userName/RegisterScreen';

export type RegistrationPages = {
  register: NoParams;
  preSocial: NoParams;
  description: NoParams;
};

const startWithoutProvider = () =>
  getAuthStore().setProviderData({
    provider: 'fake-email',
    authData: {accessToken: '', phoneNumber: '', appleUserID: '', appleEmail: '', appleName: ''},
  });

/** From the first question there is only the way out of the application. */
const stepBack = () => {
  const {isRegisterHelpMenuExpanded, setIsRegisterHelpMenuExpanded, isLocationLoading, isFirstSlide} = getPreSocialStore();
  const {isAddPictureExpended, setAddPictureExpended} = getAlbumStoreState();
  if (isLocationLoading) return true;
  if (isRegisterHelpMenuExpanded) setIsRegisterHelpMenuExpanded(false);
  else if (isAddPictureExpended) setAddPictureExpended(false);
  else if (isFirstSlide) return false;
  else onPreviousPressedFromDescription();
  return true;
};

export const registrationPages: PageTable<RegistrationPages> = {
  register: {screen: () => RegisterScreen, edges: WHITE_EDGES, onEnter: startWithoutProvider},
  preSocial: {
    screen: () => PreSocialScreen,
    edges: WHITE_EDGES,
    onBack: stepBack,
    // Not the question: whoever answers quickly is heard.
    getStep: () => getPreSocialStore().isRegisterHelpMenuExpanded,
  },
  description: {screen: () => DescriptionScreen, edges: WHITE_EDGES},
};
