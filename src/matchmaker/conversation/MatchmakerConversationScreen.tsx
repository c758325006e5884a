import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {ChatBody} from '../../chat/page/ChatBody';
import {changeCurrentRouteParams} from '../../shell/navigation/NavigationStore';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserver} from '../../ui/theme/observers';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import type {ConversationPlace, MatchmakerKind} from './kinds';
import {getMatchmakerConversation, type HalvirasConversation} from './MatchmakerConversation';
import {MatchmakerFoot} from './MatchmakerFoot';
import {MatchmakerHeader} from './MatchmakerHeader';
import {MatchmakerMessageList} from './MatchmakerMessageList';

type Params = {halviraUUID: string; peerUUID?: string; peerID?: number};
type Props = {conversation: HalvirasConversation};

const Body = withLiteObserver<Props>(function Body({conversation}) {
  const {textInputConversationHeight} = getConversationContainerStore(conversation.containerKey);
  return (
    <ChatBody footerHeight={conversation.foot === 'NOTHING' ? 0 : textInputConversationHeight}>
      <MatchmakerMessageList conversation={conversation} />
    </ChatBody>
  );
});

const Loading = withLiteObserver<Props>(function Loading({conversation}) {
  return <LoadingOverlay show={!conversation.isReady} below="CONVERSATION" />;
});

/** Whoever reads the service's messages when a matchmaker takes over goes on with her, as does who comes back to them later. */
const useSuccessor = ({halvirasType, halviraUUID}: ConversationPlace) => {
  const isAutomated = halvirasType === '101C' && !halviraUUID;
  const successor = isAutomated && getUserHalvirasInboxStore().hiredConversation?.halviraUUID;
  useFocusEffect(
    useCallback(() => {
      if (successor) changeCurrentRouteParams({halviraUUID: successor});
    }, [successor]),
  );
};

/** The page of one kind. */
const createScreen = (halvirasType: MatchmakerKind) =>
  withLiteObserver<{route: {params: Params}}>(function MatchmakerConversationScreen({route: {params}}) {
    const {halviraUUID, peerUUID = '', peerID} = params;
    const conversation = getMatchmakerConversation({halvirasType, halviraUUID, peerUUID});
    useSuccessor(conversation.place);
    useFocusEffect(
      useCallback(() => {
        void conversation.mountConversation(peerID);
        return conversation.unmountConversation;
      }, [conversation, peerID]),
    );
    return (
      <FullScreenBackgroundFrame>
        <MatchmakerHeader conversation={conversation} />
        <Body conversation={conversation} />
        <MatchmakerFoot key={conversation.containerKey} conversation={conversation} />
        <Loading conversation={conversation} />
      </FullScreenBackgroundFrame>
    );
  });

export const Halviras101CScreen = createScreen('101C');
export const Halviras101MScreen = createScreen('101M');
export const Halviras102Screen = createScreen('102');
