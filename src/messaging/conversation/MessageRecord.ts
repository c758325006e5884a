import type {ServerMessage} from '../../core/api/conversationEndpoints';
import {toText} from '../../core/checks';
import {toID} from '../../core/ids';
import {session} from '../../core/session';
import {type DateTextByLanguage, DateTexts} from '../../i18n/time/dateTexts';
import type {ChatNotificationRecord} from '../../notifications/push/ChatNotificationRecord';

export type MessageType = 'text' | 'sticker' | 'picture' | 'voice' | 'halvobe_message';

/** One message of a conversation, or the row that heads a day. It never changes: what changes is another record, and only its row is drawn again. */
export class MessageRecord {
  readonly messageID: number = 0;
  /** Its id while it was being sent from here; 0 for all others. */
  readonly echoID: number = 0;
  readonly conversationID: number = 0;
  readonly senderID: number = 0;
  readonly recipientID: number = 0;
  /** The text, a sticker's code, or the JSON text of an attachment or greeting. */
  readonly message: string = '';
  /** Milliseconds. */
  readonly createdOn: number = 0;
  /** A `MessageType`, "dateRow", or what a newer version sends. */
  readonly type: string = '';
  /** "loading" while it is being sent, "success" once the server has it; empty for one that a push brought. */
  readonly status: string = '';
  /** By the one who received it. */
  readonly isSeen: number = 0;
  readonly isDownloaded: number = 0;
  /** Seconds. */
  readonly voiceDuration: number = 0;

  constructor(fields: Partial<MessageFields>) {
    Object.assign(this, fields);
  }

  /** Asked for by the rows that are drawn: long conversations would open slowly if each message had it. */
  get createdOnText(): DateTextByLanguage {
    return new DateTexts(this.createdOn, 'MINUTE_HOURS_CUSTOM');
  }

  get isSentMessage() {
    return this.senderID === session.userID;
  }

  with(change: Partial<MessageFields>) {
    return new MessageRecord({...this, ...change});
  }
}

export type MessageFields = Omit<MessageRecord, 'createdOnText' | 'isSentMessage' | 'with'>;

/** As it lies on this phone, where an earlier version has kept the words for its time too. */
export type KeptMessage = MessageFields & {createdOnText?: unknown};

export const reviveMessage = ({createdOnText: _, ...fields}: KeptMessage) => new MessageRecord(fields);

type Echo = Pick<MessageFields, 'createdOn' | 'conversationID' | 'message' | 'voiceDuration'> & {
  type: MessageType;
  userID: number;
  peerID: number;
};

/** What the member sees of a message until the server has answered. Its id is the time, which is above all of the server's ids. */
export const createLocalMessage = ({userID, peerID, ...echo}: Echo) =>
  new MessageRecord({
    ...echo,
    messageID: echo.createdOn,
    echoID: echo.createdOn,
    senderID: userID,
    recipientID: peerID,
    status: 'loading',
    isDownloaded: 1,
  });

export const createLocalMessageFromServerResponse = (message: Partial<ServerMessage>) =>
  new MessageRecord({
    messageID: toID(message.message_id) || 0,
    conversationID: toID(message.conversation_id) || 0,
    senderID: toID(message.sender_id) || 0,
    recipientID: toID(message.recipient_id) || 0,
    message: toText(message.message),
    createdOn: Number(message.created_on) || 0,
    type: toText(message.type),
    isSeen: message.is_seen ? 1 : 0,
    status: 'success',
  });

export const parseRecievedMessage = (push: ChatNotificationRecord) =>
  new MessageRecord({
    messageID: push.messageID || 0,
    conversationID: push.conversationID || 0,
    senderID: push.senderID || 0,
    recipientID: push.recipientID || 0,
    message: push.message,
    createdOn: push.createdOn || 0,
    type: push.type,
    isSeen: push.isSeen,
    voiceDuration: push.voiceDuration,
  });

/** Heads the messages of a day. */
export const createDateEntry = (messageID: number, time: number) =>
  new MessageRecord({messageID, createdOn: new Date(time).setHours(0, 0, 0, 0), type: 'dateRow', isSeen: 1, isDownloaded: 1});
