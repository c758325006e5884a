import {isDefinedString} from '../../core/checks';
import {session} from '../../core/session';
import {JSONParse} from '../../core/storage/SafeJSON';

/** The only kind of greeting that this version writes and draws. */
export const LIKE_MESSAGE_SUBTYPE = 'LIKE_PROFILE_MESSAGE';

/** What a picture or voice message says. Other devices read the same. */
export const buildAttachmentBody = (type: 'picture' | 'voice', attachment: string, duration: number) =>
  JSON.stringify({user_id: session.userID, attachment, type, extra_data: {duration, is_downloaded: 1, is_playing: 0, is_paused: 0}});

export const buildGreetingBody = (text: string) => JSON.stringify({subType: LIKE_MESSAGE_SUBTYPE, text});

/** A body that isn't JSON is a text of a kind that this version doesn't know. */
export const getHalvobeMessageExtraData = (body: string) => {
  const {text, subType} = JSONParse<{text?: unknown; subType?: unknown} | null>(body, {text: body, subType: ''}) ?? {};
  return {text: isDefinedString(text) ? text : '', subType: isDefinedString(subType) ? subType : ''};
};
