import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import {conversationTextInputHeight} from '../../config/constants';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getMessageListStore} from './MessageListStore';

/** Whenever the conversation comes into view. Others are told which one is open before anything waits. */
export const mountConversation = async (peerID: number, conversationID: number, peerUUID: string) => {
  getKeyBoardStore().hideKeyboard();
  getGlobalStore().setConversationParameters(peerID, conversationID, peerUUID);
  const peer = getPeerStore(peerID);
  peer.setUUID(peerUUID);
  void peer.getPeerIfDoesntExist(false);
  const list = getMessageListStore(peerID);
  const isAnswered = await list.mountComponent();
  // An empty page would look as if there were no messages.
  if (!isAnswered && list.messageCount === 0 && list.isInSight()) openErrorPopUp();
};

/** Another conversation may have come into view already. */
export const unMountConversation = (peerID: number, peerUUID: string) => {
  const app = getGlobalStore();
  if (app.conversationPeerID === peerID) app.setConversationParameters(0, 0, '');
  const {draft} = getMessageListStore(peerID);
  draft.killIsTyping();
  // An empty field says nothing of its height when it comes back into view: the bar would jump.
  if (draft.typedMessage) getConversationContainerStore(peerUUID).setTextInputConversationHeight(conversationTextInputHeight);
  draft.clear();
  getKeyBoardStore().closeCustomKeyboard(peerUUID);
  VoiceAudioHelper.stopAllRecordings();
};
