import type {ChatLook} from '../../chat/message/ChatMessage';
import {ImageMessagesStore} from '../../chat/pictures/ImageMessagesStore';
import {VoiceNoteModel} from '../../chat/voice/VoiceNoteModel';
import {voiceLineWidth} from '../../config/constants';
import {memberStoreByKey} from '../../core/memberStores';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import type {MessageRecord} from './MessageRecord';

/** Also while it changes its own id for the server's. */
const getName = ({senderID, recipientID, echoID, messageID}: MessageRecord) => `${senderID}_${recipientID}_${echoID || messageID}`;

const sizes = {
  long: {maxWidth: 90},
  short: {maxWidth: 90},
  media: 90,
  player: 66.3,
  line: voiceLineWidth,
  undownloaded: 41.5,
};

export const conversationLook: ChatLook<MessageRecord> = {
  sizes: {received: sizes, sent: sizes},
  picture: {prompt: 85, timeLeft: 10, spinner: 'PINK'},
  track: 'GRAY_TEXT',
  getSide: ({isSentMessage}) => (isSentMessage ? 'sent' : 'received'),
  getColors: ({type}) => ({fill: type === 'picture' ? 'TRANSPARENT' : 'LIGHT_PURPLE', text: 'NAVY', time: 'NAVY'}),
  getVoiceNote: memberStoreByKey(message => new VoiceNoteModel(() => message), getName),
  getPicture: memberStoreByKey(message => new ImageMessagesStore(() => message), getName),
  openPicture: (message, image) => {
    getModalStore().openPopUp({
      modalType: 'IMAGE_MODAL',
      isClosable: true,
      IMAGE_MODAL_OPTIONS: {
        image,
        createdOnRendered: TimeHelpers.getMessageDateAccordingToLanguage(message.createdOnText) ?? '',
        getSenderName: () =>
          message.isSentMessage ? getPersonalStore().myProfile.basic_info.username : getPeerStore(message.senderID).peerUsername,
      },
    });
  },
};
