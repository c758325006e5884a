import {AppTranslations} from '../../i18n/AppTranslations';
import type {MessageRecord} from '../conversation/MessageRecord';
import {getHalvobeMessageExtraData, LIKE_MESSAGE_SUBTYPE} from '../conversation/messageBodies';

/** What an inbox says of a message; nothing for one that only a newer version can show. */
export const getPreviewText = ({type, message}: Pick<MessageRecord, 'type' | 'message'>): string | undefined => {
  if (type === 'text') return message;
  if (type === 'halvobe_message') {
    const {subType, text} = getHalvobeMessageExtraData(message);
    return subType === LIKE_MESSAGE_SUBTYPE ? text : undefined;
  }
  if (type === 'voice') return AppTranslations.get('VOICE_NOTE_MESSAGE');
  return AppTranslations.get(type === 'picture' ? 'IMAGE_MESSAGE' : 'STICKER');
};
