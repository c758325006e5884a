import {makeAutoObservable} from 'mobx';
import {MOST_CHARACTERS} from './ChatInputProps';
import {TypingPulse} from './TypingPulse';

const join = (...texts: string[]) => texts.filter(Boolean).join(' ');

/** What the member is writing in one chat. The other side may be told that something is being written. */
export class MessageDraft {
  typedMessage = '';
  private unsent = {text: '', sentOn: 0};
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
  }

  /** The text has been sent or given up. */
  clear() {
    this.setTypedMessage(this.waiting.shift() ?? '');
  }

  /**
   * A text that didn't go out stands before what was typed since, and after earlier ones that didn't. The field holds only
   * so much, and phones cut the rest: what has no room comes when the field is empty again.
   */
  putBack({message, createdOn}: {message: string; createdOn: number}) {
    const {text, sentOn} = this.unsent;
    // The member may have changed it since, or have begun a word like it.
    const isThere = `${this.typedMessage} `.startsWith(`${text} `);
    const earlier = createdOn > sentOn && isThere ? text : '';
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
    if (this.typedMessage !== '') this.typing.start();
  }

  killIsTyping() {
    this.typing.stop();
  }
}
