import {AppTranslations} from '../../i18n/AppTranslations';
import {getConditionsStore} from '../../settings/ConditionsStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from '../own/PersonalStore';
import {DescriptionCard} from './DescriptionsBlock';

const tabs = [
  {description: 'PEER_DESCRIPTION', title: 'DESCRIPTION_MAIN_ABOUT_PEER_TITLE', icon: 'PARTNER'},
  {description: 'MY_DESCRIPTION', title: 'DESCRIPTION_MAIN_ABOUTME_TITLE', icon: 'PROFILE'},
] as const;

const DescriptionTab = withLiteObserverAndTheme<(typeof tabs)[number]>(function DescriptionTab({theme, description, title, icon}) {
  const {unitX, unitY, newHvColors} = theme;
  const {chosenDescription, setChosenDescription} = getPersonalStore();
  const isActive = chosenDescription === description;
  const box = {
    flexDirection: 'row',
    width: 48.5 * unitX,
    height: 11 * unitY,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2.2 * unitX,
    borderRadius: 4.4 * unitX,
    backgroundColor: isActive ? newHvColors.LIGHT_PURPLE : newHvColors.TRANSPARENT,
  } as const;
  return (
    <TouchableBox
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      onPress={() => setChosenDescription(description)}
      style={box}
    >
      <ThemedText fontSize={3.8} fontFamily="MEDIUM" color={isActive ? newHvColors.PURPLE : newHvColors.NAVY} numberOfLines={1}>
        {AppTranslations.get(title)}
      </ThemedText>
      {isActive && <Icon name={icon} size={6.6 * unitX} color={newHvColors.PURPLE} reversed={false} />}
    </TouchableBox>
  );
});

/** The link word in a sentence about what may be shown. */
export const ConditionText = withLiteObserverAndTheme(function ConditionText({theme}) {
  return (
    <ThemedText fontSize={3.8} fontFamily="BOLD" color={theme.newHvColors.NAVY} textAlign="center" numberOfLines={1}>
      {` ${AppTranslations.get('CONDITIONS')} `}
    </ThemedText>
  );
});

const openConditions = () => {
  getConditionsStore().setPlaceEnteredFrom('DESCRIPTION');
  getConditionsStore().openDescriptionConditions();
  void getNavigationStore().toPage('conditions', {}, false);
};

const DescriptionApprovalNote = withLiteObserverAndTheme(function DescriptionApprovalNote({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <>
      <TouchableBox accessibilityRole="link" onPress={openConditions} style={{width: 99 * unitX, alignItems: 'center'}}>
        <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="center" numberOfLines={2}>
          {AppTranslations.get('YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_1')}
          <ConditionText />
          {AppTranslations.get('YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_2')}
        </ThemedText>
      </TouchableBox>
      <Spacer top={4.4 * unitY} />
      <FlexBox style={{width: 108 * unitX, height: 1, backgroundColor: newHvColors.GRAY_STROKE}} />
    </>
  );
});

/** While the own profile is edited: one of the two descriptions, and the way to change it. */
export const DescriptionEditBlock = withLiteObserverAndTheme(function DescriptionEditBlock({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {userID, chosenDescription} = getPersonalStore();
  const bar = {
    width: 99.1 * unitX,
    height: 13.3 * unitY,
    justifyContent: 'center',
    borderRadius: 5.5 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99.1 * unitX, minHeight: 29 * unitY}}>
      <FlexBox fDirection="row" fAlign="center" role="tablist" style={bar}>
        {tabs.map(tab => (
          <DescriptionTab key={tab.description} {...tab} />
        ))}
      </FlexBox>
      <Spacer top={1.1 * unitY} />
      <DescriptionCard myProfile userID={userID} descriptionType={chosenDescription === 'MY_DESCRIPTION' ? 'PERSONAL' : 'PEER'} />
      <Spacer top={2.2 * unitY} />
      <DescriptionApprovalNote />
    </FlexBox>
  );
});
