import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {withLiteObserver} from '../../ui/theme/observers';
import {VoiceRecorderPanel} from '../recorder/VoiceRecorderPanel';
import {StickerPanel} from '../stickers/StickerPanel';
import type {ChatInputProps} from './ChatInputProps';

type Props = Pick<ChatInputProps, 'onStickerPressed' | 'onVoicePressed'>;

export const ChatPanelSwitch = withLiteObserver<Props>(function ChatPanelSwitch({onStickerPressed, onVoicePressed}) {
  const {isCustomizedKeyboardOpen, keyBoardName, customizedKeyboardHeight} = getKeyBoardStore();
  if (!isCustomizedKeyboardOpen) return null;
  if (keyBoardName === 'sticker') return <StickerPanel height={customizedKeyboardHeight} onStickerPressed={onStickerPressed} />;
  return keyBoardName === 'voice' ? <VoiceRecorderPanel height={customizedKeyboardHeight} onDoneRecording={onVoicePressed} /> : null;
});
