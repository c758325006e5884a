import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {changeFontToArabic} from '../../i18n/arabicDigits';
import type {TextAlign} from '../theme/direction';
import {getFontProperties} from '../theme/fontProperties';
import type {FontWeightName} from '../theme/fonts';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = Omit<TextProps, 'style'> & {
  /** A count of `childY` units. */
  fontSize: number;
  fontFamily?: FontWeightName;
  /** As in the Arabic layout. */
  textAlign?: TextAlign;
  color?: string;
  shouldMapArabicChars?: boolean;
  /** Size, colour, font and alignment come from the properties, never from here. */
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
};

export const ThemedText = withLiteObserverAndTheme<Props>(function ThemedText({
  theme,
  fontSize,
  fontFamily,
  textAlign,
  color,
  shouldMapArabicChars = true,
  style,
  children,
  ...text
}) {
  return (
    <Text
      {...text}
      allowFontScaling={false}
      style={{
        ...StyleSheet.flatten(style),
        ...getFontProperties(fontSize, theme.childY, textAlign, theme.getHvFont, fontFamily, color),
      }}
    >
      {shouldMapArabicChars ? changeFontToArabic(children) : children}
    </Text>
  );
});
