import type {APIResponse} from '../../core/api/APIPost';
import type {OneOOneCMessage, OneOOneMMessage, OneOTwoMessage} from '../../core/api/matchmakerEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import type {MatchmakerInboxEntry, ServerEntry} from '../inbox/MatchmakerInboxEntry';

/** "101C": the member and the service, later the matchmaker; "101M": a matchmaker's proposals; "102": with her and a match. */
export type MatchmakerKind = '101C' | '101M' | '102';

/** What tells conversations apart. Only those of three have a peer. */
export type ConversationPlace = {halvirasType: MatchmakerKind; halviraUUID: string; peerUUID: string};
export type MatchmakerConversationKey = ConversationPlace & {peerID: number};

export type ServerRow = Partial<OneOOneCMessage & OneOOneMMessage & OneOTwoMessage>;

type Content = {message: string; type: 'text' | 'sticker'} | {attachment: string; duration: number; type: 'picture' | 'voice'};
type Answer = {messageID: number; subType: string; response: number};
type Reply<Data = unknown> = Promise<APIResponse<Data> | undefined>;

/** What stands below the messages: the input, the offer to delete what has ended, or nothing. */
type Foot = 'INPUT' | 'DELETE' | 'NOTHING';

type Kind = {
  getConversations: () => Reply<ServerEntry[]>;
  getContainerKey: (place: ConversationPlace) => string;
  getMessages: (place: ConversationPlace) => Reply<ServerRow[]>;
  setSeen: (place: ConversationPlace) => Reply;
  remove: (place: ConversationPlace) => Reply;
  exit?: (place: ConversationPlace) => Reply;
  send: (place: ConversationPlace, content: Content) => Reply<{messageID: number; attachmentPathRemote?: string}>;
  answer?: (place: ConversationPlace, answer: Answer) => Reply;
  readMarks: (row: ServerRow) => {isSentMessage: boolean; isSeen: number};
  /** A message from the other side tells that the member's own were read. */
  isSeenWhenAnswered: boolean;
  getFoot: (entry: Partial<MatchmakerInboxEntry>, place: ConversationPlace) => Foot;
};

const readMarksOfTwo = ({senderUUID, isSeenByRecipient = 0, isSeenBySender = 0}: ServerRow) => {
  const isSentMessage = senderUUID === session.uuid;
  return {isSentMessage, isSeen: isSentMessage ? isSeenByRecipient : isSeenBySender};
};

/** All that differs between the three kinds of conversation. */
export const kinds: Record<MatchmakerKind, Kind> = {
  '101C': {
    getConversations: () => PrivateAPIAdapter.getOneOOneCUserConversations(),
    getContainerKey: ({halviraUUID}) => `OneOOneCConversation_${halviraUUID}`,
    getMessages: ({halviraUUID}) => PrivateAPIAdapter.getOneOOneCMessages({halviraUUID}),
    setSeen: ({halviraUUID}) => PrivateAPIAdapter.setOneOOneCMessagesSeen({halviraUUID}),
    remove: ({halviraUUID}) =>
      halviraUUID
        ? PrivateAPIAdapter.setOneOOneCConversationDeleted({halviraUUID})
        : PrivateAPIAdapter.deleteOneOOneCAutomatedConversation(),
    send: ({halviraUUID}, content) =>
      'message' in content
        ? PrivateAPIAdapter.sendOneOOneCMsg({halviraUUID, ...content})
        : PrivateAPIAdapter.sendOneOOneCMediaMsg({halviraUUID, ...content}),
    answer: (_place, {subType, ...answer}) =>
      PrivateAPIAdapter.respondToOneOOneCAutomatedMessage({...answer, subType: subType as 'TERMS' | 'MARRIAGE_TYPE'}),
    readMarks: readMarksOfTwo,
    isSeenWhenAnswered: true,
    getFoot: ({isExited, isDeleted, isBlocked}, {halviraUUID}) => {
      if (!halviraUUID) return 'NOTHING';
      return isExited || isDeleted || isBlocked ? 'DELETE' : 'INPUT';
    },
  },
  '101M': {
    getConversations: () => PrivateAPIAdapter.getOneOOneMUserConversations(),
    getContainerKey: ({halviraUUID}) => `OneOOneMConversation_${halviraUUID}`,
    getMessages: ({halviraUUID}) => PrivateAPIAdapter.getOneOOneMMessages({halviraUUID}),
    setSeen: ({halviraUUID}) => PrivateAPIAdapter.setOneOOneMMessagesSeen({halviraUUID}),
    remove: ({halviraUUID}) => PrivateAPIAdapter.setOneOOneMConversationDeleted({halviraUUID}),
    send: ({halviraUUID}, content) =>
      'message' in content
        ? PrivateAPIAdapter.sendOneOOneMMsg({halviraUUID, ...content})
        : PrivateAPIAdapter.sendOneOOneMMediaMsg({halviraUUID, ...content}),
    answer: ({halviraUUID}, {messageID, response}) => PrivateAPIAdapter.setOneOOneMMessageResponse({halviraUUID, messageID, response}),
    readMarks: readMarksOfTwo,
    isSeenWhenAnswered: true,
    getFoot: ({isBlocked}) => (isBlocked ? 'NOTHING' : 'INPUT'),
  },
  '102': {
    getConversations: () => PrivateAPIAdapter.getOneOTwoConversations(),
    getContainerKey: ({halviraUUID, peerUUID}) => `${halviraUUID}_${peerUUID}`,
    getMessages: ({halviraUUID, peerUUID}) => PrivateAPIAdapter.getOneOTwoMessages({halviraUUID, peerUUID}),
    setSeen: ({halviraUUID, peerUUID}) => PrivateAPIAdapter.setOneOTwoMessagesSeen({halviraUUID, peerUUID}),
    remove: ({halviraUUID, peerUUID}) => PrivateAPIAdapter.setOneOTwoCConversationDeleted({halviraUUID, peerUUID}),
    exit: ({halviraUUID, peerUUID}) => PrivateAPIAdapter.setOneOTwoCConversationExited({halviraUUID, peerUUID}),
    send: ({halviraUUID, peerUUID: recipientUUID}, content) =>
      'message' in content
        ? PrivateAPIAdapter.sendOneOTwoMsg({halviraUUID, recipientUUID, ...content})
        : PrivateAPIAdapter.sendOneOTwoMediaMsg({halviraUUID, recipientUUID, ...content}),
    readMarks: ({messageSent, isSeenByPeer = 0}) => ({isSentMessage: messageSent === 1, isSeen: isSeenByPeer}),
    isSeenWhenAnswered: false,
    getFoot: ({isExited, isDeleted}) => (isExited || isDeleted ? 'DELETE' : 'INPUT'),
  },
};

export const isMatchmakerKind = (value: string): value is MatchmakerKind => Object.hasOwn(kinds, value);

export const getHalvirasConversationContainerKey = (place: ConversationPlace) => kinds[place.halvirasType].getContainerKey(place);

/** A peer's UUID may stand in any push; it names a conversation only where there are three. */
export const toPlace = ({halvirasType, halviraUUID, peerUUID}: ConversationPlace): ConversationPlace => ({
  halvirasType,
  halviraUUID,
  peerUUID: halvirasType === '102' ? peerUUID : '',
});
