import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getNotificationAlertStore} from '../../notifications/banner/NotificationAlertStore';
import {getParsedNotification} from '../../notifications/push/PushNotificationRecord';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getMatchmakerChatStore} from '../conversation/MatchmakerChatStore';
import {getMatchmakerConversation} from '../conversation/MatchmakerConversation';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {matchmakerPushes} from './matchmakerPushes';

const place = {halvirasType: '102', halviraUUID: 'she', peerUUID: 'peer'} as const;
const payload = {...place, peerID: '7', conversationID: '5', messageID: '9', senderUUID: 'peer', type: 'text', message: 'Salam'};

const push = async (kind: string, more: object = {}) => {
  const record = getParsedNotification({...payload, ...more}, 0);
  if (record) await matchmakerPushes[kind]?.(record);
};

let banners: string[];

beforeEach(() => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  jest.spyOn(getPersonalStore(), 'isInSocial', 'get').mockReturnValue(true);
  banners = [];
  jest.spyOn(getNotificationAlertStore(), 'showAlert').mockImplementation(({message}) => void banners.push(message));
  for (const name of ['getOneOOneCUserConversations', 'getOneOOneMUserConversations', 'getOneOTwoConversations'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({status: 'OK', data: []});
});

const read = () => getUserHalvirasInboxStore().inboxConversations.map(({unreadMessages, isExited}) => [unreadMessages, isExited]);

test('messages are counted and told; one for somebody who used the phone before is not', async () => {
  await push('HALVIRAS_NEW_MESSAGE', {messageID: '11', recipientUUID: 'other', peerUUID: 'stranger'});
  await push('HALVIRAS_NEW_MESSAGE', {messageID: '12', recipientUUID: 'other', halvirasType: '101C'});
  await push('HALVIRAS_NEW_MESSAGE', {username: 'Hana', recipientUUID: 'me'});
  await push('HALVIRAS_NEW_MESSAGE', {username: 'Hana', messageID: '10', recipientUUID: 'peer'});
  expect([read(), banners]).toEqual([[[2, 0]], ['Hana : Salam', 'Hana : Salam']]);
  expect(getMatchmakerConversation(place).messages).toHaveLength(2);
  await push('HALVIRAS_CONVERSATION_EXIT');
  expect([read(), getMatchmakerConversation(place).foot]).toEqual([[[2, 1]], 'DELETE']);
});

test('a message that comes after the answer to a later one is read, where the member sees it', async () => {
  jest.spyOn(PrivateAPIAdapter, 'getOneOTwoMessages').mockResolvedValue({status: 'OK', data: []});
  jest.spyOn(PrivateAPIAdapter, 'sendOneOTwoMsg').mockResolvedValue({status: 'OK', data: {messageID: 10}});
  const seen = jest.spyOn(PrivateAPIAdapter, 'setOneOTwoMessagesSeen').mockResolvedValue({status: 'OK'});
  await push('HALVIRAS_NEW_MESSAGE', {messageID: '8'});
  await getMatchmakerConversation(place).mountConversation();
  await getMatchmakerChatStore(place).onSendStickerMessage('a');
  seen.mockClear();
  await push('HALVIRAS_NEW_MESSAGE');
  expect(getMatchmakerConversation(place).messages.map(({messageID}) => messageID)).toEqual([10, 9, 8]);
  expect(seen).toHaveBeenCalledTimes(1);
});

test('a new conversation of three is told of, though the push names the other member', async () => {
  await getUserHalvirasInboxStore().init();
  const entry = {conversationID: '5', halviraUUID: 'she', peerUUID: 'peer', peerID: 7};
  jest.spyOn(PrivateAPIAdapter, 'getOneOTwoConversations').mockResolvedValue({status: 'OK', data: [entry]} as never);
  await push('HALVIRAS_ONE_O_TWO_CREATED', {halvirasType: '', type: '', username: 'Um Khaled', recipientUUID: 'peer'});
  expect([read(), banners.length]).toEqual([[[1, 0]], 1]);
});

test('a tap on the news of the matchmaker opens her page while the inbox still loads', async () => {
  const never = new Promise<never>(() => {});
  jest.spyOn(PrivateAPIAdapter, 'getOneOTwoConversations').mockReturnValue(never);
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const record = getParsedNotification({...payload, halvirasType: '101C', peerUUID: '', peerID: ''}, 0, true);
  if (record) void matchmakerPushes.HALVIRAS_CHAT_ASSIGNED?.(record);
  await new Promise(resolve => setTimeout(resolve, 2500));
  expect(toPage.mock.calls).toEqual([['halviras101C', {halviraUUID: 'she'}, false]]);
});

test('a question of the service itself is told without a name', async () => {
  await push('HALVIRAS_NEW_MESSAGE', {halvirasType: '101C', halviraUUID: '', senderUUID: '', type: 'automated', message: 'Which kind?'});
  expect(banners).toEqual(['Which kind?']);
});

test('the matchmaker who is assigned takes the place of the service', async () => {
  const inbox = getUserHalvirasInboxStore();
  await inbox.init();
  inbox.addOneOOneCConversation({halviraUUID: '', conversationID: '3'});
  await push('HALVIRAS_CHAT_ASSIGNED', {halvirasType: '101C', conversationID: '3', peerUUID: '', peerID: '', username: 'Um Khaled'});
  expect([inbox.hiredConversation?.halviraUUID, read(), banners]).toEqual(['she', [[1, 0]], ['Um Khaled : Salam']]);
});
