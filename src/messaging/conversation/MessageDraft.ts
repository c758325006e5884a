import {makeAutoObservable} from 'mobx';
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
  private readonly typing = new TypingPulse(isTyping => this.writeTyping(isTyping));

  constructor(private readonly peerID: number) {
    makeAutoObservable<MessageDraft, 'peerID' | 'unsent' | 'typing'>(this, {peerID: false, unsent: false, typing: false}, {autoBind: true});
  }

  setTypedMessage(text: string) {
    this.typedMessage = text.replace(/[^\S\r\n\t]/g, ' ');
  }

  /** A text that didn't go out stands before what was typed since, and after earlier ones that didn't. */
  putBack({message, createdOn}: MessageRecord) {
    const {text, sentOn} = this.unsent;
    const earlier = createdOn > sentOn && this.typedMessage.startsWith(text) ? text : '';
    const typed = this.typedMessage.slice(earlier.length).trimStart();
    this.unsent = {text: join(earlier, message), sentOn: createdOn};
    this.setTypedMessage(join(earlier, message, typed));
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
