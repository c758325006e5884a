/** In one message. */
export const MOST_CHARACTERS = 140;

export type ChatInputProps = {
  /** Names the chat's `ConversationContainerStore`. */
  conversationContainerKey: string;
  /** The store itself: a keystroke then redraws the field and not the chat. */
  typedMessageObservable: {readonly typedMessage: string};
  onChangeText: (text: string) => void;
  onMessageSendPress: () => void;
  onStickerPressed: (code: string) => void;
  /** The recording lies in the documents directory. */
  onVoicePressed: (fileName: string, seconds: number) => void;
  /** Without a path when the picture could not be kept. */
  onPictureSendPress: (path?: string) => void;
};
