import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getHalvobeMessageExtraData, LIKE_MESSAGE_SUBTYPE} from '../../messaging/conversation/messageBodies';

const words: Record<string, TextKey> = {voice: 'VOICE_NOTE_MESSAGE', picture: 'IMAGE_MESSAGE', sticker: 'STICKER'};

/** What a banner says of a message. A greeting already names its sender. */
export const getParsedResponseMessage = ({type, message, username}: {type: string; message: string; username: string}) => {
  if (type === 'halvobe_message') {
    const {subType, text} = getHalvobeMessageExtraData(message);
    return subType === LIKE_MESSAGE_SUBTYPE ? text : AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_1');
  }
  const word = Object.hasOwn(words, type) ? words[type] : undefined;
  const text = word ? AppTranslations.get(word) : message;
  // The matchmaker service itself has no name.
  return username ? `${username} : ${text}` : text;
};
