import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {DateTextByLanguage} from '../../i18n/time/dateTexts';
import type {ColorName} from '../../ui/theme/colors';
import type {ImageMessagesStore} from '../pictures/ImageMessagesStore';
import type {VoiceNoteModel} from '../voice/VoiceNoteModel';

/** What the kit reads of a message, whichever conversation it belongs to. */
export type ChatMessage = Readonly<{
  messageID: number;
  /** Its id while it was being sent from here; 0 for all others. */
  echoID: number;
  type: string;
  /** The text, a sticker's code, or JSON that names an attachment. */
  message: string;
  status: string;
  isSeen: number;
  isDownloaded: number;
  /** Seconds. */
  voiceDuration: number;
  createdOn: number;
  createdOnText: DateTextByLanguage;
}>;

export type MessageSide = 'received' | 'sent';

export type FindMessage = () => ChatMessage | undefined;

export type TextSize = {width?: number; maxWidth?: number};

/** Widths in `childX`. */
type BubbleSizes = {
  long: TextSize;
  short: TextSize;
  /** Pictures and voice notes. */
  media: number;
  player: number;
  /** A voice note's progress at its end. */
  line: number;
  /** What stands in the line's place until the voice note is on the device. */
  undownloaded: number;
};

/** How one kind of conversation looks. One constant for each kind. */
export type ChatLook<M extends ChatMessage = ChatMessage> = {
  sizes: Record<MessageSide, BubbleSizes>;
  /** `timeLeft`: where the time stands until the picture is on the device. */
  picture: {prompt: number; timeLeft: number; spinner: ColorName};
  track: ColorName;
  getSide: (message: M) => MessageSide;
  /** Of received messages; sent ones look the same everywhere. */
  getColors: (message: M) => BubbleColors;
  getVoiceNote: (message: M) => VoiceNoteModel;
  getPicture: (message: M) => ImageMessagesStore;
  openPicture: (message: M, address: string) => void;
  /** Stands beside received messages. */
  Sender?: ComponentType<{message: M; isShown: boolean}>;
};

export type BubbleColors = {fill: ColorName; text: ColorName; time: ColorName};

/** For the parts that every kind of conversation draws the same way. `place`: where the bubble stands in its row. */
export type BubbleProps = {look: ChatLook; message: ChatMessage; side: MessageSide; place?: StyleProp<ViewStyle>};
