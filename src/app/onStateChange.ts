import {Platform} from 'react-native';
import {getAuthStore} from '../accounts/AuthStore';
import {getDeviceIDStore} from '../accounts/DeviceIDStore';
import {expectMissedMessages} from '../chat/history/ChatHistory';
import {VoiceAudioHelper} from '../chat/voice/VoiceAudioHelper';
import {sendAnalyticsAppStart} from '../core/AnalyticsModel';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {clearDelay, delay} from '../core/delay';
import {getMatchmakerChatStore} from '../matchmaker/conversation/MatchmakerChatStore';
import {getOpenConversation} from '../matchmaker/conversation/MatchmakerConversation';
import {getUserHalvirasInboxStore} from '../matchmaker/inbox/HalvirasInboxStore';
import {getMessageListStore} from '../messaging/conversation/MessageListStore';
import {getUserInboxNewStore} from '../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../messaging/inbox/InboxSidedStore';
import {getFavoritesStore} from '../notifications/favorites/FavoritesStore';
import {getGeneralNotificationStore} from '../notifications/general/GeneralNotificationStore';
import {getMatchStore} from '../notifications/reveals/MatchStore';
import {getNotificationStore} from '../notifications/unseen/NotificationStore';
import {getViewerStore} from '../notifications/visitors/ViewerStore';
import type {ApplicationState} from '../platform/system/appState';
import {localNotifications} from '../platform/system/localNotifications';
import {getLocationStore} from '../profiles/own/LocationStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {checkConsents} from '../profiles/peers/consentingPeers';
import {getPeerStore, type PeerStore} from '../profiles/peers/PeerStore';
import {getPreSocialStore} from '../registration/questionnaire/PreSocialStore';
import {getHomePageStore} from '../search/feed/HomePageStore';
import {getAppState, listenToMember} from '../shell/AppState';
import {setSafeAreaInsets} from '../shell/frame/SafeView';
import {getGlobalStore} from '../shell/GlobalStore';
import {getUpdateVersionStore} from '../shell/gates/UpdateVersionStore';
import {getUserDataFromMMKV} from './UserSessionData';

/** A visit to a system screen doesn't last longer. */
const LONGEST_SYSTEM_VISIT = 5 * 60 * 1000;

let leftAt = 0;

/** Runs on every move between the foreground and the background. */
export const onStateChange = async (state: ApplicationState) => {
  const app = getAppState();
  const wasActive = app.currentAppState === 'active';
  const isActive = !wasActive && state === 'active';
  if (wasActive && state !== 'active') leftAt = Date.now();
  app.setCurrentAppState(state);
  const userState = getUserDataFromMMKV()?.userState;
  // iOS shows its pickers and questions over the application: who is in the background has left.
  if (state === 'background' && Platform.OS === 'ios') app.setShouldBlockAppState(false);
  // The mark is also set where no system screen opens in the end.
  if (isActive && Date.now() - leftAt > LONGEST_SYSTEM_VISIT) app.setShouldBlockAppState(false);
  const isBlocked = app.shouldBlockAppState;

  const isEndOfSystemVisit = await appStateReset(isActive, isBlocked);
  void appStateNotification({isActive});
  if (isActive) void setSafeAreaInsets();
  if (isEndOfSystemVisit) return seeOpenConversation();

  if (isActive) sendAnalyticsAppStart();
  // Nothing below needs its answer, which a silent server keeps back.
  void appStateBanned();
  if (userState === 'social') await onStateChangeSocial({isActive});
  else if (userState === 'presocial') await onStateChangeNotSocial({isActive});
};

/** Whether this return ends a visit to a system screen, which refreshes nothing. */
const appStateReset = async (isActive: boolean, isBlocked: boolean) => {
  clearDelay('APP_STATE_BACKGROUND');
  if (!isActive || !isBlocked) return false;
  const isWhole = await delay(1500, 'APP_STATE_BACKGROUND');
  // Cut short by a further change, whose own return still needs the mark.
  if (!isWhole) return true;
  getAppState().setShouldBlockAppState(false);
  return true;
};

/** What came during the visit is before the member's eyes now. */
const seeOpenConversation = async () => {
  const {conversationPeerID} = getGlobalStore();
  if (getAppState().currentAppState !== 'active') return;
  if (conversationPeerID !== 0) await getMessageListStore(conversationPeerID).updateMessagesAndConvserationAsSeen();
  await getOpenConversation()?.catchUp();
};

/** What the system still shows of the application is seen now. */
export const appStateNotification = async ({isActive}: {isActive: boolean}) => {
  if (!isActive) return;
  try {
    if (Platform.OS !== 'android') await localNotifications.setBadge(0);
    await localNotifications.removeDelivered();
  } catch (error) {
    getCrashlyticsStore().logError(error, 'APP_STATE_NOTIFICATION', {});
  }
};

const appStateBanned = async () => {
  try {
    await getDeviceIDStore().checkDeviceBannedAndServerTime();
  } catch (error) {
    getCrashlyticsStore().logError(error, 'APP_STATE_BANNED', {});
  }
};

export const onStateChangeSocial = async ({isActive}: {isActive: boolean}) => {
  // Not every push message is heard in the background, and what is seen here counts as read.
  if (isActive) expectMissedMessages();
  void appStateMessageList({isActive});
  void appStateMatchmaker({isActive});
  await appStateApplication({isActive});
};

/** As on a return, though nobody has been away: what plays or is being written goes on. */
export const onReconnect = async () => {
  if (getAppState().currentAppState !== 'active' || getUserDataFromMMKV()?.userState !== 'social') return;
  expectMissedMessages();
  const {conversationPeerID} = getGlobalStore();
  const list = conversationPeerID === 0 ? undefined : getMessageListStore(conversationPeerID);
  await Promise.allSettled([list?.mountComponent(), ...refreshChats()]);
};

const refreshChats = () => [
  getUserInboxSidedStore().updateConversations(),
  getUserInboxNewStore().fetchInboxNewFromServer(false),
  getUserHalvirasInboxStore().init(),
];

/** The open conversation looks again on a return. While the member is away, nothing seems to be typed. */
const appStateMessageList = async ({isActive}: {isActive: boolean}) => {
  const {conversationPeerID} = getGlobalStore();
  if (conversationPeerID === 0) return;
  const list = getMessageListStore(conversationPeerID);
  if (!isActive) return list.draft.killIsTyping();
  VoiceAudioHelper.stopAllRecordings();
  await list.mountComponent();
};

const appStateMatchmaker = async ({isActive}: {isActive: boolean}) => {
  const conversation = getOpenConversation();
  if (!conversation) return;
  if (isActive) await conversation.mountConversation(conversation.peerID);
  else getMatchmakerChatStore(conversation.place).draft.killIsTyping();
};

const appStateApplication = async ({isActive}: {isActive: boolean}) => {
  if (!isActive) return;
  await Promise.allSettled([
    getPersonalStore().hasMyProfile(),
    ...refreshChats(),
    getPersonalStore().updateUserLogin(),
    getUpdateVersionStore().handleAppVersionFromMysql(),
    getNotificationStore().checkIfHasUnseenNotifications(),
    getFavoritesStore().initFavorites(),
    checkConsents(),
    askAboutAbsent(),
    getAuthStore().checkUserVerificationStatus(false),
  ]);
};

/** A long list can hold hundreds. */
const ASKED_AT_ONCE = 10;
const askedAt = new WeakMap<PeerStore, number>();

/** These lists don't draw those who are away, so nothing else asks whether they have come back. At each return it is the turn of others. */
const askAboutAbsent = async () => {
  const listed = [...getHomePageStore().mainPageUserIDs, ...getMatchStore().entries, ...getViewerStore().entries].map(({userID}) => userID);
  const noticed = getGeneralNotificationStore().entries.map(({notification}) => notification.actionID);
  const absent = [...new Set([...listed, ...noticed])].map(getPeerStore).filter(({isPeerActive}) => !isPeerActive);
  const getTurn = (peer: PeerStore) => askedAt.get(peer) ?? 0;
  const next = absent.sort((one, other) => getTurn(one) - getTurn(other)).slice(0, ASKED_AT_ONCE);
  for (const peer of next) askedAt.set(peer, Date.now());
  await Promise.all(next.map(peer => peer.getMiniPeerProfileAnew()));
};

export const onStateChangeNotSocial = async ({isActive}: {isActive: boolean}) => {
  if (isActive) await appStateLocation();
};

/** The member may have switched the location on in the system's settings. */
const appStateLocation = async () => {
  const app = getAppState();
  if (Platform.OS !== 'ios' || !app.isInLocation) return;
  const {setIslocationLoading} = getPreSocialStore();
  setIslocationLoading(true);
  await getLocationStore().setLocationFromGPS('PRESOCIAL');
  setIslocationLoading(false);
  app.setShouldBlockAppState(false);
};

export const listenToAppStateChangeOnce = () => {
  getAppState().setAppStateSubscription(listenToMember(state => void onStateChange(state)));
};

export const removeAppStateChangeOnce = async () => {
  getAppState().appStateSubscription?.();
  getAppState().setAppStateSubscription(undefined);
};
