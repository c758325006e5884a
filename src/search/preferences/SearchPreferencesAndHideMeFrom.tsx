import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getOnboardingStore, type OnboardingNotificationKey} from '../../shell/hints/OnboardingStore';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {HideMeFromEditor} from '../hideMe/HideMeFromEditor';
import {getHideMyProfileFromStore} from '../hideMe/HideMyProfileFromStore';
import {endVisit} from './preferencesSteps';
import {SearchPreferencesEditor} from './SearchPreferencesEditor';
import {getSearchStore, type SearchStore} from './SearchStore';

type Half = SearchStore['activeComponent'];
type Tab = {title: TextKey; icon: IconName; hint: OnboardingNotificationKey; color: ColorName; background: ColorName};

const tabs: Record<Half, Tab> = {
  HIDE_ME: {title: 'HIDE_ME_FROM_TITLE', icon: 'HIDE_ME', hint: 'HIDE_ME_STATUS', color: 'GOLD', background: 'LIGHT_GOLD'},
  PREFERENCES: {title: 'MY_PREFERENCES', icon: 'PREFERENCES', hint: 'PREFERENCE_STATUS', color: 'PURPLE', background: 'LIGHT_PURPLE'},
};

const PreferencesTabButton = withLiteObserverAndTheme<{half: Half}>(function PreferencesTabButton({theme, half}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const {title, icon, hint, color, background} = tabs[half];
  const isActive = getSearchStore().activeComponent === half;
  const show = () => {
    getSearchStore().setActiveComponent(half);
    getOnboardingStore().setShouldShowOnboardingNotification(hint, false);
  };
  return (
    <TouchableBox
      onPress={show}
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      style={{
        width: 48.4 * unitX,
        height: 11 * unitY,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 7 * unitX,
        backgroundColor: newHvColors[isActive ? background : 'WHITE'],
      }}
    >
      <FlexBox fDirection="row" fAlign="center">
        <ThemedText fontSize={3.8} fontFamily="MEDIUM" color={newHvColors[isActive ? color : 'PURPLE']} numberOfLines={1}>
          {AppTranslations.get(title)}
        </ThemedText>
        {isActive && <Spacer left={3.1 * childX} />}
        {isActive && <Icon name={icon} size={6.6 * childX} color={newHvColors[color]} reversed={false} />}
      </FlexBox>
    </TouchableBox>
  );
});

const PreferencesAndHideMeTabs = withLiteObserverAndTheme(function PreferencesAndHideMeTabs({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  if (getSearchStore().currentState !== '' || getHideMyProfileFromStore().hideMeFromState !== '') return null;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 99 * unitX,
        height: 13 * unitY,
        marginTop: 2.2 * unitY,
        marginBottom: 2.2 * unitX,
        justifyContent: 'center',
        borderRadius: 7 * unitX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <PreferencesTabButton half="HIDE_ME" />
      <PreferencesTabButton half="PREFERENCES" />
    </FlexBox>
  );
});

/** Whom the member looks for, and from whom the member hides. */
export const SearchPreferencesAndHideMeFrom = withLiteObserver(function SearchPreferencesAndHideMeFrom() {
  const {activeComponent, titleCode} = getSearchStore();
  const isSearch = activeComponent === 'PREFERENCES';
  const title = isSearch ? titleCode : getHideMyProfileFromStore().hideMeTitleCode;
  useFocusEffect(useCallback(() => endVisit, []));
  // The keyboard of one editor doesn't stay for the next.
  useEffect(() => getKeyBoardStore().hideKeyboard(), [title]);
  return (
    <FullScreenBackgroundFrame>
      <PageHeader title={title} />
      <PreferencesAndHideMeTabs />
      {isSearch ? <SearchPreferencesEditor /> : <HideMeFromEditor />}
    </FullScreenBackgroundFrame>
  );
});
