import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {View} from 'react-native';
import {ChatBody} from '../../chat/page/ChatBody';
import {BLOCK_BANNER_HEIGHT} from '../../config/constants';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spinner} from '../../ui/motion/Spinner';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ConversationFooter} from './ConversationFooter';
import {ConversationHeader} from './ConversationHeader';
import {ConversationMessageList} from './ConversationMessageList';
import {getMessageListStore} from './MessageListStore';
import {mountConversation, unMountConversation} from './openConversation';

/** A conversation id of -1 stands for one that the caller doesn't know. */
export type ConversationRouteParams = {userID: number; userUUID: string; conversationID: number};

type Peer = Omit<ConversationRouteParams, 'conversationID'>;

const LoadingMessages = withLiteObserverAndTheme<{userID: number}>(function LoadingMessages({theme, userID}) {
  const {isLoadingMoreMessages, messageEntries} = getMessageListStore(userID);
  if (!isLoadingMoreMessages) return null;
  // While there are no messages, advice stands at the top.
  const top = (messageEntries.length ? 4.4 : 22) * theme.unitY;
  return (
    <View style={{position: 'absolute', top, alignSelf: 'center', pointerEvents: 'none'}}>
      <Spinner color={theme.newHvColors.PURPLE} size={8} />
    </View>
  );
});

const ConversationBody = withLiteObserver<Peer>(function ConversationBody({userID, userUUID}) {
  const {getIsChannelBlocked, isPeerActive} = getPeerStore(userID);
  const isWritable = isPeerActive && !getIsChannelBlocked;
  const {textInputConversationHeight} = getConversationContainerStore(userUUID);
  return (
    <ChatBody footerHeight={isWritable ? textInputConversationHeight : BLOCK_BANNER_HEIGHT}>
      <ConversationMessageList userID={userID} userUUID={userUUID} />
      <LoadingMessages userID={userID} />
    </ChatBody>
  );
});

export const ConversationScreen = withLiteObserver<{route: {params: ConversationRouteParams}}>(function ConversationScreen({route}) {
  const {userID, userUUID, conversationID} = route.params;
  useFocusEffect(
    useCallback(() => {
      void mountConversation(userID, conversationID, userUUID);
      return () => unMountConversation(userID, userUUID);
    }, [userID, userUUID, conversationID]),
  );
  return (
    <FullScreenBackgroundFrame>
      <ConversationHeader userID={userID} userUUID={userUUID} />
      <ConversationBody userID={userID} userUUID={userUUID} />
      <ConversationFooter userID={userID} userUUID={userUUID} />
    </FullScreenBackgroundFrame>
  );
});
