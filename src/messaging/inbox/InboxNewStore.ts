import {makeAutoObservable, observableRef} from 'mobx';
import type {ServerMessage} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {isRecord} from '../../core/checks';
import {isSameID, toID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {writeSoon} from '../../core/storage/writeSoon';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import {getMessageListStore} from '../conversation/MessageListStore';
import {createLocalMessageFromServerResponse, type MessageRecord} from '../conversation/MessageRecord';
import {hideConversation} from './hideConversation';
import {getUserInboxSidedStore} from './InboxSidedStore';

/** A conversation that a peer has begun and the member hasn't answered. */
export type InboxNewEntry = {
  /** `userID` is the peer; `created_on` the time of the first message. */
  conversation: {conversationID: number; userID: number; created_on: number};
  /** The peer's, oldest first. */
  messages: readonly [MessageRecord, ...MessageRecord[]];
};

const buildEntry = (messages: readonly MessageRecord[]): InboxNewEntry | undefined => {
  const [first, ...others] = messages;
  if (!first || !(first.messageID > 0) || !(first.senderID > 0)) return undefined;
  const {conversationID, senderID, createdOn} = first;
  return {conversation: {conversationID, userID: senderID, created_on: createdOn}, messages: [first, ...others]};
};

const getLatestMessages = (rows: ServerMessage[], peerID: number) =>
  rows
    .filter(row => isRecord(row) && isSameID(row.sender_id, peerID))
    .map(createLocalMessageFromServerResponse)
    .sort((one, other) => one.createdOn - other.createdOn);

/** The requests of strangers, shown one card at a time. */
export class InboxNewStore {
  /** In the order they came. Replaced whole at every change. */
  inboxNewEntries: readonly InboxNewEntry[] = [];
  inboxNewisLoading = false;
  hasFailed = false;
  inboxNewSearchedFromFooter = false;
  private chosenIndex = 0;
  /** The newest message of each peer whose request the member has deleted. */
  private readonly deleted = new Map<number, number>();

  constructor() {
    makeAutoObservable<InboxNewStore, 'deleted'>(this, {inboxNewEntries: observableRef, deleted: false}, {autoBind: true});
  }

  /** Whoever stands among the chats isn't a stranger, whatever the server lists. */
  get inboxNewOrderedEntries() {
    const {peersShown} = getUserInboxSidedStore();
    return this.inboxNewEntries
      .filter(({conversation}) => !peersShown.has(conversation.userID))
      .sort((one, other) => other.conversation.created_on - one.conversation.created_on);
  }

  get entriesCount() {
    return this.inboxNewOrderedEntries.length;
  }

  /** Which card is shown, counted from the newest. Where the last one went, the one before it shows. */
  get currentEntryIndex() {
    return Math.max(0, Math.min(this.chosenIndex, this.entriesCount - 1));
  }

  get currentEntry() {
    return this.inboxNewOrderedEntries[this.currentEntryIndex] ?? null;
  }

  get currentEntryID() {
    const peerID = this.currentEntry?.conversation.userID ?? -1;
    return {peerID, peerUUID: peerID > 0 ? getPeerStore(peerID).peerProfile.basic_info.uuid : ''};
  }

  /** Also while a profile or conversation is opened from a card. */
  get isOpen() {
    const {selectedTab, inboxSelectedTab} = getTabStore();
    return selectedTab === 'inbox' && inboxSelectedTab === 'inboxNew';
  }

  get isSkipAvailable() {
    return this.entriesCount > 1 && this.currentEntryID.peerID > 0;
  }

  setCurrentEntryIndex(index: number) {
    this.chosenIndex = index;
  }

  setHasFailed(value: boolean) {
    this.hasFailed = value;
  }

  setLoading(value: boolean) {
    this.inboxNewisLoading = value;
  }

  /** The card that is being read stays, whatever comes before it. */
  setInboxNewEntries(entries: readonly InboxNewEntry[]) {
    const {peerID} = this.currentEntryID;
    this.inboxNewEntries = entries;
    const index = this.isOpen ? this.inboxNewOrderedEntries.findIndex(({conversation}) => conversation.userID === peerID) : -1;
    this.chosenIndex = index < 0 ? this.currentEntryIndex : index;
    writeSoon(this.write);
  }

  /** Adds what the server lists and isn't held yet. */
  async fetchInboxNewFromServer(withOffset: boolean) {
    await attempt('fetchFromServer - InboxNew', async () => {
      const offset = withOffset ? this.inboxNewEntries.length : 0;
      const reply = await PrivateAPIAdapter.getInboxNewConversationsWithoutUserData(session.userID, offset);
      this.setHasFailed(reply?.status !== 'OK' && reply?.errorCode !== 'NO_MORE_CONVERSATIONS');
      const {result = [], messages = []} = reply?.data ?? {};
      for (const {user_id, user_id_UUID} of result.filter(isRecord)) {
        getPeerStore(toID(user_id)).setUUID(user_id_UUID);
        const entry = buildEntry(getLatestMessages(messages, toID(user_id)));
        const newest = entry?.messages.at(-1);
        // The page may be older than the deletion.
        if (!entry || !newest || newest.messageID <= (this.deleted.get(entry.conversation.userID) ?? 0)) continue;
        if (!this.findEntry(entry)) this.setInboxNewEntries([...this.inboxNewEntries, entry]);
        void getMessageListStore(entry.conversation.userID).catchUpWith(newest);
      }
    });
  }

  /** For the badges, once in a run. */
  async fetchInboxNewFooterEntryFromServer() {
    if (this.inboxNewSearchedFromFooter) return;
    this.inboxNewSearchedFromFooter = true;
    await this.fetchInboxNewFromServer(false);
  }

  async inboxNewEndReached() {
    this.setLoading(true);
    await this.fetchInboxNewFromServer(false);
    this.setLoading(false);
  }

  /** A pushed message: a new card, or one more on the peer's card. */
  newMessageAdded(message: MessageRecord) {
    const entry = buildEntry([message]);
    const known = entry && this.findEntry(entry);
    if (!entry) return;
    if (!known) this.setInboxNewEntries([...this.inboxNewEntries, entry]);
    else if (!known.messages.some(({messageID}) => messageID === message.messageID)) {
      const grown: InboxNewEntry = {...known, messages: [...known.messages, message]};
      this.setInboxNewEntries(this.inboxNewEntries.map(each => (each === known ? grown : each)));
    }
  }

  /** The card goes at once. It comes back when the server keeps the conversation. */
  async removeInboxNewEntry(peerID: number, localOnly: boolean) {
    const entry = this.inboxNewEntries.find(({conversation}) => conversation.userID === peerID);
    if (!entry) return;
    this.setInboxNewEntries(this.inboxNewEntries.filter(each => each !== entry));
    if (!localOnly && !(await this.deleteAtServer(entry))) {
      if (!this.findEntry(entry)) this.setInboxNewEntries([...this.inboxNewEntries, entry]);
    } else if (this.entriesCount === 0) await this.inboxNewEndReached();
  }

  /** One who isn't active any more can't be answered. */
  async removeInboxNewEntryFromStoreWhenRealtimeStatusChanged(peerID: number) {
    await attempt('removeInboxNewEntryFromStoreWhenRealtimeStatusChanged - InboxNew', async () => {
      await getPeerStore(peerID).getMiniPeerProfile();
      if (!getPeerStore(peerID).isPeerActive)
        this.setInboxNewEntries(this.inboxNewEntries.filter(({conversation}) => conversation.userID !== peerID));
    });
  }

  onMessagePress() {
    const {peerID, peerUUID} = this.currentEntryID;
    void getNavigationStore().toPage('conversation', {userID: peerID, userUUID: peerUUID, conversationID: -1});
  }

  /** After the last card comes the next page, and then the first card again. */
  async onInboxNewSkipWithLoadMore() {
    if (this.currentEntryIndex === this.entriesCount - 1) await soon(this.fetchInboxNewFromServer(true), undefined);
    if (this.entriesCount > 0) this.setCurrentEntryIndex((this.currentEntryIndex + 1) % this.entriesCount);
  }

  async loadPeerProfile(peerID: number) {
    this.setLoading(true);
    await attempt('loadPeerProfile - InboxNew', async () => {
      const peer = getPeerStore(peerID);
      await peer.getFullPeerProfileInboxNewIfDoesntExist();
      // Of somebody who has left nothing comes, and the card goes.
      if (peer.peerUsername === '') await getMessageListStore(peerID).checkPeerAndRelationshipStatus();
    });
    this.setLoading(false);
  }

  /** With their messages. */
  removeAllEntries() {
    for (const {conversation} of this.inboxNewEntries) getMessageListStore(conversation.userID).resetStoreOnDeleteConversation();
    this.setInboxNewEntries([]);
    this.setHasFailed(false);
  }

  private async deleteAtServer({conversation: {conversationID, userID}, messages}: InboxNewEntry) {
    this.deleted.set(userID, Math.max(...messages.map(({messageID}) => messageID)));
    const isDeleted = await hideConversation(conversationID);
    if (isDeleted) getMessageListStore(userID).resetStoreOnDeleteConversation();
    else this.deleted.delete(userID);
    return isDeleted;
  }

  private write() {
    if (getUserInboxNewStore() !== this) return;
    if (this.inboxNewEntries.length > 0) MMKVStorageAdapter.cacheCallSetInboxNewArray([...this.inboxNewEntries]);
    else MMKVStorageAdapter.cacheCallDeleteInboxNewArray();
  }

  private findEntry({conversation: {userID}}: InboxNewEntry) {
    return this.inboxNewEntries.find(({conversation}) => conversation.userID === userID);
  }
}

export const getUserInboxNewStore = memberStore(() => new InboxNewStore());
