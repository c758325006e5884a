import {when} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import * as localFiles from '../../core/localFiles';
import {forgetMember} from '../../core/memberStores';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {session} from '../../core/session';
import {getAppCache} from '../../core/storage/AppCache';
import {getPersonalProfileStore} from '../../profiles/own/PersonalProfileStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getMessageListStore} from './MessageListStore';
import {createLocalMessageFromServerResponse} from './MessageRecord';
import {getTwoSidedConversationStore} from './TwoSidedConversationStore';

const ME = 1;
const PEER = 2;

const list = () => getMessageListStore(PEER);
const peer = () => getPeerStore(PEER);
const holdMessages = (...senders: number[]) =>
  list().setEntries(
    senders.map((sender_id, index) => createLocalMessageFromServerResponse({message_id: 9 - index, sender_id, type: 'text', message: 'a'})),
  );
const block = (flags: {is_peer_blocked?: boolean; is_user_blocked?: boolean}) => peer().setIsUserOrPeerBlocked(flags);
const shown = () => {
  const {modalToShow, modalTitle, modalSubtitle} = getModalStore();
  return modalToShow.modalType ? [modalTitle, modalSubtitle] : [];
};
const answerSend = (reply: unknown) => jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage').mockResolvedValue(reply as never);

beforeEach(() => {
  getAppCache().clear();
  forgetMember();
  getModalStore().resetPopUpsInCaseBlocked();
  getPersonalStore().setProfile(getUserProfileData({user_id: ME, uuid: 'me', gender: 'm', username: 'Ali'}));
  getAuthStore().isUserVerified = true;
  peer().setPeerStatus('active');
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({});
});

const apology = 'POP_UP_ERROR_TITLE_ALL';

test.each([
  ['one of two sent messages is answered', () => holdMessages(ME, PEER), undefined],
  ['two wait for an answer', () => holdMessages(ME, ME), ['POP_UP_ONE_SIDED_TITLE', 'POP_UP_ONE_SIDED_MESSAGE']],
  ['the peer is hidden', () => peer().setPeerStatus('hidden'), [apology, 'POP_UP_PEER_IS_DEACTIVATED']],
  ['the peer is banned', () => peer().setPeerStatus('temporary_banned'), [apology, 'POP_UP_PEER_SILENT_BANNED']],
  ['the peer is looked into', () => peer().setPeerStatus('under_investigation'), [apology, 'POP_UP_PEER_IS_UNDER_INVESTIGATION']],
  ['the peer blocks the member', () => block({is_user_blocked: true}), ['POP_UP_BLOCK_TITLE', 'POP_UP_BLOCK_MESSAGE']],
  [
    'both block each other',
    () => block({is_user_blocked: true, is_peer_blocked: true}),
    ['POP_UP_PEER_BLOCK_TITLE', 'POP_UP_PEER_BLOCK_MESSAGE'],
  ],
])('a message while %s', async (_case, prepare, refusal) => {
  prepare();
  const before = list().messageCount;
  const send = answerSend({status: 'OK', data: {message_id: 10, conversation_id: 5}});
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  expect(send).toHaveBeenCalledTimes(refusal ? 0 : 1);
  expect(list().messageCount).toBe(refusal ? before : before + 1);
  expect(shown()).toEqual(refusal ?? []);
});

test('an unverified man is led to the verification; an unverified woman writes until she has six two-sided conversations', async () => {
  const send = answerSend({status: 'OK', data: {message_id: 10, conversation_id: 5}});
  const verify = jest.spyOn(getAuthStore(), 'redirectToVerificationPage').mockReturnValue();
  getAuthStore().isUserVerified = false;
  const write = () => list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  await write();
  expect([send.mock.calls.length, verify.mock.calls.length]).toEqual([0, 1]);
  list().draft.clear();
  expect(list().draft.typedMessage).toBe('Salam');

  session.setMember({userID: ME, uuid: 'me', gender: 'f'});
  for (const id of [1, 2, 3, 4, 5]) getTwoSidedConversationStore().addTwoSidedConversation(id);
  await write();
  expect([send.mock.calls.length, verify.mock.calls.length]).toEqual([1, 1]);
  getTwoSidedConversationStore().addTwoSidedConversation(6);
  await write();
  expect([send.mock.calls.length, verify.mock.calls.length]).toEqual([1, 2]);
});

const refuse = (errorCode: string) => ({status: 'ERROR', errorCode});

test.each([
  ['ONE_SIDED_MESSAGES_EXCEED', '', ['POP_UP_ONE_SIDED_TITLE', 'POP_UP_ONE_SIDED_MESSAGE']],
  ['PEER_BLOCKED_USER', '', ['POP_UP_BLOCK_TITLE', 'POP_UP_BLOCK_MESSAGE']],
  ['PEER_IS_DEACTIVATED', '', [apology, 'POP_UP_PEER_IS_DEACTIVATED']],
  // Nobody is told of a silent ban.
  ['USER_SILENT_BANNED', '', []],
  // The server client has told of it.
  ['TRY_AGAIN_LATER', 'Salam', []],
  ['SERVER_ENCOUNTERED_ERROR', 'Salam', [apology, 'POP_UP_TRY_AGAIN_LATER']],
])('the server answers %s: the message goes, and the field holds "%s"', async (errorCode, typed, popup) => {
  answerSend(refuse(errorCode));
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  expect(list().messageEntries).toEqual([]);
  expect(list().draft.typedMessage).toBe(typed);
  expect(shown()).toEqual(popup);
});

test.each([
  ['ONE_SIDED_MESSAGES_EXCEED', ['POP_UP_ONE_SIDED_TITLE', 'POP_UP_ONE_SIDED_SALAM']],
  ['USER_BLOCKED_PEER', ['POP_UP_BLOCK_SALAM', '']],
  ['PEER_BLOCKED_USER', ['POP_UP_PEER_BLOCK_SALAM', '']],
  ['USER_NOT_VERIFIED', ['POP_UP_ACTIVATE_ACCOUNT_TO_CONTINUE', '']],
  ['INVALID_INPUT', ['POPUP_LIKE_PROFILE_ERROR', '']],
])('a salam refused with %s can be tried again', async (errorCode, popup) => {
  const send = jest.spyOn(PrivateAPIAdapter, 'sendLikeProfile').mockResolvedValue(refuse(errorCode) as never);
  await list().sendLikeMessage();
  expect(shown()).toEqual(popup);
  send.mockResolvedValue({status: 'OK', data: {message_id: 10, conversation_id: 5}} as never);
  await list().sendLikeMessage();
  expect(peer().peerProfile.is_liked).toBe(1);
  await list().sendLikeMessage();
  expect(send).toHaveBeenCalledTimes(2);
});

test("what was on its way when the application closed has arrived, or is the member's again", async () => {
  const restart = (userID: number) => {
    forgetMember();
    session.setMember({userID, uuid: `${userID}`, gender: 'm'});
    getAuthStore().isUserVerified = true;
    getGlobalStore().setConversationParameters(PEER, 5, 'peer');
    return list().mountComponent();
  };
  const row = (message_id: number, sender_id = ME) => ({message_id, sender_id, type: 'text', message: 'Salam'});
  const serve = (...messages: object[]) =>
    jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({status: 'OK', data: {messages}} as never);
  const attach = jest.spyOn(PrivateAPIAdapter, 'sendAttachment').mockResolvedValue({status: 'OK', data: {message_id: 9}} as never);
  jest
    .spyOn(VoiceAudioHelper, 'getVoiceFile')
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('sound');
  list().setEntries([row(3), row(2, PEER)].map(createLocalMessageFromServerResponse));
  void list().sendMessageToServer({messageType: 'voice', messageText: 'note.aac', voiceDuration: 4});
  answerSend({status: 'OK', data: {message_id: 4, conversation_id: 5}});
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage').mockReturnValue(new Promise(() => {}) as never);
  for (const messageText of ['Salam', 'Salam', 'How are you?']) void list().sendMessageToServer({messageType: 'text', messageText});

  serve(row(5), row(4), row(3), row(2, PEER));
  await restart(3);
  expect([list().draft.typedMessage, shown()]).toEqual(['', []]);
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({});
  await restart(ME);
  expect(list().draft.typedMessage).toBe('');
  serve(row(5), row(4), row(3), row(2, PEER));
  await restart(ME);
  expect([list().draft.typedMessage, shown()]).toEqual(['Salam How are you?', [apology, 'POP_UP_MESSAGE_NOT_SENT']]);
  await getModalStore().modalAction?.();
  await when(() => list().messageEntries[0]?.messageID === 9);
  expect(list().messageEntries[0]).toMatchObject({type: 'voice', voiceDuration: 4});
  expect(attach).toHaveBeenCalledTimes(1);
  list().draft.clear();
  await restart(ME);
  expect(list().draft.typedMessage).toBe('');
});

test('texts that a silent server swallows come back one by one, which the member is told once, but again for a later one', async () => {
  jest.useFakeTimers();
  const send = jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage');
  send.mockImplementation((() => new Promise(resolve => setTimeout(() => resolve({}), 60_000))) as never);
  const write = (messageText: string) => list().sendMessageToServer({messageType: 'text', messageText});
  holdMessages(ME, PEER);
  for (const text of ['One', 'Two', 'Three', 'Four']) void write(text);
  const news: [string, boolean][] = [];
  const wait = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    news.push([list().draft.typedMessage, shown().length > 0]);
    getModalStore().closePopUp();
  };
  await wait(61);
  await wait(5);
  await wait(10);
  list().draft.clear();
  void write('One Two Three Four');
  await wait(50);
  void write('Five');
  await wait(11);
  await wait(55);
  jest.useRealTimers();
  expect(news).toEqual([
    ['One', true],
    ['One Two', false],
    ['One Two Three Four', false],
    ['', false],
    ['One Two Three Four', true],
    ['One Two Three Four Five', true],
  ]);
});

test('pictures that fail together go out together when the member tries again', async () => {
  const upload = jest.spyOn(PrivateAPIAdapter, 'sendAttachment').mockResolvedValue({});
  jest.spyOn(localFiles, 'readFile').mockImplementation(async path => path);
  const send = (messageText: string) => list().sendMessageToServer({messageType: 'picture', messageText});
  await Promise.all([send('/a.jpg'), send('/b.jpg')]);
  expect([list().messageCount, shown()]).toEqual([0, [apology, 'POP_UP_TRY_AGAIN_LATER']]);
  upload.mockClear().mockResolvedValueOnce({status: 'OK', data: {message_id: 3}} as never);
  upload.mockResolvedValue({status: 'OK', data: {message_id: 4}} as never);
  getModalStore().closeAndRun(getModalStore().modalAction);
  await when(() => list().messageEntries[0]?.messageID === 4);
  expect(upload.mock.calls.map(([, file]) => file)).toEqual(['/a.jpg', '/b.jpg']);
});

test('what arrived after its failure was told is not sent twice', async () => {
  const send = answerSend({});
  const write = () => list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  await write();
  expect([list().draft.typedMessage, send.mock.calls.length]).toEqual(['Salam', 1]);
  const late = {message_id: 3, sender_id: ME, type: 'text', message: 'Salam', created_on: Date.now()};
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({status: 'OK', data: {messages: [late]}} as never);
  await write();
  expect(list().messageEntries).toMatchObject([{messageID: 3, status: 'success'}]);
  expect(send).toHaveBeenCalledTimes(1);
  answerSend({status: 'OK', data: {message_id: 4, conversation_id: 5}});
  await write();
  expect(list().messageCount).toBe(2);
});

test('nor is it when the peer has answered it meanwhile', async () => {
  holdMessages(PEER, ME);
  const send = answerSend({});
  const write = () => list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  await write();
  const row = (message_id: number, sender_id: number) => ({message_id, sender_id, type: 'text', message: 'Salam'});
  list().addEntry(createLocalMessageFromServerResponse(row(11, PEER)));
  const messages = [row(11, PEER), row(10, ME), row(9, PEER)];
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({status: 'OK', data: {messages}} as never);
  await write();
  expect(send).toHaveBeenCalledTimes(1);
  expect(list().messageEntries.map(({messageID}) => messageID)).toEqual([11, 10, 9, 8]);
});

test('what arrived after its failure was told shows when the conversation is opened again', async () => {
  const pages = jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore');
  pages.mockResolvedValueOnce({status: 'ERROR', errorCode: 'NO_MORE_MESSAGES'});
  await list().fetchMessagesFromServerOnMount();
  answerSend({});
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  const messages = [{message_id: 3, sender_id: ME, type: 'text', message: 'Salam', created_on: Date.now()}];
  pages.mockResolvedValue({status: 'OK', data: {messages}} as never);
  await list().mountComponent();
  expect(list().messageEntries).toMatchObject([{messageID: 3, status: 'success'}]);
  expect(list().draft.typedMessage).toBe('');
  // Whoever writes the same again now means it.
  answerSend({status: 'OK', data: {message_id: 4, conversation_id: 5}});
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  expect(list().messageEntries.map(({messageID}) => messageID)).toEqual([4, 3]);
});

test('an older message like it does not pass for one that was lost', async () => {
  const old = {message_id: 3, sender_id: ME, type: 'text', message: 'Salam', created_on: Date.now() - 86_400_000};
  jest.spyOn(PrivateAPIAdapter, 'getMessagesNewRouteWithLoadMore').mockResolvedValue({status: 'OK', data: {messages: [old]}} as never);
  answerSend({});
  await list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  expect(list().draft.typedMessage).toBe('Salam');
});

test('a salam waits for the name of who sends it', async () => {
  getPersonalStore().editProfileValueInStore('basic_info', 'username', '');
  const load = jest.spyOn(getPersonalProfileStore(), 'getMyProfileFromDatabase').mockRejectedValue({});
  jest.spyOn(console, 'warn').mockImplementation();
  const send = jest.spyOn(PrivateAPIAdapter, 'sendLikeProfile').mockResolvedValue({status: 'OK', data: {message_id: 10}} as never);
  await list().sendLikeMessage();
  expect([send.mock.calls.length, shown()]).toEqual([0, [apology, 'POP_UP_TRY_AGAIN_LATER']]);
  load.mockImplementation(async () => getPersonalStore().editProfileValueInStore('basic_info', 'username', 'Ali'));
  await list().sendLikeMessage();
  expect(JSON.stringify(send.mock.calls)).toContain('Ali');
});

test('what another member sent before signing out says nothing to the next one', async () => {
  let answer = (_reply: unknown) => {};
  jest.spyOn(PrivateAPIAdapter, 'vt7SendMessage').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const sending = list().sendMessageToServer({messageType: 'text', messageText: 'Salam'});
  forgetMember();
  session.setMember({userID: 3, uuid: 'next', gender: 'f'});
  answer({});
  await sending;
  expect([shown(), list().messageCount, list().draft.typedMessage]).toEqual([[], 0, '']);
});
