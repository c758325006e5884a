import {makeAutoObservable} from 'mobx';
import {MOST_CHARACTERS} from './ChatInputProps';
import {TypingPulse} from './TypingPulse';

const join = (...texts: string[]) => texts.filter(Boolean).join(' ');

type Unsent = {message: string; createdOn: number};

/** What the member is writing in one chat. The other side may be told that something is being written. */
export class MessageDraft {
  typedMessage = '';
  private unsent: readonly Unsent[] = [];
  private waiting: string[] = [];
  private readonly typing: TypingPulse;

  constructor(writeTyping: (isTyping: boolean) => void) {
    this.typing = new TypingPulse(writeTyping);
    makeAutoObservable<MessageDraft, 'unsent' | 'waiting' | 'typing'>(
      this,
      {unsent: false, waiting: false, typing: false},
      {autoBind: true},
    );
  }

  setTypedMessage(text: string) {
    this.typedMessage = text.replace(/[^\S\r\n\t]/g, ' ');
    if (!this.isUnsentThere()) this.unsent = [];
  }

  /** The text has been sent or given up. */
  clear() {
    this.setTypedMessage(this.waiting.shift() ?? '');
  }

  /**
   * A text that didn't go out stands before what was typed since, and after earlier ones that didn't. The field holds only
   * so much, and phones cut the rest: what has no room comes when the field is empty again.
   */
  putBack({message, createdOn}: Unsent) {
    const isLast = this.unsent.every(each => each.createdOn < createdOn);
    const earlier = isLast && this.isUnsentThere() ? this.unsent : [];
    const text = join(...earlier.map(each => each.message));
    const typed = this.typedMessage.slice(text.length).trimStart();
    const hasRoom = join(text, message, typed).length <= MOST_CHARACTERS;
    const [shown = '', ...later] = (hasRoom ? [join(text, message, typed)] : [text, message, typed]).filter(Boolean);
    this.unsent = hasRoom ? [...earlier, {message, createdOn}] : earlier.length > 0 ? earlier : [{message, createdOn}];
    this.waiting.push(...later);
    this.setTypedMessage(shown);
  }

  /** It went out after all, and needn't go again. What the member has changed since is another text. */
  takeOut({createdOn}: Unsent) {
    if (!this.isUnsentThere() || this.unsent.every(each => each.createdOn !== createdOn)) return;
    const typed = this.typedMessage.slice(this.readUnsent().length).trimStart();
    this.unsent = this.unsent.filter(each => each.createdOn !== createdOn);
    this.setTypedMessage(join(this.readUnsent(), typed));
  }

  private readUnsent() {
    return join(...this.unsent.map(({message}) => message));
  }

  /** The member may have changed it since, or have begun a word like it. */
  private isUnsentThere() {
    return `${this.typedMessage} `.startsWith(`${this.readUnsent()} `);
  }

  /** The member is led away from the conversation, which empties the field. */
  keepUntilReturn(text: string) {
    this.waiting.push(text);
  }

  setIsUserTyping() {
    if (this.typedMessage !== '') this.typing.start();
  }

  killIsTyping() {
    this.typing.stop();
  }
}
