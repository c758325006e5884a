import {attempt} from '../../core/attempt';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isPositiveNumber} from '../../core/checks';
import {isSameID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {getMessageListStore} from '../../messaging/conversation/MessageListStore';
import {parseRecievedMessage} from '../../messaging/conversation/MessageRecord';
import {getUserInboxNewStore} from '../../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getCurrentAppState} from '../../shell/AppState';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {presentNotification} from '../banner/presentNotification';
import {uncoverPages} from '../banner/uncoverPages';
import {type ChatNotificationRecord, getParsedMessageNotification} from './ChatNotificationRecord';
import {getParsedResponseMessage} from './getParsedResponseMessage';
import type {PushNotificationRecord} from './PushNotificationRecord';

/** Who is on the other side, whoever of the two wrote. */
type Peer = {peerID: number; peerUUID: string; isMine: boolean};

/** Nobody sees a banner of an application in the background. */
export const shouldSuppressMessageAlert = () => getCurrentAppState() === 'background';

/** None for a broken push, and for one to somebody who used this phone before. */
const findPeer = ({senderID, senderUUID, recipientID, messageID}: ChatNotificationRecord): Peer | undefined => {
  const isMine = isSameID(senderID, session.userID);
  const isMeant = isMine || !isPositiveNumber(recipientID) || isSameID(recipientID, session.userID);
  const peerID = isMine ? recipientID : senderID;
  if (!session.isMember || !isMeant || !isPositiveNumber(peerID) || !isPositiveNumber(messageID)) return undefined;
  return {peerID, isMine, peerUUID: isMine ? getPeerStore(peerID).peerProfile.basic_info.uuid : senderUUID};
};

export const redirectIfOpenedFromTray = async (openedFromTray: boolean, userID: number, conversationID: number, userUUID: string) => {
  if (!openedFromTray) return;
  uncoverPages();
  await getNavigationStore().toPage('conversation', {userID, conversationID: conversationID || -1, userUUID});
  await getUserInboxSidedStore().updateLastMessagesWhenComingFromBackground();
};

/** Once in a run: which inbox a message belongs to shows only when both are there. All that come meanwhile wait for it, in their order. */
export const checkIfInboxLoaded = memberStore(() =>
  attempt('checkIfInboxLoaded', async () => {
    await getUserInboxSidedStore().updateConversations();
    await getUserInboxNewStore().fetchInboxNewFromServer(false);
  }),
);

/** Requests are new conversations that the member hasn't answered; all others stand in the two-sided inbox. */
const putIntoInbox = (chat: ChatNotificationRecord, {peerUUID, isMine}: Peer, isSeen: 0 | 1) => {
  const sided = getUserInboxSidedStore();
  const message = parseRecievedMessage(chat);
  if (sided.conversationExists(message.conversationID)) sided.updateConvLastMessage(message.conversationID, message, isSeen);
  else if (isMine || chat.isNewConversation !== '1') sided.newMessageAdded(message, isSeen, isMine, peerUUID);
  else {
    const requests = getUserInboxNewStore();
    requests.newMessageAdded(message);
    if (!requests.isOpen) requests.setCurrentEntryIndex(0);
  }
};

/** Whoever reads the conversation sees it there; everybody else is told, unless it came in the background. */
const showMessage = async (
  push: PushNotificationRecord,
  {senderID, openedFromTray}: ChatNotificationRecord,
  isSuppressed: boolean,
  isReceived: Promise<void>,
) => {
  const {number} = session;
  const conversation = getMessageListStore(senderID);
  if (conversation.isInSight() || (openedFromTray && !isSuppressed)) {
    await isReceived;
    // The member may have left meanwhile, or is still on the way there.
    if (conversation.isInSight()) await conversation.updateMessagesAndConvserationAsSeen();
    else if (openedFromTray) await conversation.serverSetAllMessagesSeen();
    return;
  }
  if (isSuppressed) return;
  const username = (await soon(getPeerStore(senderID).getPeerUsername(), '')) || push.senderUsername;
  const message = getParsedResponseMessage({type: push.type, message: push.message, username});
  // Whatever was sent, the banner shows the sender and leads to the conversation.
  if (session.number === number) await presentNotification({...push, type: 'text', message}, () => conversation.isOpen);
};

const handleMessage = async (push: PushNotificationRecord) => {
  const chat = getParsedMessageNotification(push);
  const peer = chat && findPeer(chat);
  if (!peer) return;
  const {number} = session;
  const {peerID, peerUUID, isMine} = peer;
  getPeerStore(peerID).setUUID(peerUUID);
  const isSuppressed = shouldSuppressMessageAlert();
  void redirectIfOpenedFromTray(chat.openedFromTray, peerID, chat.conversationID, peerUUID);

  await soon(checkIfInboxLoaded(), undefined);
  // Whoever signed out meanwhile takes their messages along.
  if (session.number !== number) return;
  const conversation = getMessageListStore(peerID);
  putIntoInbox(chat, peer, isMine || conversation.isInSight() ? 1 : 0);
  if (!getPersonalStore().isInSocial) return;
  const isReceived = conversation.receivedMessage(chat);
  if (!isMine) await showMessage(push, chat, isSuppressed, isReceived);
  await isReceived;
};

export const messageNotification = (push: PushNotificationRecord) =>
  handleMessage(push).catch(error => getCrashlyticsStore().logError(error, 'messageNotification/index'));

/** The peer has read the member's messages. */
export const messageSeenNotification = async ({senderID, messages}: PushNotificationRecord) => {
  try {
    getMessageListStore(senderID).receiveMessagesSeen(messages);
    getUserInboxSidedStore().updateInboxSidedLastMessageStatus(senderID, 'success', 1);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'messageSeenNotification');
  }
};
