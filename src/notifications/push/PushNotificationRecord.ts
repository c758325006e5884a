import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {toID} from '../../core/ids';
import {reduce} from '../../core/reduce';

/** What the server sends: texts by name. The push that started the application carries a little more. */
export type PushPayload = Record<string, unknown>;

const parse = (data: PushPayload, createdOn: number, openedFromTray: boolean) => {
  const read = (name: string, fallback = '') => {
    const value = data[name];
    return typeof value === 'string' ? value : fallback;
  };
  const fcm = (part: 'action' | 'body' | 'title') => reduce(() => (data.fcm as Record<string, string>)[part], '');
  return {
    conversationID: read('conversationID') || read('conversation_id'),
    senderID: toID(read('senderID') || read('sender_id')),
    recipientID: toID(read('recipientID')),
    senderUUID: read('senderUUID'),
    messageID: toID(read('messageID')),
    message: read('message'),
    type: read('type'),
    subType: read('subType'),
    body: read('message'),
    createdOn,
    isSeen: 0,
    isNewConversation: read('isNewConversation'),
    pushNotificationType: read('pushNotificationType'),
    action: fcm('action'),
    fcmTitle: fcm('title'),
    title: fcm('title'),
    fcmBody: fcm('body'),
    messages: read('messages').split(','),
    openedFromTray: openedFromTray || data.opened_from_tray === true,
    voiceDuration: 0,
    status: '',
    isPlaying: 0,
    isDownloaded: 0,
    externalURL: read('external_url'),
    external_url: read('external_url'),
    firebase_title: read('firebase_title'),
    firebase_body: read('firebase_body'),
    matchType: read('matchType'),
    sentTime: createdOn,
    senderBlurredPictureUrl: read('sender_blurred_picture_url', 'none'),
    senderClearPictureUrl: read('sender_clear_picture_url', 'none'),
    senderUsername: read('sender_user_name'),
    senderMatchStatus: read('sender_match_status', 'none'),
    typeFromSQS: read('typeFromSQS', 'NO_TYPE'),
    dataOnly: data.dataOnly === 'TRUE',
    halvirasType: read('halvirasType'),
    halviraUUID: read('halviraUUID'),
    peerID: read('peerID'),
    peerUUID: read('peerUUID'),
    recipientUUID: read('recipientUUID'),
    username: read('username'),
  };
};

export type PushNotificationRecord = ReturnType<typeof parse>;

export const getParsedNotification = (data: PushPayload, createdOn: number, openedFromTray = false): PushNotificationRecord | undefined => {
  try {
    return parse(data, createdOn, openedFromTray);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'processNotificationFromEvent', {});
    return undefined;
  }
};

/** The push that started the application: only such a one has a title of its own. */
export const getLaunchingPayload = ({conversation_id: _, matchType: __, ...data}: PushPayload): PushPayload => ({
  ...data,
  opened_from_tray: true,
  fcm: {action: '', body: data.firebase_body, title: data.firebase_title},
});
