import {getVoiceDuration} from '../../chat/message/getVoiceDuration';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {toID} from '../../core/ids';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import type {PushNotificationRecord} from './PushNotificationRecord';

const toChatRecord = (push: PushNotificationRecord) => {
  const conversationID = toID(push.conversationID);
  const {messageID, senderID, recipientID, createdOn} = push;
  return {
    messageID,
    message_id: messageID,
    conversationID,
    conversation_id: conversationID,
    senderID,
    sender_id: senderID,
    senderUUID: push.senderUUID,
    recipientID,
    recipient_id: recipientID,
    message: push.message,
    type: push.type,
    subType: push.subType,
    isSeen: push.isSeen,
    createdOn,
    body: push.message,
    isNewConversation: push.isNewConversation,
    pushNotificationType: push.pushNotificationType,
    action: push.action,
    fcmTitle: push.fcmTitle,
    fcmBody: push.fcmBody,
    openedFromTray: push.openedFromTray,
    voiceDuration: push.type === 'voice' ? getVoiceDuration(push) : push.voiceDuration,
    messages: push.messages,
    status: '',
    isPlaying: 0,
    isDownloaded: 0,
    externalURL: '',
    firebase_body: '',
    firebase_title: '',
    created_on: createdOn,
    createdOnText: TimeHelpers.getDateText(createdOn, 'MINUTE_HOURS_CUSTOM'),
    title: '',
    external_url: '',
    actionID: senderID,
    senderBlurredPictureUrl: push.senderBlurredPictureUrl,
    senderClearPictureUrl: push.senderClearPictureUrl,
    senderUsername: push.senderUsername,
    senderMatchStatus: push.senderMatchStatus,
  };
};

/** A pushed chat message, as the conversation and the inboxes take it. */
export type ChatNotificationRecord = ReturnType<typeof toChatRecord>;

export const getParsedMessageNotification = (push: PushNotificationRecord): ChatNotificationRecord | undefined => {
  try {
    return toChatRecord(push);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'getParsedMessageNotification', {});
    return undefined;
  }
};
