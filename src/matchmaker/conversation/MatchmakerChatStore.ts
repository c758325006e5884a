import {makeAutoObservable} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {sendFile} from '../../chat/history/sendFile';
import type {Unsent} from '../../chat/history/UnsentMessages';
import {MessageDraft} from '../../chat/input/MessageDraft';
import {getAttachment} from '../../chat/message/getAttachment';
import {attempt} from '../../core/attempt';
import {CommonHelpers} from '../../core/CommonHelpers';
import {memberStoreByKey} from '../../core/memberStores';
import {getTypingStoreHalviras} from '../../core/realtime/TypingStoreHalviras';
import {session} from '../../core/session';
import {offerToTryAgain} from '../../shell/popups/notices';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {type ConversationPlace, getHalvirasConversationContainerKey, kinds} from './kinds';
import {getMatchmakerConversation} from './MatchmakerConversation';
import {getHalvirasLocalMessage, type MatchmakerMessage, type MatchmakerMessageType} from './MatchmakerMessage';
import {getHalvirasVoiceNoteStore} from './messageModels';

/** The text, a sticker's code, a picture's path or the name of a recording. */
const callServer = (place: ConversationPlace, type: MatchmakerMessageType, content: string, duration: number) => {
  const {send} = kinds[place.halvirasType];
  return type === 'text' || type === 'sticker'
    ? send(place, {message: content, type})
    : sendFile(
        type,
        content,
        attachment => send(place, {attachment, duration, type}),
        reply => reply?.data?.attachmentPathRemote,
      );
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

  sendAgain({type, message, voiceDuration}: Unsent) {
    void this.send(type as MatchmakerMessageType, getAttachment(message) || message, voiceDuration);
  }

  /** Ends with the message sent, or drawn as one that wasn't and in the member's hands again. */
  private async send(type: MatchmakerMessageType, content: string, seconds = 0) {
    const {place} = this;
    const {history} = getMatchmakerConversation(place);
    const echo = getHalvirasLocalMessage({...place, peerID: -1}, type, content, seconds, history.getFreeTime());
    // Before it is drawn: it would offer to play for a moment.
    const endUpload = type === 'voice' ? await showUpload(echo) : undefined;
    this.resetChatScreen(type === 'text');
    const result = await history.send(echo, async () => {
      const reply = await attempt('sendHalvirasMessageToServer', () => callServer(place, type, content, seconds));
      if (reply?.status === 'OK') return {sent: {messageID: reply.data?.messageID ?? echo.messageID}};
      return reply?.status ? {errorCode: reply.errorCode ?? ''} : undefined;
    });
    // Another member uses this phone by now, or the chat is deleted.
    if (!result) return;
    endUpload?.();
    if (result.sent) getUserHalvirasInboxStore().updateHalvirasInboxOnSendMessage(result.sent);
    else this.handBack(echo, result.errorCode);
  }

  private handBack(echo: MatchmakerMessage, errorCode = '') {
    const refuse = refusals[errorCode];
    // The verification leads away from the conversation.
    if (echo.type === 'text' && errorCode === 'USER_NOT_VERIFIED') this.draft.keepUntilReturn(echo.message);
    else if (echo.type === 'text') this.draft.putBack(echo);
    else if (!refuse) offerToTryAgain(() => this.sendAgain(echo));
    refuse?.(this.place);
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
