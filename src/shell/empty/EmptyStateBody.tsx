import type {ReactNode} from 'react';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {EmptyStateActionButton, EmptyStatePrimaryButton, type OnPress, type Target} from './emptyStateButtons';

const translate = (key: TextKey | '') => key && AppTranslations.get(key);

const EmptyStatePicture = withLiteObserverAndTheme<{icon: IconName}>(function EmptyStatePicture({theme, icon}) {
  return <Icon name={icon} size={55 * theme.childX} color={theme.newHvColors.PURPLE} reversed={false} />;
});

const EmptyStateTitle = withLiteObserverAndTheme<{title: TextKey}>(function EmptyStateTitle({theme, title}) {
  return (
    <ThemedText fontSize={6.6} fontFamily="SEMI-BOLD" color={theme.newHvColors.PURPLE} textAlign="center" numberOfLines={4}>
      {translate(title)}
    </ThemedText>
  );
});

const EmptyStateSubtitle = withLiteObserverAndTheme<{subTitle: TextKey | ''}>(function EmptyStateSubtitle({theme, subTitle}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <ThemedText
      fontSize={5.5}
      fontFamily="SEMI-BOLD"
      color={newHvColors.NAVY}
      textAlign="center"
      numberOfLines={4}
      style={{width: 99 * childX, height: 28 * childY}}
    >
      {translate(subTitle)}
    </ThemedText>
  );
});

type BodyProps = {icon: IconName; title: TextKey; subTitle: TextKey | ''};

/** `gap`, in `unitY`, is what lies under the picture. */
const BodyParts = withLiteObserverAndTheme<BodyProps & {gap: number; children?: ReactNode}>(function BodyParts({
  theme,
  icon,
  title,
  subTitle,
  gap,
  children,
}) {
  return (
    <FlexBox fDirection="column" fAlign="center">
      <EmptyStatePicture icon={icon} />
      <Spacer top={gap * theme.unitY} />
      <EmptyStateTitle title={title} />
      <Spacer top={7 * theme.unitY} />
      <EmptyStateSubtitle subTitle={subTitle} />
      {children && <Spacer top={4.4 * theme.unitY} />}
      {children}
    </FlexBox>
  );
});

export const EmptyStateBody = (body: BodyProps) => <BodyParts {...body} gap={13} />;

type ActionProps = BodyProps & {redirectToPage: Target; pageName: TextKey; emptyButtonIcon: IconName; iconSrc: 'SVG' | 'IMAGE'};

export const EmptyStateBodyWithActionButton = ({redirectToPage, pageName, emptyButtonIcon, iconSrc, ...body}: ActionProps) => (
  <BodyParts {...body} gap={4.4}>
    <EmptyStateActionButton redirectToPage={redirectToPage} pageName={pageName} icon={emptyButtonIcon} iconSrc={iconSrc} />
  </BodyParts>
);

export const EmptyStateBodyWithPrimaryButton = ({onPress, pageName, ...body}: BodyProps & {onPress?: OnPress; pageName: TextKey}) => (
  <BodyParts {...body} gap={4.4}>
    <EmptyStatePrimaryButton text={pageName} onPress={onPress} />
  </BodyParts>
);

export const EmptyStateBodyWithRetry = ({onRetry}: {onRetry: OnPress}) => (
  <BodyParts icon="LOST_CONNECTION" title="SOMETHING_WRONG" subTitle="SERVER_ENCOUNTERED_ERROR" gap={4.4}>
    <EmptyStatePrimaryButton text="RETRY" onPress={onRetry} />
  </BodyParts>
);
