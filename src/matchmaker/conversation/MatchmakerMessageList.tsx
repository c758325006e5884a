import {View} from 'react-native';
import {ChatDateChip} from '../../chat/list/ChatDateChip';
import {ChatMessageList} from '../../chat/list/ChatMessageList';
import {TypingIndicatorRow} from '../../chat/list/TypingIndicatorRow';
import {MessageSideSwitch} from '../../chat/message/MessageSideSwitch';
import {getHalvirasTypingModel} from '../../core/realtime/TypingStoreHalviras';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {AutomatedMessageView} from '../automated/AutomatedMessageView';
import type {HalvirasConversation} from './MatchmakerConversation';
import type {MatchmakerMessage} from './MatchmakerMessage';
import {matchmakerLook} from './matchmakerLook';

type Props = {conversation: HalvirasConversation};

type RowProps = {message: MatchmakerMessage; withChatAvatar: boolean; isFirstOfDay: boolean};

const MatchmakerMessageRow = withLiteObserver<RowProps>(function MatchmakerMessageRow({message, withChatAvatar, isFirstOfDay}) {
  return (
    <View>
      {isFirstOfDay && <ChatDateChip date={message.createdOn} />}
      {message.type === 'automated' ? (
        <AutomatedMessageView message={message} />
      ) : (
        <MessageSideSwitch look={matchmakerLook} message={message} isSenderShown={withChatAvatar} />
      )}
    </View>
  );
});

const renderRow = (message: MatchmakerMessage, newer?: MatchmakerMessage, older?: MatchmakerMessage) => (
  <MatchmakerMessageRow
    message={message}
    // Of several by one of three, only the last shows whose they are.
    withChatAvatar={message.halvirasType !== '102' || newer?.senderUUID !== message.senderUUID}
    isFirstOfDay={!older || !TimeHelpers.checkSameDay(older.createdOn, message.createdOn)}
  />
);

const notes = {
  ONE_O_TWO_EMBEDDED: {fill: 'LIGHT_GRAY', color: 'NAVY', lines: 3, align: 'right'},
  LEFT_CONVERSATION: {fill: 'PINK', color: 'WHITE', lines: 1, align: 'center'},
} as const satisfies Partial<Record<TextKey, object>>;

/** Says something about the match, by name. */
const PeerNote = withLiteObserverAndTheme<{text: keyof typeof notes; peerID: number}>(function PeerNote({theme, text, peerID}) {
  const {unitX, childX, childY, newHvColors} = theme;
  const {fill, color, lines, align} = notes[text];
  return (
    <View
      style={{
        alignSelf: 'center',
        maxWidth: 92 * unitX,
        marginVertical: 4.4 * childY,
        paddingHorizontal: 4.4 * childX,
        paddingVertical: 2.2 * childY,
        borderRadius: 4.4 * childX,
        backgroundColor: newHvColors[fill],
      }}
    >
      <ThemedText fontSize={4.4} fontFamily="REGULAR" textAlign={align} numberOfLines={lines} color={newHvColors[color]}>
        {AppTranslations.getWithExtraData(text, getPeerStore(peerID).peerUsername)}
      </ThemedText>
    </View>
  );
});

/** Below the newest message of a conversation of three. */
const Halviras102BottomRow = withLiteObserver<Props>(function Halviras102BottomRow({conversation}) {
  const {foot, peerID, place} = conversation;
  if (foot === 'DELETE') return <PeerNote text="LEFT_CONVERSATION" peerID={peerID} />;
  return <TypingIndicatorRow isTyping={getHalvirasTypingModel(place.peerUUID).isTypingHalviras.get()} />;
});

export const MatchmakerMessageList = withLiteObserver<Props>(function MatchmakerMessageList({conversation}) {
  const {orderedMessages, containerKey, place, foot, history, peerID} = conversation;
  const isOfThree = place.halvirasType === '102';
  if (isOfThree && history.isLoaded && foot === 'INPUT' && orderedMessages.length === 0)
    return <PeerNote text="ONE_O_TWO_EMBEDDED" peerID={peerID} />;
  return (
    <ChatMessageList
      conversationContainerKey={containerKey}
      messages={orderedMessages}
      renderRow={renderRow}
      newestEnd={isOfThree ? <Halviras102BottomRow conversation={conversation} /> : undefined}
      standsAt="bottom"
      keyboardShouldPersistTaps={place.halvirasType === '101M' ? 'never' : 'handled'}
    />
  );
});
