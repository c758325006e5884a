import {type ReactNode} from 'react';
import {View} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {rememberStyles} from '../../ui/theme/rememberStyles';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {PictureBubble} from '../pictures/PictureBubble';
import {VoiceBubble} from '../voice/VoiceBubble';
import {getEdge} from './bubbleStyles';
import type {BubbleProps, ChatLook, ChatMessage} from './ChatMessage';
import {drawSticker} from './drawSticker';
import {drawText} from './drawText';

// Texts and stickers are drawn in place: a component more in each row is paid ten times when a chat opens.
const bubbles: Record<string, (theme: ThemeData, bubble: BubbleProps) => ReactNode> = {
  text: drawText,
  sticker: drawSticker,
  picture: (_theme, bubble) => <PictureBubble {...bubble} />,
  voice: (_theme, bubble) => <VoiceBubble {...bubble} />,
};

type Props<M extends ChatMessage> = {look: ChatLook<M>; message: M; isSenderShown?: boolean};

const getStyles = rememberStyles(({childX, childY}, edge: 'left' | 'right') => ({
  alone: {alignSelf: edge === 'left' ? 'flex-start' : 'flex-end', marginHorizontal: 4.4 * childX, marginBottom: 4.4 * childY},
  withSender: {
    flexDirection: edge === 'left' ? 'row' : 'row-reverse',
    alignItems: 'flex-end',
    marginHorizontal: 1.1 * childX,
    marginBottom: 4.4 * childY,
  },
}));

/** A message on its side of the chat. Types that it doesn't know draw nothing. */
export const MessageSideSwitch = withLiteObserverAndTheme<Props<ChatMessage>>(function MessageSideSwitch({
  theme,
  look,
  message,
  isSenderShown = false,
}) {
  const side = look.getSide(message);
  const styles = getStyles(theme, getEdge(side));
  const {Sender} = look;
  const isAlone = !Sender || side === 'sent';
  const draw = Object.hasOwn(bubbles, message.type) ? bubbles[message.type] : undefined;
  const bubble = draw?.(theme, {look, message, side, place: isAlone && styles.alone});
  if (!bubble || isAlone) return bubble ?? null;
  return (
    <View style={styles.withSender}>
      <Sender message={message} isShown={isSenderShown} />
      {bubble}
    </View>
  );
}) as <M extends ChatMessage>(props: Props<M>) => ReactNode;
