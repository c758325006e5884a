import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {openSearchPreferences} from '../../search/preferences/preferencesSteps';
import {OnboardingNotificationDot} from '../../shell/hints/OnboardingNotificationDot';
import {getOnboardingStore, type OnboardingStore} from '../../shell/hints/OnboardingStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from './PersonalStore';
import {requireMyProfile} from './requireMyProfile';

type Shortcut = {
  icon: IconName;
  textKey: TextKey;
  isGold?: boolean;
  /** What dots it while it is new to the member. */
  hint?: Parameters<OnboardingStore['getOnboardingValue']>[0];
  onPress: () => unknown;
};

const openSearchHalf = (half: 'PREFERENCES' | 'HIDE_ME', hint: 'PREFERENCE_STATUS' | 'HIDE_ME_STATUS') => () => {
  openSearchPreferences(half);
  getOnboardingStore().setShouldShowOnboardingNotification(hint, false);
};

const edit = async () => {
  if (await requireMyProfile()) getPersonalStore().setEditing(true);
};

const shortcuts: Shortcut[] = [
  {
    icon: 'HIDE_ME',
    textKey: 'HIDE_ME_FROM_TITLE',
    isGold: true,
    hint: 'HIDE_ME_STATUS',
    onPress: openSearchHalf('HIDE_ME', 'HIDE_ME_STATUS'),
  },
  {icon: 'SEARCH', textKey: 'PREFERENCES', hint: 'PREFERENCE_STATUS', onPress: openSearchHalf('PREFERENCES', 'PREFERENCE_STATUS')},
  {icon: 'EDIT_PENCIL', textKey: 'EDIT_PROFILE', onPress: edit},
  {icon: 'SETTINGS', textKey: 'SETTINGS', hint: 'SETTINGS_STATUS', onPress: () => void getNavigationStore().toPage('setting', {}, false)},
];

const dotPosition = {left: 5, bottom: 4};

const ProfileShortcutButton = withLiteObserverAndTheme<Shortcut>(function ProfileShortcutButton({
  theme,
  icon,
  textKey,
  isGold = false,
  hint,
  onPress,
}) {
  const {childX, childY, newHvColors} = theme;
  const {GOLD, LIGHT_PURPLE, PURPLE, WHITE} = newHvColors;
  const isNew = hint !== undefined && getOnboardingStore().getOnboardingValue(hint);
  const circle = {
    width: 14 * childY,
    height: 14 * childY,
    borderRadius: 7 * childY,
    justifyContent: 'center',
    backgroundColor: isGold ? GOLD : LIGHT_PURPLE,
  } as const;
  return (
    <TouchableBox onPress={onPress} style={{width: 20 * childX, height: 20 * childX, alignItems: 'center'}}>
      <FlexBox fDirection="column" fAlign="center" style={circle}>
        <Icon name={icon} size={8.3 * childY} color={isGold ? WHITE : PURPLE} reversed={false} />
        <OnboardingNotificationDot isActive={isNew} type="ABSOLUTE" position={dotPosition} />
      </FlexBox>
      <ThemedText
        fontSize={3.7}
        fontFamily="REGULAR"
        color={isGold ? GOLD : PURPLE}
        textAlign="center"
        numberOfLines={1}
        style={{width: 24 * childX, maxWidth: 24 * childX}}
      >
        {AppTranslations.get(textKey)}
      </ThemedText>
    </TouchableBox>
  );
});

/** What a member can do from the own profile. */
export const ProfileShortcuts = withLiteObserverAndTheme(function ProfileShortcuts({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  // The round corners lie over the foot of the photo.
  const block = {
    width: 108 * unitX,
    height: 24.5 * unitY,
    marginTop: -10 * unitY,
    justifyContent: 'center',
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
    backgroundColor: newHvColors.BACKGROUND,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={block}>
      <FlexBox fDirection="row" fAlign="center" style={{width: 95 * unitX, justifyContent: 'space-evenly'}}>
        {shortcuts.map(shortcut => (
          <ProfileShortcutButton key={shortcut.icon} {...shortcut} />
        ))}
      </FlexBox>
    </FlexBox>
  );
});
