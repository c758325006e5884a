import {makeAutoObservable} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {getAppConfig} from '../../config/AppConfig';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {getDynamicLinksStore} from '../../core/DynamicLinksStore';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getMatchmakerConversation} from '../conversation/MatchmakerConversation';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {type MatchmakerProfile, parseActiveHalvirasData} from './MatchmakerProfile';

const LONGEST_LOADING = 10_000;

const termsPages = {
  AR: 'halvirasTermsAndConditionsURLArabic',
  ENG: 'halvirasTermsAndConditionsURLEnglish',
  FR: 'halvirasTermsAndConditionsURLFrench',
  TR: 'halvirasTermsAndConditionsURLTurkish',
} as const;

const openBusyPopUp = () =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      modalActionType: 'HALVIRAS_BUSY',
      title: 'POP_UP_HALVIRAS_BUSY',
      subtitle: '',
      modalImage: 'ATTENTION',
      hasContactUs: false,
      withClose: false,
      actionText: '',
      action: () => getMatchmakerServicesStore().insertHalvirasEvent('POSITIVE'),
      rejectAction: () => getMatchmakerServicesStore().insertHalvirasEvent('NEGATIVE'),
    },
  });

/** Who works for the service, and how a member hires it. */
export class HalvirasServices {
  activeHalviras: MatchmakerProfile[] = [];
  isReady = false;
  isHireInProgress = false;

  constructor() {
    makeAutoObservable(this, {getHalviraDetails: false}, {autoBind: true});
  }

  async getActiveHalviras() {
    this.setIsReady(false);
    // A late answer still counts, but nobody is kept from hiring until then.
    await soon(attempt('getActiveHalviras', this.fetchFromServer), undefined, LONGEST_LOADING);
    this.setIsReady(true);
  }

  /** The name is empty while the matchmakers are being asked for. Whoever isn't among them speaks for the service. */
  getHalviraDetails(halviraUUID: string) {
    if (this.activeHalviras.length === 0 && !this.isReady) return {name: '', picture: ''};
    const matchmaker = this.activeHalviras.find(each => each.halviraUUID === halviraUUID);
    if (!matchmaker) return {name: AppTranslations.get('HALVIRAS_SERVICES') as string, picture: ''};
    const {username_arabic, username_english, pic_resized} = matchmaker;
    return {name: AppTranslations.language === 'AR' ? username_arabic : username_english, picture: pic_resized};
  }

  async getHalviraIfDoesntExist(halviraUUID: string) {
    if (this.activeHalviras.length === 0 || this.getHalviraDetails(halviraUUID).name === '') await this.getActiveHalviras();
  }

  /** Ends in the member's conversation with the service, or with the reason why there is none. */
  async hireMe() {
    if (this.isHireInProgress) return;
    this.setIsHireInProgress(true);
    const {isUserVerified, isUserEmailVerified, redirectToHalvirasVerification} = getAuthStore();
    if (!isUserVerified || !isUserEmailVerified) redirectToHalvirasVerification();
    else if (getUserHalvirasInboxStore().hiredConversation) await openHiredConversation();
    else if (getAppFeaturesStore().isHalvirasEnabled) await hire();
    else openBusyPopUp();
    this.setIsHireInProgress(false);
  }

  async insertHalvirasEvent(status: 'POSITIVE' | 'NEGATIVE') {
    await PrivateAPIAdapter.insertHalvirasEvents({halviraUUID: '', status, extraParams: {}});
  }

  openTutorial() {
    const {tutorialHalvirasFemale, tutorialHalvirasMale} = getDynamicLinksStore();
    AppUtilities.openUrlByWebView(session.isFemale ? tutorialHalvirasFemale : tutorialHalvirasMale);
  }

  openTermsAndConditions() {
    AppUtilities.openUrlByWebView(getAppConfig().website[termsPages[AppTranslations.languageInForce]]);
  }

  /** Without an answer, or with an empty one, those known stay. */
  private async fetchFromServer() {
    const reply = await PrivateAPIAdapter.getActiveHalviras();
    if (Array.isArray(reply?.data) && reply.data.length > 0) this.setActiveHalviras(reply.data.map(parseActiveHalvirasData));
  }

  private setActiveHalviras(matchmakers: MatchmakerProfile[]) {
    this.activeHalviras = matchmakers;
  }

  private setIsReady(value: boolean) {
    this.isReady = value;
  }

  private setIsHireInProgress(value: boolean) {
    this.isHireInProgress = value;
  }
}

/** The service answers by itself until a matchmaker is assigned. */
const openHiredConversation = () =>
  getNavigationStore().toPage('halviras101C', {halviraUUID: getUserHalvirasInboxStore().hiredConversation?.halviraUUID ?? ''}, false);

const hire = async () => {
  const {currentPage} = getNavigationStore();
  const reply = await PrivateAPIAdapter.hireAHalvira();
  if (reply?.status === 'OK') {
    const {conversationID = '', halviraUUID = ''} = reply.data?.conversation ?? {};
    // An earlier conversation's messages are none of this one's.
    getMatchmakerConversation({halvirasType: '101C', halviraUUID, peerUUID: ''}).resetStore();
    getUserHalvirasInboxStore().addOneOOneCConversation({halviraUUID, conversationID: String(conversationID)});
  } else if (reply?.errorCode === 'HALVIRA_CONVERSATION_EXISTS') {
    // Hired on another device, or the inbox isn't loaded.
    await getUserHalvirasInboxStore().init();
  } else return openErrorPopUp(reply?.errorCode);
  // Whoever has gone elsewhere meanwhile finds it in the inbox.
  if (getNavigationStore().currentPage === currentPage) await openHiredConversation();
};

export const getMatchmakerServicesStore = memberStore(() => new HalvirasServices());
