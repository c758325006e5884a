import {Text} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import type {ColorName} from '../../ui/theme/colors';
import {getFontProperties} from '../../ui/theme/fontProperties';
import {rememberStyles} from '../../ui/theme/rememberStyles';
import type {ThemeData} from '../../ui/theme/ThemeData';
import type {ChatMessage} from './ChatMessage';

const getStyles = rememberStyles((theme, color: ColorName, _isRTL: boolean) => ({
  time: getFontProperties(2.7, theme.childY, 'center', theme.getHvFont, 'REGULAR', theme.newHvColors[color]),
}));

/** The time of day, in the language's own digits. */
export const drawTime = (theme: ThemeData, {createdOnText}: Pick<ChatMessage, 'createdOnText'>, color: ColorName) => (
  <Text allowFontScaling={false} numberOfLines={1} style={getStyles(theme, color, getAppLanguageStore().isAppRTL).time}>
    {TimeHelpers.getMessageDateAccordingToLanguage(createdOnText)}
  </Text>
);
