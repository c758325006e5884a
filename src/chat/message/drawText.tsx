import {type StyleProp, Text, View, type ViewStyle} from 'react-native';
import {MESSAGE_BUBBLE_SIZE_THRESHOLD} from '../../config/constants';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {changeFontToArabic} from '../../i18n/arabicDigits';
import type {ColorName} from '../../ui/theme/colors';
import {getConversationFontProperties} from '../../ui/theme/fontProperties';
import {rememberStyles} from '../../ui/theme/rememberStyles';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {BUBBLE_RADIUS, getCorners} from './bubbleStyles';
import type {BubbleColors, BubbleProps, ChatMessage, MessageSide, TextSize} from './ChatMessage';
import {drawTime} from './drawTime';
import {drawTicks} from './MessageStatusTicks';

const isLongText = (text: string) => text.length > MESSAGE_BUBBLE_SIZE_THRESHOLD || text.includes('\n');

type Form = 'long' | 'short';

const getStyles = rememberStyles(
  (theme, form: Form, side: MessageSide, isRTL: boolean, fill: ColorName, text: ColorName, width?: number, maxWidth?: number) => {
    const {childX, childY, newHvColors} = theme;
    const words = getConversationFontProperties(4.4, childY, 'right', theme.getHvFont, 'REGULAR', newHvColors[text]);
    const row = isRTL ? ('row-reverse' as const) : ('row' as const);
    const bubble: ViewStyle = {
      ...getCorners(side, BUBBLE_RADIUS * childX),
      width: width && width * childX,
      maxWidth: maxWidth && maxWidth * childX,
      backgroundColor: newHvColors[fill],
    };
    if (form === 'short') {
      return {
        // The time stands in the lower corner beside the text.
        bubble: {
          ...bubble,
          minHeight: 8.8 * childY,
          paddingHorizontal: 3.3 * childX,
          paddingVertical: 0.8 * childY,
          flexDirection: row,
          alignItems: 'flex-end',
          gap: 2.2 * childX,
        },
        words: {...words, maxWidth: 65.2 * childX},
        foot: {flexDirection: row, alignItems: 'center', gap: childX},
      };
    }
    return {
      bubble: {...bubble, minHeight: 14 * childY, paddingHorizontal: 4.4 * childX, paddingVertical: 1.1 * childY},
      words: {...words, maxWidth: '100%' as const, alignSelf: isRTL ? 'flex-end' : 'flex-start', marginBottom: 1.1 * childY},
      foot: {flexDirection: row, alignItems: 'center', gap: childX, alignSelf: isRTL ? 'flex-start' : 'flex-end'},
    };
  },
);

type TextBubble = {
  message: Pick<ChatMessage, 'message' | 'createdOnText' | 'status' | 'isSeen' | 'type'>;
  side: MessageSide;
  form: Form;
  size: TextSize;
  colors: BubbleColors;
  place?: StyleProp<ViewStyle>;
};

/** For whatever is written: texts, and greetings in their own colours. */
export const drawTextBubble = (theme: ThemeData, {message, side, form, size, colors, place}: TextBubble) => {
  const {isAppRTL} = getAppLanguageStore();
  const styles = getStyles(theme, form, side, isAppRTL, colors.fill, colors.text, size.width, size.maxWidth);
  const {NAVY} = theme.newHvColors;
  return (
    <View style={[styles.bubble, place]}>
      <Text allowFontScaling={false} style={styles.words}>
        {changeFontToArabic(message.message)}
      </Text>
      <View style={styles.foot}>
        {drawTime(theme, message, colors.time)}
        {side === 'sent' && drawTicks(theme, {...message, notSeenTicksColor: NAVY, errorColor: theme.newHvColors[colors.time]})}
      </View>
    </View>
  );
};

export const getTextColors = ({look, message, side}: BubbleProps): BubbleColors => {
  if (side === 'received') return look.getColors(message);
  if (message.status !== 'error') return {fill: 'WHITE', text: 'NAVY', time: 'NAVY'};
  // The dark one of the two, whatever the theme.
  const dark = getTheme().appTheme === 'DARK' ? 'WHITE' : 'NAVY';
  return {fill: 'PINK', text: dark, time: dark};
};

export const drawText = (theme: ThemeData, bubble: BubbleProps) => {
  const {look, message, side, place} = bubble;
  if (side === 'sent' && !message.message) return null;
  const form = isLongText(message.message) ? 'long' : 'short';
  return drawTextBubble(theme, {message, side, form, size: look.sizes[side][form], colors: getTextColors(bubble), place});
};
