import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {changeFontToArabic} from '../../i18n/arabicDigits';
import type {TextAlign} from '../../ui/theme/direction';
import {getConversationFontProperties} from '../../ui/theme/fontProperties';
import type {FontWeightName} from '../../ui/theme/fonts';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  /** A count of `childY` units. */
  fontSize: number;
  fontFamily?: FontWeightName;
  textAlign?: TextAlign;
  color?: string;
  numberOfLines?: number;
  shouldMapArabicChars?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** What a member wrote. */
export const ConversationText = withLiteObserverAndTheme<Props>(function ConversationText({
  theme,
  fontSize,
  fontFamily,
  textAlign,
  color,
  numberOfLines,
  shouldMapArabicChars = true,
  style,
  children,
}) {
  const font = getConversationFontProperties(fontSize, theme.childY, textAlign, theme.getHvFont, fontFamily, color);
  return (
    <Text allowFontScaling={false} numberOfLines={numberOfLines} style={{...StyleSheet.flatten(style), ...font}}>
      {shouldMapArabicChars ? changeFontToArabic(children) : children}
    </Text>
  );
});
