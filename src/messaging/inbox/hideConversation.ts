import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {openErrorPopUp} from '../../shell/popups/notices';

/** Gone at the server already. */
const NOTHING_LEFT = ['NO_MORE_CONVERSATIONS_TO_DELETE', 'NO_CONVERSATION_EXISTS'];

/** Hides a conversation at the server. False when it stays there, of which the member is told. */
export const hideConversation = async (conversationID: number) => {
  const reply = await PrivateAPIAdapter.deleteConversations([conversationID]);
  if (reply?.status === 'OK' || NOTHING_LEFT.includes(reply?.errorCode ?? '')) return true;
  openErrorPopUp(reply?.errorCode);
  return false;
};
