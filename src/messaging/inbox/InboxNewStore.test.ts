import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {writeWaiting} from '../../core/storage/writeSoon';
import {getMessageListStore} from '../conversation/MessageListStore';
import {MessageRecord} from '../conversation/MessageRecord';
import {getUserInboxNewStore} from './InboxNewStore';
import {getUserInboxSidedStore} from './InboxSidedStore';

const toMessage = (peer: number, id: number) => ({
  message_id: id,
  conversation_id: peer * 10,
  sender_id: peer,
  type: 'text',
  created_on: id,
});
const answer = (...peers: number[]) =>
  jest.spyOn(PrivateAPIAdapter, 'getInboxNewConversationsWithoutUserData').mockResolvedValue({
    status: 'OK',
    data: {result: peers.map(user_id => ({user_id, user_id_UUID: ''})), messages: peers.map(peer => toMessage(peer, peer))},
  } as never);
const pushed = (peer: number, id: number, conversationID = peer * 10) =>
  new MessageRecord({messageID: id, conversationID, senderID: peer, createdOn: id, type: 'text'});

const inbox = () => getUserInboxNewStore();
const shown = () => inbox().currentEntryID.peerID;
const keptPeers = () => {
  writeWaiting();
  return MMKVStorageAdapter.cacheCallGetInboxNewArray<{conversation: {userID: number}}>().map(({conversation}) => conversation.userID);
};

beforeEach(async () => {
  forgetMember();
  MMKVStorageAdapter.cacheCallDeleteInboxNewArray();
  answer(5, 4, 3);
  await inbox().fetchInboxNewFromServer(false);
  inbox().setCurrentEntryIndex(2);
});

test.each([
  ['brings two more', [2, 1], 2],
  ['brings nothing new', [4], 5],
  ['brings none', [], 5],
])('after the last card, a page that %s', async (_case, peers, expected) => {
  const ask = answer(...peers);
  await inbox().onInboxNewSkipWithLoadMore();
  expect(ask).toHaveBeenLastCalledWith(expect.anything(), 3);
  expect(shown()).toBe(expected);
});

test('a garbled row of a page takes no others along', async () => {
  answer(2);
  const {data} = (await PrivateAPIAdapter.getInboxNewConversationsWithoutUserData(1, 0)) as {data: Record<string, unknown[]>};
  for (const rows of Object.values(data)) rows.unshift(null);
  await inbox().fetchInboxNewFromServer(false);
  expect(inbox().entriesCount).toBe(4);
});

test('a card goes at once, and comes back when the server keeps the conversation', async () => {
  const hide = jest.spyOn(PrivateAPIAdapter, 'deleteConversations').mockResolvedValue({status: 'OK'});
  const removal = inbox().removeInboxNewEntry(3, false);
  expect([shown(), keptPeers()]).toEqual([4, [5, 4]]);
  await removal;
  expect(hide).toHaveBeenLastCalledWith([30]);
  hide.mockResolvedValue(undefined);
  await inbox().removeInboxNewEntry(4, false);
  expect(keptPeers()).toEqual([5, 4]);
  await inbox().removeInboxNewEntry(9, false);
  expect(hide).toHaveBeenCalledTimes(2);
});

test('whoever stands among the chats is no request, and the other cards keep their order', () => {
  getUserInboxSidedStore().newMessageAdded(pushed(3, 90), 0, false, '');
  expect([inbox().entriesCount, shown()]).toEqual([2, 4]);
  inbox().setCurrentEntryIndex(0);
  expect(shown()).toBe(5);
});

test('a pushed message joins its card once; one without an id changes nothing', () => {
  const messages = () => inbox().inboxNewEntries.map(entry => entry.messages.map(({messageID}) => messageID));
  for (const message of [pushed(4, 90), pushed(4, 90), pushed(Number.NaN, 91), pushed(8, 92)]) inbox().newMessageAdded(message);
  expect(messages()).toEqual([[5], [4, 90], [3], [92]]);
});

test('a deleted request comes back with a new message only, and without the old ones', async () => {
  jest.spyOn(PrivateAPIAdapter, 'deleteConversations').mockResolvedValue({status: 'OK'});
  getMessageListStore(3).addEntry(pushed(3, 3));
  const page = inbox().fetchInboxNewFromServer(false);
  await inbox().removeInboxNewEntry(3, false);
  await page;
  expect([inbox().entriesCount, getMessageListStore(3).messageCount]).toEqual([2, 0]);
  inbox().newMessageAdded(pushed(3, 9));
  expect(inbox().entriesCount).toBe(3);
});

test('a further message that no push brought is in the conversation', async () => {
  const page = (...ids: number[]) => ({status: 'OK', data: {messages: ids.map(id => toMessage(3, id))}}) as never;
  const pages = jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue(page(3));
  const list = getMessageListStore(3);
  await list.fetchMessagesFromServerOnMount();
  jest
    .spyOn(PrivateAPIAdapter, 'getInboxNewConversationsWithoutUserData')
    .mockResolvedValue({status: 'OK', data: {result: [{user_id: 3}], messages: [toMessage(3, 3), toMessage(3, 9)]}} as never);
  await inbox().fetchInboxNewFromServer(false);
  pages.mockResolvedValue(page(9, 3));
  await list.fetchMessagesFromServerOnMount();
  expect(list.messageCount).toBe(2);
});
