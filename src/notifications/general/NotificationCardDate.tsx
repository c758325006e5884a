import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type DateKind = 'DAYS' | 'FULL';
type Props = {createdDate: number; type: DateKind /** In the card's corner, where it takes no room from the text. */; dateOnTop?: boolean};

const getCreatedOnText = (createdDate: number, type: DateKind) => {
  const text =
    type === 'DAYS'
      ? TimeHelpers.getCustomizedNotificationTime(createdDate)
      : TimeHelpers.getDateText(createdDate, 'COMPLETE')?.[AppTranslations.languageInForce];
  return text || String(createdDate);
};

export const NotificationCardDate = withLiteObserverAndTheme<Props>(function NotificationCardDate({
  theme,
  createdDate,
  type,
  dateOnTop = false,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const end = getAppLanguageStore().isAppRTL ? 'left' : 'right';
  return (
    <ThemedText
      fontSize={3}
      fontFamily="REGULAR"
      color={newHvColors.GRAY_TEXT}
      textAlign="right"
      numberOfLines={1}
      style={dateOnTop && {position: 'absolute', top: 2 * unitY, [end]: 4.4 * unitX}}
    >
      {getCreatedOnText(createdDate, type)}
    </ThemedText>
  );
});
