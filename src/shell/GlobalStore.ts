import {makeAutoObservable} from 'mobx';
import {Platform} from 'react-native';
import {getRootStore} from '../app/RootStore';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {clearDelay, delay} from '../core/delay';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getAppLanguageStore} from '../i18n/LanguageModel';
import {facebookSession} from '../platform/signIn/facebookSession';
import {isGooglePlayInstalled} from '../platform/system/googlePlay';
import {restartApplication} from '../platform/system/restart';
import {getKeyBoardStore} from '../ui/keyboard/KeyBoardModel';
import {getNavigationStore} from './navigation/Navigation';
import {getSplachScreenStore} from './splash/SplachScreenStore';

const RESTART_AFTER = 3000;
/** The phone remembers by itself that the member left, so a silent server doesn't hold them. */
const LONGEST_SIGN_OUT = 5000;

/** A step of signing out: whatever fails, the next one runs. */
const attempt = async <T>(step: () => T | Promise<T>): Promise<T | undefined> => {
  try {
    return await step();
  } catch (error) {
    if (__DEV__) console.warn('sign-out', error);
    return undefined;
  }
};

/** What belongs to the phone and not to the member. */
const readKept = async () => ({
  language: await attempt(() => MMKVStorageAdapter.cacheCallGetLanguage()),
  hasInstalled: await attempt(() => MMKVStorageAdapter.cacheCallGetHasInstalled()),
  notificationAnswer: await attempt(() => MMKVStorageAdapter.cacheCallGetNotificationSettingsAndroid13()),
  isSignedOutHere: await attempt(() => MMKVStorageAdapter.cacheCallGetSignedOutHere()),
});

const clearStore = () => attempt(() => getMMKVStorageStore().clear());

const writeBack = async ({language, hasInstalled, notificationAnswer, isSignedOutHere}: Awaited<ReturnType<typeof readKept>>) => {
  if (language && language !== 'LANG_NOT_SET') await attempt(() => MMKVStorageAdapter.cacheCallSetLanguage(language));
  await attempt(() => MMKVStorageAdapter.cacheCallSetIsAnalyticsFirstOpenFalse());
  await attempt(() => MMKVStorageAdapter.cacheCallSetHasInstalled(hasInstalled));
  await attempt(() => MMKVStorageAdapter.cacheCallSetNotificationsSettingsAndroid13(notificationAnswer));
  if (isSignedOutHere) await attempt(() => MMKVStorageAdapter.cacheCallSetSignedOutHere(true));
};

/** What the whole application shares: the loading blocker, the access token, the open conversation. */
export class GlobalStore {
  isAppLoading = false;
  isAppLoaded = false;
  isRestarting = false;
  accessToken = '';

  conversationPeerID = 0;
  globalConversationID = 0;
  conversationPeerUUID = '';
  halvirasConversationType = '';
  halvirasHalviraUUID = '';
  halvirasPeerUUID = '';
  latestUUIDIsTypingRef = '';
  latestHalvirasUUIDIsTypingRef = '';

  firstInboxSidedLoaded = 0;
  alreadyCalledFavoritesAPI = false;
  userProfileID = 0;
  isInProfile = false;
  isInChangeLanguagePage = false;
  onlyForTestingCountryCreatedFrom = '';

  constructor() {
    makeAutoObservable(this, {isInPublic: false, isNotSocial: false, isPresocial: false}, {autoBind: true});
  }

  openLoading() {
    this.isAppLoading = true;
  }

  closeLoading() {
    this.isAppLoading = false;
  }

  setAppLoaded(value: boolean) {
    if (value) void getSplachScreenStore().stopSplachScreenLoading();
    this.isAppLoaded = value;
    if (!value) void getSplachScreenStore().startSplashScreen();
  }

  setIsRestarting(value: boolean) {
    this.isRestarting = value;
  }

  setAccessToken(value: string) {
    this.accessToken = value;
  }

  setFirstInboxSidedLoaded(value: number) {
    this.firstInboxSidedLoaded = value;
  }

  setAlreadyCalledFavoritesAPI(value: boolean) {
    this.alreadyCalledFavoritesAPI = value;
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

  setLatestUUIDIsTypingRef(value: string) {
    this.latestUUIDIsTypingRef = value;
  }

  setLatestHalvirasUUIDIsTypingRef(value: string) {
    this.latestHalvirasUUIDIsTypingRef = value;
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
      clearDelay('RESTARTAPP_FUNCTION');
      if (this.isRestarting) {
        // Calls that were still under way have written the member's data back.
        const kept = await readKept();
        await clearStore();
        await writeBack(kept);
      }
      await restartApplication();
    } catch {
      // Nothing is left to fall back on.
    }
  }

  /** The member leaves on purpose: the next start must not sign them in through the device link, whatever the server heard. */
  rememberSignedOutHere() {
    MMKVStorageAdapter.cacheCallSetSignedOutHere(true);
  }

  async signOut() {
    this.rememberSignedOutHere();
    await Promise.race([PrivateAPIAdapter.signOut({isLoggedOut: 1}), delay(LONGEST_SIGN_OUT, 'SIGN_OUT')]);
    clearDelay('SIGN_OUT');
  }

  /** Wipes this phone but for what belongs to the phone and not to the member, then starts again. */
  async restartAndRemoveAccessApp() {
    if (this.isRestarting) return;
    this.openLoading();
    this.setIsRestarting(true);
    await attempt(async () => {
      if (await facebookSession.getToken()) await facebookSession.logOut();
    });
    const kept = await readKept();
    await Promise.all([clearStore(), attempt(() => getRootStore().destroyApplication())]);
    await clearStore();
    // It also tells the server, whose answer nobody needs here.
    void attempt(() => getAppLanguageStore().setAppLanguage(kept.language ?? 'LANG_NOT_SET', false));
    await writeBack(kept);
    void this.restartApp();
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
