import {getAuthStore} from '../../accounts/AuthStore';
import type {ServerMessage} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getAppCache} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {messageSeenNotification} from '../../notifications/push/chatNotifications';
import type {PushNotificationRecord} from '../../notifications/push/PushNotificationRecord';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getUserInboxSidedStore} from '../inbox/InboxSidedStore';
import {getMessageListStore} from './MessageListStore';
import {createLocalMessageFromServerResponse} from './MessageRecord';
import {mountConversation} from './openConversation';

const ME = 1;
const PEER = 2;
const NOON = new Date(2026, 2, 14, 12).getTime();

const serverMessage = (message_id: number, more: Partial<ServerMessage> = {}): ServerMessage => ({
  message_id,
  conversation_id: 9,
  sender_id: PEER,
  recipient_id: ME,
  message: `text ${message_id}`,
  type: 'text',
  is_seen: 1,
  created_on: NOON + message_id,
  ...more,
});

const pageOf = (messages: ServerMessage[], hasMore = false) => ({status: 'OK', data: {messages, hasMore}});
const answerPages = (...replies: unknown[]) => {
  const pages = jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore');
  for (const reply of replies) pages.mockResolvedValueOnce(reply as never);
  return pages;
};
const idsOf = () => getMessageListStore(PEER).messageEntries.map(({messageID}) => messageID);

beforeEach(() => {
  getAppCache().clear();
  forgetMember();
  session.setMember({userID: ME, uuid: 'me', gender: 'm'});
  getAuthStore().isUserVerified = true;
});

test.each([
  ['no answer', undefined],
  ['a broken exchange', {operationStatus: 'ERROR'}],
  ['an answer without messages', {status: 'OK', data: {}}],
])('%s leaves what the phone holds, and the next opening asks again', async (_case, reply) => {
  answerPages(pageOf([serverMessage(2), serverMessage(1)]));
  await getMessageListStore(PEER).fetchMessagesFromServerOnMount();
  forgetMember();

  const list = getMessageListStore(PEER);
  list.fetchMessagesFromCache();
  answerPages(reply, pageOf([serverMessage(3)]));
  await list.fetchMessagesFromServerOnMount();
  expect(idsOf()).toEqual([2, 1]);
  await list.fetchMessagesFromServerOnMount();
  expect(idsOf()).toEqual([3]);
});

test.each([
  ['cannot be loaded', undefined, [], 'POP_UP_TRY_AGAIN_LATER'],
  ['has no messages', {status: 'ERROR', errorCode: 'NO_MORE_MESSAGES'}, [], ''],
  ['nobody has begun', {status: 'ERROR', errorCode: 'NO_CONVERSATION_EXISTS'}, [], ''],
  ['cannot be loaded, but is on the phone', undefined, [serverMessage(1)], ''],
])('whoever opens a conversation that %s is told only where an empty page would lie', async (_case, reply, held, told) => {
  getModalStore().resetPopUpsInCaseBlocked();
  const list = getMessageListStore(PEER);
  list.setEntries(held.map(createLocalMessageFromServerResponse));
  answerPages(reply);
  await mountConversation(PEER, 9, 'peer');
  expect(getModalStore().modalSubtitle).toBe(told);
});

test('what is sent and what arrives while a page is on its way stays, each message once', async () => {
  const list = getMessageListStore(PEER);
  list.setEntries([createLocalMessageFromServerResponse(serverMessage(1))]);
  let answerPage = (_reply: unknown) => {};
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockReturnValue(new Promise(resolve => (answerPage = resolve)) as never);
  const opening = list.fetchMessagesFromServerOnMount();

  let answerSend = (_reply: unknown) => {};
  jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage').mockReturnValue(new Promise(resolve => (answerSend = resolve)) as never);
  const sending = list.sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  const echoID = list.messageEntries[0]?.messageID;
  list.addEntry(createLocalMessageFromServerResponse(serverMessage(5)));

  answerPage(pageOf([serverMessage(4, {sender_id: ME, message: 'Salam', created_on: Date.now()}), serverMessage(3)]));
  await opening;
  expect(idsOf()).toEqual([echoID, 5, 3]);
  answerSend({status: 'OK', data: {message_id: 4, conversation_id: 9}});
  await sending;
  expect(idsOf()).toEqual([5, 4, 3]);
});

test('older pages are asked for by what is held, and a day is headed where it begins', async () => {
  const DAY = 24 * 60 * 60 * 1000;
  const pages = answerPages(
    pageOf([serverMessage(12, {created_on: NOON}), serverMessage(11, {created_on: NOON})], true),
    pageOf([serverMessage(10, {created_on: NOON - DAY})]),
  );
  const list = getMessageListStore(PEER);
  await list.fetchMessagesFromServerOnMount();
  expect(list.hasMoreMessages).toBe(true);
  await list.loadOlderMessages();
  expect(pages).toHaveBeenLastCalledWith(PEER, 2, 11, 12);
  expect(list.hasMoreMessages).toBe(false);
  expect(list.orderedEntries.map(({type, messageID}) => [type, messageID])).toEqual([
    ['text', 12],
    ['text', 11],
    ['dateRow', 10.5],
    ['text', 10],
  ]);
  expect(list.currentDate).toBe(NOON - DAY);
});

test('the peer has seen what was sent, which says nothing of what the member has seen', async () => {
  const list = getMessageListStore(PEER);
  const seen = jest.spyOn(PrivateAPIAdapter, 'setMessagesSeen').mockResolvedValue({status: 'OK'});
  list.setEntries(
    [3, 2, 1].map(id => createLocalMessageFromServerResponse(serverMessage(id, {is_seen: 0, sender_id: id === 2 ? ME : PEER}))),
  );
  list.receiveMessagesSeen(['2']);
  expect(list.messageEntries.map(({isSeen}) => isSeen)).toEqual([0, 1, 0]);
  await list.serverSetAllMessagesSeen();
  await list.serverSetAllMessagesSeen();
  expect(seen.mock.calls).toEqual([[PEER, [3, 1]]]);
});

test('a message that the peer has seen before the answer to its sending, or before a late page, counts as seen', async () => {
  let answer = (_reply: unknown) => {};
  jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const sending = getMessageListStore(PEER).sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  await messageSeenNotification({senderID: PEER, messages: ['4']} as PushNotificationRecord);
  answer({status: 'OK', data: {message_id: 4, conversation_id: 9}});
  await sending;
  const isSeen = () => expect(getMessageListStore(PEER).messageEntries).toMatchObject([{messageID: 4, isSeen: 1, status: 'success'}]);
  isSeen();
  answerPages(pageOf([serverMessage(4, {sender_id: ME, is_seen: 0})]));
  await getMessageListStore(PEER).fetchMessagesFromServer();
  isSeen();
});

test('a deleted conversation does not come back from the phone', async () => {
  answerPages(pageOf([serverMessage(1)]), {status: 'ERROR', errorCode: 'NO_MORE_MESSAGES'});
  await getMessageListStore(PEER).fetchMessagesFromServerOnMount();
  getMessageListStore(PEER).resetStoreOnDeleteConversation();
  forgetMember();
  getMessageListStore(PEER).fetchMessagesFromCache();
  await getMessageListStore(PEER).fetchMessagesFromServerOnMount();
  expect(idsOf()).toEqual([]);
});

test('a copy that an earlier version has kept, with the words for its times, still opens the conversation', () => {
  const kept = createLocalMessageFromServerResponse(serverMessage(1));
  MMKVStorageAdapter.cacheCallSetMessagesArray(PEER, [{...kept, createdOnText: {ENG: '12:00 pm'}}]);
  getMessageListStore(PEER).fetchMessagesFromCache();
  expect(idsOf()).toEqual([1]);
});

test('a chat that was deleted, and in which only the peer has written since, counts as read once it was opened', async () => {
  for (const name of ['setMessagesSeen', 'setConversationSeen'] as const) jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({});
  const missed = serverMessage(1, {is_seen: 0});
  getUserInboxSidedStore().newMessageAdded(createLocalMessageFromServerResponse(missed), 0, false, 'peer');
  getGlobalStore().setConversationParameters(PEER, 9, 'peer');
  answerPages(pageOf([missed]));
  await getMessageListStore(PEER).mountComponent();
  expect(getUserInboxSidedStore().inboxSidedUnreadCount).toBe(0);
});

test('a conversation that could not load is not seen as a whole; what "load more" brings then is', async () => {
  const [seen, whole] = (['setMessagesSeen', 'setConversationSeen'] as const).map(name =>
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({}),
  );
  const list = getMessageListStore(PEER);
  list.setEntries([serverMessage(2), serverMessage(1, {sender_id: ME})].map(createLocalMessageFromServerResponse));
  getGlobalStore().setConversationParameters(PEER, 9, 'peer');
  answerPages(undefined, pageOf([serverMessage(3, {is_seen: 0}), serverMessage(2), serverMessage(1, {sender_id: ME})]));
  await list.mountComponent();
  expect(whole).not.toHaveBeenCalled();
  await list.loadOlderMessages();
  expect([seen?.mock.calls, whole?.mock.calls]).toEqual([[[PEER, [3]]], [[PEER]]]);
});

test.each([
  ['has read the conversation', [], 1],
  ['has not read what came only then', [serverMessage(3, {is_seen: 0})], 0],
])('whoever reads what the phone holds and leaves before the server answers %s', async (_case, missed, times) => {
  const seen = jest.spyOn(PrivateAPIAdapter, 'setMessagesSeen').mockResolvedValue({status: 'OK'});
  const whole = jest.spyOn(PrivateAPIAdapter, 'setConversationSeen').mockResolvedValue({});
  const held = [serverMessage(2, {is_seen: 0}), serverMessage(1, {sender_id: ME})];
  const list = getMessageListStore(PEER);
  list.setEntries(held.map(createLocalMessageFromServerResponse));
  getGlobalStore().setConversationParameters(PEER, 9, 'peer');
  answerPages(pageOf([...missed, ...held]));
  const opening = list.mountComponent();
  getGlobalStore().setConversationParameters(0, -1, '');
  await opening;
  expect(seen.mock.calls).toEqual([[PEER, [2]]]);
  expect(whole).toHaveBeenCalledTimes(times);
  expect(list.notSeenMessagesCount).toBe(missed.length);
});

test('older pages stay when a missed message comes, unless there may be others between', async () => {
  const list = getMessageListStore(PEER);
  const load = async (ids: number[], hasMore: boolean) => {
    answerPages(
      pageOf(
        ids.map(id => serverMessage(id)),
        hasMore,
      ),
    );
    await list.fetchMessagesFromServer();
    return [...idsOf(), list.hasMoreMessages];
  };
  await load([6, 5], true);
  answerPages(pageOf([serverMessage(4), serverMessage(3)]));
  await list.loadOlderMessages();
  expect(await load([7, 6], true)).toEqual([7, 6, 5, 4, 3, false]);
  list.addEntry(createLocalMessageFromServerResponse(serverMessage(12)));
  expect(await load([12, 11], true)).toEqual([12, 11, true]);
});

test('a peer whom the member blocks while the blocks are being asked for stays blocked', async () => {
  jest.spyOn(PrivateAPIAdapter, 'getUserOrPeerBlocked').mockImplementation(async () => {
    getPeerStore(PEER).setIsPeerBlocked(true);
    return {status: 'OK', data: {blocked: {is_peer_blocked: false, is_user_blocked: false, is_channel_blocked: false}}};
  });
  await getMessageListStore(PEER).checkPeerAndRelationshipStatus();
  expect(getPeerStore(PEER).getIsPeerBlocked).toBe(true);
});

test('after a failed message, "load more" still brings older ones', async () => {
  const list = getMessageListStore(PEER);
  const newest = pageOf([serverMessage(4), serverMessage(3, {sender_id: ME})], true);
  answerPages(newest, newest, pageOf([serverMessage(2), serverMessage(1)]));
  await list.fetchMessagesFromServerOnMount();
  list.history.expectMissed();
  await list.loadOlderMessages();
  expect(idsOf()).toEqual([4, 3, 2, 1]);
});
