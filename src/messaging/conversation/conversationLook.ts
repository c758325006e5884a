import type {ChatLook} from '../../chat/message/ChatMessage';
import {ImageMessagesStore} from '../../chat/pictures/ImageMessagesStore';
import {VoiceNoteModel} from '../../chat/voice/VoiceNoteModel';
import {memberStore} from '../../core/memberStores';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getModalStore} from '../../shell/popups/ModalModel';
import type {MessageRecord} from './MessageRecord';

/** One model for each message, also when the message gets its id from the server. */
const keepModels = <Model>(create: (message: MessageRecord) => Model) => {
  const getModels = memberStore(() => new Map<string, Model>());
  return (message: MessageRecord) => {
    const {senderID, recipientID, echoID, messageID} = message;
    const key = `${senderID}_${recipientID}_${echoID || messageID}`;
    const model = getModels().get(key) ?? create(message);
    getModels().set(key, model);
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

export const conversationLook: ChatLook<MessageRecord> = {
  sizes: {received: sizes, sent: sizes},
  picture: {prompt: 85, timeLeft: 10, spinner: 'PINK'},
  track: 'GRAY_TEXT',
  getSide: ({isSentMessage}) => (isSentMessage ? 'sent' : 'received'),
  getColors: ({type}) => ({fill: type === 'picture' ? 'TRANSPARENT' : 'LIGHT_PURPLE', text: 'NAVY', time: 'NAVY'}),
  getVoiceNote: keepModels(message => new VoiceNoteModel(() => message)),
  getPicture: keepModels(message => new ImageMessagesStore(() => message)),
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
