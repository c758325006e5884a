import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {openSearchPreferences} from '../../search/preferences/preferencesSteps';
import {OnboardingNotificationDot} from '../../shell/hints/OnboardingNotificationDot';
import {getOnboardingStore} from '../../shell/hints/OnboardingStore';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from './PersonalStore';

type Props = {
  icon: IconName;
  textKey: TextKey;
  /** The circle. */
  color: string;
  textColor: string;
  iconColor: string;
  onPress: () => void;
  shouldShowOnboardingNotification: boolean;
};

const dotPosition = {left: 5, bottom: 4};

const ProfileShortcutButton = withLiteObserverAndTheme<Props>(function ProfileShortcutButton({
  theme,
  icon,
  textKey,
  color,
  textColor,
  iconColor,
  onPress,
  shouldShowOnboardingNotification,
}) {
  const {childX, childY} = theme;
  const circle = {
    width: 14 * childY,
    height: 14 * childY,
    borderRadius: 7 * childY,
    justifyContent: 'center',
    backgroundColor: color,
  } as const;
  return (
    <TouchableBox onPress={onPress} style={{width: 20 * childX, height: 20 * childX, alignItems: 'center'}}>
      <FlexBox fDirection="column" fAlign="center" style={circle}>
        <Icon name={icon} size={8.3 * childY} color={iconColor} reversed={false} />
        <OnboardingNotificationDot isActive={shouldShowOnboardingNotification} type="ABSOLUTE" position={dotPosition} />
      </FlexBox>
      <ThemedText
        fontSize={3.7}
        fontFamily="REGULAR"
        color={textColor}
        textAlign="center"
        numberOfLines={1}
        style={{width: 24 * childX, maxWidth: 24 * childX}}
      >
        {AppTranslations.get(textKey)}
      </ThemedText>
    </TouchableBox>
  );
});

const openSearchHalf = (half: 'PREFERENCES' | 'HIDE_ME', hint: 'PREFERENCE_STATUS' | 'HIDE_ME_STATUS') => () => {
  openSearchPreferences(half);
  getOnboardingStore().setShouldShowOnboardingNotification(hint, false);
};

const openSettings = () => void getNavigationStore().toPage('setting', {}, false);

/** What a member can do from the own profile. */
export const ProfileShortcuts = withLiteObserverAndTheme(function ProfileShortcuts({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {GOLD, LIGHT_PURPLE, PURPLE, WHITE, BACKGROUND} = newHvColors;
  // The round corners lie over the foot of the photo.
  const block = {
    width: 108 * unitX,
    height: 24.5 * unitY,
    marginTop: -10 * unitY,
    justifyContent: 'center',
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
    backgroundColor: BACKGROUND,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={block}>
      <FlexBox fDirection="row" fAlign="center" style={{width: 95 * unitX, justifyContent: 'space-evenly'}}>
        <ProfileShortcutButton
          icon="HIDE_ME"
          textKey="HIDE_ME_FROM_TITLE"
          color={GOLD}
          textColor={GOLD}
          iconColor={WHITE}
          onPress={openSearchHalf('HIDE_ME', 'HIDE_ME_STATUS')}
          shouldShowOnboardingNotification={getOnboardingStore().getOnboardingValue('HIDE_ME_STATUS')}
        />
        <ProfileShortcutButton
          icon="SEARCH"
          textKey="PREFERENCES"
          color={LIGHT_PURPLE}
          textColor={PURPLE}
          iconColor={PURPLE}
          onPress={openSearchHalf('PREFERENCES', 'PREFERENCE_STATUS')}
          shouldShowOnboardingNotification={getOnboardingStore().getOnboardingValue('PREFERENCE_STATUS')}
        />
        <ProfileShortcutButton
          icon="EDIT_PENCIL"
          textKey="EDIT_PROFILE"
          color={LIGHT_PURPLE}
          textColor={PURPLE}
          iconColor={PURPLE}
          onPress={() => getPersonalStore().setEditing(true)}
          shouldShowOnboardingNotification={false}
        />
        <ProfileShortcutButton
          icon="SETTINGS"
          textKey="SETTINGS"
          color={LIGHT_PURPLE}
          textColor={PURPLE}
          iconColor={PURPLE}
          onPress={openSettings}
          shouldShowOnboardingNotification={getOnboardingStore().getOnboardingValue('SETTINGS_STATUS')}
        />
      </FlexBox>
    </FlexBox>
  );
});
