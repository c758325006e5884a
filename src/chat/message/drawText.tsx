import {Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {MESSAGE_BUBBLE_SIZE_THRESHOLD} from '../../config/constants';
import {getAppLanguageStore} from '../../i18n/LanguageModel';
import {changeFontToArabic, getConversationFontProperties} from '../../ui/theme/fontProperties';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {BUBBLE_RADIUS, getCorners} from './bubbleStyles';
import type {BubbleProps, ChatMessage, MessageSide} from './ChatMessage';
import {drawTime} from './drawTime';
import {drawTicks} from './MessageStatusTicks';

/** The time's room beside a short text, in `childX`. */
const TIME_WIDTH: Record<MessageSide, number> = {received: 13, sent: 18};
const SHORT_TEXT_WIDTH = 65.2;
const PADDING = 4.4;

export const isLongText = (text: string) => text.length > MESSAGE_BUBBLE_SIZE_THRESHOLD || text.includes('\n');

type Width = {width?: number; maxWidth?: number};

export type TextLook = {
  side: MessageSide;
  /** In `childX`. */
  size: Width & {lines: number};
  fill: string;
  color: string;
  timeColor: string;
};

type Texted = Pick<ChatMessage, 'message' | 'createdOnText' | 'status' | 'isSeen' | 'type'>;

const toPixels = ({width, maxWidth}: Width, unit: number): Width => ({width: width && width * unit, maxWidth: maxWidth && maxWidth * unit});

const drawWords = (theme: ThemeData, text: string, {size, color}: TextLook, style: TextStyle) => (
  <Text
    allowFontScaling={false}
    numberOfLines={size.lines}
    style={{...style, ...getConversationFontProperties(4.4, theme.childY, 'right', theme.getHvFont, 'REGULAR', color)}}
  >
    {changeFontToArabic(text)}
  </Text>
);

const drawTimeAndTicks = (theme: ThemeData, message: Texted, {side, timeColor}: TextLook, style: ViewStyle) => (
  <View style={{...style, flexDirection: getAppLanguageStore().isAppRTL ? 'row-reverse' : 'row', alignItems: 'center', gap: theme.childX}}>
    {drawTime(theme, message, timeColor)}
    {side === 'sent' && drawTicks(theme, {...message, notSeenTicksColor: theme.newHvColors.NAVY, errorColor: theme.newHvColors.NAVY})}
  </View>
);

/** The time stands below the text. */
export const drawLongText = (theme: ThemeData, message: Texted, look: TextLook) => {
  const {childX, childY} = theme;
  const isRTL = getAppLanguageStore().isAppRTL;
  const bubble: ViewStyle = {
    ...toPixels(look.size, childX),
    ...getCorners(look.side, BUBBLE_RADIUS * childX),
    minHeight: 14 * childY,
    paddingHorizontal: PADDING * childX,
    paddingVertical: 1.1 * childY,
    backgroundColor: look.fill,
  };
  return (
    <View style={bubble}>
      {drawWords(theme, message.message, look, {alignSelf: isRTL ? 'flex-end' : 'flex-start', marginBottom: 1.1 * childY})}
      {drawTimeAndTicks(theme, message, look, {alignSelf: isRTL ? 'flex-start' : 'flex-end'})}
    </View>
  );
};

/** The time stands in the lower corner beside the text. */
const drawShortText = (theme: ThemeData, message: Texted, look: TextLook) => {
  const {childX, childY} = theme;
  const bubble: ViewStyle = {
    ...toPixels(look.size, childX),
    ...getCorners(look.side, BUBBLE_RADIUS * childX),
    minHeight: 8.8 * childY,
    paddingHorizontal: 3 * childX,
    flexDirection: getAppLanguageStore().isAppRTL ? 'row-reverse' : 'row',
    alignItems: 'center',
    backgroundColor: look.fill,
  };
  const slot: ViewStyle = {
    minWidth: TIME_WIDTH[look.side] * childX,
    alignSelf: 'flex-end',
    justifyContent: 'flex-end',
    marginBottom: childY,
  };
  return (
    <View style={bubble}>
      {drawWords(theme, message.message, look, {maxWidth: SHORT_TEXT_WIDTH * childX})}
      {drawTimeAndTicks(theme, message, look, slot)}
    </View>
  );
};

export const drawText = (theme: ThemeData, {look, message, side}: BubbleProps) => {
  if (side === 'sent' && !message.message) return null;
  const form = isLongText(message.message) ? 'long' : 'short';
  const {newHvColors} = theme;
  const colors = getTextColors(look, message, side);
  const textLook = {
    side,
    size: look.sizes[side][form],
    fill: newHvColors[colors.fill],
    color: newHvColors[colors.text],
    timeColor: newHvColors[colors.time],
  };
  return form === 'long' ? drawLongText(theme, message, textLook) : drawShortText(theme, message, textLook);
};

export const getTextColors = (look: BubbleProps['look'], message: ChatMessage, side: MessageSide) =>
  side === 'received'
    ? look.getColors(message)
    : ({fill: message.status === 'error' ? 'PINK' : 'WHITE', text: 'NAVY', time: 'NAVY'} as const);
