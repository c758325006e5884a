import {getUnsentMessages} from '../../chat/input/UnsentMessages';
import {getAttachment} from '../../chat/message/getAttachment';
import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {sendOnce} from '../../core/api/sendOnce';
import {attempt} from '../../core/attempt';
import {toID} from '../../core/ids';
import {readFile} from '../../core/localFiles';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {requireMyProfile} from '../../profiles/own/requireMyProfile';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {offerToTryAgain, openErrorPopUp, openRefusalPopUp, wasErrorShown} from '../../shell/popups/notices';
import {inboxes} from './inboxes';
import type {MessageList} from './MessageList';
import {createLocalMessage, type MessageRecord, type MessageType} from './MessageRecord';
import {buildAttachmentBody, buildGreetingBody, LIKE_MESSAGE_SUBTYPE} from './messageBodies';
import {fetchPage} from './messagePages';
import {getGreetingCode, handleSendMessageError, isSendErrorCode, type SendErrorCode} from './sendErrors';
import {checkAllStates} from './sendGates';

export type Outgoing = {
  messageType: MessageType;
  /** The text, a sticker's code, a picture's path, or the name of a recording in the documents directory. */
  messageText: string;
  /** Seconds. */
  voiceDuration?: number;
};

const ORIGIN = 'DEFAULT';

type Sender = {
  /** What the row of the message reads meanwhile. */
  getBody: (message: Outgoing) => string;
  call: (peerUUID: string, username: string, message: Outgoing) => ReturnType<typeof PrivateAPIAdapter.vt7SendMessage>;
};

const sendWords = (type: 'text' | 'sticker'): Sender => ({
  getBody: ({messageText}) => messageText,
  call: (peerUUID, username, {messageText}) => PrivateAPIAdapter.vt7SendMessage(peerUUID, messageText, type, username, ORIGIN),
});

const senders: Record<MessageType, Sender> = {
  text: sendWords('text'),
  sticker: sendWords('sticker'),
  halvobe_message: {
    getBody: ({messageText}) => buildGreetingBody(messageText),
    call: (peerUUID, username, {messageText, messageType}) =>
      PrivateAPIAdapter.sendLikeProfile(peerUUID, messageText, messageType, LIKE_MESSAGE_SUBTYPE, username, ORIGIN),
  },
  picture: {
    getBody: ({messageText}) => buildAttachmentBody('picture', messageText, 0),
    call: async (peerUUID, username, {messageText}) => {
      const file = await readFile(messageText);
      if (!file) throw new Error('The picture can not be read');
      return PrivateAPIAdapter.sendAttachment(peerUUID, file, 'picture', 0, username, ORIGIN);
    },
  },
  voice: {
    getBody: ({messageText, voiceDuration = 0}) => buildAttachmentBody('voice', messageText, voiceDuration),
    call: async (peerUUID, username, {messageText, voiceDuration = 0}) => {
      const file = await VoiceAudioHelper.getVoiceFile(messageText);
      const reply = await PrivateAPIAdapter.sendAttachment(peerUUID, file, 'voice', voiceDuration, username, ORIGIN);
      // Under the server's name too, which the message has from the next start on.
      const stored = reply?.data?.message;
      if (reply?.status === 'OK' && stored) void VoiceAudioHelper.downloadVoiceFile(getAttachment(stored) || stored);
      return reply;
    },
  },
};

type Result = {status: 'OK' | 'serverWarning' | 'ERROR'; errorCode: string};

type Ids = Pick<MessageRecord, 'messageID' | 'conversationID'>;

const callServer = async (peerUUID: string, message: Outgoing): Promise<(Result & {ids?: Ids}) | undefined> => {
  const username = getPersonalStore().myProfile.basic_info.username ?? '';
  const reply = await attempt('sendMessage', () => senders[message.messageType].call(peerUUID, username, message));
  const {message_id, conversation_id} = reply?.data ?? {};
  if (reply?.status === 'OK' && message_id) {
    return {status: 'OK', errorCode: '', ids: {messageID: toID(message_id), conversationID: toID(conversation_id) || 0}};
  }
  return reply?.status === 'ERROR' ? {status: 'serverWarning', errorCode: reply.errorCode ?? ''} : undefined;
};

const getOwn = (messages: readonly MessageRecord[] = []) => messages.filter(({senderID}) => senderID === session.userID);

const loadOwn = async (peerID: number) => {
  const {isAnswered, messages} = await fetchPage(peerID);
  return isAnswered ? getOwn(messages) : undefined;
};

const send = async (list: MessageList, echo: MessageRecord, message: Outgoing): Promise<Result & {ids?: Ids}> => {
  const unsent = getUnsentMessages(list.peerID);
  const {answer, arrived} = await sendOnce(
    () => callServer(list.peerUUID, message),
    () => unsent.look(echo, () => loadOwn(list.peerID)),
    unsent.isSentAgain(echo),
  );
  if (answer) return answer;
  if (!arrived) return {status: 'ERROR', errorCode: ''};
  const {messageID, conversationID} = arrived;
  return {status: 'OK', errorCode: '', ids: {messageID, conversationID}};
};

/** Two sent in one moment are still two. */
const getFreeTime = ({messageEntries}: MessageList) => {
  let time = TimeHelpers.getCurrentServerTimeFromOffset();
  while (messageEntries.some(({messageID}) => messageID === time)) time++;
  return time;
};

const addEcho = (list: MessageList, message: Outgoing) => {
  const echo = createLocalMessage({
    createdOn: getFreeTime(list),
    conversationID: list.messageEntries[0]?.conversationID ?? 0,
    userID: session.userID,
    peerID: list.peerID,
    type: message.messageType,
    message: senders[message.messageType].getBody(message),
    voiceDuration: message.voiceDuration ?? 0,
  });
  list.addEntry(echo);
  list.scrollToBottom();
  return echo;
};

const tellRefusal = (list: MessageList, {messageType, messageText}: Outgoing, errorCode: SendErrorCode) => {
  handleSendMessageError(messageType === 'halvobe_message' ? getGreetingCode(errorCode) : errorCode, list.peerID);
  if (errorCode === 'USER_NOT_VERIFIED' && messageType === 'text') list.draft.keepUntilReturn(messageText);
};

/** The message is gone from the conversation: the member learns why, and keeps what only the way was closed to. */
const tellFailure = (list: MessageList, echo: MessageRecord, message: Outgoing, {errorCode}: Result) => {
  const isGreeting = echo.type === 'halvobe_message';
  if (isSendErrorCode(errorCode)) {
    tellRefusal(list, message, errorCode);
    // The verification opens, which nobody expects of a salam.
    if (isGreeting && errorCode === 'USER_NOT_VERIFIED') openRefusalPopUp('', 'POP_UP_ACTIVATE_ACCOUNT_TO_CONTINUE');
  } else if (isGreeting && errorCode) {
    if (!wasErrorShown(errorCode)) openRefusalPopUp('', 'POPUP_LIKE_PROFILE_ERROR');
  } else if (echo.type === 'voice' || echo.type === 'picture') {
    offerToTryAgain(() => void sendMessage(list, message));
  } else {
    if (echo.type === 'text') list.draft.putBack(echo);
    openErrorPopUp(errorCode);
  }
  list.closeKeyboard();
};

/** Ends with the message in the conversation, or with the member knowing that it isn't. Never rejects. */
export const sendMessage = async (list: MessageList, message: Outgoing): Promise<Result> => {
  list.fetchMessagesFromCache();
  const refusal = checkAllStates(list.peerID);
  if (refusal) {
    tellRefusal(list, message, refusal);
    return {status: 'ERROR', errorCode: refusal};
  }
  if (list.messageCount === 1) inboxes.refresh();

  const echo = addEcho(list, message);
  const unsent = getUnsentMessages(list.peerID);
  unsent.add(echo, getOwn(list.messageEntries));
  const sessionNumber = session.number;
  const {ids, ...result} = await send(list, echo, message);
  // Another member may use this phone by now.
  if (session.number !== sessionNumber) return result;
  unsent.remove(echo, ids?.messageID);
  if (!ids) {
    if (result.status === 'ERROR') list.expectMissedMessages();
    list.replaceEcho(echo);
    tellFailure(list, echo, message, result);
    return result;
  }
  const sent = echo.with({...ids, status: 'success', isSeen: list.isSeenByPeer({...echo, ...ids}) ? 1 : 0});
  list.replaceEcho(echo, sent);
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_SEND_MESSAGE);
  inboxes.removeRequest(list.peerID);
  inboxes.showSentMessage(sent, list.peerUUID);
  return result;
};

/** What was on its way to this peer when the application was closed. */
export const giveBackUnsent = (list: MessageList) =>
  getUnsentMessages(list.peerID).giveBack(getOwn(list.messageEntries), list.draft, ({type, message, voiceDuration}) => {
    const messageText = type === 'sticker' ? message : getAttachment(message);
    void sendMessage(list, {messageType: type as MessageType, messageText, voiceDuration});
  });

/** A salam, once for each peer. */
export const sendGreeting = async (list: MessageList): Promise<Result | undefined> => {
  const peer = getPeerStore(list.peerID);
  if (peer.peerProfile.is_liked) return undefined;
  // A salam is nothing without the name of who sends it.
  if (!(await requireMyProfile())) return undefined;
  const username = getPersonalStore().myProfile.basic_info.username ?? '';
  const result = await sendMessage(list, {
    messageType: 'halvobe_message',
    // It speaks to the peer.
    messageText: AppTranslations.getWithExtraData('PEER_SENT_SALAM', username, true),
  });
  if (result.status === 'OK') peer.updateIsPeerProfileLiked();
  return result;
};
