import {ImageMessagesStore} from '../../chat/pictures/ImageMessagesStore';
import {VoiceNoteModel} from '../../chat/voice/VoiceNoteModel';
import {memberStoreByKey} from '../../core/memberStores';
import {getHalvirasConversationContainerKey, toPlace} from './kinds';
import type {MatchmakerMessage} from './MatchmakerMessage';

/** Also while it changes its own id for the server's. */
const getName = (message: MatchmakerMessage) =>
  `${getHalvirasConversationContainerKey(toPlace(message))}_${message.echoID || message.messageID}`;

export const getHalvirasVoiceNoteStore = memberStoreByKey((message: MatchmakerMessage) => new VoiceNoteModel(() => message), getName);
export const getHalvirasImageMessagesStore = memberStoreByKey(
  (message: MatchmakerMessage) => new ImageMessagesStore(() => message),
  getName,
);
