import {getCopyStore} from '../../core/CopyStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getLatestCode} from './GeneralNotificationStore';
import {NotificationCard, NotificationCardDescription, NotificationCardRow} from './NotificationCard';
import {NotificationCardDate} from './NotificationCardDate';

type TextProps = {code: string; title: string; description: string};

const CodeNotificationText = withLiteObserverAndTheme<TextProps>(function CodeNotificationText({theme, code, title, description}) {
  const {unitX, newHvColors} = theme;
  return (
    <>
      <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'flex-end', gap: 2 * unitX}}>
        <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={1}>
          {title}
        </ThemedText>
        <ThemedText fontSize={5} fontFamily="MEDIUM" color={newHvColors.PURPLE} numberOfLines={1} shouldMapArabicChars={false}>
          {code}
        </ThemedText>
      </FlexBox>
      <NotificationCardDescription>{description}</NotificationCardDescription>
    </>
  );
});

const CopyCodeButton = withLiteObserver<{code: string}>(function CopyCodeButton({code}) {
  const {hasCopied, copy} = getCopyStore();
  const isLatest = getLatestCode() === code;
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_MEDIUM"
      isEnabled={isLatest && !hasCopied}
      text={AppTranslations.get(isLatest && hasCopied ? 'COPIED' : 'NOT_TAB_COPY_OTP')}
      onPress={() => void copy(code)}
    />
  );
});

/** A one-time code. Only the newest one can be copied. */
export const CodeNotificationCard = withLiteObserverAndTheme<TextProps & {dateCreated: number}>(function CodeNotificationCard({
  theme,
  dateCreated,
  ...texts
}) {
  return (
    <NotificationCard>
      <NotificationCardDate createdDate={dateCreated} type="FULL" />
      <Spacer top={2 * theme.unitY} />
      <NotificationCardRow
        text={<CodeNotificationText {...texts} />}
        picture={<Icon name="OTP_LOCK" size={13 * theme.childY} color={theme.newHvColors.PURPLE} reversed={false} />}
      />
      <Spacer top={3 * theme.unitY} />
      <FlexBox fDirection="column" fAlign="center">
        <CopyCodeButton code={texts.code} />
      </FlexBox>
    </NotificationCard>
  );
});
