import {makeAutoObservable} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {MessageDraft} from '../../chat/input/MessageDraft';
import {getUnsentMessages} from '../../chat/input/UnsentMessages';
import {getAttachment} from '../../chat/message/getAttachment';
import {VoiceAudioHelper} from '../../chat/voice/VoiceAudioHelper';
import {sendOnce} from '../../core/api/sendOnce';
import {attempt} from '../../core/attempt';
import {CommonHelpers} from '../../core/CommonHelpers';
import {readFile} from '../../core/localFiles';
import {memberStoreByKey} from '../../core/memberStores';
import {getTypingStoreHalviras} from '../../core/realtime/TypingStoreHalviras';
import {session} from '../../core/session';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {offerToTryAgain} from '../../shell/popups/notices';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {getMatchmakerConversation} from './HalvirasConversation';
import {type ConversationPlace, getHalvirasConversationContainerKey, kinds} from './kinds';
import {getHalvirasLocalMessage, type MatchmakerMessage, type MatchmakerMessageType} from './MatchmakerMessage';
import {getHalvirasVoiceNoteStore} from './messageModels';

type Kind = (typeof kinds)[keyof typeof kinds];
type Sent = ReturnType<Kind['send']>;

/** What each type sends for the text, code or file. */
const senders: Record<MatchmakerMessageType, (place: ConversationPlace, content: string, duration: number) => Sent> = {
  text: (place, message) => kinds[place.halvirasType].send(place, {message, type: 'text'}),
  sticker: (place, message) => kinds[place.halvirasType].send(place, {message, type: 'sticker'}),
  picture: async (place, path) => {
    const attachment = await readFile(path);
    if (!attachment) throw new Error('The picture can not be read');
    return kinds[place.halvirasType].send(place, {attachment, duration: 0, type: 'picture'});
  },
  voice: async (place, fileName, duration) => {
    const attachment = await VoiceAudioHelper.getVoiceFile(fileName);
    const reply = await kinds[place.halvirasType].send(place, {attachment, duration, type: 'voice'});
    // Under the server's name too, which the message has from the next start on.
    const stored = getAttachment(reply?.data?.attachmentPathRemote);
    if (stored) void VoiceAudioHelper.downloadVoiceFile(stored);
    return reply;
  },
};

const refusals: Record<string, (place: ConversationPlace) => void> = {
  USER_NOT_VERIFIED: () => getAuthStore().redirectToVerificationPage(),
  HALVIRAS_CONVERSATION_BLOCKED: place => getUserHalvirasInboxStore().setConversationAsBlocked(place),
  HALVIRAS_CONVERSATION_EXITED: place => getUserHalvirasInboxStore().setConversationAsExited(place),
};

/** What the member writes and sends in one conversation. */
export class HalvirasChatStore {
  readonly draft = new MessageDraft(isTyping => this.writeTyping(isTyping));

  constructor(private readonly place: ConversationPlace) {
    makeAutoObservable<HalvirasChatStore, 'place'>(this, {place: false, draft: false}, {autoBind: true});
  }

  resetChatScreen(shouldClear: boolean) {
    if (shouldClear) this.draft.clear();
    void getConversationContainerStore(getHalvirasConversationContainerKey(this.place)).scrollToBottom();
  }

  onSendTextMessage() {
    return this.send('text', CommonHelpers.getTextWithoutExtraSpaces(this.draft.typedMessage));
  }

  onSendStickerMessage(code: string) {
    return this.send('sticker', code);
  }

  /** The recording lies in the documents directory. */
  onSendVoiceMessage(fileName: string, seconds: number) {
    return this.send('voice', fileName, seconds);
  }

  onSendPictureMessage(path = '') {
    return this.send('picture', path);
  }

  /** What was on its way when the application was closed. */
  giveBackUnsent() {
    const {ownMessages, containerKey} = getMatchmakerConversation(this.place);
    getUnsentMessages(containerKey).giveBack(ownMessages, this.draft, this.sendAgain);
  }

  private sendAgain({type, message, voiceDuration}: Pick<MatchmakerMessage, 'type' | 'message' | 'voiceDuration'>) {
    void this.send(type as MatchmakerMessageType, getAttachment(message) || message, voiceDuration);
  }

  /** Ends with the message sent, or drawn as one that wasn't and in the member's hands again. */
  private async send(type: MatchmakerMessageType, content: string, seconds = 0) {
    const {place} = this;
    const {number} = session;
    const conversation = getMatchmakerConversation(place);
    const unsent = getUnsentMessages(conversation.containerKey);
    const echo = getHalvirasLocalMessage({...place, peerID: -1}, type, content, seconds, this.getFreeTime());
    // Before it is drawn: it would offer to play for a moment.
    const endUpload = type === 'voice' ? await showUpload(echo) : undefined;
    this.resetChatScreen(type === 'text');
    conversation.removeFailed(type);
    unsent.add(echo, conversation.ownMessages);
    conversation.addOrUpdateEntry(echo);
    const {answer: reply, arrived} = await sendOnce(
      async () => {
        const answer = await attempt('sendHalvirasMessageToServer', () => senders[type](place, content, seconds));
        return answer?.status ? answer : undefined;
      },
      () => unsent.look(echo, conversation.loadOwnMessages),
      unsent.isSentAgain(echo),
    );
    // Another member may use this phone by now.
    if (session.number !== number) return;
    endUpload?.();
    const isSent = reply?.status === 'OK' || arrived !== undefined;
    const messageID = reply?.data?.messageID ?? arrived?.messageID ?? echo.messageID;
    const sent = echo.with({messageID, status: isSent ? 'success' : 'error'});
    unsent.remove(echo, isSent ? messageID : undefined);
    conversation.addOrUpdateEntry(sent);
    if (isSent) getUserHalvirasInboxStore().updateHalvirasInboxOnSendMessage(sent);
    else this.handBack(echo, reply?.errorCode);
  }

  private handBack(echo: MatchmakerMessage, errorCode = '') {
    const refuse = refusals[errorCode];
    // The verification leads away from the conversation.
    if (echo.type === 'text' && errorCode === 'USER_NOT_VERIFIED') this.draft.keepUntilReturn(echo.message);
    else if (echo.type === 'text') this.draft.putBack(echo);
    else if (!refuse) offerToTryAgain(() => this.sendAgain(echo));
    refuse?.(this.place);
  }

  /** After all that is there: a slow server's clock seems to be late, and two sent in one moment are still two. */
  private getFreeTime() {
    const {messages} = getMatchmakerConversation(this.place);
    return Math.max(TimeHelpers.getCurrentServerTimeFromOffset(), ...messages.map(({createdOn}) => createdOn + 1));
  }

  private writeTyping(isTyping: boolean) {
    const {peerUUID} = this.place;
    // Only the match is told: matchmakers don't look.
    if (!peerUUID) return;
    const {peerID} = getMatchmakerConversation(this.place);
    getTypingStoreHalviras({userID: session.userID, userUUID: session.uuid, peerID, peerUUID}).setUserTyping(isTyping);
  }
}

/** A voice note turns until it has arrived. */
const showUpload = async (echo: MatchmakerMessage) => {
  const note = getHalvirasVoiceNoteStore(echo);
  await note.checkVoiceDownloaded();
  note.setIsDownloaded(false);
  note.setIsDownloading(true);
  return () => {
    note.setIsDownloading(false);
    void note.checkVoiceDownloaded();
  };
};

export const getMatchmakerChatStore = memberStoreByKey(
  (place: ConversationPlace) => new HalvirasChatStore(place),
  getHalvirasConversationContainerKey,
);
