import {useEffect} from 'react';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';
import {completedProfile, numberOfCompletedProfile, totalNumberOfPersonalProgress} from '../../config/constants';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getTapArea} from '../../shell/popups/tapArea';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from './PersonalStore';
import {type CompletionStep, getProfileCompletion} from './ProfileCompletion';

const Counter = withLiteObserverAndTheme<{children: string}>(function Counter({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  const pill = {
    height: 6.6 * unitY,
    paddingHorizontal: 2.7 * unitX,
    borderRadius: 6.6 * unitY,
    justifyContent: 'center',
    backgroundColor: newHvColors.PURPLE,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={pill}>
      <ThemedText fontSize={3.8} fontFamily="MEDIUM" color={newHvColors.WHITE} numberOfLines={1}>
        {children}
      </ThemedText>
    </FlexBox>
  );
});

const ProfileCompleteBanner = withLiteObserverAndTheme(function ProfileCompleteBanner({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  // Nothing is left to list.
  useEffect(() => getProfileCompletion().setIsProfileExpanded(false), []);
  const row = {
    width: 108 * unitX,
    height: 11 * unitY,
    justifyContent: 'center',
    gap: 2.2 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={row}>
      <Counter>{completedProfile}</Counter>
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
        {AppTranslations.get('USER_COMPLETE_PROFILE')}
      </ThemedText>
    </FlexBox>
  );
});

const ProfileIncompleteBar = withLiteObserverAndTheme(function ProfileIncompleteBar({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isProfileExpanded, setIsProfileExpanded, profileCompletionCounter} = getProfileCompletion();
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, justifyContent: 'center', backgroundColor: newHvColors.WHITE}}>
      <TouchableBox
        accessibilityState={{expanded: isProfileExpanded}}
        onPress={() => setIsProfileExpanded(!isProfileExpanded)}
        style={{width: 99 * unitX, height: 11 * unitY, justifyContent: 'center'}}
      >
        <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'flex-end', gap: 2.2 * unitX}}>
          <Icon name={isProfileExpanded ? 'ARROW_UP' : 'ARROW_DOWN'} size={5.5 * unitX} color={newHvColors.PURPLE} reversed={false} />
          <Counter>{profileCompletionCounter + totalNumberOfPersonalProgress}</Counter>
          <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
            {AppTranslations.get('USER_INCOMPLETE_PROFILE')}
          </ThemedText>
        </FlexBox>
      </TouchableBox>
    </FlexBox>
  );
});

/** How complete the own profile is. */
export const ProfileCompletionBar = withLiteObserver(function ProfileCompletionBar() {
  if (getPersonalStore().isEditing) return null;
  const isComplete = getProfileCompletion().profileCompletionCounter === numberOfCompletedProfile;
  return isComplete ? <ProfileCompleteBanner /> : <ProfileIncompleteBar />;
});

const ProfileCompletionEntry = withLiteObserverAndTheme<CompletionStep>(function ProfileCompletionEntry({
  theme,
  isPending,
  label,
  icon,
  open,
}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  return (
    <TouchableBox onPress={open} style={{width: 90 * unitX, height: 13.2 * unitY, justifyContent: 'center'}}>
      <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'center', gap: 3.3 * unitX}}>
        <ThemedText
          fontSize={4}
          fontFamily="REGULAR"
          color={newHvColors.NAVY}
          textAlign="right"
          numberOfLines={3}
          style={{width: 60 * unitX}}
        >
          {AppTranslations.get(label)}
        </ThemedText>
        <Icon name={icon} size={13.3 * childX} color={isPending ? newHvColors.GRAY_TEXT : newHvColors.PINK} reversed={false} />
      </FlexBox>
    </TouchableBox>
  );
});

/** The steps that are left, each a way to its place. */
export const ProfileCompletionPopup = withLiteObserverAndTheme(function ProfileCompletionPopup({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isProfileExpanded, openSteps, setIsProfileExpanded} = getProfileCompletion();
  if (!isProfileExpanded) return null;
  const layer = {
    position: 'absolute',
    top: 29 * unitY,
    width: 108 * unitX,
    height: 163 * unitY,
    alignItems: 'center',
    zIndex: 1000,
    backgroundColor: newHvColors.OPACITY.POPUP_GRAY,
  } as const;
  const card = {width: 99 * unitX, marginTop: unitY, borderRadius: 6.6 * unitX, backgroundColor: newHvColors.WHITE};
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} {...getTapArea(() => setIsProfileExpanded(false))} style={layer}>
      <FlexBox fDirection="column" fAlign="center" {...getTapArea()} style={{...card, paddingVertical: 4.4 * unitY, gap: 4.4 * unitY}}>
        {openSteps.map(step => (
          <ProfileCompletionEntry key={step.label} {...step} />
        ))}
      </FlexBox>
    </Animated.View>
  );
});
