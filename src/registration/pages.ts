import {getAuthStore} from '../accounts/AuthStore';
import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {DescriptionScreen} from './description/DescriptionScreen';
import {PreSocialScreen} from './questionnaire/PreSocialScreen';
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

export const registrationPages: PageTable<RegistrationPages> = {
  register: {screen: () => RegisterScreen, edges: WHITE_EDGES, onEnter: startWithoutProvider},
  preSocial: {screen: () => PreSocialScreen, edges: WHITE_EDGES},
  description: {screen: () => DescriptionScreen, edges: WHITE_EDGES},
};
