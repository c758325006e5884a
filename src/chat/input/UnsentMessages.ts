import {delay} from '../../core/delay';
import {memberStoreByKey} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {offerToTryAgain} from '../../shell/popups/notices';
import type {ChatMessage} from '../message/ChatMessage';
import type {MessageDraft} from './MessageDraft';

type Unsent = Pick<ChatMessage, 'type' | 'message' | 'voiceDuration' | 'createdOn'>;

type Kept = {
  /** The id of the member's newest message before the first of them was sent. */
  newestID: number;
  /** What was sent since and has arrived. */
  arrivedIDs: readonly number[];
  messages: readonly Unsent[];
};

/** The member waits for the news of the failure meanwhile. */
const LONGEST_LOOK = 5000;
/** Clocks differ by less. */
const SHORTLY = 10 * 60 * 1000;

const isOnServer = ({status}: ChatMessage) => status !== 'loading' && status !== 'error';

const getContent = ({type, message}: Unsent) => `${type} ${message}`;

/** A salam is missing here: its button still waits on the profile. */
const canBeSentAgain = ({type}: Unsent) => ['sticker', 'picture', 'voice'].includes(type);

/** The member's messages of one chat that are on their way. The phone keeps them: the application may be closed before the answer. */
class UnsentMessages {
  private kept: Kept;
  /** Were on their way when the application was closed. */
  private left: readonly Unsent[];
  /** What the member has again. */
  private readonly returned = new Set<string>();

  constructor(private readonly chat: string | number) {
    this.kept = MMKVStorageAdapter.cacheCallGetUnsentMessages<Kept>(chat) ?? {newestID: 0, arrivedIDs: [], messages: []};
    this.left = this.kept.messages;
  }

  /** `own`: what the conversation shows as sent. Whoever writes the same again means another message. */
  add(message: Unsent, own: readonly ChatMessage[]) {
    const {kept} = this;
    const newestID = own.reduce((newest, each) => (isOnServer(each) ? Math.max(newest, each.messageID) : newest), 0);
    this.keep({...(kept.messages.length > 0 ? kept : {newestID, arrivedIDs: []}), messages: [...kept.messages, message]});
  }

  /** Once for each that came back. */
  isSentAgain(message: Unsent) {
    return this.returned.delete(getContent(message));
  }

  /** It has arrived under that id, or the member knows that it hasn't. */
  remove(message: Unsent, arrivedID?: number) {
    const {newestID, arrivedIDs, messages} = this.kept;
    if (!arrivedID) this.returned.add(getContent(message));
    this.keep({
      newestID,
      arrivedIDs: arrivedID ? [...arrivedIDs, arrivedID] : arrivedIDs,
      messages: messages.filter(each => each !== message),
    });
  }

  /** Whether the server has it. `load` gives the member's messages there, or nothing without an answer. */
  async look<M extends ChatMessage>(message: Unsent, load: () => Promise<readonly M[] | undefined>) {
    const {number} = session;
    const own = await Promise.race([load(), delay(LONGEST_LOOK, 'FIND_ARRIVED_MESSAGE').then(() => undefined)]);
    if (!own || session.number !== number) return {isAnswered: false};
    return {isAnswered: true, arrived: this.findArrived(message, own)};
  }

  /** The server has it already, though the answer to its sending is still to come. Until then it shows as being sent. */
  isOnItsWay(own: ChatMessage) {
    return this.kept.messages.some(each => !this.left.includes(each) && this.isSame(each, own));
  }

  /** An own message like it that was not there before, and that isn't another one's. From now on it is this one's. */
  private findArrived<M extends ChatMessage>(message: Unsent, own: readonly M[]) {
    const arrived = own.find(each => this.isSame(message, each));
    if (arrived) this.keep({...this.kept, arrivedIDs: [...this.kept.arrivedIDs, arrived.messageID]});
    return arrived;
  }

  private isSame({type, message, createdOn}: Unsent, own: ChatMessage) {
    const {newestID, arrivedIDs} = this.kept;
    const isAttachment = type === 'picture' || type === 'voice';
    // Where none was held, older ones may have been loaded since.
    const isNew = newestID > 0 ? own.messageID > newestID : own.createdOn > createdOn - SHORTLY;
    return (
      isOnServer(own) && isNew && !arrivedIDs.includes(own.messageID) && own.type === type && (isAttachment || own.message === message)
    );
  }

  /** With the server's messages at hand: what an earlier run left has arrived, or the member has it again. */
  giveBack(own: readonly ChatMessage[], draft: MessageDraft, sendAgain: (message: Unsent) => void) {
    const lost = this.left.filter(message => {
      const arrived = this.findArrived(message, own);
      this.remove(message, arrived?.messageID);
      return !arrived;
    });
    this.left = [];
    for (const message of lost) if (message.type === 'text') draft.putBack(message);
    const others = lost.filter(canBeSentAgain);
    if (others.length > 0) offerToTryAgain(() => others.forEach(sendAgain), 'POP_UP_MESSAGE_NOT_SENT');
  }

  private keep(kept: Kept) {
    this.kept = kept;
    MMKVStorageAdapter.cacheCallSetUnsentMessages(this.chat, kept.messages.length > 0 ? kept : undefined);
  }
}

export const getUnsentMessages = memberStoreByKey((chat: string | number) => new UnsentMessages(chat));
