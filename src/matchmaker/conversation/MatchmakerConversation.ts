import {makeAutoObservable, observableRef} from 'mobx';
import {ChatHistory} from '../../chat/history/ChatHistory';
import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import type {APIResponse} from '../../core/api/APIPost';
import {sendOnce} from '../../core/api/sendOnce';
import {isPositiveNumber} from '../../core/checks';
import {memberStoreByKey} from '../../core/memberStores';
import {soon} from '../../core/soon';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';
import {type ConversationPlace, getHalvirasConversationContainerKey, isMatchmakerKind, kinds} from './kinds';
import {getMatchmakerChatStore} from './MatchmakerChatStore';
import {type MatchmakerMessage, parseServerMessage} from './MatchmakerMessage';

const getOpenPlace = (): ConversationPlace | undefined => {
  const {halvirasConversationType: halvirasType, halvirasHalviraUUID, halvirasPeerUUID} = getGlobalStore();
  if (!isMatchmakerKind(halvirasType)) return undefined;
  return {halvirasType, halviraUUID: halvirasHalviraUUID, peerUUID: halvirasPeerUUID};
};

/** The messages of one conversation, whether or not it is open. */
export class HalvirasConversation {
  readonly history: ChatHistory<MatchmakerMessage>;
  /** There is something to read, or nothing to wait for. */
  isReady = false;
  /** Automated messages whose answers are on their way. */
  answering: readonly number[] = [];
  /** The member is leaving or deleting it. */
  isEnding = false;
  /** The third one's number, where there are three. */
  peerID = -1;

  constructor(readonly place: ConversationPlace) {
    this.history = new ChatHistory({
      name: this.containerKey,
      fetchPage: () => this.fetchMessages(),
      keepsFailed: true,
      onLate: message => getMatchmakerChatStore(place).draft.takeOut(message),
    });
    makeAutoObservable(this, {place: false, history: false, answering: observableRef}, {autoBind: true});
  }

  get kind() {
    return kinds[this.place.halvirasType];
  }

  get containerKey() {
    return getHalvirasConversationContainerKey(this.place);
  }

  /** Newest first. */
  get messages() {
    return this.history.messages;
  }

  get orderedMessages() {
    return this.messages;
  }

  get foot() {
    return this.kind.getFoot(getUserHalvirasInboxStore().getConversation(this.place) ?? {}, this.place);
  }

  /** It is the one on screen. */
  get isOpen() {
    const open = getOpenPlace();
    return open !== undefined && getHalvirasConversationContainerKey(open) === this.containerKey;
  }

  async mountConversation(peerID = -1) {
    const {halviraUUID, peerUUID} = this.place;
    getKeyBoardStore().hideKeyboard();
    getGlobalStore().setHalvirasConversationParameters(this.place);
    this.set({peerID});
    if (isPositiveNumber(peerID)) {
      getPeerStore(peerID).setUUID(peerUUID);
      void getPeerStore(peerID).getPeerUsername();
    }
    await Promise.all([this.showMessages(), getMatchmakerServicesStore().getHalviraIfDoesntExist(halviraUUID)]);
  }

  /** Another conversation may have come into view already. */
  unmountConversation() {
    if (this.isOpen) getGlobalStore().setHalvirasConversationParameters({halvirasType: '', halviraUUID: '', peerUUID: ''});
    getKeyBoardStore().closeCustomKeyboard(this.containerKey);
    VoiceAudioHelper.stopAllRecordings();
    const chat = getMatchmakerChatStore(this.place);
    chat.draft.killIsTyping();
    chat.resetChatScreen(true);
  }

  /** Asks the server once, and again for what no push has brought. */
  async getMessages() {
    this.history.expect(getUserHalvirasInboxStore().getConversation(this.place)?.lastMessage.messageID ?? 0);
    if (this.history.isLoaded) return;
    if (this.messages.length === 0) this.set({isReady: false});
    await this.history.load();
    this.set({isReady: true});
  }

  /** While it is open: shows what is new, and says that it has been read. */
  async catchUp() {
    const {length} = this.messages;
    await this.getMessages();
    // The member may have left meanwhile, and hasn't seen what came only now.
    if (!this.history.isLoaded || (!this.isOpen && this.messages.length > length)) return;
    const {draft, sendAgain} = getMatchmakerChatStore(this.place);
    if (this.isOpen) this.history.giveBackUnsent(draft, sendAgain);
    await this.setConversationSeen();
  }

  async setConversationSeen() {
    const reply = await this.kind.setSeen(this.place);
    if (reply?.status === 'OK') getUserHalvirasInboxStore().setConversationSeen(this.place);
  }

  setSentMessagesSeen() {
    this.history.setSentSeen();
  }

  addMessageOnNotification(message: MatchmakerMessage) {
    this.addOrUpdateEntry(message);
    if (this.kind.isSeenWhenAnswered) this.history.setSentSeen(message.messageID);
  }

  /** In the place of the one with its id. */
  addOrUpdateEntry(message: MatchmakerMessage) {
    this.history.take([message]);
  }

  /** The member's answer to an automated message. The service goes on at each that it gets, so none is simply repeated. */
  async respondToAutomatedMessage({messageID, subType}: MatchmakerMessage, response: number) {
    if (this.answering.includes(messageID)) return;
    this.set({answering: [...this.answering, messageID]});
    const {answer: reply, arrived} = await sendOnce(
      async () => {
        const answer = await this.kind.answer?.(this.place, {messageID, subType, response});
        return answer?.status ? answer : undefined;
      },
      () => this.findAnswered(messageID),
      !this.history.isLoaded,
    );
    if (reply?.status === 'OK') {
      const answered = this.messages.find(each => each.messageID === messageID);
      if (answered) this.addOrUpdateEntry(answered.with({response}));
    } else if (!arrived) openErrorPopUp(reply?.errorCode);
    this.set({answering: this.answering.filter(each => each !== messageID)});
  }

  deleteConversation() {
    return this.end(this.kind.remove);
  }

  exitConversation() {
    return this.end(this.kind.exit ?? this.kind.remove);
  }

  resetStore() {
    this.history.delete();
  }

  /** The automated message, if the server has an answer to it. */
  private async findAnswered(messageID: number) {
    this.history.expectMissed();
    const isAnswered = await soon(this.history.load(), false);
    return {isAnswered, arrived: this.messages.find(each => each.messageID === messageID && each.response >= 0)};
  }

  private async showMessages() {
    await this.catchUp();
    // An empty page would look as if there were no messages.
    if (this.isOpen && !this.history.isLoaded && this.messages.length === 0) openErrorPopUp();
  }

  private async fetchMessages() {
    const place = {...this.place, peerID: this.peerID};
    const reply = await this.kind.getMessages(this.place);
    const rows = reply?.data ?? [];
    if (reply?.status !== 'OK' || !Array.isArray(rows)) return {isAnswered: false, hasMore: false};
    const messages = rows.map(row => parseServerMessage(place, row));
    return {isAnswered: true, hasMore: false, messages: messages.length > 0 ? messages : undefined};
  }

  private async end(call: (place: ConversationPlace) => Promise<APIResponse | undefined>) {
    if (this.isEnding) return;
    this.set({isEnding: true});
    const reply = await call(this.place);
    this.set({isEnding: false});
    // An earlier try may have arrived though its answer was lost.
    if (reply?.status !== 'OK' && reply?.errorCode !== 'NO_CONVERSATION_EXISTS') return openErrorPopUp(reply?.errorCode);
    const {isOpen} = this;
    getUserHalvirasInboxStore().deleteConversation(this.place);
    this.resetStore();
    // The member may have gone elsewhere meanwhile.
    if (isOpen) await getNavigationStore().toPrevPage();
  }

  private set(change: Partial<Pick<HalvirasConversation, 'isReady' | 'answering' | 'isEnding' | 'peerID'>>) {
    Object.assign(this, change);
  }
}

export const getMatchmakerConversation = memberStoreByKey(
  (place: ConversationPlace) => new HalvirasConversation(place),
  getHalvirasConversationContainerKey,
);

export const getOpenConversation = () => {
  const open = getOpenPlace();
  return open && getMatchmakerConversation(open);
};
