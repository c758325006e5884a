import {AppState} from 'react-native';
import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getSettingsStore} from '../../settings/SettingsStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getWebViewStore} from '../../shell/popups/WebViewStore';
import {getNotificationAlertStore} from '../banner/NotificationAlertStore';
import {getMatchStore} from '../reveals/MatchStore';
import {getNotificationStore} from '../unseen/NotificationStore';
import {firebaseConsoleNotification} from './consoleNotification';
import {getParsedNotification, type PushNotificationRecord} from './PushNotificationRecord';
import {serverNotification} from './serverNotification';

const PAGE = 'https://example.org/eid';

const push = (data: object, openedFromTray = false) => getParsedNotification({...data}, 1, openedFromTray) as PushNotificationRecord;

const answer = (reply: object) =>
  jest.spyOn(PrivateAPIAdapter, 'hasUnSeenNotificationsNew').mockResolvedValue(reply as APIResponse<{notifications: {type: string}[]}>);

let banner: jest.SpyInstance;
beforeEach(() => {
  forgetMember();
  session.setMember({userID: 5, uuid: 'u', gender: 'm'});
  for (const name of ['getViewersUserIDWithHasMore', 'getNotificationsWithoutUserDataWithHasMore', 'getMatchesUserIDWithHasMore'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue(undefined);
  getWebViewStore().setURL('');
  getWebViewStore().setShouldShow(false);
  banner = jest.spyOn(getNotificationAlertStore(), 'showAlert').mockReturnValue();
});

test.each([
  ['a page', 'the tray', 'active', 1, 'page'],
  ['a page', 'sight', 'background', 0, 'page'],
  ['a page', 'sight', 'active', 1, 'banner'],
  ['a page', 'sight', 'active', 0, ''],
  ['no page', 'the tray', 'active', 1, ''],
  ['no page', 'sight', 'active', 1, 'banner'],
  ['no page', 'sight', 'active', 0, ''],
] as const)('a written message with %s, in %s, while %s and alerts are %i: "%s"', async (link, way, state, alert, outcome) => {
  jest.spyOn(AppState, 'currentState', 'get').mockReturnValue(state);
  getSettingsStore().newUnseenMessageAlert = alert;
  await firebaseConsoleNotification(push({firebase_body: 'Eid mubarak', external_url: link === 'a page' ? PAGE : ''}, way === 'the tray'));
  expect([getWebViewStore().shouldShow, banner.mock.calls.length]).toEqual([outcome === 'page', outcome === 'banner' ? 1 : 0]);
});

test.each([
  ['m', 'VISIT_PROFILE_DATA', 1],
  ['f', 'VISIT_PROFILE_DATA', 0],
  ['f', 'REVEAL_PICTURE_DATA', 1],
  ['m', 'BLOCK', 0],
])('an event for the application alone, told to "%s": %s', async (gender, typeFromSQS, banners) => {
  session.setMember({userID: 5, uuid: 'u', gender});
  answer({status: 'OK', data: {notifications: []}});
  await serverNotification(push({type: 'otp', typeFromSQS, dataOnly: 'TRUE'}));
  expect(banner).toHaveBeenCalledTimes(banners);
});

test.each(['VISIT_PROFILE', 'FAVORITE', 'MATCH_REJECT', 'CHANGE_USERNAME', 'SOMETHING_NEWER'])(
  'the event %s asks once for each list with something new',
  async typeFromSQS => {
    answer({status: 'OK', data: {notifications: [{type: 'profile_visit'}, {type: 'user_favorite'}, {type: 'relation_request'}]}});
    jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockResolvedValue(undefined as never);
    getMatchStore().put({userID: 7, userUUID: 'p', matchStatus: 'pe', matchDate: 1, requestorID: 5});
    await serverNotification(push({type: 'otp', typeFromSQS, senderID: '7'}));
    const {getViewersUserIDWithHasMore, getNotificationsWithoutUserDataWithHasMore, getMatchesUserIDWithHasMore} = PrivateAPIAdapter;
    const lists = [getViewersUserIDWithHasMore, getNotificationsWithoutUserDataWithHasMore, getMatchesUserIDWithHasMore];
    expect(lists.map(list => jest.mocked(list).mock.calls.length)).toEqual([1, 1, 1]);
  },
);

test('a visit tapped in the tray opens the profile without waiting for the list of visitors', async () => {
  jest.spyOn(PrivateAPIAdapter, 'getViewersUserIDWithHasMore').mockReturnValue(new Promise(() => {}));
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  void serverNotification(push({type: 'viewer', typeFromSQS: 'VISIT_PROFILE', senderID: '7', senderUUID: 'v'}, true));
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(toPage.mock.calls).toEqual([['profile', {userID: 7, userUUID: 'v'}]]);
});

test('marks follow what the server says, stay when it says nothing, and leave the tab that is in view', async () => {
  const store = getNotificationStore();
  const getMarks = () => [store.unseenNotifications, ...['general', 'viewers', 'matches'].map(tab => store.isUnseen(tab))];
  answer({status: 'OK', data: {notifications: [{type: 'profile_visit'}, {}]}});
  await store.checkIfHasUnseenNotifications();
  expect(getMarks()).toEqual([true, true, true, false]);
  answer({});
  await store.checkIfHasUnseenNotifications();
  expect(getMarks()).toEqual([true, true, true, false]);

  store.clear('general');
  expect(getMarks()).toEqual([true, false, true, false]);

  jest.spyOn(PrivateAPIAdapter, 'setAllNotificationsAsSeen').mockResolvedValue(undefined);
  answer({status: 'OK', data: {notifications: [{type: 'profile_visit'}, {}]}});
  getNavigationStore().setCurrentPage('viewers');
  await store.checkIfHasUnseenNotifications();
  expect(getMarks()).toEqual([true, true, false, false]);
  answer({status: 'ERROR', errorCode: 'NO_NEW_NOTIFICATIONS'});
  await store.checkIfHasUnseenNotifications();
  expect(getMarks()).toEqual([false, false, false, false]);
});
