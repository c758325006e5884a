import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Position = {left: number; bottom: number};
type Props = {
  isActive: boolean;
  /** "RELATIVE" stands in the line; "ABSOLUTE" is placed within its parent. */
  type: 'RELATIVE' | 'ABSOLUTE';
  /** Counts of child units, for the placed one. */
  position?: Position;
};

const Dot = withLiteObserverAndTheme(function Dot({theme}) {
  return <Icon name="ONBOARDING_NOTIFICATION" size={4.4 * theme.childX} color={theme.newHvColors.PINK} reversed={false} />;
});

const InlineOnboardingDot = withLiteObserverAndTheme(function InlineOnboardingDot({theme}) {
  const isRightToLeft = getAppLanguageStore().isAppRTL;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        justifyContent: 'center',
        width: 4.4 * theme.childX,
        height: 4.4 * theme.childY,
        marginHorizontal: theme.childX,
        marginTop: isRightToLeft ? theme.childY : 0,
        marginBottom: isRightToLeft ? 0 : theme.childY,
      }}
    >
      <Dot />
    </FlexBox>
  );
});

const PlacedOnboardingDot = withLiteObserverAndTheme<Position>(function PlacedOnboardingDot({theme, left, bottom}) {
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        position: 'absolute',
        left: left * theme.childX,
        bottom: bottom * theme.childY,
        justifyContent: 'center',
        width: 15 * theme.childX,
        height: 15 * theme.childY,
        zIndex: 5,
        pointerEvents: 'none',
      }}
    >
      <Dot />
    </FlexBox>
  );
});

/** Points to what the member hasn't used yet. */
export const OnboardingNotificationDot = ({isActive, type, position = {left: 0, bottom: 0}}: Props) => {
  if (!isActive) return null;
  return type === 'RELATIVE' ? <InlineOnboardingDot /> : <PlacedOnboardingDot {...position} />;
};
