import {makeAutoObservable, observableRef} from 'mobx';
import {Platform} from 'react-native';
import {MessageDraft} from '../../chat/input/MessageDraft';
import {getUnsentMessages} from '../../chat/input/UnsentMessages';
import {messagesCanSendInOneSided} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {clearDelay, delay} from '../../core/delay';
import {toID} from '../../core/ids';
import {memberStoreByKey} from '../../core/memberStores';
import {getTypingStore} from '../../core/realtime/TypingStore';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {ChatNotificationRecord} from '../../notifications/push/ChatNotificationRecord';
import {getApplicationState} from '../../platform/system/appState';
import {localNotifications} from '../../platform/system/localNotifications';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {stepBack} from '../../shell/navigation/stepBack';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getReportStore} from '../report/ReportModel';
import {addDateRows} from './dateRows';
import {inboxes} from './inboxes';
import {type MessageRecord, parseRecievedMessage} from './MessageRecord';
import {mergeMessages} from './messageOrder';
import {fetchPage} from './messagePages';
import {readMessagesFromCache, saveMessagesToCache} from './messagesCache';
import {hasUsedUpMessages} from './sendGates';
import {giveBackUnsent, type Outgoing, sendGreeting, sendMessage} from './sendMessage';
import {getTwoSidedConversationStore} from './TwoSidedConversationModel';

/** The messages exchanged with one peer, whether or not the conversation is open. */
export class MessageList {
  /** Newest first. Replaced whole at every change. */
  messageEntries: readonly MessageRecord[] = [];
  readonly draft: MessageDraft;
  /** The server holds older ones. */
  hasMoreMessages = false;
  isLoadingMoreMessages = false;
  sendLikeMessageLoading = false;
  /** The newest message that the peer has seen. */
  private lastSeenID = 0;

  private isCacheFetchedOnMount = false;
  private isServerFetchedOnMount = false;
  private hasLoadedOlder = false;
  private firstPage: Promise<boolean> | undefined;

  constructor(readonly peerID: number) {
    this.draft = new MessageDraft(isTyping => this.writeTyping(isTyping));
    makeAutoObservable<MessageList, 'isCacheFetchedOnMount' | 'isServerFetchedOnMount' | 'hasLoadedOlder' | 'firstPage' | 'lastSeenID'>(
      this,
      {
        peerID: false,
        messageEntries: observableRef,
        isCacheFetchedOnMount: false,
        isServerFetchedOnMount: false,
        hasLoadedOlder: false,
        firstPage: false,
        lastSeenID: false,
        draft: false,
      },
      {autoBind: true},
    );
  }

  /** With the rows that head the days. */
  get orderedEntries() {
    return addDateRows(this.messageEntries);
  }

  get messageCount() {
    return this.messageEntries.length;
  }

  get messageUserSendCount() {
    const {userID} = session;
    return this.messageEntries.filter(({senderID}) => senderID === userID).length;
  }

  get messageUserRecieveCount() {
    return this.messageEntries.filter(({senderID}) => senderID === this.peerID).length;
  }

  get notSeenMessages() {
    return this.messageEntries.filter(({senderID, isSeen}) => senderID === this.peerID && isSeen === 0);
  }

  get notSeenMessagesCount() {
    return this.notSeenMessages.length;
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
    this.messageEntries = messages;
    const conversationID = messages.find(each => each.conversationID > 0)?.conversationID;
    if (this.isTwoSided) getTwoSidedConversationStore().addTwoSidedConversation(conversationID);
  }

  /** One that is held already stays as it is. */
  addEntry(message: MessageRecord) {
    this.setEntries(mergeMessages(this.messageEntries, [message]));
  }

  setHasMoreMessages(value: boolean) {
    this.hasMoreMessages = value;
  }

  setIsLoadingMoreMessages(value: boolean) {
    this.isLoadingMoreMessages = value;
  }

  /** Opens the conversation: what this phone keeps at once, then what the server has. */
  async mountComponent() {
    this.fetchMessagesFromCache();
    void getReportStore(this.peerID).getUserHasPendingReport();
    void this.checkPeerAndRelationshipStatus();
    this.setIsLoadingMoreMessages(true);
    await this.fetchMessagesFromServerOnMount();
    this.setIsLoadingMoreMessages(false);
    // The member may have left meanwhile, and has seen nothing then.
    if (!this.isOpen) return;
    if (this.isServerFetchedOnMount) giveBackUnsent(this);
    if (this.isInSight()) await this.updateMessagesAndConvserationAsSeen();
  }

  fetchMessagesFromCache() {
    if (this.isCacheFetchedOnMount) return;
    this.isCacheFetchedOnMount = true;
    this.setEntries(mergeMessages(this.messageEntries, readMessagesFromCache(this.peerID)));
  }

  async fetchMessagesFromServerOnMount() {
    if (!this.isServerFetchedOnMount) await this.fetchMessagesFromServer();
  }

  /** The newest page, in place of what is held. */
  fetchMessagesFromServer() {
    this.firstPage ??= this.loadFirstPage().finally(() => {
      this.firstPage = undefined;
    });
    return this.firstPage;
  }

  /** The next older page. Where the newest one is still missing, it comes first, and is enough if it brings any. */
  async loadOlderMessages() {
    if (this.isLoadingMoreMessages) return;
    this.setIsLoadingMoreMessages(true);
    const {messageCount} = this;
    let isAnswered = this.isServerFetchedOnMount || (await this.fetchMessagesFromServer());
    if (isAnswered && this.hasMoreMessages && this.messageCount <= messageCount) isAnswered = await this.loadOlderPage();
    this.setIsLoadingMoreMessages(false);
    if (!isAnswered && this.isOpen) openErrorPopUp();
    if (this.notSeenMessagesCount > 0 && this.isInSight()) await this.updateMessagesAndConvserationAsSeen();
  }

  /** The server's newest message. Where no push brought it, the next opening asks again, and an open conversation does so now. */
  async catchUpWith({messageID}: MessageRecord) {
    if (this.messageEntries.some(each => each.messageID === messageID)) return;
    this.expectMissedMessages();
    if (this.isOpen) await this.mountComponent();
  }

  async receivedMessage(push: ChatNotificationRecord) {
    this.fetchMessagesFromCache();
    this.addEntry(parseRecievedMessage(push));
    saveMessagesToCache(this);
    this.scrollToBottom();
    await this.fetchMessagesFromServerOnMount();
  }

  /** The peer has seen what the member sent. */
  receiveMessagesSeen(messageIDs: readonly string[]) {
    this.lastSeenID = Math.max(this.lastSeenID, ...messageIDs.map(id => toID(id) || 0));
    this.markSeen(({senderID}) => senderID === session.userID);
  }

  /** Here and on the server. */
  async serverSetAllMessagesSeen() {
    const ids = this.notSeenMessages.map(({messageID}) => messageID);
    if (ids.length === 0) return;
    this.markSeen(({senderID}) => senderID === this.peerID);
    await PrivateAPIAdapter.setMessagesSeen(this.peerID, ids);
    if (Platform.OS === 'ios') await localNotifications.setBadge(0);
  }

  /** Without the newest page there may be messages that nobody has seen. */
  async updateMessagesAndConvserationAsSeen() {
    await this.serverSetAllMessagesSeen();
    if (this.isTwoSided && this.isServerFetchedOnMount) inboxes.markSeen(this.peerID);
  }

  /** The peer can have seen it before the answer to its sending, or before a page that still counts it as unseen. */
  isSeenByPeer({senderID, messageID}: Pick<MessageRecord, 'senderID' | 'messageID'>) {
    return senderID === session.userID && messageID <= this.lastSeenID;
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
      clearDelay('LIKE_BUTTON_DELAY');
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
    this.isServerFetchedOnMount = false;
    this.setEntries([]);
    MMKVStorageAdapter.cacheCallDeleteMessagesArray(this.peerID);
  }

  scrollToBottom() {
    if (this.isOpen) void getConversationContainerStore(this.peerUUID).scrollToBottom();
  }

  /** A popup shows. */
  closeKeyboard() {
    if (this.isOpen) getConversationContainerStore(this.peerUUID).closeKeyboardOnPopup();
  }

  /** The server may have messages that nobody here has heard of: the next opening or return asks. */
  expectMissedMessages() {
    this.isServerFetchedOnMount = false;
  }

  /** A send that has ended: with the server's message, or without any. */
  replaceEcho(echo: MessageRecord, sent?: MessageRecord) {
    const others = this.messageEntries.filter(each => each !== echo);
    // A page or a push may have brought the message before the answer.
    this.setEntries(mergeMessages(others, sent ? [sent] : []));
    saveMessagesToCache(this);
  }

  private markSeen(isMeant: (message: MessageRecord) => boolean) {
    const isNew = (message: MessageRecord) => message.isSeen === 0 && message.status !== 'loading' && isMeant(message);
    if (!this.messageEntries.some(isNew)) return;
    this.setEntries(this.messageEntries.map(each => (isNew(each) ? each.with({isSeen: 1, status: 'success'}) : each)));
    saveMessagesToCache(this);
  }

  /** Each resolves to whether the server answered. Without an answer nothing is lost. */
  private async loadFirstPage() {
    const before = new Set(this.messageEntries.filter(({status}) => status !== 'loading').map(({messageID}) => messageID));
    const page = await fetchPage(this.peerID);
    // Older pages that the member has loaded stay where the newest one reaches them.
    const oldest = Math.min(...(page.messages ?? []).map(({messageID}) => messageID));
    const isContinued = this.hasLoadedOlder && before.has(oldest);
    if (page.messages) {
      // What was sent or came while the page was on its way stays, too.
      const kept = this.messageEntries.filter(({messageID}) => !before.has(messageID) || (isContinued && messageID < oldest));
      this.takePage(page.messages, kept);
    }
    this.isServerFetchedOnMount ||= page.isAnswered;
    this.hasLoadedOlder &&= isContinued || !page.isAnswered;
    // The button that loads more then asks again.
    if (!isContinued) this.setHasMoreMessages(page.isAnswered ? page.hasMore : true);
    return page.isAnswered;
  }

  private async loadOlderPage() {
    const page = await fetchPage(this.peerID, this.messageEntries);
    if (page.messages) this.takePage(page.messages, this.messageEntries);
    this.hasLoadedOlder ||= !!page.messages;
    if (page.isAnswered) this.setHasMoreMessages(page.hasMore);
    return page.isAnswered;
  }

  /** The server's version of a message counts. What was sent from here stays known as such. */
  private takePage(page: readonly MessageRecord[], kept: readonly MessageRecord[]) {
    const echoIDs = new Map(this.messageEntries.map(({messageID, echoID}) => [messageID, echoID]));
    const unsent = getUnsentMessages(this.peerID);
    const taken = page
      .filter(each => each.senderID !== session.userID || !unsent.isOnItsWay(each))
      .map(each => each.with({echoID: echoIDs.get(each.messageID) ?? 0, isSeen: this.isSeenByPeer(each) ? 1 : each.isSeen}));
    this.setEntries(mergeMessages(taken, kept));
    saveMessagesToCache(this);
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
