import type {Language} from '../config/languages';
import {analyticsEvents, analyticsUserProperties, getAnalyticsStore} from '../core/AnalyticsModel';
import {attempt} from '../core/attempt';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getPreSocialStore} from '../registration/questionnaire/PreSocialStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getTabStore} from '../shell/navigation/TabStore';
import {getModalStore} from '../shell/popups/ModalStore';

const goOnAsMember = () => {
  const {currentPage, toPage} = getNavigationStore();
  if (currentPage !== 'setting') {
    getTabStore().resetTabs();
    void toPage('main', {screen: 'main'}, true);
  }
  getModalStore().closePopUp();
};

const goOnWithRegistration = () => {
  getModalStore().closeLanguageAndUploadTutorial();
  const {setDataAccordingToLanguage, setIsRegisterHelpMenuExpanded} = getPreSocialStore();
  void setDataAccordingToLanguage();
  setIsRegisterHelpMenuExpanded(false);
  void getNavigationStore().toPage('preSocial', {}, true);
};

const goOnAsVisitor = () => {
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_LANGUAGE);
  getPreSocialStore().setIsRegisterHelpMenuExpanded(false);
  getModalStore().closePopUp();
  void getNavigationStore().toPage('welcome', {}, true);
};

/** Changes what the application speaks and leads on from where the person stands. The server hears of it meanwhile. */
export const changeLanguage = (language: Language) => {
  void attempt('CHANGE_LANGUAGE', () => getAppLanguageStore().setAppLanguage(language, false));
  void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LANGUAGE_SELECTED, language);
  const {myProfile, detectLanguageState} = getPersonalStore();
  // The profile may be on its way still.
  const state = myProfile.state || detectLanguageState;
  if (state === 'social') goOnAsMember();
  else if (state === 'presocial') goOnWithRegistration();
  else goOnAsVisitor();
};
