import {useEffect} from 'react';
import {ActivityIndicator, View} from 'react-native';
import {InboxCard} from '../../chat/inbox/InboxCard';
import {InboxPreviewLine} from '../../chat/inbox/InboxPreviewLine';
import {InboxUnreadBadge} from '../../chat/inbox/InboxUnreadBadge';
import {TypingDots} from '../../chat/list/TypingIndicatorRow';
import {getReadableVoiceDuration} from '../../chat/voice/getReadableVoiceDuration';
import {getPeer} from '../../core/realtime/TypingStore';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getProfileStore} from '../../profiles/peers/ProfileStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getMessageListStore} from '../conversation/MessageListStore';
import type {MessageRecord} from '../conversation/MessageRecord';
import type {InboxSidedEntry} from './InboxSidedEntry';
import {getUserInboxSidedStore} from './InboxSidedStore';
import {getPreviewText} from './previewText';

type Peer = {userID: number; userUUID: string};

const InboxSidedAvatar = withLiteObserverAndTheme<Peer & {isPeerMessage: boolean}>(function InboxSidedAvatar({
  theme,
  userID,
  userUUID,
  isPeerMessage,
}) {
  const edge = 13.3 * theme.childX;
  const count = isPeerMessage ? getMessageListStore(userID).notSeenMessagesCount : 0;
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('PROFILE')}
      onPress={() => getProfileStore().handleVisitProfile(userID, userUUID)}
      style={{width: edge, height: edge, justifyContent: 'center', alignItems: 'center'}}
    >
      <UserPicture userID={userID} userUUID={userUUID} type="USER_INBOX_SIDED" />
      <InboxUnreadBadge count={count} above={1} beside={1} />
    </TouchableBox>
  );
});

/** Somebody who left before this phone knew them has no name to show. */
const loadName = async (userID: number) => {
  const peer = getPeerStore(userID);
  await peer.getPeerIfDoesntExist(false);
  if (peer.peerUsername === '' && peer.isPeerActive) await getMessageListStore(userID).checkPeerAndRelationshipStatus();
};

const InboxSidedUserName = withLiteObserverAndTheme<{userID: number}>(function InboxSidedUserName({theme, userID}) {
  const {childX, childY, newHvColors} = theme;
  const {peerUsername, isPeerActive} = getPeerStore(userID);
  const name = peerUsername || (isPeerActive ? '' : AppTranslations.get('USER_IS_DEACTIVATED_BANNER'));
  if (name === '' || name === '-1') {
    return (
      <View style={{height: 8.2 * childY, justifyContent: 'center'}}>
        <ActivityIndicator size="small" color={newHvColors.NAVY} />
      </View>
    );
  }
  return (
    <ThemedText
      fontSize={5}
      fontFamily="SEMI-BOLD"
      textAlign="center"
      numberOfLines={1}
      color={newHvColors.NAVY}
      style={{height: 8.2 * childY, maxWidth: 54 * childX}}
    >
      {name}
    </ThemedText>
  );
});

const InboxLastMessagePreview = withLiteObserver<Peer & {message: MessageRecord}>(function InboxLastMessagePreview({
  userID,
  userUUID,
  message,
}) {
  if (getPeer(userUUID).isTyping.get() && !getPeerStore(userID).getIsChannelBlocked) return <TypingDots />;
  const {type, isSeen, senderID, status, voiceDuration} = message;
  const text = type === 'voice' ? getReadableVoiceDuration(voiceDuration) : getPreviewText(message);
  return (
    <InboxPreviewLine
      text={text ?? AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_1')}
      type={type}
      isSeen={isSeen}
      status={senderID === session.userID ? status : ''}
    />
  );
});

export const InboxSidedRow = withLiteObserver<{entry: InboxSidedEntry}>(function InboxSidedRow({entry}) {
  const {conversation, message} = entry;
  const {userID, userUUID} = conversation;
  const {inboxSidedConversationsToDelete: chosen, setConversationsToDeleteByUserID} = getUserInboxSidedStore();
  const isSelected = chosen.includes(userID);

  // Each refresh brings another entry: what didn't come before is asked for again. Of messages that no push brought,
  // only the last one is known here.
  useEffect(() => {
    void loadName(userID);
    void getMessageListStore(userID).fetchMessagesFromServerOnMount();
  }, [userID, entry]);

  const onPress = () => {
    if (chosen.length > 0) setConversationsToDeleteByUserID(userID, isSelected ? 'REMOVE' : 'ADD');
    else void getNavigationStore().toPage('conversation', {userID, userUUID, conversationID: message.conversationID});
  };
  return (
    <InboxCard
      picture={<InboxSidedAvatar userID={userID} userUUID={userUUID} isPeerMessage={message.senderID === userID} />}
      title={<InboxSidedUserName userID={userID} />}
      preview={<InboxLastMessagePreview userID={userID} userUUID={userUUID} message={message} />}
      time={message.createdOnText}
      isSelected={isSelected}
      onPress={onPress}
      onLongPress={() => setConversationsToDeleteByUserID(userID, 'ADD')}
    />
  );
});
