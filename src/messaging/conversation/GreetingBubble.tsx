import {Text, View, type ViewStyle} from 'react-native';
import {BUBBLE_RADIUS, getCorners, getEdge} from '../../chat/message/bubbleStyles';
import {drawTextBubble} from '../../chat/message/drawText';
import {drawTime} from '../../chat/message/drawTime';
import {AppUtilities} from '../../core/AppUtilities';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getFontProperties} from '../../ui/theme/fontProperties';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {rememberStyles} from '../../ui/theme/rememberStyles';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {conversationLook} from './conversationLook';
import type {MessageRecord} from './MessageRecord';
import {getHalvobeMessageExtraData, LIKE_MESSAGE_SUBTYPE} from './messageBodies';

/** For greetings of a newer version. */
const drawUpdateNotice = (theme: ThemeData, message: MessageRecord, place: ViewStyle) => {
  const {childX, childY, newHvColors, getHvFont} = theme;
  const font = (...[weight, size, color]: ['LIGHT' | 'BOLD', number, string]) =>
    getFontProperties(size, childY, 'left', getHvFont, weight, color);
  return (
    <View
      style={{
        ...place,
        ...getCorners('received', BUBBLE_RADIUS * childX),
        maxWidth: 92 * childX,
        padding: 3 * childX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <Text allowFontScaling={false} numberOfLines={3} style={{maxWidth: 70 * childX}}>
        <Text style={font('LIGHT', 3.5, newHvColors.NAVY)}>{AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_1')}</Text>
        <Text role="link" onPress={AppUtilities.openStore} style={font('BOLD', 3.5, newHvColors.PURPLE)}>
          {` ${AppTranslations.get('UPDATE')} `}
        </Text>
        <Text style={font('LIGHT', 3.6, newHvColors.PURPLE)}>{AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_2')}</Text>
      </Text>
      {drawTime(theme, message, 'NAVY')}
    </View>
  );
};

const getStyles = rememberStyles(({childX, childY}, edge: 'left' | 'right') => ({
  place: {alignSelf: edge === 'left' ? 'flex-start' : 'flex-end', marginHorizontal: 4.4 * childX, marginBottom: 4.4 * childY},
}));

/** A salam. */
export const GreetingBubble = withLiteObserverAndTheme<{message: MessageRecord}>(function GreetingBubble({theme, message}) {
  const {text, subType} = getHalvobeMessageExtraData(message.message);
  const side = conversationLook.getSide(message);
  const {place} = getStyles(theme, getEdge(side));
  if (subType !== LIKE_MESSAGE_SUBTYPE) return side === 'received' ? drawUpdateNotice(theme, message, place) : null;
  if (side === 'sent' && !text) return null;
  return drawTextBubble(theme, {
    message: message.with({message: text}),
    side,
    form: 'long',
    size: {width: 90},
    colors: {fill: message.status === 'error' ? 'PINK' : 'GREEN', text: 'WHITE', time: 'WHITE'},
    place,
  });
});
