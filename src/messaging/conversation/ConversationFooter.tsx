import {Vt7ChatTextInput} from '../../chat/input/Vt7ChatTextInput';
import {CommonHelpers} from '../../core/CommonHelpers';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {withLiteObserver} from '../../ui/theme/observers';
import {BlockedFooter} from '../blocks/BlockedFooter';
import {getMessageListStore} from './MessageListStore';

type Peer = {userID: number; userUUID: string};

const ConversationChatInput = withLiteObserver<Peer>(function ConversationChatInput({userID, userUUID}) {
  const {draft, sendMessageToServer} = getMessageListStore(userID);
  const sendText = () => {
    const messageText = CommonHelpers.getTextWithoutExtraSpaces(draft.typedMessage);
    draft.clear();
    void sendMessageToServer({messageType: 'text', messageText});
  };
  return (
    <Vt7ChatTextInput
      conversationContainerKey={userUUID}
      typedMessageObservable={draft}
      onChangeText={text => {
        draft.setTypedMessage(text);
        draft.setIsUserTyping();
      }}
      onMessageSendPress={sendText}
      onStickerPressed={messageText => void sendMessageToServer({messageType: 'sticker', messageText})}
      onVoicePressed={(messageText, voiceDuration) => void sendMessageToServer({messageType: 'voice', messageText, voiceDuration})}
      onPictureSendPress={(messageText = '') => void sendMessageToServer({messageType: 'picture', messageText})}
    />
  );
});

/** The input, or why the member can't write. */
export const ConversationFooter = withLiteObserver<Peer>(function ConversationFooter(peer) {
  const {getIsChannelBlocked, isPeerActive} = getPeerStore(peer.userID);
  return getIsChannelBlocked || !isPeerActive ? <BlockedFooter {...peer} /> : <ConversationChatInput {...peer} />;
});
