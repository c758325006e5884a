import {makeAutoObservable, observableRef} from 'mobx';
import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import type {APIResponse} from '../../core/api/APIPost';
import {sendOnce} from '../../core/api/sendOnce';
import {attempt} from '../../core/attempt';
import {isPositiveNumber} from '../../core/checks';
import {memberStoreByKey} from '../../core/memberStores';
import {soon} from '../../core/soon';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {getMatchmakerServicesStore} from '../services/HalvirasServices';
import {getMatchmakerChatStore} from './HalvirasChatStore';
import {type ConversationPlace, getHalvirasConversationContainerKey, isMatchmakerKind, kinds} from './kinds';
import {type MatchmakerMessage, parseServerMessage} from './MatchmakerMessage';

const getOpenPlace = (): ConversationPlace | undefined => {
  const {halvirasConversationType: halvirasType, halvirasHalviraUUID, halvirasPeerUUID} = getGlobalStore();
  if (!isMatchmakerKind(halvirasType)) return undefined;
  return {halvirasType, halviraUUID: halvirasHalviraUUID, peerUUID: halvirasPeerUUID};
};

/** The messages of one conversation, whether or not it is open. */
export class HalvirasConversation {
  /** In the order they came. Replaced whole at every change. */
  messages: readonly MatchmakerMessage[] = [];
  /** There is something to read, or nothing to wait for. */
  isReady = false;
  /** The server has said which messages there are. */
  isLoaded = false;
  /** Automated messages whose answers are on their way. */
  answering: readonly number[] = [];
  /** The member is leaving or deleting it. */
  isEnding = false;
  /** The third one's number, where there are three. */
  peerID = -1;
  private loading: Promise<boolean> | undefined;

  constructor(readonly place: ConversationPlace) {
    makeAutoObservable<HalvirasConversation, 'loading'>(
      this,
      {place: false, messages: observableRef, answering: observableRef, loading: false},
      {autoBind: true},
    );
  }

  get kind() {
    return kinds[this.place.halvirasType];
  }

  get containerKey() {
    return getHalvirasConversationContainerKey(this.place);
  }

  /** Newest first. */
  get orderedMessages() {
    return this.kind.order(this.messages);
  }

  get ownMessages() {
    return this.messages.filter(({isSentMessage}) => isSentMessage);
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
    this.setPeerID(peerID);
    if (isPositiveNumber(peerID)) {
      getPeerStore(peerID).setUUID(peerUUID);
      void getPeerStore(peerID).getPeerUsername();
    }
    await Promise.all([this.showMessages(), getMatchmakerServicesStore().getHalviraIfDoesntExist(halviraUUID), this.setConversationSeen()]);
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

  /** Asks the server once, and again for what no push has brought. Resolves to whether it asked. */
  async getMessages() {
    if (this.isLoaded && !this.hasMissedMessages) return false;
    this.loading ??= this.load().finally(() => {
      this.loading = undefined;
    });
    return this.loading;
  }

  /** Messages came that no push brought: whoever opens or reads it asks the server again. */
  expectMissedMessages() {
    this.isLoaded = false;
  }

  /** While it is open: the inbox may know more, or count as unread what has just been read. */
  async catchUp() {
    const {unreadMessages = 0} = getUserHalvirasInboxStore().getConversation(this.place) ?? {};
    if ((await this.getMessages()) || unreadMessages > 0) await this.setConversationSeen();
  }

  async setConversationSeen() {
    const reply = await this.kind.setSeen(this.place);
    if (reply?.status === 'OK') getUserHalvirasInboxStore().setConversationSeen(this.place);
  }

  setSentMessagesSeen() {
    const isNew = ({isSentMessage, isSeen}: MatchmakerMessage) => isSentMessage && isSeen !== 1;
    if (this.messages.some(isNew)) this.setMessages(this.messages.map(each => (isNew(each) ? each.with({isSeen: 1}) : each)));
  }

  addMessageOnNotification(message: MatchmakerMessage) {
    this.addOrUpdateEntry(message);
    if (this.kind.isSeenWhenAnswered) this.setSentMessagesSeen();
  }

  /** In the place of those with its id, and of its echo, which may have been seen before the answer. */
  addOrUpdateEntry(message: MatchmakerMessage) {
    const isReplaced = ({echoID, messageID}: MatchmakerMessage) =>
      messageID === message.messageID || (echoID > 0 && echoID === message.echoID);
    const first = this.messages.findIndex(isReplaced);
    const isSeen = this.messages.some(each => isReplaced(each) && each.isSeen === 1);
    const messages = this.messages.filter(each => !isReplaced(each));
    messages.splice(first < 0 ? messages.length : first, 0, isSeen ? message.with({isSeen: 1}) : message);
    this.setMessages(messages);
  }

  /** What is sent now stands for those that weren't. */
  removeFailed(type: string) {
    this.setMessages(this.messages.filter(each => each.status !== 'error' || each.type !== type));
  }

  /** From the server; none without its answer. */
  async loadOwnMessages() {
    // What was asked before says nothing about the last one.
    await this.loading;
    this.expectMissedMessages();
    await this.getMessages();
    return this.isLoaded ? this.ownMessages : undefined;
  }

  /** The member's answer to an automated message. The service goes on at each that it gets, so none is simply repeated. */
  async respondToAutomatedMessage({messageID, subType}: MatchmakerMessage, response: number) {
    if (this.answering.includes(messageID)) return;
    this.setAnswering([...this.answering, messageID]);
    const {answer: reply, arrived} = await sendOnce(
      async () => {
        const answer = await this.kind.answer?.(this.place, {messageID, subType, response});
        return answer?.status ? answer : undefined;
      },
      () => this.findAnswered(messageID),
      !this.isLoaded,
    );
    if (reply?.status === 'OK') {
      this.setMessages(this.messages.map(each => (each.messageID === messageID ? each.with({response}) : each)));
    } else if (!arrived) openErrorPopUp(reply?.errorCode);
    this.setAnswering(this.answering.filter(each => each !== messageID));
  }

  deleteConversation() {
    return this.end(this.kind.remove);
  }

  exitConversation() {
    return this.end(this.kind.exit ?? this.kind.remove);
  }

  resetStore() {
    this.messages = [];
    this.isLoaded = false;
  }

  /** The automated message, if the server has an answer to it. */
  private async findAnswered(messageID: number) {
    const isAnswered = (await soon(this.loadOwnMessages(), undefined)) !== undefined;
    return {isAnswered, arrived: this.messages.find(each => each.messageID === messageID && each.response >= 0)};
  }

  private async showMessages() {
    await this.getMessages();
    // The member may have left meanwhile.
    if (!this.isOpen) return;
    if (this.isLoaded) getMatchmakerChatStore(this.place).giveBackUnsent();
    // An empty page would look as if there were no messages.
    else if (this.messages.length === 0) openErrorPopUp();
  }

  private get hasMissedMessages() {
    const last = getUserHalvirasInboxStore().getConversation(this.place)?.lastMessage;
    return !!last?.type && this.messages.every(({status, createdOn}) => status !== 'success' || createdOn < last.createdOn);
  }

  private async load() {
    if (this.messages.length === 0) this.setIsReady(false);
    const place = {...this.place, peerID: this.peerID};
    const reply = await this.kind.getMessages(this.place);
    const rows = reply?.status === 'OK' && Array.isArray(reply.data) ? reply.data : undefined;
    // A garbled answer is none.
    const messages = await attempt(
      'getMessages - HalvirasConversation',
      () => rows && Promise.all(rows.map(row => parseServerMessage(place, row))),
    );
    this.takeLoaded(messages);
    return true;
  }

  /** What was sent or came meanwhile stays. */
  private takeLoaded(answer: MatchmakerMessage[] | undefined) {
    const loaded = answer ?? [];
    const ids = new Set(loaded.map(({messageID}) => messageID));
    if (loaded.length > 0) this.messages = [...loaded, ...this.messages.filter(({messageID}) => !ids.has(messageID))];
    this.isLoaded ||= answer !== undefined;
    this.isReady = true;
  }

  private async end(call: (place: ConversationPlace) => Promise<APIResponse | undefined>) {
    if (this.isEnding) return;
    this.setIsEnding(true);
    const reply = await call(this.place);
    this.setIsEnding(false);
    // An earlier try may have arrived though its answer was lost.
    if (reply?.status !== 'OK' && reply?.errorCode !== 'NO_CONVERSATION_EXISTS') return openErrorPopUp(reply?.errorCode);
    const {isOpen} = this;
    getUserHalvirasInboxStore().deleteConversation(this.place);
    this.resetStore();
    // The member may have gone elsewhere meanwhile.
    if (isOpen) await getNavigationStore().toPrevPage();
  }

  private setMessages(messages: readonly MatchmakerMessage[]) {
    this.messages = messages;
  }

  private setAnswering(messageIDs: readonly number[]) {
    this.answering = messageIDs;
  }

  private setIsReady(value: boolean) {
    this.isReady = value;
  }

  private setIsEnding(value: boolean) {
    this.isEnding = value;
  }

  private setPeerID(value: number) {
    this.peerID = value;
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
