import {Platform} from 'react-native';
import {getVoiceDuration} from '../../chat/message/getVoiceDuration';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString, isPositiveNumber} from '../../core/checks';
import {toID} from '../../core/ids';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getNotificationAlertStore} from '../../notifications/banner/NotificationAlertStore';
import {imageToShowAsAvatar} from '../../notifications/banner/presentNotification';
import {uncoverPages} from '../../notifications/banner/uncoverPages';
import {shouldSuppressMessageAlert} from '../../notifications/push/chatNotifications';
import {getParsedResponseMessage} from '../../notifications/push/getParsedResponseMessage';
import type {PushNotificationRecord} from '../../notifications/push/PushNotificationRecord';
import {localNotifications} from '../../platform/system/localNotifications';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {isMatchmakerKind, type MatchmakerKind, toPlace} from '../conversation/kinds';
import {getMatchmakerConversation} from '../conversation/MatchmakerConversation';
import {MatchmakerMessage} from '../conversation/MatchmakerMessage';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {toLastMessage} from '../inbox/MatchmakerInboxEntry';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';

type Push = PushNotificationRecord;

/** The conversation that a push is about. One without a kind comes from the service. */
const readPlace = ({halvirasType, halviraUUID, peerUUID}: Push) =>
  toPlace({halvirasType: isMatchmakerKind(halvirasType) ? halvirasType : '101C', halviraUUID, peerUUID});

const readMessage = (push: Push, halvirasType?: MatchmakerKind) => {
  const place = readPlace(halvirasType ? {...push, halvirasType} : push);
  const {messageID, senderUUID, message, type, subType, externalURL: link} = push;
  const peerID = toID(push.peerID) || -1;
  if (isPositiveNumber(peerID)) getPeerStore(peerID).setUUID(push.peerUUID);
  return new MatchmakerMessage({
    ...place,
    peerID,
    messageID,
    senderUUID,
    message,
    type,
    subType,
    link,
    isSeen: 1,
    createdOn: TimeHelpers.getCurrentServerTimeFromOffset(),
    voiceDuration: getVoiceDuration(push),
  });
};

/** The inbox was asked after they came: they are counted in its answer. */
const counted = new WeakSet<Push>();

const putIntoInbox = async (message: MatchmakerMessage, push: Push) => {
  if (counted.has(push)) return;
  await getUserHalvirasInboxStore().handleConversationFromNotification(
    {...toPlace(message), peerID: message.peerID, conversationID: push.conversationID},
    toLastMessage(message),
  );
};

const open = (message: MatchmakerMessage) => {
  uncoverPages();
  return getUserHalvirasInboxStore().goToHalviraConversation(message);
};

const findPicture = async ({isHalviraMessage, senderUUID, type}: MatchmakerMessage, senderID: number) => {
  if (!isHalviraMessage) return imageToShowAsAvatar(type, '', senderID, senderUUID);
  const services = getMatchmakerServicesStore();
  await services.getHalviraIfDoesntExist(senderUUID);
  return services.getHalviraDetails(senderUUID).picture;
};

export const presentHalviraNotification = async (message: MatchmakerMessage, {senderID, username}: Push) => {
  const {number} = session;
  const avatar = await soon(findPicture(message, senderID), '');
  if (session.number !== number) return;
  getNotificationAlertStore().showAlert({
    title: '',
    message: getParsedResponseMessage({type: message.type, message: message.message, username}),
    alertType: 'success',
    titleNumberOfLines: 1,
    messageNumberOfLines: 5,
    avatar,
    isNeedless: () => getMatchmakerConversation(toPlace(message)).isOpen,
    onTapped: () => void open(message),
  });
};

const halvirasMessageNotification = async (push: Push) => {
  if (!getPersonalStore().isInSocial) return;
  const message = readMessage(push);
  const conversation = getMatchmakerConversation(toPlace(message));
  // The tray hands over the one that was tapped, not those before it.
  if (push.openedFromTray) conversation.history.expectMissed();
  if (push.openedFromTray) void open(message);
  const isInInbox = putIntoInbox(message, push);
  conversation.addMessageOnNotification(message);
  if (shouldSuppressMessageAlert()) return isInInbox;
  if (!conversation.isOpen && !push.openedFromTray) return presentHalviraNotification(message, push);
  if (Platform.OS === 'ios') await localNotifications.setBadge(0);
  // Else the message would count as unread again.
  await isInInbox;
  await conversation.catchUp();
};

/** The other side has read what the member wrote. */
const halvirasMessagesSeenNotificatiton = async (push: Push) => {
  const place = readPlace(push);
  getMatchmakerConversation(place).setSentMessagesSeen();
  getUserHalvirasInboxStore().setLastMessageSeen(place);
};

/** Whether the member may write to the matchmaker who proposes. */
const setBlocked = (isBlocked: number) => async (push: Push) =>
  getUserHalvirasInboxStore().change(readPlace({...push, halvirasType: '101M'}), {isBlocked});

const halvirasConversationExitNotification = async (push: Push) => getUserHalvirasInboxStore().change(readPlace(push), {isExited: 1});

const halvirasOneOTwoCreatedNotification = async (push: Push) => {
  if (!getPersonalStore().isInSocial) return;
  const message = readMessage(push, '102');
  if (push.openedFromTray) void open(message);
  const isInInbox = putIntoInbox(message, push);
  if (!shouldSuppressMessageAlert() && !push.openedFromTray) await presentHalviraNotification(message, push);
  await isInInbox;
};

/** A matchmaker takes over from the service. Whoever is reading stays on the page, which goes on with her. */
const halvirasChatAssigned = async (push: Push) => {
  const message = readMessage(push, '101C');
  const {halviraUUID} = message;
  const isReading = getMatchmakerConversation({halvirasType: '101C', halviraUUID: '', peerUUID: ''}).isOpen;
  getUserHalvirasInboxStore().assignHalviraTo101CConversation({halviraUUID, conversationID: push.conversationID});
  const isInInbox = putIntoInbox(message, push);
  await soon(isInInbox, undefined);
  if (push.openedFromTray && !isReading) await open(message);
  else if (!isReading && !shouldSuppressMessageAlert()) await presentHalviraNotification(message, push);
  await isInInbox;
};

const handlers = {
  HALVIRAS_NEW_MESSAGE: halvirasMessageNotification,
  HALVIRAS_MESSAGES_SEEN: halvirasMessagesSeenNotificatiton,
  HALVIRAS_ONE_O_ONE_M_ENABLED: setBlocked(0),
  HALVIRAS_ONE_O_ONE_M_DISABLED: setBlocked(1),
  HALVIRAS_CONVERSATION_EXIT: halvirasConversationExitNotification,
  HALVIRAS_ONE_O_TWO_CREATED: halvirasOneOTwoCreatedNotification,
  HALVIRAS_CHAT_ASSIGNED: halvirasChatAssigned,
};

/**
 * Somebody else may have used this phone before. Of the two whom a matchmaker brings together, a push may name the other:
 * then the conversation is the member's if the inbox has it, which may have to be asked for a new one.
 */
const isMeant = async (push: Push, kind: keyof typeof handlers) => {
  const {recipientUUID, halvirasType} = push;
  if (!session.isMember) return false;
  if (!isDefinedString(recipientUUID) || recipientUUID === session.uuid) return true;
  if (halvirasType !== '102' && kind !== 'HALVIRAS_ONE_O_TWO_CREATED') return false;
  const inbox = getUserHalvirasInboxStore();
  const place = readPlace({...push, halvirasType: '102'});
  if (inbox.getConversation(place)) return true;
  await inbox.init();
  counted.add(push);
  return !!inbox.getConversation(place);
};

const handle = (kind: keyof typeof handlers) => async (push: Push) => {
  const {number} = session;
  if (!(await isMeant(push, kind)) || session.number !== number) return;
  await handlers[kind](push).catch(error => getCrashlyticsStore().logError(error, kind));
};

/** What the seven push messages of the matchmaker service do. */
export const matchmakerPushes = Object.fromEntries((Object.keys(handlers) as (keyof typeof handlers)[]).map(kind => [kind, handle(kind)]));
