import {getVoiceDuration} from '../../chat/message/getVoiceDuration';
import type {ServerConversation, ServerMessage} from '../../core/api/conversationEndpoints';
import {isPositiveNumber, isRecord} from '../../core/checks';
import {isSameID, toID} from '../../core/ids';
import {createLocalMessageFromServerResponse, type KeptMessage, type MessageRecord, reviveMessage} from '../conversation/MessageRecord';

type Conversation = {
  conversationID: number;
  /** The peer. */
  userID: number;
  userUUID: string;
  /** 0 while the member hasn't read all of it. */
  isSeen: number;
  isSided: number;
  /** Milliseconds. Orders the pages of the server. */
  lastUpdate: number;
};

/** A conversation with its last message. Never changed, only replaced. */
export type InboxSidedEntry = {
  message: MessageRecord;
  conversation: Conversation;
  /** Removed by the member; a new message brings it back. */
  hidden: boolean;
};

/** As it lies on this phone. */
export type KeptEntry = Omit<InboxSidedEntry, 'message'> & {message: KeptMessage};

export const reviveEntry = ({message, conversation}: KeptEntry): InboxSidedEntry => ({
  message: reviveMessage(message),
  conversation,
  hidden: false,
});

/** The peer's message, where the answer holds one; otherwise the member's own. */
const getLatestMessage = (messages: ServerMessage[], peerID: number) => {
  const row = messages.find(each => isSameID(each.sender_id, peerID)) ?? messages.find(each => isSameID(each.recipient_id, peerID));
  const message = createLocalMessageFromServerResponse(row ?? {});
  return message.with({voiceDuration: getVoiceDuration(message)});
};

const buildEntry = (row: ServerConversation, messages: ServerMessage[]): InboxSidedEntry => {
  const userID = toID(row.user_id);
  return {
    message: getLatestMessage(messages, userID),
    conversation: {
      conversationID: toID(row.conversation_id) || 0,
      userID,
      userUUID: row.user_id_UUID ?? '',
      isSeen: row.is_seen ? 1 : 0,
      isSided: row.is_sided ? 1 : 0,
      lastUpdate: Number(row.last_update) || 0,
    },
    hidden: false,
  };
};

/** A garbled row takes no others along. */
export const buildEntries = (conversations: ServerConversation[], messages: ServerMessage[]) => {
  const readable = messages.filter(isRecord);
  return conversations.filter(row => isPositiveNumber(toID(row?.user_id))).map(row => buildEntry(row, readable));
};
