import {useEffect} from 'react';
import {Vt7ChatTextInput} from '../../chat/input/Vt7ChatTextInput';
import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getMessageListStore} from './MessageList';

type Peer = {userID: number; userUUID: string};
type Texts = [title: TextKey, subtitle: TextKey];

const ConversationBanner = withLiteObserverAndTheme<{icon: IconName; texts?: Texts}>(function ConversationBanner({theme, icon, texts}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      shadow="HIGH"
      style={{
        position: 'absolute',
        bottom: 0,
        width: 108 * unitX,
        height: 28 * unitY,
        justifyContent: 'center',
        gap: 4.4 * unitX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      {texts && (
        <FlexBox fDirection="column" fAlign="flex-end" style={{width: 76 * childX, justifyContent: 'center', gap: 1.1 * childY}}>
          <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" numberOfLines={1} color={newHvColors.NAVY}>
            {AppTranslations.get(texts[0])}
          </ThemedText>
          <ThemedText fontSize={4.4} fontFamily="REGULAR" textAlign="right" numberOfLines={2} color={newHvColors.NAVY}>
            {AppTranslations.get(texts[1])}
          </ThemedText>
        </FlexBox>
      )}
      <Icon name={icon} size={13 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

const BlockedChannelBanner = withLiteObserver<Peer>(function BlockedChannelBanner({userID, userUUID}) {
  // What was open belonged to the input. A recording ends with its panel.
  useEffect(() => getKeyBoardStore().closeCustomKeyboard(userUUID), [userUUID]);
  const isOwnBlock = getPeerStore(userID).getIsPeerBlocked;
  return (
    <ConversationBanner
      icon="BLOCKED"
      texts={isOwnBlock ? ['USER_BLOCKED_PEER', 'UNBLOCK_TO_TEXT'] : ['PEER_BLOCKED_USER', 'MESSAGES_NOT_ALLOWED']}
    />
  );
});

const statusTexts: Record<string, Texts> = {
  deactivated: ['USER_IS_DEACTIVATED_BANNER', 'USER_IS_DEACTIVATED_BANNER_SUBTITLE'],
  banned: ['USER_IS_BAN_BANNER', 'USER_IS_BAN_BANNER_SUBTITLE'],
  temporary_banned: ['USER_IS_TEMPBAN_BANNER', 'USER_IS_TEMPBAN_BANNER_SUBTITLE'],
  under_investigation: ['PEER_IS_UNDER_INVESTIGATION', 'PEER_IS_UNDER_INVESTIGATION_SUBTITLE'],
  hidden: ['PEER_IS_HIDDEN', 'PEER_IS_HIDDEN_SUBTITLE'],
};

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
  const {getIsChannelBlocked, isPeerActive, peerStatus} = getPeerStore(peer.userID);
  if (getIsChannelBlocked) return <BlockedChannelBanner {...peer} />;
  if (!isPeerActive) return <ConversationBanner icon="WARNING_TRIANGLE" texts={statusTexts[peerStatus]} />;
  return <ConversationChatInput {...peer} />;
});
