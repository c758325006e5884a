import {makeAutoObservable} from 'mobx';
import {MOST_CHARACTERS} from './ChatInputProps';
import {TypingPulse} from './TypingPulse';

type Text = {message: string; createdOn: number};

/** In place of a time: what is being typed is later than all that has gone out. */
const NOT_SENT = Number.MAX_SAFE_INTEGER;

/** Milliseconds in which a phone may still tell of a key that was pressed before the field showed what came back. */
const LATE_KEY = 500;

const join = (texts: readonly Text[]) => texts.map(({message}) => message).join(' ');

/** What the member is writing in one chat. The other side may be told that something is being written. */
export class MessageDraft {
  typedMessage = '';
  /** What the field holds: texts that didn't go out, then what was typed since. */
  private texts: readonly Text[] = [];
  private waiting: readonly Text[] = [];
  /** Came back while something was being typed. No key has been told of since. */
  private returned: readonly Text[] = [];
  private returnedOn = 0;
  private readonly typing: TypingPulse;

  constructor(writeTyping: (isTyping: boolean) => void) {
    this.typing = new TypingPulse(writeTyping);
    makeAutoObservable<MessageDraft, 'texts' | 'waiting' | 'returned' | 'returnedOn' | 'typing'>(
      this,
      {texts: false, waiting: false, returned: false, returnedOn: false, typing: false},
      {autoBind: true},
    );
  }

  setTypedMessage(text: string) {
    const message = text.replace(/[^\S\r\n\t]/g, ' ');
    if (message === this.typedMessage) return;
    const mayBeLate = Date.now() - this.returnedOn < LATE_KEY;
    const pushedOut = this.returned.filter(each => mayBeLate && this.texts.includes(each) && !message.includes(each.message));
    this.returned = [];
    const unsent = this.texts.filter(each => each.createdOn !== NOT_SENT && !pushedOut.includes(each));
    const start = `${join(unsent)} `;
    // Whoever goes on writing at a text that came back makes it another one, unless more had been typed when it came.
    const isApart = unsent.length < this.texts.length && `${message} `.startsWith(start);
    const typed = (isApart ? message.slice(start.length) : message).trimStart();
    this.texts = [...(isApart ? unsent : []), ...(typed ? [{message: typed, createdOn: NOT_SENT}] : [])];
    this.typedMessage = message;
    for (const each of pushedOut) this.putBack(each);
  }

  /** The text has been sent or given up. */
  clear() {
    this.show(this.waiting.slice(0, 1));
    this.waiting = this.waiting.slice(1);
  }

  /**
   * A text that didn't go out stands before what was typed since, and after earlier ones that didn't. The field holds only
   * so much, and phones cut the rest: what has no room comes when the field is empty again.
   */
  putBack(text: Text) {
    const texts = [...this.texts, text].sort((one, other) => one.createdOn - other.createdOn);
    let count = texts.length;
    while (count > 1 && join(texts.slice(0, count)).length > MOST_CHARACTERS) count--;
    this.show(texts.slice(0, count));
    this.waiting = [...this.waiting, ...texts.slice(count)];
    // Where nothing was being typed, the next key may well be meant for this text.
    if (this.texts.at(-1)?.createdOn !== NOT_SENT) return;
    this.returned = [...this.returned, text];
    this.returnedOn = Date.now();
  }

  /** It went out after all, and needn't go again. */
  takeOut({createdOn}: Pick<Text, 'createdOn'>) {
    const isOther = (text: Text) => text.createdOn !== createdOn;
    this.waiting = this.waiting.filter(isOther);
    if (this.texts.every(isOther)) return;
    this.show(this.texts.filter(isOther));
    if (this.typedMessage === '') this.clear();
  }

  /** The member is led away from the conversation, which empties the field. */
  keepUntilReturn(text: string) {
    this.waiting = [...this.waiting, {message: text, createdOn: NOT_SENT}];
  }

  setIsUserTyping() {
    if (this.typedMessage !== '') this.typing.start();
  }

  killIsTyping() {
    this.typing.stop();
  }

  private show(texts: readonly Text[]) {
    this.texts = texts;
    this.typedMessage = join(texts);
  }
}
