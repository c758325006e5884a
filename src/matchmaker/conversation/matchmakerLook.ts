import type {ChatLook} from '../../chat/message/ChatMessage';
import {halvirasReceivedVoiceLineWidth, halvirasSentVoiceLineWidth} from '../../config/constants';
import {getModalStore} from '../../shell/popups/ModalStore';
import type {MatchmakerMessage} from './MatchmakerMessage';
import {MatchmakerMessageAvatar} from './MatchmakerMessageAvatar';
import {getHalvirasImageMessagesStore, getHalvirasVoiceNoteStore} from './messageModels';

/** A matchmaker's words are green everywhere, all else only where she isn't the only one who answers. */
const isGreen = ({isHalviraMessage, halvirasType, type}: MatchmakerMessage) =>
  isHalviraMessage && (type === 'text' || halvirasType === '102');

export const matchmakerLook: ChatLook<MatchmakerMessage> = {
  sizes: {
    received: {
      long: {width: 82},
      short: {maxWidth: 92},
      media: 82,
      player: 56.6,
      line: halvirasReceivedVoiceLineWidth,
      undownloaded: 37,
    },
    sent: {
      long: {width: 92},
      short: {maxWidth: 90},
      media: 92,
      player: 63.2,
      line: halvirasSentVoiceLineWidth,
      undownloaded: 42,
    },
  },
  picture: {prompt: 82, timeLeft: 3, spinner: 'PURPLE'},
  track: 'GRAY_STROKE',
  getSide: ({isSentMessage}) => (isSentMessage ? 'sent' : 'received'),
  getColors: message =>
    isGreen(message)
      ? {fill: 'GREEN', text: 'WHITE', time: message.type === 'sticker' ? 'NAVY' : 'WHITE'}
      : {fill: 'LIGHT_PURPLE', text: 'NAVY', time: 'NAVY'},
  getVoiceNote: getHalvirasVoiceNoteStore,
  getPicture: getHalvirasImageMessagesStore,
  openPicture: (_message, image) =>
    getModalStore().openPopUp({
      modalType: 'IMAGE_MODAL',
      isClosable: true,
      IMAGE_MODAL_OPTIONS: {image, createdOnRendered: ''},
    }),
  Sender: MatchmakerMessageAvatar,
};
