import {computed, type IComputedValue} from 'mobx';
import {useMemo, useRef} from 'react';
import {View} from 'react-native';
import {CommonHelpers} from '../../core/CommonHelpers';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {KeyboardAvoidingWrapper} from '../../ui/motion/KeyboardAvoidingWrapper';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ChatInputButton, ChatSendButton} from './ChatInputButton';
import {type ChatInputProps, MOST_CHARACTERS} from './ChatInputProps';
import {ChatPanelSwitch} from './ChatPanelSwitch';
import {openChatCamera, openChatGallery} from './chatPictures';
import {openChatPanel} from './openChatPanel';

/** In `unitY`: the bar is that much higher than its text, within these bounds. */
const AROUND_TEXT = 9;
const LOWEST_BAR = 18;
const HIGHEST_BAR = 40;

/** Milliseconds between the taps of a hasty member. */
const HASTE = 500;

const getBarHeight = (textHeight: number) => {
  if (textHeight < LOWEST_BAR - AROUND_TEXT) return LOWEST_BAR;
  return Math.min(textHeight + AROUND_TEXT, HIGHEST_BAR);
};

type HasText = {hasText: IComputedValue<boolean>};

const ChatTextField = withLiteObserverAndTheme<ChatInputProps & HasText>(function ChatTextField({theme, hasText, ...chat}) {
  const {unitY, childX, childY, newHvColors, getHvFont} = theme;
  const {conversationContainerKey, typedMessageObservable, onChangeText} = chat;
  const keyboard = getKeyBoardStore();
  const isWritten = hasText.get();
  const lineHeight = (isWritten ? 7.5 : 6) * childY;
  const room = (HIGHEST_BAR - AROUND_TEXT) * unitY;
  return (
    <ThemedTextInput
      value={typedMessageObservable.typedMessage}
      onChangeText={onChangeText}
      placeholderCode="START_CONVERSATION"
      placeholderTextColor={newHvColors.GRAY_TEXT}
      multiline
      maxLength={MOST_CHARACTERS}
      onFocus={() => keyboard.setIsCustomizedKeyboardOpen(false)}
      onContentSizeChange={({nativeEvent}) =>
        getConversationContainerStore(conversationContainerKey).setTextInputConversationHeight(
          getBarHeight(nativeEvent.contentSize.height / unitY),
        )
      }
      onKeyboardOpen={e => keyboard.onKeyboardOpenInConversation({e, conversationContainerKey})}
      onKeyboardClose={() => keyboard.onKeyboardCloseInConversation(conversationContainerKey)}
      style={{
        flex: 1,
        // Whole lines.
        maxHeight: room - (room % lineHeight),
        paddingHorizontal: 2.2 * childX,
        paddingVertical: 0,
        fontSize: 4.4 * childY,
        lineHeight,
        fontFamily: getHvFont(isWritten ? 'MEDIUM' : 'LIGHT'),
        color: newHvColors.NAVY,
        textAlign: 'right',
      }}
    />
  );
});

type ButtonProps = Pick<ChatInputProps, 'conversationContainerKey' | 'onMessageSendPress'> & HasText;

const SendOrMicButton = withLiteObserver<ButtonProps>(function SendOrMicButton({hasText, conversationContainerKey, onMessageSendPress}) {
  const lastTap = useRef(0);
  const send = () => {
    lastTap.current = Date.now();
    onMessageSendPress();
  };
  if (hasText.get()) return <ChatSendButton onPress={send} />;
  // A second tap on "Send" finds the microphone in its place.
  const open = () => {
    const isHasty = Date.now() - lastTap.current < HASTE;
    lastTap.current = Date.now();
    if (!isHasty) openChatPanel('voice', conversationContainerKey);
  };
  return <ChatInputButton icon="MIC" label="VOICE_NOTE_MESSAGE" panel="voice" onPress={open} />;
});

const StickerButton = withLiteObserver<Omit<ButtonProps, 'onMessageSendPress'>>(function StickerButton({
  hasText,
  conversationContainerKey,
}) {
  if (hasText.get()) return null;
  const open = () => openChatPanel('sticker', conversationContainerKey);
  return <ChatInputButton icon="STICKER" label="STICKER" size={6.6} panel="sticker" onPress={open} />;
});

const ChatInputBar = withLiteObserverAndTheme<ChatInputProps>(function ChatInputBar({theme, ...chat}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const {conversationContainerKey, typedMessageObservable, onMessageSendPress, onPictureSendPress} = chat;
  // Buttons are drawn again when the first letter comes or the last one goes, not at each of them.
  const hasText = useMemo(
    () => computed(() => CommonHelpers.removeSpacesFromText(typedMessageObservable.typedMessage) !== ''),
    [typedMessageObservable],
  );
  const height = getConversationContainerStore(conversationContainerKey).textInputConversationHeight * unitY;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height, justifyContent: 'center', gap: 2.2 * unitX, backgroundColor: newHvColors.WHITE}}
    >
      <SendOrMicButton {...{hasText, conversationContainerKey, onMessageSendPress}} />
      <FlexBox
        fDirection="row"
        fAlign="center"
        style={{
          width: 66 * unitX,
          height: height - 6 * unitY,
          paddingHorizontal: 2.2 * unitX,
          borderWidth: 0.3 * unitX,
          borderColor: newHvColors.GRAY_STROKE,
          borderRadius: 6 * childX,
        }}
      >
        <StickerButton {...{hasText, conversationContainerKey}} />
        <ChatTextField {...chat} hasText={hasText} />
      </FlexBox>
      <ChatInputButton icon="IMAGE" label="IMAGE_ATTACHMENT_GALLERY" onPress={() => openChatGallery(onPictureSendPress)} />
      {/* An iPhone may never answer (see `PicturePicker`): the next press doesn't wait for it. */}
      <ChatInputButton icon="CAMERA" label="CAMERA" onPress={() => void openChatCamera(onPictureSendPress)} />
    </FlexBox>
  );
});

/** The foot of every chat: the bar, and the panel that stands in the keyboard's place. */
export const Vt7ChatTextInput = withLiteObserver<ChatInputProps>(function Vt7ChatTextInput(chat) {
  const {conversationContainerKey, onStickerPressed, onVoicePressed} = chat;
  const {keyboardOffset} = getConversationContainerStore(conversationContainerKey);
  return (
    <KeyboardAvoidingWrapper userID={conversationContainerKey} offset={keyboardOffset}>
      <View>
        <ChatInputBar {...chat} />
        <ChatPanelSwitch onStickerPressed={onStickerPressed} onVoicePressed={onVoicePressed} />
      </View>
    </KeyboardAvoidingWrapper>
  );
});
