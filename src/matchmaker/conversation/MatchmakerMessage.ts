import {toText, toTime} from '../../core/checks';
import {session} from '../../core/session';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {type ConversationPlace, kinds, type MatchmakerKind, type ServerRow} from './kinds';

export type MatchmakerMessageType = 'text' | 'sticker' | 'picture' | 'voice';

/** One message of a matchmaker's conversation. It never changes: what changes is another record. */
export class MatchmakerMessage {
  readonly halvirasType: MatchmakerKind = '101C';
  /** Empty until the service has assigned somebody. */
  readonly halviraUUID: string = '';
  /** In a conversation of three. */
  readonly peerUUID: string = '';
  readonly peerID: number = -1;
  readonly senderUUID: string = '';
  readonly messageID: number = -1;
  /** Its id while it was being sent from here; 0 for all others. */
  readonly echoID: number = 0;
  /** The text, a sticker's code, or JSON that names an attachment. */
  readonly message: string = '';
  /** Milliseconds. */
  readonly createdOn: number = 0;
  readonly isSentMessage: boolean = false;
  readonly isSeen: number = 0;
  readonly isDownloaded: number = 0;
  /** A `MatchmakerMessageType`, or "automated" for what the service itself asks or proposes. */
  readonly type: string = '';
  /** What an automated message asks for. */
  readonly subType: string = '';
  /** "loading" while it is being sent, "error" when that failed, else "success". */
  readonly status: string = 'success';
  /** Seconds. */
  readonly voiceDuration: number = 0;
  /** The member's answer to an automated message; -1 until there is one. */
  readonly response: number = -1;
  /** Comes with a proposal. */
  readonly link: string = '';

  constructor(fields: Partial<MatchmakerMessageFields>) {
    Object.assign(this, fields);
  }

  get createdOnText() {
    return TimeHelpers.getDateText(this.createdOn, 'MINUTE_HOURS_CUSTOM');
  }

  get isHalviraMessage() {
    return this.senderUUID === this.halviraUUID;
  }

  with(change: Partial<MatchmakerMessageFields>) {
    return new MatchmakerMessage({...this, ...change});
  }
}

type MatchmakerMessageFields = Omit<MatchmakerMessage, 'createdOnText' | 'isHalviraMessage' | 'with'>;

type Place = ConversationPlace & {peerID: number};

const bodies: Record<MatchmakerMessageType, (content: string, duration: number) => string> = {
  text: content => content,
  sticker: content => content,
  picture: attachment => JSON.stringify({attachment}),
  voice: (attachment, duration) => JSON.stringify({attachment, extra_data: {duration}}),
};

/** What the member sees of a message until the server has answered. */
export const getHalvirasLocalMessage = (place: Place, type: MatchmakerMessageType, content: string, voiceDuration: number, time: number) =>
  new MatchmakerMessage({
    ...place,
    senderUUID: session.uuid,
    messageID: time,
    echoID: time,
    createdOn: time,
    message: bodies[type](content, voiceDuration),
    type,
    voiceDuration,
    isSentMessage: true,
    isDownloaded: 1,
    status: 'loading',
  });

export const parseServerMessage = (place: Place, row: ServerRow) => {
  const {senderUUID = '', messageID = -1, messageType: type = '', subType = '', response = -1, link = ''} = row;
  return new MatchmakerMessage({
    ...place,
    ...kinds[place.halvirasType].readMarks(row),
    senderUUID,
    messageID,
    message: toText(row.message),
    type,
    subType,
    response,
    link,
    createdOn: toTime(row.createdOn) || Date.now(),
  });
};
