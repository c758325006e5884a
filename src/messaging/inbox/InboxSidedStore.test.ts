import {when} from 'mobx';
import {AppState} from 'react-native';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {writeWaiting} from '../../core/storage/writeSoon';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getMessageListStore} from '../conversation/MessageListStore';
import {MessageRecord} from '../conversation/MessageRecord';
import {getUserInboxNewStore} from './InboxNewStore';
import {getUserInboxSidedStore} from './InboxSidedStore';

const OWN = 1;

const toRow = (peer: number, lastUpdate: number) => ({
  conversation_id: peer * 10,
  user_id: peer,
  user_id_UUID: `uuid-${peer}`,
  is_seen: 0,
  is_sided: 1,
  last_update: lastUpdate,
});
const toMessage = (peer: number, id: number) => ({
  message_id: id,
  conversation_id: peer * 10,
  sender_id: peer,
  recipient_id: OWN,
  message: `message ${id}`,
  type: 'text',
  is_seen: 0,
  created_on: id,
});
const toPage = (peers: number[], hasMore = false) => ({
  status: 'OK',
  data: {conversations: peers.map(peer => toRow(peer, peer)), messages: peers.map(peer => toMessage(peer, peer)), hasMore},
});

const answerPage = (reply: unknown) =>
  jest.spyOn(PrivateAPIAdapter, 'getInboxSidedConversationsWithoutUserDataWithHasMore').mockResolvedValue(reply as never);
const peersShown = () => getUserInboxSidedStore().inboxSidedConversationsArray.map(({conversation}) => conversation.userID);
const peersKept = () => {
  writeWaiting();
  return MMKVStorageAdapter.cacheCallGetInboxSidedArray<{conversation: {userID: number}}>()?.map(({conversation}) => conversation.userID);
};
const pushed = (peer: number, id: number) =>
  new MessageRecord({
    messageID: id,
    conversationID: peer * 10,
    senderID: peer,
    recipientID: OWN,
    type: 'text',
    message: 'pushed',
    createdOn: id,
  });

beforeEach(async () => {
  forgetMember();
  getModalStore().resetPopUpsInCaseBlocked();
  MMKVStorageAdapter.cacheCallDeleteInboxSidedArray();
  session.setMember({userID: OWN, uuid: 'own', gender: 'm'});
  answerPage(toPage([5, 4, 3], true));
  await getUserInboxSidedStore().fetchFooterEntryFromServer();
});

test.each([
  ['no answer', undefined, [5, 4, 3]],
  ['a refusal', {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'}, [5, 4, 3]],
  ['an answer without data', {status: 'OK'}, [5, 4, 3]],
  ['other conversations', toPage([6, 5]), [6, 5]],
  ['no conversations any more', {status: 'ERROR', errorCode: 'NO_MORE_CONVERSATIONS'}, []],
])('pull to refresh with %s', async (_case, reply, expected) => {
  answerPage(reply);
  await getUserInboxSidedStore().onRefresh();
  expect(peersShown()).toEqual(expected);
  expect(peersKept() ?? []).toEqual(expected);
});

test.each([
  ['no conversation', [null, {}], []],
  ['no message', [], [null]],
])('a row of a page that holds %s takes no others along', async (_case, conversations, messages) => {
  const {data} = toPage([7, 6]);
  answerPage({status: 'OK', data: {conversations: [...conversations, ...data.conversations], messages: [...messages, ...data.messages]}});
  await getUserInboxSidedStore().onRefresh();
  expect(peersShown()).toEqual([7, 6]);
});

test('a message that comes while a page is on its way stays the newest', async () => {
  const store = getUserInboxSidedStore();
  jest.spyOn(PrivateAPIAdapter, 'getInboxSidedConversationsWithoutUserDataWithHasMore').mockImplementation((async () => {
    store.updateConvLastMessage(40, pushed(4, 90), 0);
    store.newMessageAdded(pushed(8, 91), 0, false, 'uuid-8');
    return toPage([5, 4, 3]);
  }) as never);
  await store.onRefresh();
  expect(peersShown()).toEqual([8, 4, 5, 3]);
  expect(store.inboxSidedUnreadCount).toBe(4);
});

test.each([
  ['a page', 'getInboxSidedConversationsWithoutUserDataWithHasMore', () => getUserInboxSidedStore().onRefresh()],
  ['the list of unread ones', 'getUnseenConversations', () => getUserInboxSidedStore().updateConversations()],
] as const)('what the member reads while %s is on its way stays read', async (_case, route, refresh) => {
  const store = getUserInboxSidedStore();
  jest.spyOn(PrivateAPIAdapter, route).mockImplementation((async () => {
    await store.updateConversationIsSeen(4);
    return toPage([5, 4, 3]);
  }) as never);
  await refresh();
  expect(store.inboxSidedUnreadCount).toBe(2);
});

test('a conversation that is read during a refresh leaves none between it and the new page out of reach', async () => {
  const store = getUserInboxSidedStore();
  const page = jest.spyOn(PrivateAPIAdapter, 'getInboxSidedConversationsWithoutUserDataWithHasMore').mockImplementation((async () => {
    await store.updateConversationIsSeen(3);
    return toPage([9, 8], true);
  }) as never);
  await store.onRefresh();
  await store.loadMore();
  expect(page).toHaveBeenLastCalledWith(OWN, 10, 2, 9, 8);
});

test('a push that comes twice makes nothing unread again', async () => {
  const store = getUserInboxSidedStore();
  store.updateConvLastMessage(40, pushed(4, 90), 0);
  await store.updateConversationIsSeen(4);
  store.updateConvLastMessage(40, pushed(4, 90), 0);
  expect(store.inboxSidedUnreadCount).toBe(2);
});

test('the late answer to an own message hides no later one of the peer', () => {
  const store = getUserInboxSidedStore();
  store.updateConvLastMessage(40, pushed(4, 91), 0);
  store.updateConvLastMessage(40, pushed(4, 90).with({senderID: OWN, recipientID: 4}), 1);
  expect([store.inboxSidedConversationsArray[0]?.message.messageID, store.inboxSidedUnreadCount]).toEqual([91, 3]);
});

test('a message that only a refresh of the inbox brings is in its conversation, too', async () => {
  const pages = jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore');
  pages.mockResolvedValue({status: 'OK', data: {messages: [toMessage(4, 4)]}} as never);
  const list = getMessageListStore(4);
  await list.fetchMessagesFromServerOnMount();
  answerPage({status: 'OK', data: {conversations: [toRow(4, 9)], messages: [toMessage(4, 9)]}});
  await getUserInboxSidedStore().onRefresh();
  pages.mockResolvedValue({status: 'OK', data: {messages: [toMessage(4, 9), toMessage(4, 4)]}} as never);
  await list.fetchMessagesFromServerOnMount();
  expect(list.messageEntries.map(({messageID}) => messageID)).toEqual([9, 4]);
});

test('after the last conversation shown is deleted, the next page comes', async () => {
  jest.spyOn(PrivateAPIAdapter, 'deleteConversations').mockResolvedValue({status: 'OK'});
  const page = answerPage(toPage([2]));
  for (const peer of [5, 4, 3]) await getUserInboxSidedStore().removeEntryByUserID(peer, false);
  await when(() => peersShown().length > 0);
  expect(page).toHaveBeenLastCalledWith(OWN, 10, 0, 0, 0);
});

test.each([
  ['accepts', {status: 'OK'}, [5, 3], false],
  ['has nothing left to hide', {status: 'ERROR', errorCode: 'NO_CONVERSATION_EXISTS'}, [5, 3], false],
  ['refuses', {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'}, [5, 4, 3], true],
  ["doesn't answer", undefined, [5, 4, 3], true],
])('a deletion that the server %s', async (_case, reply, expected, isTold) => {
  jest.spyOn(PrivateAPIAdapter, 'deleteConversations').mockResolvedValue(reply);
  await getUserInboxSidedStore().removeEntryByUserID(4, false);
  expect([peersShown(), peersKept()]).toEqual([expected, expected]);
  expect(getModalStore().modalToShow.modalType !== '').toBe(isTold);
});

test('a deleted conversation comes back with a new message, and only then', async () => {
  const store = getUserInboxSidedStore();
  store.updateConvLastMessage(40, pushed(4, 80).with({senderID: OWN, recipientID: 4}), 1);
  await store.removeEntryByUserID(4, true);
  store.updateInboxSidedLastMessageStatus(4, 'success', 1);
  store.newMessageAdded(pushed(4, 90), 0, false, 'uuid-4');
  expect(peersShown()).toEqual([5, 3]);
  store.updateConvLastMessage(40, pushed(4, 90), 0);
  expect(peersShown()).toEqual([4, 5, 3]);
});

test('a message that does not name its conversation stands under the name of its peer only', async () => {
  const store = getUserInboxSidedStore();
  const nameless = (peer: number, id: number) => pushed(peer, id).with({conversationID: 0, message: `from ${peer}`});
  for (const [peer, id] of [
    [4, 90],
    [8, 91],
    [9, 92],
    [8, 93],
  ] as const)
    store.newMessageAdded(nameless(peer, id), 0, false, `uuid-${peer}`);
  const read = () => store.inboxSidedConversationsArray.map(({conversation, message}) => `${conversation.userID}: ${message.message}`);
  expect(read()).toEqual(['8: from 8', '9: from 9', '4: from 4', '5: message 5', '3: message 3']);
  store.newMessageAdded(pushed(9, 94), 0, false, 'uuid-9');
  answerPage(toPage([9, 8, 5]));
  await store.onRefresh();
  expect(read()).toEqual(['9: message 9', '8: message 8', '5: message 5']);

  const requests = getUserInboxNewStore();
  for (const peer of [6, 7]) requests.newMessageAdded(nameless(peer, 90 + peer));
  expect(requests.inboxNewEntries.map(({messages}) => messages.map(({message}) => message))).toEqual([['from 6'], ['from 7']]);
});

test.each([
  ['one by one', () => getUserInboxSidedStore().removeEntryByUserID(4, false)],
  ['at once', async () => getUserInboxSidedStore().removeAllEntries()],
])('after a failed load, what is deleted %s leaves an empty inbox and no failed one', async (_case, remove) => {
  jest.spyOn(PrivateAPIAdapter, 'deleteConversations').mockResolvedValue({status: 'OK'});
  const store = getUserInboxSidedStore();
  for (const reply of [toPage([4]), undefined]) {
    answerPage(reply);
    await store.onRefresh();
  }
  expect(store.hasFailed).toBe(true);
  answerPage({status: 'ERROR', errorCode: 'NO_MORE_CONVERSATIONS'});
  await remove();
  await when(() => !store.inboxSidedisLoading);
  expect([peersShown(), store.hasFailed]).toEqual([[], false]);
});

test('where a refresh finds no conversations, what is on its way goes on', async () => {
  let answer = () => {};
  const failure = new Promise<{errorCode: string}>(resolve => (answer = () => resolve({errorCode: 'INVALID_INPUT'})));
  const sending = getMessageListStore(4).history.send(pushed(4, 90).with({echoID: 90, status: 'loading'}), () => failure);
  answerPage({status: 'ERROR', errorCode: 'NO_MORE_CONVERSATIONS'});
  await getUserInboxSidedStore().onRefresh();
  answer();
  // The member hears of it, and has the text again.
  expect(await sending).toEqual({errorCode: 'INVALID_INPUT'});
});

test('once all conversations are deleted, none shows its old messages', () => {
  getUserInboxNewStore().newMessageAdded(pushed(7, 90));
  const lists = [4, 7].map(getMessageListStore);
  for (const list of lists) list.addEntry(pushed(list.peerID, 90));
  getUserInboxSidedStore().removeAllEntries();
  getUserInboxNewStore().removeAllEntries();
  expect(lists.map(({messageCount}) => messageCount)).toEqual([0, 0]);
});

test('the messages of a second are written together, and at once when the member leaves', () => {
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('active');
  const write = jest.spyOn(MMKVStorageAdapter, 'cacheCallSetInboxSidedArray');
  const receive = (...ids: number[]) => {
    for (const id of ids) getUserInboxSidedStore().updateConvLastMessage(40, pushed(4, id), 0);
    return write.mock.calls.length;
  };
  expect(receive(90, 91, 92)).toBe(0);
  state.mockReturnValue('background');
  document.dispatchEvent(new Event('visibilitychange'));
  expect(write).toHaveBeenCalledTimes(1);
  expect(receive(93)).toBe(2);
});
