import {makeAutoObservable, observableShallow} from 'mobx';
import type {ChatLook, ChatMessage} from '../../chat/message/ChatMessage';
import {ImageMessagesStore} from '../../chat/pictures/ImageMessagesStore';
import {VoiceNoteModel} from '../../chat/voice/VoiceNoteModel';
import {renderDateTexts} from '../../i18n/time/dateTexts';

type Message = ChatMessage & {isSent: boolean};

const MINUTE = 60_000;
const START = new Date(2026, 2, 14, 21, 40).getTime();
const long = 'I come from a large family, and we all live in the same street. My father reads a lot and my mother cooks for everyone. ';

const attachment = (name: string) => JSON.stringify({attachment: name});

/** Oldest first: [is it sent, type, message, more]. */
const lines: [boolean, string, string, Partial<Message>?][] = [
  [false, 'text', long.repeat(17).slice(0, 2000)],
  [false, 'text', 'Salam'],
  [true, 'text', 'و'],
  [false, 'text', 'السلام عليكم ورحمة الله وبركاته، أنا من الرياض وأعمل في التعليم منذ 10 سنوات'],
  [true, 'text', 'Wa alaykum assalam! I teach too, in Jeddah, since 2019.\nAnd you?'],
  [false, 'sticker', 'jfgrre'],
  [true, 'sticker', 'hnvawx', {isSeen: 1}],
  [false, 'picture', attachment('kit-missing.png')],
  [false, 'picture', attachment('kit-picture.webp'), {isDownloaded: 1}],
  [true, 'picture', attachment('kit-picture.webp'), {isDownloaded: 1, isSeen: 1}],
  [false, 'voice', attachment('kit-missing.aac'), {voiceDuration: 75}],
  [false, 'voice', attachment('kit-sound.wav'), {voiceDuration: 6, isDownloaded: 1, isSeen: 1}],
  [true, 'voice', attachment('kit-sound.wav'), {voiceDuration: 6, isDownloaded: 1}],
  [true, 'text', 'This one did not go out', {status: 'error'}],
  [true, 'text', 'On its way', {status: 'loading'}],
  [false, 'text', 'A'],
];

class MadeUpChat {
  typedMessage = '';
  messages: Message[] = lines
    .map(([isSent, type, message, more], index) => this.create(index, START + index * MINUTE, {isSent, type, message, ...more}))
    .reverse();

  constructor() {
    makeAutoObservable(this, {messages: observableShallow}, {autoBind: true});
  }

  setTypedMessage(text: string) {
    this.typedMessage = text;
  }

  sendText() {
    this.add({type: 'text', message: this.typedMessage});
    this.typedMessage = '';
  }

  sendSticker(code: string) {
    this.add({type: 'sticker', message: code});
  }

  sendVoice(fileName: string, voiceDuration: number) {
    this.add({type: 'voice', message: attachment(fileName), voiceDuration});
  }

  sendPicture(path?: string) {
    if (path) this.add({type: 'picture', message: attachment(path)});
  }

  private add(more: Partial<Message>) {
    const now = Date.now();
    this.messages.unshift(this.create(now, now, {isSent: true, ...more}));
  }

  private create(messageID: number, createdOn: number, more: Partial<Message>): Message {
    const createdOnText = renderDateTexts(createdOn, 'MINUTE_HOURS_CUSTOM');
    const plain = {isSent: false, echoID: 0, type: 'text', message: '', status: 'success', isSeen: 0, isDownloaded: 0, voiceDuration: 0};
    return {...plain, messageID, createdOn, createdOnText, ...more};
  }
}

export const madeUpChat = new MadeUpChat();

const remember = <Model>(create: (message: Message) => Model) => {
  const models = new Map<number, Model>();
  return (message: Message) => {
    const model = models.get(message.messageID) ?? create(message);
    models.set(message.messageID, model);
    return model;
  };
};

const sizes = {
  long: {maxWidth: 90},
  short: {maxWidth: 90},
  media: 90,
  player: 66.3,
  line: 45,
  undownloaded: 41.5,
};

export const twoSidedLook: ChatLook<Message> = {
  sizes: {received: sizes, sent: sizes},
  picture: {prompt: 85, timeLeft: 10, spinner: 'PINK'},
  track: 'GRAY_TEXT',
  getSide: ({isSent}) => (isSent ? 'sent' : 'received'),
  getColors: ({type}) => ({fill: type === 'picture' ? 'TRANSPARENT' : 'LIGHT_PURPLE', text: 'NAVY', time: 'NAVY'}),
  getVoiceNote: remember(message => new VoiceNoteModel(() => message)),
  getPicture: remember(message => new ImageMessagesStore(() => message)),
  openPicture: () => {},
};

/** With a matchmaker, whose messages are green. */
export const matchmakerLook: ChatLook<Message> = {
  ...twoSidedLook,
  sizes: {
    received: {
      long: {width: 82},
      short: {maxWidth: 92},
      media: 82,
      player: 56.6,
      line: 36,
      undownloaded: 37,
    },
    sent: {
      long: {width: 92},
      short: {maxWidth: 90},
      media: 92,
      player: 63.2,
      line: 45.2,
      undownloaded: 42,
    },
  },
  picture: {prompt: 82, timeLeft: 3, spinner: 'PURPLE'},
  track: 'GRAY_STROKE',
  getColors: ({type}) => ({fill: 'GREEN', text: 'WHITE', time: type === 'sticker' ? 'NAVY' : 'WHITE'}),
};
