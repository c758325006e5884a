import {getVoiceDuration} from '../../chat/message/getVoiceDuration';
import type {OneOOneCConversation, OneOOneMConversation, OneOTwoConversation} from '../../core/api/matchmakerEndpoints';
import {toText, toTime} from '../../core/checks';
import {toID} from '../../core/ids';
import {kinds, type MatchmakerConversationKey, type MatchmakerKind, type ServerRow} from '../conversation/kinds';
import type {MatchmakerMessage} from '../conversation/MatchmakerMessage';

export type LastMessage = {
  /** 0 while there is no message. */
  messageID: number;
  senderUUID: string;
  message: string;
  /** Empty while there is no message. */
  type: string;
  isSeen: number;
  /** Milliseconds. */
  createdOn: number;
  /** Seconds. */
  voiceDuration: number;
};

/** One conversation in the matchmakers' inbox. */
export type MatchmakerInboxEntry = MatchmakerConversationKey & {
  conversationID: string;
  unreadMessages: number;
  lastMessage: LastMessage;
  isBlocked: number;
  /** Of three: by the peer. */
  isDeleted: number;
  isExited: number;
};

export const noMessage: LastMessage = {messageID: 0, senderUUID: '', message: '', type: '', isSeen: 0, createdOn: 0, voiceDuration: 0};

export const toLastMessage = (from: MatchmakerMessage): LastMessage => {
  const {messageID, senderUUID, message, type, isSeen, createdOn, voiceDuration} = from;
  return {messageID, senderUUID, message, type, isSeen, createdOn, voiceDuration};
};

export type ServerEntry = Partial<
  Omit<OneOOneCConversation & OneOOneMConversation & OneOTwoConversation, 'lastMessage'> & {lastMessage: ServerRow}
>;

const parseLastMessage = (halvirasType: MatchmakerKind, last: ServerRow, startedOn: number | string): LastMessage => {
  const {messageID = 0, senderUUID = '', messageType: type = ''} = last;
  const createdOn = toTime(last.createdOn ?? startedOn);
  const message = toText(last.message);
  const {isSeen} = kinds[halvirasType].readMarks(last);
  return {messageID, senderUUID, message, type, isSeen, createdOn, voiceDuration: getVoiceDuration({type, message})};
};

export const parseInboxEntry = (halvirasType: MatchmakerKind, row: ServerEntry): MatchmakerInboxEntry => {
  const {conversationID = '', halviraUUID = '', peerUUID = '', peerID = -1, unreadMessages = 0, createdOn = 0} = row;
  const last = row.lastMessage ?? {};
  const isOfThree = halvirasType === '102';
  // One that nobody has written in yet is new to the member.
  const isUnopened = isOfThree && (last.messageID ?? -1) < 0;
  return {
    halvirasType,
    conversationID: String(conversationID),
    halviraUUID,
    peerUUID: isOfThree ? peerUUID : '',
    peerID: (isOfThree && toID(peerID)) || -1,
    unreadMessages: isUnopened ? 1 : unreadMessages,
    lastMessage: parseLastMessage(halvirasType, last, halvirasType === '101M' ? 0 : createdOn),
    isBlocked: isOfThree ? 0 : (row.isBlocked ?? (halvirasType === '101M' ? 1 : 0)),
    isDeleted: (isOfThree ? row.isDeletedByPeer : row.isDeleted) ?? 0,
    isExited: (isOfThree && row.isExitByPeer) || 0,
  };
};
