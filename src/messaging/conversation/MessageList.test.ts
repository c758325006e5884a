import type {ServerMessage} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getAppCache} from '../../core/storage/AppCache';
import {getMessageListStore} from './MessageList';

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
