import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getAppCache} from '../../core/storage/AppCache';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';
import type {ConversationPlace, ServerRow} from './kinds';
import {getMatchmakerChatStore} from './MatchmakerChatStore';
import {getMatchmakerConversation} from './MatchmakerConversation';
import {MatchmakerMessage} from './MatchmakerMessage';

const SHE = 'matchmaker';
const own: ConversationPlace = {halvirasType: '101C', halviraUUID: SHE, peerUUID: ''};
const proposals: ConversationPlace = {...own, halvirasType: '101M'};

const row = (messageID: number, more: ServerRow = {}): ServerRow => ({
  messageID,
  senderUUID: SHE,
  message: `text ${messageID}`,
  messageType: 'text',
  createdOn: messageID,
  ...more,
});

const serve = (...replies: object[]) => {
  const call = jest.spyOn(PrivateAPIAdapter, 'getOneOOneCMessages');
  for (const reply of replies) call.mockResolvedValueOnce(reply);
  return call;
};
const ok = (...data: ServerRow[]) => ({status: 'OK', data});
const read = (place = own) => getMatchmakerConversation(place).orderedMessages.map(({message, status}) => `${message} ${status}`);

beforeEach(() => {
  getAppCache().clear();
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  for (const name of ['setOneOOneCMessagesSeen', 'setOneOOneMMessagesSeen', 'getActiveHalviras'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({status: 'OK'});
  jest.spyOn(PrivateAPIAdapter, 'getOneOOneMMessages').mockResolvedValue({status: 'OK', data: []});
  jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
});

test('a failed load is made up for, and what came meanwhile stays', async () => {
  const calls = serve({}, ok(row(1), row(2)));
  const conversation = getMatchmakerConversation(own);
  await conversation.getMessages();
  expect([conversation.isReady, conversation.history.isLoaded]).toEqual([true, false]);
  const loading = conversation.getMessages();
  conversation.addMessageOnNotification(new MatchmakerMessage({...own, messageID: 3, message: 'pushed', createdOn: 3}));
  await loading;
  expect(read()).toEqual(['pushed success', 'text 2 success', 'text 1 success']);
  await conversation.getMessages();
  expect(calls).toHaveBeenCalledTimes(2);
});

test('a message without a text is an empty one', async () => {
  serve(ok(row(1, {message: null as never}), row(2, {message: undefined})));
  await getMatchmakerConversation(own).getMessages();
  expect(read()).toEqual([' success', ' success']);
});

test('a garbled answer is none', async () => {
  serve({status: 'OK', data: [null]});
  await getMatchmakerConversation(own).getMessages();
  expect(getMatchmakerConversation(own).history.isLoaded).toBe(false);
  jest.spyOn(PrivateAPIAdapter, 'getActiveHalviras').mockResolvedValue({status: 'OK', data: [null]} as never);
  await getMatchmakerServicesStore()
    .getActiveHalviras()
    .catch(() => {});
  expect(getMatchmakerServicesStore().isReady).toBe(true);
});

test('a conversation asks again for what only the inbox knows of', async () => {
  const calls = serve(ok(row(1)), ok(row(1), row(2)));
  await getMatchmakerConversation(own).getMessages();
  const lastMessage = {messageID: 2, senderUUID: SHE, message: 'text 2', type: 'text', isSeen: 0, createdOn: 2, voiceDuration: 0};
  getUserHalvirasInboxStore().addOneOOneCConversation({halviraUUID: SHE, conversationID: '1'});
  getUserHalvirasInboxStore().change(own, {lastMessage});
  await getMatchmakerConversation(own).getMessages();
  expect([read().length, calls.mock.calls.length]).toEqual([2, 2]);
});

test('a conversation on screen is read, whatever the inbox had counted before', async () => {
  serve(ok(row(1)));
  const inbox = getUserHalvirasInboxStore();
  const entry = {conversationID: '1', halviraUUID: SHE, unreadMessages: 1, lastMessage: row(1)};
  jest.spyOn(PrivateAPIAdapter, 'getOneOOneCUserConversations').mockResolvedValue({status: 'OK', data: [entry]} as never);
  for (const name of ['getOneOOneMUserConversations', 'getOneOTwoConversations'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({status: 'OK', data: []});
  await getMatchmakerConversation(own).mountConversation();
  await inbox.init();
  expect(inbox.inboxUnreadCount).toBe(0);
});

const own7 = row(7, {senderUUID: 'me', message: 'Hello', createdOn: Date.now()});

test.each([
  ['arrives', {status: 'OK', data: {messageID: 7}}, [], 'Hello success', '', 'INPUT'],
  [
    'is refused as the conversation is over',
    {status: 'ERROR', errorCode: 'HALVIRAS_CONVERSATION_EXITED'},
    [],
    'Hello error',
    'Hello',
    'DELETE',
  ],
  ['gets no answer', undefined, [], 'Hello error', 'Hello', 'INPUT'],
  ['arrives, and the answer is lost', {}, [own7], 'Hello success', '', 'INPUT'],
])('a text that %s', async (_case, reply, served, shown, typed, foot) => {
  serve(ok(), ok(...served));
  const send = jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockResolvedValue(reply);
  getUserHalvirasInboxStore().addOneOOneCConversation({halviraUUID: SHE, conversationID: '1'});
  await getMatchmakerConversation(own).mountConversation();
  const chat = getMatchmakerChatStore(own);
  chat.draft.setTypedMessage('Hello');
  await chat.onSendTextMessage();
  expect([read(), chat.draft.typedMessage, getMatchmakerConversation(own).foot]).toEqual([[shown], typed, foot]);
  send.mockResolvedValue({status: 'OK', data: {messageID: 8}});
  await chat.onSendStickerMessage('a');
  if (typed) await chat.onSendTextMessage();
  expect(read().filter(text => text.startsWith('Hello'))).toEqual(['Hello success']);
});

test('a text that seemed lost leaves the field once the server shows it', async () => {
  serve(ok(), {}, ok(own7));
  jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockResolvedValue({});
  const [conversation, chat] = [getMatchmakerConversation(own), getMatchmakerChatStore(own)];
  await conversation.mountConversation();
  chat.draft.setTypedMessage('Hello');
  await chat.onSendTextMessage();
  expect([read(), chat.draft.typedMessage]).toEqual([['Hello error'], 'Hello']);
  await conversation.catchUp();
  expect([read(), chat.draft.typedMessage]).toEqual([['Hello success'], '']);
});

test('of two alike sent at once, the one that did not arrive is sent again', async () => {
  const arrived = ok({...own7, message: 'a', messageType: 'sticker'});
  serve(ok(), arrived, arrived);
  const send = jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockResolvedValue({status: 'OK', data: {messageID: 8}});
  send.mockResolvedValueOnce({}).mockResolvedValueOnce({});
  await getMatchmakerConversation(own).mountConversation();
  const {onSendStickerMessage} = getMatchmakerChatStore(own);
  await Promise.all([onSendStickerMessage('a'), onSendStickerMessage('a')]);
  expect([read(), send.mock.calls.length]).toEqual([['a success', 'a success'], 3]);
});

test.each([
  ['has arrived', [own7], ''],
  ['is back in the field', [], 'Hello'],
])('a text that was on its way when the application closed %s', async (_case, served, typed) => {
  serve(ok(), {}, ok(...served));
  jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockReturnValue(new Promise(() => {}));
  await getMatchmakerConversation(own).mountConversation();
  getMatchmakerChatStore(own).draft.setTypedMessage('Hello');
  void getMatchmakerChatStore(own).onSendTextMessage();
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  await getMatchmakerConversation(own).mountConversation();
  // The connection is back.
  await getMatchmakerConversation(own).catchUp();
  expect([read(), getMatchmakerChatStore(own).draft.typedMessage]).toEqual([served.map(() => 'Hello success'), typed]);
});

test('a message that is seen before the answer to its sending stays one', async () => {
  getUserHalvirasInboxStore().addOneOOneCConversation({halviraUUID: SHE, conversationID: '1'});
  let answer = (_reply: object) => {};
  jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const sending = getMatchmakerChatStore(own).onSendStickerMessage('a');
  getMatchmakerConversation(own).setSentMessagesSeen();
  answer({status: 'OK', data: {messageID: 7}});
  await sending;
  expect(getMatchmakerConversation(own).messages).toMatchObject([{messageID: 7, isSeen: 1, status: 'success'}]);
  expect(getUserHalvirasInboxStore().hiredConversation?.lastMessage).toMatchObject({messageID: 7, isSeen: 1});
});

test('a text that failed stays in sight when the member leaves and sends something else', async () => {
  serve(ok());
  const send = jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockResolvedValue({status: 'ERROR'});
  await getMatchmakerConversation(own).mountConversation();
  const write = (text: string) => {
    getMatchmakerChatStore(own).draft.setTypedMessage(text);
    return getMatchmakerChatStore(own).onSendTextMessage();
  };
  await write('no');
  getMatchmakerConversation(own).unmountConversation();
  send.mockResolvedValue({status: 'OK', data: {messageID: 7}});
  await write('I know');
  expect(read().sort()).toEqual(['I know success', 'no error']);
});

test('a late push message does not hide a later one that never came', async () => {
  serve(ok(row(1)), ok(row(1), row(2), row(3)));
  const seen = jest.spyOn(PrivateAPIAdapter, 'setOneOOneCMessagesSeen').mockClear();
  await getMatchmakerConversation(own).getMessages();
  const inbox = getUserHalvirasInboxStore();
  const entry = {conversationID: '1', halviraUUID: SHE, unreadMessages: 2, lastMessage: row(3)};
  jest.spyOn(PrivateAPIAdapter, 'getOneOOneCUserConversations').mockResolvedValue({status: 'OK', data: [entry]} as never);
  for (const name of ['getOneOOneMUserConversations', 'getOneOTwoConversations'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({status: 'OK', data: []});
  await inbox.init();
  const late = {messageID: 2, senderUUID: SHE, message: 'text 2', type: 'text', isSeen: 1, createdOn: Date.now(), voiceDuration: 0};
  await inbox.handleConversationFromNotification({...own, peerID: -1, conversationID: '1'}, late);
  getMatchmakerConversation(own).addMessageOnNotification(new MatchmakerMessage({...own, ...late}));
  expect([inbox.hiredConversation?.unreadMessages, seen.mock.calls.length]).toEqual([2, 0]);
  await getMatchmakerConversation(own).mountConversation();
  expect([read(), seen.mock.calls.length]).toEqual([['text 3 success', 'text 2 success', 'text 1 success'], 1]);
});

test.each([
  ['has read the conversation', [row(1), row(3)], 1],
  ['has not read what came only then', [row(1), row(2), row(3)], 0],
])('whoever reads what is there and leaves before the server answers %s', async (_case, rows, times) => {
  serve(ok(row(1), row(3)), ok(...rows));
  const conversation = getMatchmakerConversation(own);
  await conversation.getMessages();
  conversation.history.expectMissed();
  const seen = jest.spyOn(PrivateAPIAdapter, 'setOneOOneCMessagesSeen').mockClear();
  const opening = conversation.mountConversation();
  conversation.unmountConversation();
  await opening;
  expect(seen).toHaveBeenCalledTimes(times);
});

test('a recording that ends with the page still goes to its conversation', async () => {
  serve(ok());
  const toOwn = jest.spyOn(PrivateAPIAdapter, 'sendOneOOneCMsg').mockResolvedValue({});
  const toProposals = jest.spyOn(PrivateAPIAdapter, 'sendOneOOneMMsg').mockResolvedValue({status: 'OK', data: {messageID: 1}});
  await getMatchmakerConversation(own).mountConversation();
  await getMatchmakerConversation(proposals).mountConversation();
  getMatchmakerConversation(own).unmountConversation();
  await getMatchmakerChatStore(own).onSendStickerMessage('a');
  await getMatchmakerChatStore(proposals).onSendStickerMessage('b');
  const sent = (message: string) => [[{halviraUUID: SHE, message, type: 'sticker'}]];
  expect([toOwn.mock.calls, toProposals.mock.calls]).toEqual([sent('a'), sent('b')]);
});

test.each([
  ['accepted', {status: 'OK'}, [], 1, 1],
  ['accepted, though nobody hears of it', {}, [row(4, {messageType: 'automated', response: 1})], 1, 1],
  ['unanswered', {}, [], -1, 3],
])('an answer to a proposal that is %s', async (_case, reply, served, response, calls) => {
  const send = jest.spyOn(PrivateAPIAdapter, 'setOneOOneMMessageResponse').mockClear().mockResolvedValue(reply);
  jest
    .spyOn(PrivateAPIAdapter, 'getOneOOneMMessages')
    .mockResolvedValueOnce(ok() as never)
    .mockResolvedValue(ok(...served) as never);
  const conversation = getMatchmakerConversation(proposals);
  const proposal = new MatchmakerMessage({...proposals, messageID: 4, type: 'automated'});
  await conversation.getMessages();
  conversation.addOrUpdateEntry(proposal);
  await conversation.respondToAutomatedMessage(proposal, 1);
  expect([conversation.messages[0]?.response, conversation.answering, send.mock.calls.length]).toEqual([response, [], calls]);
});

test('a deleted conversation leaves nothing for the next one, and closes only its own page', async () => {
  serve(ok(row(1)), ok(row(1)));
  jest.spyOn(PrivateAPIAdapter, 'setOneOOneCConversationDeleted').mockResolvedValue({status: 'OK'});
  const back = getNavigationStore().toPrevPage;
  getUserHalvirasInboxStore().addOneOOneCConversation({halviraUUID: SHE, conversationID: '1'});
  await getMatchmakerConversation(own).mountConversation();
  getMatchmakerConversation(own).unmountConversation();
  await getMatchmakerConversation(own).deleteConversation();
  expect([read(), getUserHalvirasInboxStore().hiredConversation, jest.mocked(back).mock.calls]).toEqual([[], undefined, []]);
});
