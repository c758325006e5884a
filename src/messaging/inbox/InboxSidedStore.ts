import {makeAutoObservable, observableRef} from 'mobx';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isSameID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {writeSoon} from '../../core/storage/writeSoon';
import {askYesOrNo} from '../../shell/popups/notices';
import {getMessageListStore} from '../conversation/MessageListStore';
import type {MessageRecord} from '../conversation/MessageRecord';
import {hideConversation} from './hideConversation';
import {getUserInboxNewStore} from './InboxNewStore';
import type {InboxSidedEntry, KeptEntry} from './InboxSidedEntry';
import {
  fetchFooterEntryFromServer,
  fetchFromServerInboxSidedRealtime,
  loadMore,
  onRefresh,
  updateLastMessagesWhenComingFromBackground,
  withOverlay,
} from './loadInboxSided';

const byLastUpdate = <Entry extends KeptEntry | InboxSidedEntry>(entries: readonly Entry[]) =>
  [...entries].sort((one, other) => other.conversation.lastUpdate - one.conversation.lastUpdate);

/** The conversations in which the member has written, each with its last message. */
export class InboxSidedStore {
  /** In the order they came, hidden ones included. Replaced whole at every change. */
  inboxSidedConversations: readonly InboxSidedEntry[] = [];
  /** The peers whose conversations the member has chosen to delete. */
  inboxSidedConversationsToDelete: readonly number[] = [];
  inboxSidedisLoading = false;
  /** The server has answered, and no further page is on its way. */
  inboxSidedisReady = false;
  hasMoreInboxSided = false;
  hasFailed = false;
  inboxSidedSearchedFromFooter = false;
  isCacheRead = false;
  private deletions = 0;

  constructor() {
    makeAutoObservable<InboxSidedStore, 'deletions'>(
      this,
      {inboxSidedConversations: observableRef, inboxSidedConversationsToDelete: observableRef, isCacheRead: false, deletions: false},
      {autoBind: true},
    );
  }

  /** What the member sees, newest message first. */
  get inboxSidedConversationsArray() {
    return this.inboxSidedConversations.filter(({hidden}) => !hidden).sort((one, other) => other.message.messageID - one.message.messageID);
  }

  get peersShown() {
    return new Set(this.inboxSidedConversationsArray.map(({conversation}) => conversation.userID));
  }

  get inboxSidedUnreadCount() {
    const isUnread = ({conversation, message}: InboxSidedEntry) => conversation.isSeen === 0 && message.senderID !== session.userID;
    return this.inboxSidedConversationsArray.filter(isUnread).length;
  }

  get inboxSidedEmpty() {
    return !this.inboxSidedisLoading && this.inboxSidedConversationsArray.length === 0;
  }

  get shouldHideFooter() {
    return !this.hasMoreInboxSided || !this.inboxSidedisReady;
  }

  setIsLoading(value: boolean) {
    this.inboxSidedisLoading = value;
  }

  setIsReady(value: boolean) {
    this.inboxSidedisReady = value;
  }

  setHasFailed(value: boolean) {
    this.hasFailed = value;
  }

  setHasMoreInboxSided(value: boolean) {
    this.hasMoreInboxSided = value;
  }

  setSearchedFromFooter() {
    this.inboxSidedSearchedFromFooter = true;
  }

  setInboxSidedConversations(entries: readonly InboxSidedEntry[]) {
    this.inboxSidedConversations = entries;
  }

  fetchFooterEntryFromServer = () => fetchFooterEntryFromServer(this);
  updateConversations = () => fetchFromServerInboxSidedRealtime(this);
  updateLastMessagesWhenComingFromBackground = () => updateLastMessagesWhenComingFromBackground(this);
  loadMore = () => loadMore(this);
  onRefresh = () => onRefresh(this);

  conversationExists(conversationID: number) {
    return !!this.findByConversation(conversationID);
  }

  /** A conversation that the inbox doesn't hold yet. Where its id is missing, the peer tells whether it does. */
  newMessageAdded(message: MessageRecord, isSeen: 0 | 1, isMine: boolean, userUUID: string) {
    const userID = isMine ? message.recipientID : message.senderID;
    const held = this.findByPeer(userID);
    if (held && !this.conversationExists(message.conversationID)) {
      const conversationID = message.conversationID || held.message.conversationID;
      this.setLastMessage(held, message.with({conversationID}), isSeen);
    } else if (!held) {
      const conversation = {
        conversationID: message.conversationID,
        userID,
        userUUID,
        isSeen,
        isSided: 0,
        lastUpdate: message.createdOn,
      };
      this.setInboxSidedConversations([...this.inboxSidedConversations, {message, conversation, hidden: false}]);
    }
    this.keep();
  }

  /** Answers and pushes can come late, or twice: only a later message changes anything. */
  updateConvLastMessage(conversationID: number, message: MessageRecord, isSeen: number) {
    const entry = this.findByConversation(conversationID);
    if (entry) this.setLastMessage(entry, message, isSeen);
  }

  /** Of the member's own last message to that peer. */
  updateInboxSidedLastMessageStatus(peerID: number, status: string, isSeen: number) {
    const entry = this.inboxSidedConversations.find(({message}) => isSameID(message.recipientID, peerID));
    if (entry) this.replace(entry, {message: entry.message.with({status, isSeen})});
  }

  /** The unread mark goes before the server has answered. */
  async updateConversationIsSeen(peerID: number) {
    const entry = this.findByPeer(peerID);
    if (entry) this.replace(entry, {conversation: {...entry.conversation, isSeen: 1}});
    await PrivateAPIAdapter.setConversationSeen(peerID);
  }

  /** What the server didn't hide stays, here too. */
  async removeEntryByUserID(userID: number, localOnly: boolean) {
    const conversationID = this.findByPeer(userID)?.message.conversationID ?? getMessageListStore(userID).messageEntries[0]?.conversationID;
    const isHidden = await this.deleteAtServer(async () => localOnly || !conversationID || hideConversation(conversationID));
    if (isHidden) {
      this.setInboxSidedConversations(
        this.inboxSidedConversations.map(entry => (entry.conversation.userID === userID ? {...entry, hidden: true} : entry)),
      );
      this.setConversationsToDeleteByUserID(userID, 'REMOVE');
      getMessageListStore(userID).resetStoreOnDeleteConversation();
      void getUserInboxNewStore().removeInboxNewEntry(userID, true);
    }
    this.keep();
    if (this.inboxSidedEmpty) void this.loadAfterLast();
  }

  /** Meanwhile the phone has no copy: should the application be closed, the next start asks the server. */
  async deleteAtServer<Answer>(call: () => Promise<Answer>) {
    MMKVStorageAdapter.cacheCallDeleteInboxSidedArray();
    this.deletions++;
    try {
      return await call();
    } finally {
      this.deletions--;
    }
  }

  setConversationsToDeleteByUserID(userID: number, action: 'ADD' | 'REMOVE') {
    const others = this.inboxSidedConversationsToDelete.filter(each => each !== userID);
    if (action === 'REMOVE') this.inboxSidedConversationsToDelete = others;
    else if (others.length === this.inboxSidedConversationsToDelete.length) this.inboxSidedConversationsToDelete = [...others, userID];
  }

  deleteSelectedConversations() {
    askYesOrNo({title: 'POP_UP_QUESTION_DELETE_ALL_CONVERSATIONS', image: 'HALVIRA', onYes: () => void this.deleteSelected()});
  }

  /** With their messages. Where the member hasn't deleted them here, what is on its way goes on. */
  removeAllEntries(isDeletion = true) {
    for (const {conversation} of this.inboxSidedConversations) {
      const list = getMessageListStore(conversation.userID);
      if (isDeletion) list.resetStoreOnDeleteConversation();
      else list.history.clear();
    }
    this.setInboxSidedConversations([]);
    this.setHasFailed(false);
    this.inboxSidedConversationsToDelete = [];
    MMKVStorageAdapter.cacheCallDeleteInboxSidedArray();
  }

  /** What is shown goes to the phone. */
  keep() {
    writeSoon(this.write);
  }

  private write() {
    const entries = this.inboxSidedConversationsArray;
    // An answer can come after its member has left, when the phone may be somebody else's.
    const isCurrent = getUserInboxSidedStore() === this;
    if (isCurrent && this.deletions === 0 && entries.length > 0) MMKVStorageAdapter.cacheCallSetInboxSidedArray(byLastUpdate(entries));
  }

  private findByConversation(conversationID: number) {
    return this.inboxSidedConversations.find(({message}) => conversationID > 0 && isSameID(message.conversationID, conversationID));
  }

  private findByPeer(userID: number) {
    return this.inboxSidedConversations.find(({conversation}) => conversation.userID === userID);
  }

  private setLastMessage(entry: InboxSidedEntry, message: MessageRecord, isSeen: number) {
    if (message.messageID > entry.message.messageID)
      this.replace(entry, {message, conversation: {...entry.conversation, isSeen}, hidden: false});
  }

  private replace(entry: InboxSidedEntry, change: Partial<InboxSidedEntry>) {
    this.setInboxSidedConversations(this.inboxSidedConversations.map(each => (each === entry ? {...entry, ...change} : each)));
    this.keep();
  }

  private async deleteSelected() {
    const chosen = this.inboxSidedConversationsToDelete;
    this.inboxSidedConversationsToDelete = [];
    await withOverlay(this, 'deleteSelected - InboxSided', async () => {
      for (const userID of chosen) await this.removeEntryByUserID(userID, false);
    });
    if (this.inboxSidedEmpty) await this.loadAfterLast();
  }

  /** All that was held is deleted. After a failed load nobody knows what else there is. */
  private loadAfterLast() {
    return this.hasFailed ? this.onRefresh() : this.loadMore();
  }
}

export const getUserInboxSidedStore = memberStore(() => new InboxSidedStore());
