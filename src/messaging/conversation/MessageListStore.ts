import {makeAutoObservable} from 'mobx';
import {Platform} from 'react-native';
import {ChatHistory} from '../../chat/history/ChatHistory';
import {MessageDraft} from '../../chat/input/MessageDraft';
import {messagesCanSendInOneSided} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {delay} from '../../core/delay';
import {toID} from '../../core/ids';
import {memberStoreByKey} from '../../core/memberStores';
import {getTypingStore} from '../../core/realtime/TypingStore';
import {session} from '../../core/session';
import type {ChatNotificationRecord} from '../../notifications/push/ChatNotificationRecord';
import {getApplicationState} from '../../platform/system/appState';
import {localNotifications} from '../../platform/system/localNotifications';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {stepBack} from '../../shell/navigation/stepBack';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getReportStore} from '../report/ReportStore';
import {addDateRows} from './dateRows';
import {inboxes} from './inboxes';
import {type MessageRecord, parseRecievedMessage} from './MessageRecord';
import {fetchPage} from './messagePages';
import {readMessagesFromCache, saveMessagesToCache} from './messagesCache';
import {hasUsedUpMessages} from './sendGates';
import {giveBackUnsent, type Outgoing, sendGreeting, sendMessage} from './sendMessage';
import {getTwoSidedConversationStore} from './TwoSidedConversationStore';

/** The messages exchanged with one peer, whether or not the conversation is open. */
export class MessageList {
  readonly draft: MessageDraft;
  readonly history: ChatHistory<MessageRecord>;
  isLoadingMoreMessages = false;
  sendLikeMessageLoading = false;
  /** When the member last heard that messages get no answer. */
  silenceToldOn = 0;

  private isCacheFetchedOnMount = false;

  constructor(readonly peerID: number) {
    this.draft = new MessageDraft(isTyping => this.writeTyping(isTyping));
    this.history = new ChatHistory({
      name: peerID,
      fetchPage: held => fetchPage(peerID, held),
      onChange: () => this.keepMessages(),
      onLate: this.draft.takeOut,
    });
    makeAutoObservable<MessageList, 'isCacheFetchedOnMount'>(
      this,
      {peerID: false, draft: false, history: false, isCacheFetchedOnMount: false},
      {autoBind: true},
    );
  }

  /** Newest first. */
  get messageEntries() {
    return this.history.messages;
  }

  /** The server holds older ones. */
  get hasMoreMessages() {
    return this.history.hasMore;
  }

  /** With the rows that head the days. */
  get orderedEntries() {
    return addDateRows(this.messageEntries);
  }

  get messageCount() {
    return this.messageEntries.length;
  }

  get messageUserSendCount() {
    return this.history.ownMessages.length;
  }

  get messageUserRecieveCount() {
    return this.messageCount - this.messageUserSendCount;
  }

  get notSeenMessagesCount() {
    return this.history.unreadMessages.length;
  }

  /** Both have written, or one of them more than an unanswered member may. */
  get isTwoSided() {
    return this.messageCount > messagesCanSendInOneSided || (this.messageUserSendCount > 0 && this.messageUserRecieveCount > 0);
  }

  /** The peer has to answer first. */
  get messageExceed() {
    return hasUsedUpMessages(this);
  }

  /** The time of the oldest message held; 0 without any. */
  get currentDate() {
    return this.messageEntries.at(-1)?.createdOn ?? 0;
  }

  get peerUUID(): string {
    return getPeerStore(this.peerID).peerProfile.basic_info.uuid;
  }

  get isOpen() {
    return getGlobalStore().conversationPeerID === this.peerID;
  }

  /** Of an application in the background nothing is seen. */
  isInSight() {
    return this.isOpen && getApplicationState() !== 'background';
  }

  setEntries(messages: readonly MessageRecord[]) {
    this.history.setMessages(messages);
  }

  /** One that is held already stays as it is. */
  addEntry(message: MessageRecord) {
    this.history.add(message);
  }

  setSilenceTold() {
    this.silenceToldOn = this.history.getFreeTime();
  }

  setIsLoadingMoreMessages(value: boolean) {
    this.isLoadingMoreMessages = value;
  }

  /** Opens the conversation: what this phone keeps at once, then what the server has. Resolves to whether it has answered. */
  async mountComponent() {
    this.fetchMessagesFromCache();
    // Whoever leaves before a slow server answers has read what was there.
    if (this.isInSight()) void this.serverSetAllMessagesSeen();
    void getReportStore(this.peerID).getUserHasPendingReport();
    void this.checkPeerAndRelationshipStatus();
    this.setIsLoadingMoreMessages(true);
    const isAnswered = await this.fetchMessagesFromServerOnMount();
    this.setIsLoadingMoreMessages(false);
    if (this.isOpen && this.history.isLoaded) giveBackUnsent(this);
    // The member may have left meanwhile, and hasn't seen what came only now.
    if (this.isInSight() || this.notSeenMessagesCount === 0) await this.updateMessagesAndConvserationAsSeen();
    return isAnswered;
  }

  fetchMessagesFromCache() {
    if (this.isCacheFetchedOnMount) return;
    this.isCacheFetchedOnMount = true;
    this.history.add(...readMessagesFromCache(this.peerID));
  }

  async fetchMessagesFromServerOnMount() {
    return this.history.isLoaded || (await this.fetchMessagesFromServer());
  }

  /** The newest page, in place of what is held. */
  fetchMessagesFromServer() {
    return this.history.load();
  }

  async loadOlderMessages() {
    if (this.isLoadingMoreMessages) return;
    this.setIsLoadingMoreMessages(true);
    const isAnswered = await this.history.loadOlder();
    this.setIsLoadingMoreMessages(false);
    if (!isAnswered && this.isOpen) openErrorPopUp();
    if (this.notSeenMessagesCount > 0 && this.isInSight()) await this.updateMessagesAndConvserationAsSeen();
  }

  /** The server's newest message. Where no push brought it, the next opening asks again, and an open conversation does so now. */
  async catchUpWith({messageID}: MessageRecord) {
    if (this.history.expect(messageID) && this.isOpen) await this.mountComponent();
  }

  async receivedMessage(push: ChatNotificationRecord) {
    this.fetchMessagesFromCache();
    this.addEntry(parseRecievedMessage(push));
    this.scrollToBottom();
    await this.fetchMessagesFromServerOnMount();
  }

  /** The peer has seen what the member sent. */
  receiveMessagesSeen(messageIDs: readonly string[]) {
    this.history.setSentSeen(Math.max(0, ...messageIDs.map(id => toID(id) || 0)));
  }

  /** Here and on the server. */
  async serverSetAllMessagesSeen() {
    if (this.notSeenMessagesCount === 0) return;
    await this.history.setReceivedSeen(ids => PrivateAPIAdapter.setMessagesSeen(this.peerID, ids));
    if (Platform.OS === 'ios') await localNotifications.setBadge(0);
  }

  /** The server counts a conversation as read with all that it has, which may be more than the member has seen here. */
  async updateMessagesAndConvserationAsSeen() {
    await this.serverSetAllMessagesSeen();
    const isChat = this.isTwoSided || (this.messageUserRecieveCount > 0 && inboxes.showsChat(this.peerID));
    if (this.history.isLoaded && isChat) inboxes.markSeen(this.peerID);
  }

  sendMessageToServer(message: Outgoing) {
    return sendMessage(this, message);
  }

  /** The salam of a profile or of a request's card. Further presses wait for the answer, and for the button's wave to end. */
  async sendLikeMessage(wave = 0) {
    if (this.sendLikeMessageLoading) return;
    this.setSendLikeMessageLoading(true);
    try {
      await sendGreeting(this);
      await delay(wave, 'LIKE_BUTTON_DELAY');
    } finally {
      this.setSendLikeMessageLoading(false);
    }
  }

  /** Only what the server says counts: without an answer both stay as they are. */
  async checkPeerAndRelationshipStatus() {
    const peer = getPeerStore(this.peerID);
    const getBlocks = () => `${peer.getIsPeerBlocked} ${peer.getIsUserBlocked}`;
    const before = getBlocks();
    const [blocks, account] = await Promise.all([
      PrivateAPIAdapter.getUserOrPeerBlocked(this.peerID),
      PrivateAPIAdapter.checkUserActiveStatus(this.peerID),
    ]);
    if (account?.status === 'OK') peer.setPeerStatus(account.data?.status ?? 'active');
    // A block can be newer than the answer.
    if (blocks?.status === 'OK' && getBlocks() === before) peer.setIsUserOrPeerBlocked(blocks.data?.blocked);
  }

  async deleteConversation() {
    await inboxes.deleteConversation(this.peerID);
    if (this.isOpen) await stepBack();
  }

  resetStoreOnDeleteConversation() {
    this.history.delete();
  }

  scrollToBottom() {
    if (this.isOpen) void getConversationContainerStore(this.peerUUID).scrollToBottom();
  }

  /** A popup shows. */
  closeKeyboard() {
    if (this.isOpen) getConversationContainerStore(this.peerUUID).closeKeyboardOnPopup();
  }

  private keepMessages() {
    void attempt('saveMessagesToCache', () => saveMessagesToCache(this));
    const conversationID = this.messageEntries.find(each => each.conversationID > 0)?.conversationID;
    if (this.isTwoSided) getTwoSidedConversationStore().addTwoSidedConversation(conversationID);
  }

  /** Whoever is blocked isn't told. */
  private writeTyping(isTyping: boolean) {
    const {peerID, peerUUID} = this;
    if (isTyping && getPeerStore(peerID).getIsChannelBlocked) return;
    getTypingStore({userID: session.userID, userUUID: session.uuid, peerID, peerUUID}).setUserTyping(isTyping);
  }

  private setSendLikeMessageLoading(value: boolean) {
    this.sendLikeMessageLoading = value;
  }
}

/** Keyed by the number: an id that came as text is parsed first. */
export const getMessageListStore = memberStoreByKey((peerID: number) => new MessageList(peerID));
