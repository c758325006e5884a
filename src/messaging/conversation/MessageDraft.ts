import {makeAutoObservable} from 'mobx';
import {MOST_CHARACTERS} from '../../chat/input/ChatInputProps';
import {TypingPulse} from '../../chat/input/TypingPulse';
import {getTypingStore} from '../../core/realtime/TypingStore';
import {session} from '../../core/session';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import type {MessageRecord} from './MessageRecord';

const join = (...texts: string[]) => texts.filter(Boolean).join(' ');

/** What the member is writing to one peer, who sees that something is being written. */
export class MessageDraft {
  typedMessage = '';
  private unsent = {text: '', sentOn: 0};
  private waiting: string[] = [];
  private readonly typing = new TypingPulse(isTyping => this.writeTyping(isTyping));

  constructor(private readonly peerID: number) {
    makeAutoObservable<MessageDraft, 'peerID' | 'unsent' | 'waiting' | 'typing'>(
      this,
      {peerID: false, unsent: false, waiting: false, typing: false},
      {autoBind: true},
    );
  }

  setTypedMessage(text: string) {
    this.typedMessage = text.replace(/[^\S\r\n\t]/g, ' ');
  }

  /** The text has been sent or given up. */
  clear() {
    this.setTypedMessage(this.waiting.shift() ?? '');
  }

  /**
   * A text that didn't go out stands before what was typed since, and after earlier ones that didn't. The field holds only
   * so much, and phones cut the rest: what has no room comes when the field is empty again.
   */
  putBack({message, createdOn}: MessageRecord) {
    const {text, sentOn} = this.unsent;
    const earlier = createdOn > sentOn && this.typedMessage.startsWith(text) ? text : '';
    const typed = this.typedMessage.slice(earlier.length).trimStart();
    const hasRoom = join(earlier, message, typed).length <= MOST_CHARACTERS;
    const [shown = '', ...later] = (hasRoom ? [join(earlier, message, typed)] : [earlier, message, typed]).filter(Boolean);
    this.unsent = {text: hasRoom ? join(earlier, message) : shown, sentOn: createdOn};
    this.waiting.push(...later);
    this.setTypedMessage(shown);
  }

  /** The member is led away from the conversation, which empties the field. */
  keepUntilReturn(text: string) {
    this.waiting.push(text);
  }

  setIsUserTyping() {
    if (this.typedMessage !== '' && !getPeerStore(this.peerID).getIsChannelBlocked) this.typing.start();
  }

  killIsTyping() {
    this.typing.stop();
  }

  private writeTyping(isTyping: boolean) {
    const {peerID} = this;
    const peerUUID = getPeerStore(peerID).peerProfile.basic_info.uuid;
    getTypingStore({userID: session.userID, userUUID: session.uuid, peerID, peerUUID}).setUserTyping(isTyping);
  }
}
