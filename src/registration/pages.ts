import {getAuthStore} from '../accounts/AuthStore';
import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {unbuilt} from '../shell/navigation/UnbuiltPage';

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
  // TODO(registration): registration with a user name
  register: {screen: unbuilt({page: 'register', title: 'REGISTER'}), edges: WHITE_EDGES, onEnter: startWithoutProvider},
  // TODO(registration): the questionnaire
  preSocial: {screen: unbuilt({page: 'preSocial', title: 'REGISTER', leftButtons: ''}), edges: WHITE_EDGES},
  // TODO(registration): editor of the own description
  description: {screen: unbuilt({page: 'description', title: 'DESCRIPTIONS_TITLE'}), edges: WHITE_EDGES},
};
