import {Text, type TextStyle} from 'react-native';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getFontProperties} from '../../ui/theme/fontProperties';
import type {ThemeData} from '../../ui/theme/ThemeData';
import type {ChatMessage} from './ChatMessage';

/** The time of day, in the language's own digits. */
export const drawTime = (theme: ThemeData, {createdOnText}: Pick<ChatMessage, 'createdOnText'>, color: string, style?: TextStyle) => (
  <Text
    allowFontScaling={false}
    numberOfLines={1}
    style={{...style, ...getFontProperties(2.7, theme.childY, 'center', theme.getHvFont, 'REGULAR', color)}}
  >
    {TimeHelpers.getMessageDateAccordingToLanguage(createdOnText)}
  </Text>
);
