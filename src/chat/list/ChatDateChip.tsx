import {View} from 'react-native';
import {DateTexts} from '../../i18n/time/dateTexts';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Month and day, for the messages below it. */
export const ChatDateChip = withLiteObserverAndTheme<{date: number}>(function ChatDateChip({theme, date}) {
  const {childX, childY, newHvColors} = theme;
  const text = TimeHelpers.getMessageDateAccordingToLanguage(new DateTexts(date, 'MONTH')) ?? '';
  return (
    <View
      style={{
        alignSelf: 'center',
        marginVertical: 2.2 * childY,
        paddingHorizontal: 4.4 * childX,
        paddingVertical: 0.8 * childY,
        borderRadius: 10 * childX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <ThemedText fontSize={3.3} fontFamily="REGULAR" textAlign="center" numberOfLines={1} color={newHvColors.GRAY_TEXT}>
        {text.charAt(0).toUpperCase() + text.slice(1)}
      </ThemedText>
    </View>
  );
});
