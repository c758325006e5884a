import {Platform} from 'react-native';
import {getAuthStore} from '../accounts/AuthStore';
import {getDeviceIDStore} from '../accounts/DeviceIDStore';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getMessageListStore} from '../messaging/conversation/MessageListStore';
import {createLocalMessageFromServerResponse} from '../messaging/conversation/MessageRecord';
import {getParsedNotificationObject} from '../notifications/general/GeneralNotificationRecord';
import {getGeneralNotificationStore} from '../notifications/general/GeneralNotificationStore';
import {getMatchStore} from '../notifications/reveals/MatchStore';
import {getViewerStore} from '../notifications/visitors/ViewerStore';
import type {ApplicationState} from '../platform/system/appState';
import {localNotifications} from '../platform/system/localNotifications';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getPeerStore} from '../profiles/peers/PeerStore';
import {getHomePageStore} from '../search/feed/HomePageStore';
import {getAppState} from '../shell/AppState';
import {getGlobalStore} from '../shell/GlobalStore';
import {onStateChange} from './onStateChange';

const MINUTE = 60_000;

let banCheck: jest.SpyInstance;
let login: jest.SpyInstance;
let tray: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  banCheck = jest.spyOn(getDeviceIDStore(), 'checkDeviceBannedAndServerTime').mockResolvedValue('CAN_CONTINUE');
  login = jest.spyOn(getPersonalStore(), 'updateUserLogin').mockResolvedValue();
  tray = jest.spyOn(localNotifications, 'removeDelivered').mockResolvedValue();
  jest.spyOn(PublicAPIAdapter, 'checkActionVersionWithUserID').mockResolvedValue(undefined);
  getAppState().setCurrentAppState('active');
  getAppState().setShouldBlockAppState(false);
});
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

const storeState = (state: string | undefined) =>
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(state ? {user_id: 7, uuid: 'u', access_token: 't', state} : null);

const change = async (state: ApplicationState, milliseconds: number) => {
  void onStateChange(state);
  await jest.advanceTimersByTimeAsync(milliseconds);
};

test.each([
  // Checks count the move to the background too.
  ['a member returns', 'matches', false, MINUTE, {ban: 2, login: 1, isBlocked: false}],
  ['a visitor returns', undefined, false, MINUTE, {ban: 2, login: 0, isBlocked: false}],
  ['a member returns from a system screen', 'matches', true, MINUTE, {ban: 1, login: 0, isBlocked: false}],
  ['a member returns hours after a system screen that never opened', 'matches', true, 200 * MINUTE, {ban: 2, login: 1, isBlocked: false}],
])('%s', async (_case, state, isBlocked, away, expected) => {
  storeState(state);
  getAppState().setShouldBlockAppState(isBlocked);
  await change('background', away);
  await change('active', 1600);
  expect({ban: banCheck.mock.calls.length, login: login.mock.calls.length, isBlocked: getAppState().shouldBlockAppState}).toEqual(expected);
  expect(tray).toHaveBeenCalledTimes(1);
});

const toVisit = (userID: number) => ({
  userID,
  userUUID: `visitor-${userID}`,
  lastViewedOn: 1,
  viewCount: 1,
  last_viewed_on_for_sorting: 1,
});

test('whoever was hidden and has come back is in all lists again after a return', async () => {
  storeState('matches');
  const {setFeed} = getHomePageStore();
  const profile = {username: 'Maryam', status: 'hidden'};
  const ask = jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockImplementation(async () => ({status: 'OK', data: {profile}}) as never);
  setFeed([{userID: 2, userUUID: 'maryam', type: 'USER'}], []);
  getViewerStore().put(toVisit(3));
  getMatchStore().put({userID: 4, userUUID: 'asking', matchStatus: 'pe', matchDate: 1, requestorID: 4});
  const notification = getParsedNotificationObject({notification_id: 1, type: 'user_favorite', action_id: 5});
  getGeneralNotificationStore().put({notification});
  const lists = () => [
    getHomePageStore().mainPageFeeds,
    ...[getViewerStore, getMatchStore, getGeneralNotificationStore].map(get => get().orderedEntries),
  ];
  for (const userID of [2, 3, 4, 5]) {
    getPeerStore(userID).setUUID(`uuid-${userID}`);
    await getPeerStore(userID).getMiniPeerProfile();
  }
  expect(lists().map(({length}) => length)).toEqual([0, 0, 0, 0]);
  profile.status = 'active';
  await change('background', MINUTE);
  await change('active', 1600);
  expect(lists().map(({length}) => length)).toEqual([1, 1, 1, 1]);
  ask.mockRestore();
});

test('of many who are away, a return asks about a few, and the next one about others', async () => {
  storeState('matches');
  const ask = jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockResolvedValue({status: 'ERROR', errorCode: 'PEER_IS_DEACTIVATED'});
  for (let userID = 100; userID < 120; userID++) {
    getViewerStore().put(toVisit(userID));
    getPeerStore(userID).setUUID(`uuid-${userID}`);
    getPeerStore(userID).setPeerStatus('hidden');
  }
  for (const asked of [10, 20]) {
    await change('background', MINUTE);
    await change('active', 1600);
    expect(new Set(ask.mock.calls.map(([{peerUUID}]) => peerUUID)).size).toBe(asked);
    expect(ask).toHaveBeenCalledTimes(asked);
  }
  ask.mockRestore();
});

test('whoever verified the account elsewhere counts as verified after a return', async () => {
  storeState('matches');
  const ask = jest.spyOn(PrivateAPIAdapter, 'verificationStatus').mockResolvedValue({status: 'OK', data: {isUserEmailVerified: true}});
  for (const _return of ['first', 'second']) {
    await change('background', MINUTE);
    await change('active', 1600);
  }
  expect([getAuthStore().isUserVerified, ask.mock.calls.length]).toEqual([true, 1]);
  ask.mockRestore();
});

test('a system screen that opens again at once is still remembered', async () => {
  storeState('matches');
  getAppState().setShouldBlockAppState(true);
  await change('inactive', 1000);
  await change('active', 500);
  await change('inactive', 1000);
  expect(getAppState().shouldBlockAppState).toBe(true);
  await change('active', 1600);
  expect([login.mock.calls.length, getAppState().shouldBlockAppState]).toEqual([0, false]);
});

test.each([
  ['inactive', 0],
  ['background', 1],
] as const)('on iOS, a return from "%s" after a system question refreshes %i times', async (state, refreshes) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  storeState('matches');
  getAppState().setShouldBlockAppState(true);
  await change(state, MINUTE);
  await change('active', 1600);
  expect(login).toHaveBeenCalledTimes(refreshes);
});

const serve = (...ids: number[]) =>
  jest
    .spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore')
    .mockResolvedValue({status: 'OK', data: {messages: ids.map(message_id => ({message_id, sender_id: 2}))}} as never);

test('a conversation that is opened after the return shows those before the one that a push message brought', async () => {
  storeState('matches');
  const list = getMessageListStore(3);
  serve(1);
  await list.fetchMessagesFromServerOnMount();
  await change('background', MINUTE);
  serve(4, 3, 2, 1);
  await change('active', 1600);
  list.addEntry(createLocalMessageFromServerResponse({message_id: 4, sender_id: 2}));
  await list.catchUpWith(createLocalMessageFromServerResponse({message_id: 4, sender_id: 2}));
  await list.mountComponent();
  expect(list.messageCount).toBe(4);
});

test('an open conversation shows on the return what no push message brought', async () => {
  storeState('matches');
  const list = getMessageListStore(2);
  serve(1);
  await list.fetchMessagesFromServerOnMount();
  getGlobalStore().setConversationParameters(2, 9, 'peer');
  await change('background', MINUTE);
  serve(2, 1);
  await change('active', 1600);
  getGlobalStore().setConversationParameters(0, 0, '');
  expect(list.messageCount).toBe(2);
});
