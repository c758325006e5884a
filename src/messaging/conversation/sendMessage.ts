import {sendFile} from '../../chat/history/sendFile';
import {getAttachment} from '../../chat/message/getAttachment';
import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {toID} from '../../core/ids';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {requireMyProfile} from '../../profiles/own/requireMyProfile';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {offerToTryAgain, openErrorPopUp, openRefusalPopUp, wasErrorShown} from '../../shell/popups/notices';
import {inboxes} from './inboxes';
import type {MessageList} from './MessageListStore';
import {createLocalMessage, type MessageRecord, type MessageType} from './MessageRecord';
import {buildAttachmentBody, buildGreetingBody, LIKE_MESSAGE_SUBTYPE} from './messageBodies';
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

/** Milliseconds. Later, the member may be elsewhere and believe that the rest went. */
const SAME_NEWS = 30_000;

/** What the row of the message reads meanwhile. */
const getBody = ({messageType: type, messageText, voiceDuration = 0}: Outgoing) => {
  if (type === 'halvobe_message') return buildGreetingBody(messageText);
  return type === 'text' || type === 'sticker' ? messageText : buildAttachmentBody(type, messageText, voiceDuration);
};

const post = (peerUUID: string, {messageType: type, messageText, voiceDuration = 0}: Outgoing) => {
  const username = getPersonalStore().myProfile.basic_info.username ?? '';
  if (type === 'halvobe_message')
    return PrivateAPIAdapter.sendLikeProfile(peerUUID, messageText, type, LIKE_MESSAGE_SUBTYPE, username, ORIGIN);
  if (type === 'text' || type === 'sticker') return PrivateAPIAdapter.vt7SendMessage(peerUUID, messageText, type, username, ORIGIN);
  return sendFile(
    type,
    messageText,
    file => PrivateAPIAdapter.sendAttachment(peerUUID, file, type, voiceDuration, username, ORIGIN),
    reply => reply?.data?.message,
  );
};

type Result = {status: 'OK' | 'serverWarning' | 'ERROR'; errorCode: string};

const callServer = async (peerUUID: string, message: Outgoing) => {
  const reply = await attempt('sendMessage', () => post(peerUUID, message));
  const {message_id, conversation_id} = reply?.data ?? {};
  if (reply?.status === 'OK' && message_id) {
    return {sent: {messageID: toID(message_id), conversationID: toID(conversation_id) || 0}};
  }
  return reply?.status === 'ERROR' ? {errorCode: reply.errorCode ?? ''} : undefined;
};

const tellRefusal = (list: MessageList, {messageType, messageText}: Outgoing, errorCode: SendErrorCode) => {
  handleSendMessageError(messageType === 'halvobe_message' ? getGreetingCode(errorCode) : errorCode, list.peerID);
  if (errorCode === 'USER_NOT_VERIFIED' && messageType === 'text') list.draft.keepUntilReturn(messageText);
};

/** The message is gone from the conversation: the member learns why, and keeps what only the way was closed to. */
const tellFailure = (list: MessageList, echo: MessageRecord, message: Outgoing, errorCode = '') => {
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
    // Texts that one silence swallows fail in their turn, which is no news for a while.
    const isNews = echo.createdOn >= list.silenceToldOn || list.history.getFreeTime() > list.silenceToldOn + SAME_NEWS;
    if (echo.type === 'text' && !errorCode && !isNews) return;
    if (!errorCode) list.setSilenceTold();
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

  const echo = createLocalMessage({
    createdOn: list.history.getFreeTime(),
    conversationID: list.messageEntries[0]?.conversationID ?? 0,
    userID: session.userID,
    peerID: list.peerID,
    type: message.messageType,
    message: getBody(message),
    voiceDuration: message.voiceDuration ?? 0,
  });
  const sending = list.history.send(echo, () => callServer(list.peerUUID, message));
  list.scrollToBottom();
  const result = await sending;
  // Another member uses this phone by now, or the chat is deleted.
  if (!result) return {status: 'ERROR', errorCode: ''};
  const {sent, errorCode} = result;
  if (!sent) {
    tellFailure(list, echo, message, errorCode);
    return {status: errorCode === undefined ? 'ERROR' : 'serverWarning', errorCode: errorCode ?? ''};
  }
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_SEND_MESSAGE);
  inboxes.removeRequest(list.peerID);
  inboxes.showSentMessage(sent, list.peerUUID);
  return {status: 'OK', errorCode: ''};
};

/** What was on its way to this peer when the application was closed. */
export const giveBackUnsent = (list: MessageList) =>
  list.history.giveBackUnsent(list.draft, ({type, message, voiceDuration}) => {
    void sendMessage(list, {messageType: type as MessageType, messageText: getAttachment(message) || message, voiceDuration});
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
