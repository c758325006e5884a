import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getUserHalvirasInboxStore} from './HalvirasInboxStore';
import {noMessage, parseInboxEntry} from './MatchmakerInboxEntry';

const calls = ['getOneOOneCUserConversations', 'getOneOOneMUserConversations', 'getOneOTwoConversations'] as const;
const answer = (...replies: object[]) =>
  calls.forEach((name, index) => jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue((replies[index] ?? {}) as never));

const row = (conversationID: string, createdOn = 0, more: object = {}) => ({
  conversationID,
  halviraUUID: 'she',
  unreadMessages: 0,
  lastMessage: {messageID: 1, messageType: 'text', message: 'Salam', senderUUID: 'she', createdOn},
  ...more,
});
const ok = (...data: object[]) => ({status: 'OK', data});
const read = () => getUserHalvirasInboxStore().orderedEntries.map(({conversationID}) => conversationID);

beforeEach(() => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
});

test('conversations stand by kind and time; a list without an answer stays, and so does what is known of it', async () => {
  const inbox = getUserHalvirasInboxStore();
  answer(ok(row('own', 1)), ok(row('proposals', 3)), ok(row('old', 2, {peerUUID: 'a'}), row('new', 4, {peerUUID: 'b', unreadMessages: 5})));
  await inbox.init();
  expect(read()).toEqual(['own', 'proposals', 'new', 'old']);
  expect(inbox.inboxUnreadCount).toBe(1);

  inbox.setConversationAsExited({halvirasType: '101C', halviraUUID: 'she', peerUUID: ''});
  answer({}, {status: 'ERROR', errorCode: 'NO_MORE_CONVERSATIONS'}, {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'});
  await inbox.init();
  expect(read()).toEqual(['own', 'new', 'old']);
  expect(inbox.hiredConversation?.isExited).toBe(1);
});

test('a last message without a text is an empty one', () => {
  const entry = parseInboxEntry('101C', row('1', 0, {lastMessage: {messageID: 1, messageType: 'voice', message: null}}) as never);
  expect(entry.lastMessage).toMatchObject({message: '', voiceDuration: 0});
});

test('what the member does while the server answers stays done', async () => {
  const inbox = getUserHalvirasInboxStore();
  const stale = ok(row('proposals', 3, {unreadMessages: 2}));
  answer(ok(), stale, ok());
  await inbox.init();
  const ask = jest.spyOn(PrivateAPIAdapter, 'getOneOOneMUserConversations').mockImplementationOnce(async () => {
    inbox.deleteConversation({halvirasType: '101M', halviraUUID: 'she', peerUUID: ''});
    return stale as never;
  });
  ask.mockResolvedValue(ok() as never);
  await inbox.init();
  expect(read()).toEqual([]);
});

test('a message that comes before the inbox is loaded counts once', async () => {
  answer(ok(), ok(row('1', 3, {unreadMessages: 1})), ok());
  const inbox = getUserHalvirasInboxStore();
  const key = {halvirasType: '101M', halviraUUID: 'she', peerUUID: '', peerID: -1, conversationID: '1'} as const;
  await inbox.handleConversationFromNotification(key, {...noMessage, type: 'text', message: 'Salam', createdOn: 3});
  expect(inbox.inboxConversations[0]).toMatchObject({unreadMessages: 1, lastMessage: {message: 'Salam'}});
});

test.each([
  ['of the member', 'me', 1],
  ['that the server has told of', 'she', 0],
])('a push that comes after a later message %s leaves it in sight', async (_case, senderUUID, unreadMessages) => {
  const later = {messageID: 6, messageType: 'text', message: 'Later', senderUUID};
  answer(ok(), ok(row('1', 3, {lastMessage: later})), ok());
  const inbox = getUserHalvirasInboxStore();
  await inbox.init();
  const key = {halvirasType: '101M', halviraUUID: 'she', peerUUID: '', peerID: -1, conversationID: '1'} as const;
  await inbox.handleConversationFromNotification(key, {...noMessage, messageID: 5, type: 'text', message: 'Salam', senderUUID: 'she'});
  expect(inbox.inboxConversations[0]).toMatchObject({unreadMessages, lastMessage: {message: 'Later'}});
});

test('a matchmaker takes over the conversation that the member has begun', () => {
  const inbox = getUserHalvirasInboxStore();
  inbox.addOneOOneCConversation({halviraUUID: '', conversationID: '1'});
  inbox.assignHalviraTo101CConversation({halviraUUID: 'she', conversationID: '1'});
  inbox.addOneOOneCConversation({halviraUUID: 'she', conversationID: '1'});
  expect([read(), inbox.hiredConversation?.halviraUUID]).toEqual([['1'], 'she']);
});

const seen = {messageID: 1, isSeenByRecipient: 1, isSeenBySender: 0};

test.each([
  ['three who have not begun', '102', {unreadMessages: 0, lastMessage: {messageID: -1}}, {unreadMessages: 1, isBlocked: 0}],
  ['a match who has left', '102', {isExitByPeer: 1, lastMessage: {messageID: 1}}, {isExited: 1, isDeleted: 0}],
  ['proposals that nothing is said of', '101M', {createdOn: 9}, {isBlocked: 1, lastMessage: {createdOn: 0}}],
  ['a written date', '101M', {lastMessage: {createdOn: '1970-01-01T00:00:09Z'}}, {lastMessage: {createdOn: 9000}}],
  ['the own one without a message', '101C', {createdOn: 9}, {isBlocked: 0, lastMessage: {createdOn: 9, type: ''}}],
  ['an own message that was read', '101C', {lastMessage: {...seen, senderUUID: 'me'}}, {lastMessage: {isSeen: 1}}],
  ['a message that only its sender has read', '101C', {lastMessage: {...seen, senderUUID: 'she'}}, {lastMessage: {isSeen: 0}}],
  ['a voice note of no length', '101C', {lastMessage: {messageType: 'voice', message: '?'}}, {lastMessage: {voiceDuration: 0}}],
] as const)('an inbox entry for %s', (_case, kind, from, entry) => {
  expect(parseInboxEntry(kind, from)).toMatchObject(entry);
});
