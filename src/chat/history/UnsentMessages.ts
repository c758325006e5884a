import {memberStoreByKey} from '../../core/memberStores';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getCurrentAppState} from '../../shell/AppState';
import {offerToTryAgain} from '../../shell/popups/notices';
import type {MessageDraft} from '../input/MessageDraft';
import type {ChatMessage} from '../message/ChatMessage';
import {isOnServer} from './orderMessages';

export type Unsent = Pick<ChatMessage, 'type' | 'message' | 'voiceDuration' | 'createdOn'> & {
  /** The id of the member's newest message when this one went out; 0 where none was known. Missing until then. */
  newestID?: number;
};

/** The member waits for the news of the failure meanwhile. */
const LONGEST_LOOK = 5000;
/** Clocks differ by less. */
const SHORTLY = 10 * 60 * 1000;

const getContent = ({type, message}: Unsent) => `${type} ${message}`;

export const isFile = ({type}: Unsent) => type === 'picture' || type === 'voice';

/** A salam is missing here: its button still waits on the profile. */
const canBeSentAgain = ({type}: Unsent) => ['sticker', 'picture', 'voice'].includes(type);

/** An own message like it that was not there before: nothing else of its type goes out meanwhile. */
const isSame = ({type, message, createdOn, newestID}: Unsent, own: ChatMessage) => {
  if (newestID === undefined || !isOnServer(own) || own.type !== type) return false;
  // Where none was held, older ones may have been loaded since.
  const isNew = newestID > 0 ? own.messageID > newestID : own.createdOn > createdOn - SHORTLY;
  return isNew && (isFile(own) || own.message === message);
};

/** Which of these the server has: each message there stands for one of them only. `own`: newest first. */
const findArrived = <M extends ChatMessage>(messages: readonly Unsent[], own: readonly M[]) => {
  const others = [...own].reverse();
  const arrived = new Map<number, M>();
  for (const message of messages) {
    const index = others.findIndex(each => isSame(message, each));
    const [found] = index < 0 ? [] : others.splice(index, 1);
    if (found) arrived.set(message.createdOn, found);
  }
  return arrived;
};

/** The member's messages of one chat that are on their way. The phone keeps them: the application may be closed before the answer. */
class UnsentMessages {
  private messages: readonly Unsent[];
  /** Were on their way when the application was closed. */
  private left: readonly Unsent[];
  /** What the member has again. */
  private returned: readonly Unsent[] = [];
  /** Came back in the background: should the phone end the application there, the next start gives it back. */
  private unseen: readonly Unsent[] = [];

  constructor(private readonly chat: string | number) {
    this.messages = MMKVStorageAdapter.cacheCallGetUnsentMessages<Unsent[]>(chat) ?? [];
    this.left = this.messages;
  }

  add({type, message, voiceDuration, createdOn}: Unsent) {
    this.keep([...this.messages, {type, message, voiceDuration, createdOn}]);
  }

  /**
   * It goes out now. Returns whether it had come back, once for each that did. `own`: what the conversation shows of the
   * member. Whoever writes the same again means another message.
   */
  start(message: Unsent, own: readonly ChatMessage[]) {
    const earlier = this.takeReturned(each => getContent(each) === getContent(message));
    const newest = own.reduce((id, each) => (isOnServer(each) ? Math.max(id, each.messageID) : id), 0);
    // Others may have gone out since. One picture can't be told from another.
    const newestID = (isFile(message) ? undefined : earlier?.newestID) ?? newest;
    this.keep(this.messages.map(each => (each.createdOn === message.createdOn ? {...each, newestID} : each)));
    return !!earlier;
  }

  /** It has arrived, or the member knows that it hasn't. `isCertain`: the server has it, or never will. */
  remove({createdOn}: Unsent, isCertain: boolean) {
    const lost = isCertain ? [] : this.messages.filter(each => each.createdOn === createdOn);
    this.returned = [...this.returned, ...lost];
    this.unseen = [...this.unseen, ...lost];
    this.keep(this.messages.filter(each => each.createdOn !== createdOn));
  }

  /** With its chat. */
  clear() {
    this.left = [];
    this.returned = [];
    this.unseen = [];
    this.keep([]);
  }

  /** Whether the server has it. `load` gives the member's messages there, or nothing without an answer. */
  async look<M extends ChatMessage>({createdOn}: Unsent, load: () => Promise<readonly M[] | undefined>) {
    const {number} = session;
    const own = await soon(load(), undefined, LONGEST_LOOK);
    const isDeleted = this.messages.every(each => each.createdOn !== createdOn);
    if (!own || isDeleted || session.number !== number) return {isAnswered: false};
    // A picture that seemed lost may have arrived, and would pass for this one.
    return {isAnswered: true, arrived: findArrived([...this.returned.filter(isFile), ...this.messages], own).get(createdOn)};
  }

  /** What the member has again, if this is it: the server got it after all. */
  takeLate(own: ChatMessage) {
    return this.takeReturned(each => !isFile(each) && isSame(each, own));
  }

  /** The server has it already, though the answer to its sending is still to come. Until then it shows as being sent. */
  isOnItsWay(own: ChatMessage) {
    return this.messages.some(each => !this.left.includes(each) && isSame(each, own));
  }

  /** It has gone out, and takes no time as files do. */
  mayHaveArrived({createdOn}: Unsent) {
    return this.messages.some(each => each.createdOn === createdOn && each.newestID !== undefined && !isFile(each));
  }

  /** With the server's messages at hand: what an earlier run left has arrived, or the member has it again. */
  giveBack(own: readonly ChatMessage[], draft: MessageDraft, sendAgain: (message: Unsent) => void) {
    const arrived = findArrived(this.left, own);
    const lost = this.left.filter(message => {
      const hasArrived = arrived.has(message.createdOn);
      this.remove(message, hasArrived);
      return !hasArrived;
    });
    this.left = [];
    // What came back in the background is in sight now.
    if (this.unseen.length > 0) this.keep(this.messages);
    for (const message of lost) if (message.type === 'text') draft.putBack(message);
    const others = lost.filter(canBeSentAgain);
    if (others.length > 0) offerToTryAgain(() => others.forEach(sendAgain), 'POP_UP_MESSAGE_NOT_SENT');
  }

  private takeReturned(isMeant: (message: Unsent) => boolean) {
    const found = this.returned.find(isMeant);
    this.returned = this.returned.filter(each => each !== found);
    return found;
  }

  private keep(messages: readonly Unsent[]) {
    this.messages = messages;
    if (getCurrentAppState() === 'active') this.unseen = [];
    const stored = [...this.unseen, ...messages];
    MMKVStorageAdapter.cacheCallSetUnsentMessages(this.chat, stored.length > 0 ? stored : undefined);
  }
}

export const getUnsentMessages = memberStoreByKey((chat: string | number) => new UnsentMessages(chat));
