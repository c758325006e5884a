import {when} from 'mobx';
import {getAuthStore} from '../accounts/AuthStore';
import {getDeviceIDStore} from '../accounts/DeviceIDStore';
import {finishSignOut, leave} from '../accounts/signOut';
import {isLanguage} from '../config/languages';
import {sendAnalyticsAppStart, sendAnalyticsFirstTime} from '../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {attempt} from '../core/attempt';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {delay} from '../core/delay';
import {soon} from '../core/soon';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getUserHalvirasInboxStore} from '../matchmaker/inbox/HalvirasInboxStore';
import {getTwoSidedConversationStore} from '../messaging/conversation/TwoSidedConversationStore';
import {getUserInboxNewStore} from '../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../messaging/inbox/InboxSidedStore';
import {getFavoritesStore} from '../notifications/favorites/FavoritesStore';
import {updatePersonalDataOnAppInit} from '../notifications/push/pushToken';
import {getVt7PushNotification} from '../notifications/push/Vt7PushNotification';
import {getNotificationStore} from '../notifications/unseen/NotificationStore';
import {checkShouldFetchEditAttributes} from '../profiles/own/editLimits';
import {getLocationStore} from '../profiles/own/LocationStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {updateUserDeviceInformation} from '../profiles/own/reports';
import {sendAboutYouStatusAnalytics, sendPictureStatusAnalytics} from '../profiles/own/reviewAnalytics';
import {getTutorialStore} from '../registration/tutorial/TutorialStore';
import {getHomePageStore} from '../search/feed/HomePageStore';
import {getHideMyProfileFromStore} from '../search/hideMe/HideMyProfileFromStore';
import {getAdmobStore} from '../settings/AdmobStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getOnboardingStore} from '../shell/hints/OnboardingStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getSideMenuStore} from '../shell/navigation/SideMenuStore';
import {getPermissionStore} from '../shell/permissions/PermissionStore';
import {getDeepLinkingStore} from './DeepLinkingStore';
import {appStateNotification} from './onStateChange';
import {getPresenceStore} from './PresenceStore';
import {getRootStore} from './RootStore';
import {getUserDataFromMMKV, noSession, setUserDataFromMMKV} from './UserSessionData';

/** As long as the splash's bar runs. What a slow server still owes then arrives on the open page. */
export const LONGEST_LOADING = 12_000;

export const startApplicationAfterKill = async () => {
  // A record that can't be read is as good as none: the member can sign in again.
  const session = getUserDataFromMMKV() ?? noSession;
  setUserDataFromMMKV(session);
  if (session.userState === '') {
    void attempt('START_APPLICATION', finishSignOut);
    await attempt('START_APPLICATION', sendAnalyticsFirstTime);
    const signIn = await signInLinkedDevice();
    // That sign-in has started the application itself.
    if (signIn?.status === 'SUCCESS') return;
  }
  getTutorialStore().checkShowTutorial(session.userState);
  const leaving = MMKVStorageAdapter.cacheCallGetLeaving();
  if (leaving && session.userState !== '') {
    // The application was closed while the member was leaving.
    await leave(leaving);
    if (getGlobalStore().isRestarting) return;
  }
  void appStateNotification({isActive: true});
  void attempt('START_APPLICATION', sendAnalyticsAppStart);
  void loadApplicationByState(session.userState);
};

const signInLinkedDevice = async () => {
  let isAwaited = true;
  const signIn = attempt('START_APPLICATION', () => getDeviceIDStore().checkIfDeviceIDLinkedAndLogin(() => isAwaited));
  const answer = await soon(signIn, 'LATE', LONGEST_LOADING);
  if (answer !== 'LATE') return answer;
  // A session that is stored by now is about to start the application itself.
  isAwaited = !!getUserDataFromMMKV()?.userState;
  return isAwaited ? signIn : undefined;
};

export const loadApplicationByState = (userState: string) =>
  attempt('LOAD_APPLICATION_BY_STATE', () => {
    if (userState === 'presocial') return loadPreSocialApp();
    return userState === 'social' ? loadSocialApp() : loadPublicApp();
  });

/** Opens the first page of an area and, whatever failed on the way, ends the splash. */
const openArea = async (context: string, page: 'welcome' | 'preSocial') => {
  await attempt(context, () => getSideMenuStore().setCanOpenSideMenu(page !== 'welcome'));
  await attempt(context, () => getNavigationStore().toPage(page, {}, true));
  getDeepLinkingStore().dropProfileLink();
  void getVt7PushNotification().ignoreTaps();
  getGlobalStore().setAppLoaded(true);
};

export const loadPublicApp = () => openArea('LOAD_PUBLIC_APP', 'welcome');

export const loadPreSocialApp = async () => {
  const location = attempt('LOAD_PRESOCIAL_APP', () => getLocationStore().setLocationFromIP('PRESOCIAL'));
  await soon(location, undefined, LONGEST_LOADING);
  await openArea('LOAD_PRESOCIAL_APP', 'preSocial');
};

export const loadSocialApp = async () => {
  try {
    getOnboardingStore().getNotificationFromMMKV();
    getHomePageStore().showSavedFeed();
    const limit = delay(LONGEST_LOADING, 'LOAD_SOCIAL_APP');
    const profile = getMyProfile();
    await Promise.race([profile, limit]);
    void attempt('LOAD_SOCIAL_APP', () => getPresenceStore().initPresenceStateAndSubscribe());
    await setAppLanguageAndRedirect(profile, limit);
    await makeOwnUserCalls(profile, limit);
    getGlobalStore().setAppLoaded(true);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'LOAD_SOCIAL_APP', {});
    await getRootStore().destroyApplication();
    await attempt('LOAD_SOCIAL_APP', () => getMMKVStorageStore().clear());
    await loadPublicApp();
    return;
  }
  getDeepLinkingStore().openProfileLink();
  await prepareAppData();
  void attempt('LOAD_SOCIAL_APP', () => getPermissionStore().permissionNotificationForAndroid13());
  await prepareConversations();
};

const getMyProfile = () => attempt('GET_MY_PROFILE', () => getPersonalStore().getMyProfile());

/** The language comes with the profile, however late that is. */
const setAppLanguageAndRedirect = async (profile: Promise<unknown>, limit: Promise<unknown>) => {
  const context = 'SET_APP_LANGUAGE_AND_REDIRECT';
  const setLanguage = async () => {
    // A choice that the server hasn't taken yet wins over what it holds, and is sent again.
    const untold = MMKVStorageAdapter.cacheCallGetUntoldChoices().language;
    const language = untold ?? getPersonalStore().myProfile.basic_info?.language ?? 'LANG_NOT_SET';
    if (isLanguage(language)) await getAppLanguageStore().setAppLanguage(language, true);
    if (untold) void getAppLanguageStore().setAppLanguageOnServerAndAsync({lan: untold});
  };
  const {getIfProfileLoaded} = getPersonalStore();
  const isKnown = () => getIfProfileLoaded() === 'LOADED';
  await Promise.race([profile.then(() => void when(isKnown, () => void attempt(context, setLanguage))), limit]);
  await attempt(context, () => getSideMenuStore().setCanOpenSideMenu(true));
  await attempt(context, () => getNavigationStore().toPage('main', {screen: 'main'}, true));
};

const makeOwnUserCalls = async (profile: Promise<unknown>, limit: Promise<unknown>) => {
  const whatPagesShow = attempt('MAKE_OWN_USER_CALL', () =>
    Promise.all([
      getAuthStore().checkUserVerificationStatus(false),
      // Its options are worded for the member's gender.
      profile.then(() => getHideMyProfileFromStore().init()),
    ]),
  );
  await Promise.race([whatPagesShow, limit]);
  void checkShouldFetchEditAttributes();
  void attempt('MAKE_OWN_USER_CALLS', updatePersonalDataOnAppInit);
  void attempt('MAKE_OWN_USER_CALLS', updateUserDeviceInformation);
  void attempt('MAKE_OWN_USER_CALLS', () => getPersonalStore().updateUserLogin());
};

const prepareAppData = async () => {
  await attempt('PREPARE_APP_DATA', () =>
    Promise.all([
      getHomePageStore().initMainPage(),
      getNotificationStore().checkIfHasUnseenNotifications(),
      getFavoritesStore().initFavorites(),
      getUserInboxNewStore().fetchInboxNewFooterEntryFromServer(),
      getUserInboxSidedStore().fetchFooterEntryFromServer(),
      getUserInboxSidedStore().updateLastMessagesWhenComingFromBackground(),
      getUserHalvirasInboxStore().init(),
      getAdmobStore().getIsAdActive(),
    ]),
  );
};

const prepareConversations = async () => {
  await Promise.all([
    attempt('MAKE_ANALYTICS_CALL', () => Promise.all([sendAboutYouStatusAnalytics(), sendPictureStatusAnalytics()])),
    attempt('GET_ALL_USER_CONVERSATIONS', async () => {
      const reply = await PrivateAPIAdapter.getAllUserConversations();
      getTwoSidedConversationStore().getUserTwoSidedConversations(reply?.data);
    }),
  ]);
};
