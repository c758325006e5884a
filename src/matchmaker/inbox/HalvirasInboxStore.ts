import {makeAutoObservable} from 'mobx';
import {HALVIRAS_INBOX_ENTRY_SCORES} from '../../config/constants';
import {attempt} from '../../core/attempt';
import {isPositiveNumber} from '../../core/checks';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {type ConversationPlace, kinds, type MatchmakerConversationKey, type MatchmakerKind} from '../conversation/kinds';
import {getOpenConversation} from '../conversation/MatchmakerConversation';
import type {MatchmakerMessage} from '../conversation/MatchmakerMessage';
import {type LastMessage, type MatchmakerInboxEntry, noMessage, parseInboxEntry, toLastMessage} from './MatchmakerInboxEntry';

type Assigned = {halviraUUID: string; conversationID: string};

const kindNames = Object.keys(HALVIRAS_INBOX_ENTRY_SCORES).filter(name => name in kinds) as MatchmakerKind[];

/** With these, the server says that there is no conversation of the kind. */
const NONE = ['NO_MORE_CONVERSATIONS', 'NO_CONVERSATION_EXISTS'];

const MOST_TRIES = 3;

/** Nothing without an answer: what is known then stays. */
const fetchEntries = async (kind: MatchmakerKind): Promise<MatchmakerInboxEntry[] | undefined> => {
  const reply = await kinds[kind].getConversations();
  if (NONE.includes(reply?.errorCode ?? '')) return [];
  if (reply?.status !== 'OK') return undefined;
  return Array.isArray(reply.data) ? reply.data.map(row => parseInboxEntry(kind, row)) : [];
};

/** Answers and pushes can come late. What comes without an id counts as new. */
const getLater = (lastMessage: LastMessage, known?: MatchmakerInboxEntry) =>
  lastMessage.messageID > 0 && lastMessage.messageID <= (known?.lastMessage.messageID ?? 0) ? {} : {lastMessage};

/** All the member's conversations with matchmakers, and how each of them stands. */
export class HalvirasInbox {
  inboxConversations: MatchmakerInboxEntry[] = [];
  /** A load has ended, and none that the member asked for is under way. */
  isReady = false;

  isAnswered = false;
  /** How often the conversations have changed. */
  private changes = 0;

  constructor() {
    makeAutoObservable<HalvirasInbox, 'changes'>(this, {getConversation: false, changes: false}, {autoBind: true});
  }

  /** The own matchmaker first, then proposals, then conversations of three; each kind newest first. */
  get orderedEntries() {
    const score = ({halvirasType}: MatchmakerInboxEntry) => HALVIRAS_INBOX_ENTRY_SCORES[halvirasType];
    return [...this.inboxConversations].sort(
      (one, other) => score(other) - score(one) || other.lastMessage.createdOn - one.lastMessage.createdOn,
    );
  }

  get inboxUnreadCount() {
    return this.inboxConversations.filter(({unreadMessages}) => unreadMessages > 0).length;
  }

  get inboxEmpty() {
    return this.isReady && this.inboxConversations.length === 0;
  }

  /** The conversation with the service that the member has hired. */
  get hiredConversation() {
    return this.inboxConversations.find(({halvirasType}) => halvirasType === '101C');
  }

  getConversation({halvirasType, halviraUUID, peerUUID}: ConversationPlace) {
    return this.inboxConversations.find(
      entry =>
        entry.halvirasType === halvirasType && entry.halviraUUID === halviraUUID && (halvirasType !== '102' || entry.peerUUID === peerUUID),
    );
  }

  async init() {
    await this.fetchFromServer();
    this.setIsReady(true);
    // It may hold what no push brought.
    await getOpenConversation()?.catchUp();
  }

  async onRefresh() {
    this.setIsReady(false);
    const isAnswered = await this.fetchFromServer();
    this.setIsReady(true);
    if (!isAnswered) openErrorPopUp();
  }

  async goToHalviraConversation({halvirasType, halviraUUID, peerUUID, peerID}: MatchmakerConversationKey) {
    const navigation = getNavigationStore();
    if (halvirasType === '102') await navigation.toPage('halviras102', {halviraUUID, peerUUID, peerID}, false);
    else if (halvirasType in kinds) await navigation.toPage(`halviras${halvirasType}`, {halviraUUID}, false);
  }

  /** Of the conversation, if it is known. */
  change(place: ConversationPlace, change: Partial<MatchmakerInboxEntry>) {
    const entry = this.getConversation(place);
    if (entry) Object.assign(entry, change);
    this.changes++;
  }

  setConversationSeen(place: ConversationPlace) {
    this.change(place, {unreadMessages: 0});
  }

  setConversationAsExited(place: ConversationPlace) {
    this.change(place, {isExited: 1, isDeleted: 1});
  }

  setConversationAsBlocked(place: ConversationPlace) {
    this.change(place, {isBlocked: 1});
  }

  /** The other side has seen what the member wrote. */
  setLastMessageSeen(place: ConversationPlace) {
    const lastMessage = this.getConversation(place)?.lastMessage;
    if (lastMessage) this.change(place, {lastMessage: {...lastMessage, isSeen: 1}});
  }

  deleteConversation(place: ConversationPlace) {
    const entry = this.getConversation(place);
    if (entry) this.inboxConversations = this.inboxConversations.filter(each => each !== entry);
    this.changes++;
  }

  updateHalvirasInboxOnSendMessage(message: MatchmakerMessage) {
    this.change(message, getLater(toLastMessage(message), this.getConversation(message)));
  }

  /** A message that a push brought. */
  async handleConversationFromNotification(key: MatchmakerConversationKey & {conversationID: string}, lastMessage: LastMessage) {
    if (!this.isReady) {
      await this.init();
      // The answer counts it already.
      if (this.isAnswered && this.getConversation(key)) return;
    }
    this.addOrUpdate({...key, unreadMessages: 1, lastMessage, isBlocked: key.halvirasType === '101M' ? 1 : 0, isDeleted: 0, isExited: 0});
  }

  /** The member has hired the service. */
  addOneOOneCConversation({halviraUUID, conversationID}: Assigned) {
    this.addOrUpdate({
      halvirasType: '101C',
      conversationID,
      halviraUUID,
      peerUUID: '',
      peerID: -1,
      unreadMessages: 0,
      lastMessage: {...noMessage, isSeen: 1, createdOn: TimeHelpers.getCurrentServerTimeFromOffset()},
      isBlocked: 0,
      isDeleted: 0,
      isExited: 0,
    });
  }

  assignHalviraTo101CConversation(assigned: Assigned) {
    this.change({halvirasType: '101C', halviraUUID: '', peerUUID: ''}, assigned);
  }

  setIsAnswered(value: boolean) {
    this.isAnswered = value;
  }

  setIsReady(value: boolean) {
    this.isReady = value;
  }

  private addOrUpdate(entry: MatchmakerInboxEntry) {
    const {conversationID, halvirasType, lastMessage} = entry;
    const known = this.inboxConversations.find(each => each.conversationID === conversationID && each.halvirasType === halvirasType);
    const change = getLater(lastMessage, known);
    // A late push: the server has counted the message when it told of the later one, which may also be the member's own.
    if (known && !change.lastMessage && known.lastMessage.senderUUID !== session.uuid) return;
    if (known) Object.assign(known, {...change, unreadMessages: known.unreadMessages + 1});
    else this.inboxConversations.push(entry);
    this.changes++;
  }

  /** Resolves to whether the server answered for all kinds. */
  private async fetchFromServer() {
    const lists = await attempt('fetchFromServer - HalvirasInbox', this.fetchLists);
    if (!lists) return false;
    this.setInboxConversations(
      lists.flatMap((list, index) => list ?? this.inboxConversations.filter(({halvirasType}) => halvirasType === kindNames[index])),
    );
    this.setIsAnswered(!lists.includes(undefined));
    return this.isAnswered;
  }

  /** An answer that was overtaken by a message, or by what the member did, is asked for again. */
  private async fetchLists() {
    for (let tries = 1; ; tries++) {
      const {changes} = this;
      const lists = await Promise.all(kindNames.map(fetchEntries));
      if (changes === this.changes || tries === MOST_TRIES || lists.includes(undefined)) return lists;
    }
  }

  private setInboxConversations(entries: MatchmakerInboxEntry[]) {
    for (const {peerID, peerUUID} of entries) if (isPositiveNumber(peerID)) getPeerStore(peerID).setUUID(peerUUID);
    this.inboxConversations = entries;
    this.changes++;
  }
}

export const getUserHalvirasInboxStore = memberStore(() => new HalvirasInbox());
