import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getAppCache} from '../../core/storage/AppCache';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {MessageDraft} from '../input/MessageDraft';
import type {ChatMessage} from '../message/ChatMessage';
import {ChatHistory} from './ChatHistory';

type Fields = Omit<ChatMessage, 'createdOnText'> & {isSentMessage: boolean};
type Message = ChatMessage & {isSentMessage: boolean; with: (change: Partial<ChatMessage>) => Message};

const build = (fields: Partial<Fields>): Message => {
  const plain = {messageID: 0, echoID: 0, isSentMessage: false, type: 'text', message: '', status: 'success', isSeen: 0, isDownloaded: 0};
  const whole = {...plain, voiceDuration: 0, createdOn: fields.messageID ?? 0, ...fields};
  return {...whole, createdOnText: {} as never, with: change => build({...whole, ...change} as Partial<Fields>)};
};
const received = (messageID: number, more: Partial<Fields> = {}) => build({messageID, message: `text ${messageID}`, ...more});
const own = (messageID: number, more: Partial<Fields> = {}) => received(messageID, {isSentMessage: true, ...more});

let page: jest.Mock;
let onLate: jest.Mock;
let history: ChatHistory<Message>;
const serve = (...messages: Message[]) => page.mockResolvedValue({isAnswered: true, hasMore: false, messages});
const read = () => history.messages.map(({messageID, status}) => (status === 'success' ? messageID : status));

/** Writes a message, which the server answers when the test says so. */
const write = (message: string, type = 'text') => {
  const time = history.getFreeTime();
  const echo = own(time, {echoID: time, createdOn: time, type, message, status: 'loading'});
  let answer = (_reply: {sent?: {messageID: number}; errorCode?: string} | undefined) => {};
  const call = jest.fn(() => new Promise<{sent?: {messageID: number}; errorCode?: string} | undefined>(resolve => (answer = resolve)));
  const end = history.send(echo, call);
  return {call, end, answer: (reply?: {sent?: {messageID: number}; errorCode?: string}) => answer(reply)};
};
const settle = () => new Promise(resolve => setTimeout(resolve));
const waitForRetry = () => new Promise(resolve => setTimeout(resolve, 600));

const startAgain = () => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  history = new ChatHistory({name: 'chat', fetchPage: page, keepsFailed: true, onLate});
};

beforeEach(() => {
  getAppCache().clear();
  jest.spyOn(TimeHelpers, 'getCurrentServerTimeFromOffset').mockReturnValue(100);
  page = jest.fn().mockResolvedValue({isAnswered: false, hasMore: false});
  onLate = jest.fn();
  startAgain();
});

test.each([
  ["the server's ids order what was sent, whatever the clocks say", [received(1, {createdOn: 20}), own(2, {createdOn: 10})], [2, 1]],
  [
    'what was not sent stands where it was written',
    [
      received(1, {createdOn: 10}),
      own(900, {createdOn: 15, status: 'error'}),
      received(2, {createdOn: 20}),
      own(901, {createdOn: 16, status: 'error'}),
      own(902, {createdOn: 5, status: 'loading'}),
    ],
    [2, 901, 900, 1, 902],
  ],
])('%s', (_case, messages, ids) => {
  history.add(...messages);
  expect(history.messages.map(({messageID}) => messageID)).toEqual(ids);
});

test('texts go out in their order, and wait for no picture; a picture waits for the texts before it', async () => {
  const [first, picture, second] = [write('one'), write('path', 'picture'), write('two')];
  const calls = () => [first, picture, second].map(({call}) => call.mock.calls.length);
  expect(calls()).toEqual([1, 0, 0]);
  first.answer({sent: {messageID: 1}});
  await settle();
  expect(calls()).toEqual([1, 1, 1]);
  second.answer({sent: {messageID: 2}});
  await second.end;
  expect(read()).toEqual([2, 'loading', 1]);
});

test('whoever waits behind a message that a silent server swallows is told as well', async () => {
  const texts = [write('one'), write('two'), write('three')];
  texts[0]?.answer(undefined);
  expect(await Promise.all(texts.map(({end}) => end))).toEqual([{}, {}, {}]);
  expect([texts[2]?.call.mock.calls.length, read()]).toEqual([0, ['error', 'error', 'error']]);
  const next = write('one two');
  next.answer({sent: {messageID: 5}});
  await next.end;
  expect(read()).toEqual([5, 'error']);
});

test('a message without an answer holds up the next text for seconds only', async () => {
  jest.useFakeTimers();
  const texts = [write('one'), write('two'), write('three')];
  const calls = [];
  for (const time of [4900, 200, 5000]) {
    await jest.advanceTimersByTimeAsync(time);
    calls.push(texts.map(({call}) => call.mock.calls.length).join(''));
  }
  jest.useRealTimers();
  expect(calls).toEqual(['100', '110', '111']);
});

/** Two alike, both on their way. */
const writeTwice = async () => {
  jest.useFakeTimers();
  const texts = [write('one'), write('one')] as const;
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  return texts;
};

test('of two alike, one message of the server answers only one', async () => {
  const [first, second] = await writeTwice();
  serve(own(7, {message: 'one', createdOn: 101}));
  second.answer(undefined);
  await settle();
  await history.load();
  expect(read()).toEqual(['loading', 'loading']);
  first.answer({sent: {messageID: 7}});
  await first.end;
  await history.load();
  expect(read()).toEqual(['loading', 7]);
  await waitForRetry();
  expect(second.call).toHaveBeenCalledTimes(2);
  page.mockResolvedValue({isAnswered: false, hasMore: false});
  second.answer(undefined);
  await second.end;
  serve(own(7, {message: 'one', createdOn: 101}));
  const again = write('one');
  await settle();
  again.answer({sent: {messageID: 8}});
  await again.end;
  expect(read()).toEqual([8, 7]);
});

test('of two alike that were on their way when the application closed, the member has one again if one arrived', async () => {
  await writeTwice();
  startAgain();
  serve(own(7, {message: 'one', createdOn: 101}));
  await history.load();
  const draft = new MessageDraft(() => {});
  history.giveBackUnsent(draft, () => {});
  expect(draft.typedMessage).toBe('one');
});

test.each([
  ['hidden', 'one'],
  ['visible', ''],
] as const)(
  'a text that failed while the application was %s is given back by the next start, unless the member has seen it',
  async (sight, given) => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(sight);
    const [text, sticker] = [write('one'), write('a', 'sticker')];
    text.answer();
    await Promise.all([text.end, sticker.end]);
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('visible');
    startAgain();
    serve();
    await history.load();
    const draft = new MessageDraft(() => {});
    history.giveBackUnsent(draft, () => {});
    expect(draft.typedMessage).toBe(given);
  },
);

test('a text that seemed lost and is there after all is in the conversation, and no longer with the member', async () => {
  const [first, second] = await writeTwice();
  first.answer(undefined);
  second.answer(undefined);
  await Promise.all([first.end, second.end]);
  const [one, other] = [own(7, {message: 'one', createdOn: 101}), own(8, {message: 'one', createdOn: 102})];
  const seen = [];
  for (const messages of [[], [one], [other, one], [other, one]]) {
    serve(...messages);
    history.expectMissed();
    await history.load();
    seen.push([read(), onLate.mock.calls.length]);
  }
  expect(seen).toEqual([
    [['error', 'error'], 0],
    [['error', 7], 1],
    [[8, 7], 2],
    [[8, 7], 2],
  ]);
  // Whoever writes the same again now means it.
  const again = write('one');
  expect(again.call).toHaveBeenCalledTimes(1);
  again.answer({sent: {messageID: 9}});
  await again.end;
  expect(read()).toEqual([9, 8, 7]);
});

test('a text that arrived before others went out is found when the member sends it again', async () => {
  const text = write('one');
  text.answer(undefined);
  await text.end;
  const sticker = write('a', 'sticker');
  sticker.answer({sent: {messageID: 8}});
  await sticker.end;
  serve(own(8, {message: 'a', type: 'sticker'}), own(7, {message: 'one', createdOn: 101}));
  const again = write('one');
  await again.end;
  expect([again.call.mock.calls.length, read()]).toEqual([0, [8, 7]]);
});

test('a picture that was sent from elsewhere does not pass for one that was lost', async () => {
  const picture = write('path', 'picture');
  picture.answer(undefined);
  await picture.end;
  serve(own(7, {type: 'picture', createdOn: 101}));
  await history.load();
  const again = write('path', 'picture');
  await settle();
  again.answer({sent: {messageID: 8}});
  await again.end;
  expect(read()).toEqual([8, 7]);
});

test('a picture that seemed lost and is there after all does not pass for the next one', async () => {
  const lost = write('path', 'picture');
  lost.answer(undefined);
  await lost.end;
  serve(own(7, {type: 'picture', createdOn: 101}));
  const next = write('next', 'picture');
  next.answer(undefined);
  await waitForRetry();
  next.answer({sent: {messageID: 8}});
  await next.end;
  expect([next.call.mock.calls.length, read()]).toEqual([2, [8, 'error']]);
});

test('the next picture does not pass for one that was refused', async () => {
  const refused = write('path', 'picture');
  refused.answer({errorCode: 'INVALID_INPUT'});
  await refused.end;
  serve(own(7, {type: 'picture', createdOn: 102}));
  const next = write('next', 'picture');
  next.answer(undefined);
  await waitForRetry();
  expect([next.call.mock.calls.length, read()]).toEqual([1, [7, 'error']]);
});

test('a page that comes after the chat was deleted brings nothing back', async () => {
  serve(received(7));
  const loading = history.load();
  history.delete();
  await loading;
  expect(read()).toEqual([]);
});

test.each([
  ['arrives', {sent: {messageID: 7}}],
  ['is lost', undefined],
])('what is on its way when the chat is deleted, and %s, neither comes back nor goes out again', async (_case, answer) => {
  serve();
  const [first, waiting] = [write('one'), write('two')];
  history.delete();
  jest.mocked(TimeHelpers.getCurrentServerTimeFromOffset).mockReturnValue(200);
  const next = write('three');
  first.answer(answer);
  await waitForRetry();
  expect([first, waiting].map(({call}) => call.mock.calls.length)).toEqual([1, 0]);
  expect(await Promise.all([first.end, waiting.end])).toEqual([undefined, undefined]);
  next.answer({sent: {messageID: 8}});
  await next.end;
  expect(read()).toEqual([8]);
});

test('a text that seemed seen on its way is not, where the server says so later', async () => {
  const text = write('one');
  history.setSentSeen();
  text.answer({sent: {messageID: 7}});
  await text.end;
  let answer = () => {};
  const late = new Promise<void>(resolve => (answer = resolve));
  const seen: (number | undefined)[] = [];
  const look = async () => {
    history.expectMissed();
    await history.load();
    seen.push(history.messages[0]?.isSeen);
  };
  serve(own(7, {message: 'one'}));
  await look();
  page.mockImplementation(() => late.then(() => ({isAnswered: true, hasMore: false, messages: [own(7, {message: 'one'})]})));
  const loading = look();
  history.setSentSeen();
  answer();
  await loading;
  expect(seen).toEqual([0, 1]);
});

test('a message whose answer was lost and the next one are two, though the clock stands still', async () => {
  const first = write('one');
  serve(own(7, {message: 'one', createdOn: 50}));
  first.answer(undefined);
  await first.end;
  const second = write('two');
  second.answer({sent: {messageID: 8}});
  await second.end;
  expect(read()).toEqual([8, 7]);
});

test('what has not gone out, or takes its time, is not among what somebody has seen', async () => {
  for (const [text, type] of [['path', 'picture'], ['one'], ['two']] as const) write(text, type);
  history.setSentSeen();
  expect(history.messages.map(({message, isSeen}) => [message, isSeen])).toEqual([
    ['two', 0],
    ['one', 1],
    ['path', 0],
  ]);
});

test('a message that a return shows before the answer to its sending shows once', async () => {
  const text = write('Salam');
  serve(own(7, {message: 'Salam', createdOn: 101}), received(6));
  await history.load();
  expect(read()).toEqual(['loading', 6]);
  history.setSentSeen(7);
  text.answer({sent: {messageID: 7}});
  await text.end;
  expect(history.messages).toMatchObject([{messageID: 7, status: 'success', isSeen: 1}, {messageID: 6}]);
});

test('what has been read stays read when an older page comes, unless the server never heard of it', async () => {
  serve(received(1));
  await history.load();
  await history.setReceivedSeen(async () => ({status: 'OK'}));
  await history.load();
  expect(history.unreadMessages).toEqual([]);
  serve(received(2), received(1));
  await history.load();
  await history.setReceivedSeen(async () => undefined);
  await history.load();
  expect(history.unreadMessages).toMatchObject([{messageID: 2}]);
});

test('what was asked before somebody heard of a new message does not count as an answer', async () => {
  const answers: ((messages: Message[]) => void)[] = [];
  page.mockImplementation(() => new Promise(resolve => answers.push(messages => resolve({isAnswered: true, hasMore: false, messages}))));
  const early = history.load();
  expect(history.expect(2)).toBe(true);
  const late = history.load();
  answers[0]?.([received(1)]);
  await early;
  expect(history.isLoaded).toBe(false);
  answers[1]?.([received(2), received(1)]);
  await late;
  expect([read(), history.isLoaded, history.expect(2)]).toEqual([[2, 1], true, false]);
});
