import {makeAutoObservable, observableRef} from 'mobx';
import type {APIResponse} from '../../core/api/APIPost';
import {sendOnce} from '../../core/api/sendOnce';
import {attempt} from '../../core/attempt';
import {checkAttachmentDownloaded} from '../../core/localFiles';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import type {MessageDraft} from '../input/MessageDraft';
import type {ChatMessage} from '../message/ChatMessage';
import {getAttachment} from '../message/getAttachment';
import {getVoiceDuration} from '../message/getVoiceDuration';
import {isOnServer, orderMessages} from './orderMessages';
import {SendingOrder} from './SendingOrder';
import {getUnsentMessages, isFile, type Unsent} from './UnsentMessages';

type Kept<M> = ChatMessage & {readonly isSentMessage: boolean; with: (change: Partial<ChatMessage>) => M};

/** No messages where there are none. Whatever else isn't a page is no answer. */
type Page<M> = {isAnswered: boolean; hasMore: boolean; messages?: readonly M[]};

/** What the server says to a message: under which ids it has it, or why it didn't take it. */
type Answer<M> = {sent?: Partial<M>; errorCode?: string};

type Parts<M> = {
  /** By which the phone keeps what is on its way. */
  name: string | number;
  /** The newest page, or the one before the messages held. */
  fetchPage: (held: readonly M[]) => Promise<Page<M>>;
  /** What didn't go out stays in sight. */
  keepsFailed?: boolean;
  onChange?: () => void;
  /** The member has it again, though the server has it too. */
  onLate: (message: Unsent) => void;
};

/** Of a picture or voice note: whether its file is on this phone, and how long it plays. */
const readFileMarks = async <M extends Kept<M>>(message: M) => {
  if (!isFile(message)) return message;
  const isHere = await checkAttachmentDownloaded(getAttachment(message.message)).catch(() => false);
  return message.with({isDownloaded: isHere ? 1 : 0, voiceDuration: getVoiceDuration(message)});
};

const getHistories = memberStore(() => new Set<{expectMissed: () => void}>());

/** Push messages may have been lost, whichever chat they were for. */
export const expectMissedMessages = () => {
  for (const history of getHistories()) history.expectMissed();
};

/** The messages of one chat, whether or not it is open: what the server has, what is on its way there, and who has seen what. */
export class ChatHistory<M extends Kept<M>> {
  /** Newest first. Replaced whole at every change. */
  messages: readonly M[] = [];
  /** The server has older ones. */
  hasMore = false;
  /** The server has said which messages there are, and nobody has heard of others since. */
  isLoaded = false;

  private hasLoadedOlder = false;
  private loading: Promise<boolean> | undefined;
  /** The newest of the member's that somebody has seen. */
  private lastSeenID = 0;
  /** Of the others' that the member has seen, and the server knows it. */
  private readonly readIDs = new Set<number>();
  /** Another one once the chat has been deleted. */
  private order = new SendingOrder();

  constructor(private readonly parts: Parts<M>) {
    makeAutoObservable<ChatHistory<M>, 'parts' | 'unsent' | 'loading' | 'readIDs' | 'order'>(
      this,
      {messages: observableRef, parts: false, unsent: false, loading: false, readIDs: false, order: false},
      {autoBind: true},
    );
    getHistories().add(this);
  }

  get ownMessages() {
    return this.messages.filter(({isSentMessage}) => isSentMessage);
  }

  /** Of the others. */
  get unreadMessages() {
    return this.messages.filter(({isSentMessage, isSeen}) => !isSentMessage && isSeen === 0);
  }

  private get unsent() {
    return getUnsentMessages(this.parts.name);
  }

  setMessages(messages: readonly M[]) {
    this.messages = messages;
    this.parts.onChange?.();
  }

  /** Those held already stay as they are. */
  add(...messages: readonly M[]) {
    this.setMessages(orderMessages([...this.messages, ...messages.filter(each => !this.isOnItsWay(each))]));
  }

  /**
   * The server's version counts. What was sent from here stays known as such, and what was seen as seen: pages can be late.
   * `known`: the messages held when the page was asked for. It knows better than they do who has seen them.
   */
  take(page: readonly M[], others = this.messages, known: ReadonlyMap<number, M> = new Map()) {
    const held = new Map(this.messages.map(each => [each.messageID, each]));
    const taken = page
      .filter(each => held.get(each.messageID)?.echoID || !this.isOnItsWay(each))
      .map(each => {
        const {echoID = 0, isSeen = 0} = held.get(each.messageID) ?? {};
        const isNews = each.isSentMessage && known.get(each.messageID)?.isSeen !== 1;
        return this.withSeen(each.with({echoID: echoID || this.findLate(each)}), isNews ? isSeen : 0);
      });
    const isThere = ({status, echoID}: M) => status === 'error' && taken.some(each => each.echoID === echoID);
    this.setMessages(orderMessages([...taken, ...others.filter(each => !isThere(each))]));
  }

  /** The server has none of them any more. What is on its way goes on. */
  clear() {
    this.setMessages([]);
    this.expectMissed();
  }

  /** The member deletes the chat, with what is on its way. */
  delete() {
    this.unsent.clear();
    this.order = new SendingOrder();
    this.clear();
  }

  /** The server may have messages that nobody here has heard of. What was asked before says nothing about them. */
  expectMissed() {
    this.isLoaded = false;
    this.loading = undefined;
  }

  /** The server has that message. Returns whether no push has brought it. */
  expect(messageID: number) {
    const isMissing = messageID > 0 && this.messages.every(each => each.messageID !== messageID);
    if (isMissing) this.expectMissed();
    return isMissing;
  }

  /** The newest page, in place of what was held. Resolves to whether the server answered; without an answer nothing is lost. */
  load() {
    if (this.loading) return this.loading;
    const known = new Map(this.messages.filter(isOnServer).map(each => [each.messageID, each]));
    const loading: Promise<boolean> = this.fetch([]).then(page => this.takeNewest(page, known, this.loading === loading));
    this.loading = loading;
    return loading;
  }

  /** The next older page. Where the newest one is still missing, it comes first, and is enough if it brings any. */
  async loadOlder() {
    const {length} = this.messages;
    const isAnswered = this.isLoaded || (await this.load());
    if (!isAnswered || !this.hasMore || this.messages.length > length) return isAnswered;
    return this.takeOlder(await this.fetch(this.messages));
  }

  /** Somebody has seen what the member sent. Where nobody says up to which message, one without an answer may be among it. */
  setSentSeen(lastID?: number) {
    this.lastSeenID = Math.max(this.lastSeenID, lastID ?? 0);
    this.markSeen(each => each.isSentMessage && (isOnServer(each) || (lastID === undefined && this.unsent.mayHaveArrived(each))));
  }

  /** The member has seen what the others sent. Should the server not hear of it, its next page says so. */
  async setReceivedSeen(tell: (messageIDs: number[]) => Promise<APIResponse | undefined>) {
    const ids = this.unreadMessages.map(({messageID}) => messageID);
    for (const id of ids) this.readIDs.add(id);
    this.markSeen(({isSentMessage}) => !isSentMessage);
    const reply = await tell(ids);
    if (reply?.status !== 'OK') for (const id of ids) this.readIDs.delete(id);
  }

  /** For a message to be sent: after all that is there. A slow server's clock seems to be late, and two sent in one moment are still two. */
  getFreeTime() {
    const now = TimeHelpers.getCurrentServerTimeFromOffset();
    return this.messages.reduce((time, {createdOn, echoID}) => Math.max(time, createdOn + 1, echoID + 1), now);
  }

  /** Shows the message while it is on its way. Resolves to nothing where by then another member uses this phone, or the chat is deleted. */
  async send(echo: M, call: () => Promise<Answer<M> | undefined>): Promise<{sent?: M; errorCode?: string} | undefined> {
    const {number} = session;
    const {unsent, order} = this;
    // What failed before goes out with it, as whole words.
    const isIncluded = ({status, type, message}: M) =>
      status === 'error' && type === echo.type && ` ${echo.message} `.includes(` ${message} `);
    const isStillHere = () => session.number === number && this.order === order;
    unsent.add(echo);
    this.setMessages(orderMessages([echo, ...this.messages.filter(each => !isIncluded(each))]));
    const result = await order.send(isFile(echo), async () => {
      if (!isStillHere()) return undefined;
      const isSentAgain = unsent.start(echo, this.ownMessages);
      const {answer, arrived} = await sendOnce(call, () => unsent.look(echo, this.loadOwn), isSentAgain);
      if (!isStillHere()) return undefined;
      const change = answer?.sent ?? (arrived && {...arrived, message: echo.message, isDownloaded: 1});
      const sent = change && this.endSending(echo, {...change, status: 'success'});
      return sent || answer ? {sent, errorCode: answer?.errorCode} : undefined;
    });
    if (!isStillHere()) return undefined;
    if (!result) this.expectMissed();
    // The next picture at the server can't be one that it refused.
    if (isFile(echo) && result?.errorCode !== undefined) unsent.remove(echo, true);
    if (!result?.sent) this.endSending(echo, this.parts.keepsFailed && {status: 'error'});
    return result ?? {};
  }

  /** With the server's messages at hand: what was on its way when the application was closed has arrived, or the member has it again. */
  giveBackUnsent(draft: MessageDraft, sendAgain: (message: Unsent) => void) {
    this.unsent.giveBack(this.ownMessages, draft, sendAgain);
  }

  /** The member's messages at the server; none without its answer. */
  private async loadOwn() {
    const {isAnswered, messages = []} = await this.fetch([]);
    // What answered another sending isn't this one.
    const isAnswer = ({messageID}: M) => this.messages.some(each => each.messageID === messageID && !!each.echoID);
    return isAnswered ? messages.filter(each => each.isSentMessage && !isAnswer(each)) : undefined;
  }

  /** A garbled answer is none. Of a chat that is deleted meanwhile, nothing comes back. */
  private async fetch(held: readonly M[]): Promise<Page<M>> {
    const {order} = this;
    const page = await attempt('loadMessages', () => this.parts.fetchPage(held));
    const messages = page?.messages && (await Promise.all(page.messages.map(readFileMarks)));
    return {isAnswered: false, hasMore: false, ...page, messages: this.order === order ? messages : undefined};
  }

  private takeNewest({isAnswered, hasMore, messages}: Page<M>, known: ReadonlyMap<number, M>, isLast: boolean) {
    // Older pages that the member has loaded stay where the newest one reaches them.
    const oldest = Math.min(...(messages ?? []).map(({messageID}) => messageID));
    const isContinued = this.hasLoadedOlder && known.has(oldest);
    // What was sent or came while the page was on its way stays, too.
    const isKept = ({messageID}: M) => !known.has(messageID) || (isContinued && messageID < oldest);
    if (messages) this.take(messages, this.messages.filter(isKept), known);
    this.hasLoadedOlder &&= isContinued || !isAnswered;
    // Without an answer, the button that loads more asks again.
    if (!isContinued) this.hasMore = hasMore || !isAnswered;
    if (isLast) {
      this.isLoaded ||= isAnswered;
      this.loading = undefined;
    }
    return isAnswered;
  }

  private takeOlder({isAnswered, hasMore, messages}: Page<M>) {
    if (messages) this.take(messages);
    this.hasLoadedOlder ||= !!messages;
    if (isAnswered) this.hasMore = hasMore;
    return isAnswered;
  }

  /** The member's message that seemed lost and is this one: under which id it was sent. They needn't send it again. */
  private findLate(message: M) {
    const late = message.isSentMessage ? this.unsent.takeLate(message) : undefined;
    if (late) this.parts.onLate(late);
    return late?.createdOn ?? 0;
  }

  /** Until the answer to its sending it shows as being sent. */
  private isOnItsWay(message: M) {
    return message.isSentMessage && this.unsent.isOnItsWay(message);
  }

  private withSeen(message: M, isSeen: number) {
    const {isSentMessage, messageID} = message;
    const isKnown = isSentMessage ? messageID <= this.lastSeenID : this.readIDs.has(messageID);
    return isSeen === 1 || isKnown ? message.with({isSeen: 1}) : message;
  }

  private markSeen(isMeant: (message: M) => boolean) {
    const isNew = (message: M) => message.isSeen !== 1 && isMeant(message);
    if (!this.messages.some(isNew)) return;
    this.setMessages(this.messages.map(each => (isNew(each) ? each.with({isSeen: 1, status: each.status || 'success'}) : each)));
  }

  /** Puts the message in the place of its echo, which may have been seen by now. Without a change it is gone. */
  private endSending(echo: M, change?: Partial<ChatMessage> | false) {
    const isEcho = ({echoID}: M) => echoID === echo.echoID;
    const {isSeen} = this.messages.find(isEcho) ?? echo;
    const others = this.messages.filter(each => !isEcho(each));
    const message = change ? this.withSeen(echo.with({...change, echoID: echo.echoID}), isSeen) : undefined;
    this.unsent.remove(echo, message?.status === 'success');
    this.setMessages(orderMessages(message ? [message, ...others] : others));
    return message;
  }
}
