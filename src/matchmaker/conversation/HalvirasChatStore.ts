import {makeAutoObservable} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {TypingPulse} from '../../chat/input/TypingPulse';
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
  typedMessage = '';
  private readonly typing = new TypingPulse(isTyping => this.writeTyping(isTyping));

  constructor(private readonly place: ConversationPlace) {
    makeAutoObservable<HalvirasChatStore, 'place' | 'typing'>(this, {place: false, typing: false}, {autoBind: true});
  }

  setTypedMessage(text: string) {
    this.typedMessage = text.replace(/[^\S\r\n\t]/g, ' ');
    // Only the match is told: matchmakers don't look.
    if (this.place.peerUUID && text) this.typing.start();
  }

  killIsTyping() {
    this.typing.stop();
  }

  resetChatScreen(shouldClear: boolean) {
    if (shouldClear) this.typedMessage = '';
    void getConversationContainerStore(getHalvirasConversationContainerKey(this.place)).scrollToBottom();
  }

  onSendTextMessage() {
    return this.send('text', CommonHelpers.getTextWithoutExtraSpaces(this.typedMessage));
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

  /** Ends with the message sent, or drawn as one that wasn't. */
  private async send(type: MatchmakerMessageType, content: string, seconds = 0) {
    const {place} = this;
    const conversation = getMatchmakerConversation(place);
    // The gallery or a recording may end after the member has left: nobody gets what isn't meant for them.
    if (!conversation.isOpen) return;
    const before = conversation.messages;
    const echo = getHalvirasLocalMessage({...place, peerID: -1}, type, content, seconds, this.getFreeTime());
    // Before it is drawn: it would offer to play for a moment.
    const endUpload = type === 'voice' ? await showUpload(echo) : undefined;
    this.resetChatScreen(type === 'text');
    conversation.addOrUpdateEntry(echo);
    const {answer: reply, arrived} = await sendOnce(
      async () => {
        const answer = await attempt('sendHalvirasMessageToServer', () => senders[type](place, content, seconds));
        return answer?.status ? answer : undefined;
      },
      () => conversation.findArrived(echo, before),
    );
    endUpload?.();
    const isSent = reply?.status === 'OK' || arrived !== undefined;
    const messageID = reply?.data?.messageID ?? arrived?.messageID ?? echo.messageID;
    const sent = echo.with({messageID, status: isSent ? 'success' : 'error'});
    conversation.addOrUpdateEntry(sent, echo);
    if (isSent) getUserHalvirasInboxStore().updateHalvirasInboxOnSendMessage(sent);
    else refusals[reply?.errorCode ?? '']?.(place);
  }

  /** Two sent in one moment are still two. */
  private getFreeTime() {
    let time = TimeHelpers.getCurrentServerTimeFromOffset();
    while (getMatchmakerConversation(this.place).messages.some(({messageID}) => messageID === time)) time++;
    return time;
  }

  private writeTyping(isTyping: boolean) {
    const {peerUUID} = this.place;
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
