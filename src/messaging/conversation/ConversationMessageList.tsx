import type {ReactElement} from 'react';
import {View} from 'react-native';
import {ChatDateChip} from '../../chat/list/ChatDateChip';
import {ChatMessageList} from '../../chat/list/ChatMessageList';
import {TypingIndicatorRow} from '../../chat/list/TypingIndicatorRow';
import {MessageSideSwitch} from '../../chat/message/MessageSideSwitch';
import {getPeer} from '../../core/realtime/TypingStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Button} from '../../ui/buttons/Button';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {conversationLook} from './conversationLook';
import {GreetingBubble} from './GreetingBubble';
import {getMessageListStore} from './MessageListStore';
import type {MessageRecord} from './MessageRecord';

type Peer = {userID: number; userUUID: string};

const renderRow = (message: MessageRecord): ReactElement => {
  if (message.type === 'dateRow') return <ChatDateChip date={message.createdOn} />;
  if (message.type === 'halvobe_message') return <GreetingBubble message={message} />;
  return <MessageSideSwitch look={conversationLook} message={message} />;
};

/** Advice, or why the peer has to answer first. */
const ConversationNoticeBanner = withLiteObserverAndTheme<{userID: number}>(function ConversationNoticeBanner({theme, userID}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const {messageExceed} = getMessageListStore(userID);
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        alignSelf: 'center',
        width: 90 * unitX,
        minHeight: 14.4 * unitY,
        paddingHorizontal: 4.4 * unitX,
        justifyContent: 'center',
        gap: 2.2 * unitX,
        borderRadius: 10 * childX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <ThemedText fontSize={3.5} fontFamily="REGULAR" textAlign="center" numberOfLines={2} color={newHvColors.NAVY} style={{flexShrink: 1}}>
        {AppTranslations.get(messageExceed ? 'ONE_SIDED_MESSAGES_EXCEED' : 'KEEP_YOUR_ACCOUNT_PRIVATE')}
      </ThemedText>
      <Icon name="WARNING_TRIANGLE" size={7 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

const LoadOlderMessagesButton = withLiteObserver<{userID: number}>(function LoadOlderMessagesButton({userID}) {
  return (
    <View style={{alignSelf: 'center'}}>
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'REJECT'}}
        size="NEW_MEDIUM"
        isEnabled
        text={AppTranslations.get('LOAD_MORE_CONVERSATIONS')}
        onPress={getMessageListStore(userID).loadOlderMessages}
      />
    </View>
  );
});

/** Above the oldest message. */
const ConversationListTop = withLiteObserverAndTheme<{userID: number}>(function ConversationListTop({theme, userID}) {
  const {hasMoreMessages, currentDate} = getMessageListStore(userID);
  return (
    <View style={{paddingTop: 2.2 * theme.unitY}}>
      {hasMoreMessages ? <LoadOlderMessagesButton userID={userID} /> : <ConversationNoticeBanner userID={userID} />}
      {currentDate > 0 && <ChatDateChip date={currentDate} />}
    </View>
  );
});

const PeerTyping = withLiteObserver<Peer>(function PeerTyping({userID, userUUID}) {
  return <TypingIndicatorRow isTyping={getPeer(userUUID).isTyping.get() && !getPeerStore(userID).getIsChannelBlocked} />;
});

export const ConversationMessageList = withLiteObserver<Peer>(function ConversationMessageList({userID, userUUID}) {
  return (
    <ChatMessageList
      conversationContainerKey={userUUID}
      messages={getMessageListStore(userID).orderedEntries}
      renderRow={renderRow}
      newestEnd={<PeerTyping userID={userID} userUUID={userUUID} />}
      oldestEnd={<ConversationListTop userID={userID} />}
      standsAt="top"
      keyboardShouldPersistTaps="handled"
    />
  );
});
