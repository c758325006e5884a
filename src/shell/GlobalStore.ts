import {makeAutoObservable} from 'mobx';
import {Platform} from 'react-native';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {application} from '../core/application';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {delay} from '../core/delay';
import {session} from '../core/session';
import {soon} from '../core/soon';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {isGooglePlayInstalled} from '../platform/system/googlePlay';
import {restartApplication} from '../platform/system/restart';
import {getKeyBoardStore} from '../ui/keyboard/KeyBoardStore';
import {getNavigationStore} from './navigation/NavigationStore';
import {getSplachScreenStore} from './splash/SplachScreenStore';

const RESTART_AFTER = 3000;
const LONGEST_COVER = 12_000;

/** What the whole application shares: the loading blocker, the access token, the open conversation. */
export class GlobalStore {
  isAppLoading = false;
  isAppLoaded = false;
  isRestarting = false;

  conversationPeerID = 0;
  globalConversationID = 0;
  conversationPeerUUID = '';
  halvirasConversationType = '';
  halvirasHalviraUUID = '';
  halvirasPeerUUID = '';

  userProfileID = 0;
  /** Whether another member's profile is open. Nothing reads it. */
  isInProfile = false;
  isInChangeLanguagePage = false;
  onlyForTestingCountryCreatedFrom = '';

  constructor() {
    makeAutoObservable(this, {isInPublic: false, isNotSocial: false, isPresocial: false}, {autoBind: true});
  }

  openLoading() {
    this.isAppLoading = true;
  }

  /** Until a restart, the pages of whoever has just left stay covered. */
  closeLoading() {
    this.isAppLoading = this.isRestarting;
  }

  /** Covers the pages while something runs, though not for as long as a silent server may take. What is late still arrives. */
  async coverWhile(step: () => Promise<unknown>) {
    this.openLoading();
    try {
      await soon(step(), undefined, LONGEST_COVER);
    } finally {
      this.closeLoading();
    }
  }

  setAppLoaded(value: boolean) {
    if (value) void getSplachScreenStore().stopSplachScreenLoading();
    this.isAppLoaded = value;
    if (!value) void getSplachScreenStore().startSplashScreen();
  }

  setIsRestarting(value: boolean) {
    this.isRestarting = value;
  }

  get accessToken() {
    return session.accessToken;
  }

  setAccessToken(value: string) {
    session.setAccessToken(value);
  }

  setUserProfileID(value: number) {
    this.userProfileID = value;
  }

  setInProfile(value: boolean) {
    this.isInProfile = value;
  }

  setIsInChangeLanguagePage(value: boolean) {
    this.isInChangeLanguagePage = value;
  }

  setOnlyForTestingCountryCreatedFrom(value: string) {
    this.onlyForTestingCountryCreatedFrom = value;
  }

  setConversationParameters(peerID: number, conversationID: number, peerUUID: string) {
    this.conversationPeerID = peerID;
    this.globalConversationID = conversationID;
    this.conversationPeerUUID = peerUUID;
  }

  setHalvirasConversationParameters({halviraUUID, halvirasType, peerUUID}: {halviraUUID: string; halvirasType: string; peerUUID: string}) {
    this.halvirasConversationType = halvirasType;
    this.halvirasPeerUUID = peerUUID;
    this.halvirasHalviraUUID = halviraUUID;
  }

  async restartApp() {
    try {
      this.openLoading();
      await delay(RESTART_AFTER, 'RESTARTAPP_FUNCTION');
      // A start that stopped before, as without a connection, still owes the member that page.
      if (application.isInitialLinkUsed()) MMKVStorageAdapter.cacheCallSetIsInitialLinkUsed(true);
      await restartApplication();
    } catch {
      // Nothing is left to fall back on.
    }
  }

  async resetEverything() {
    this.setUserProfileID(0);
    getKeyBoardStore().setIsCustomizedKeyboardOpen(false);
  }

  isInPublic() {
    return ['', 'auth', 'login', 'register', 'oldUserLogin', 'welcome'].includes(getNavigationStore().currentPage);
  }

  isNotSocial() {
    return ['', 'preSocial', 'auth', 'login', 'register', 'oldUserLogin'].includes(getNavigationStore().currentPage);
  }

  isPresocial() {
    return getNavigationStore().currentPage === 'preSocial';
  }

  async checkGooglePlayInstalled() {
    if (Platform.OS !== 'android') return;
    try {
      const data = JSON.stringify({isGooglePlayInstalled: await isGooglePlayInstalled()});
      void PublicAPIAdapter.logRequest('GOOGLE_PLAY_INSTALL_STATUS', 'INITIALIZE_APPLICATION', data);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'checkGooglePlayInstalled', {exception: error});
    }
  }
}

let store: GlobalStore | undefined;
export const getGlobalStore = () => (store ??= new GlobalStore());
