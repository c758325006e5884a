import {useEffect} from 'react';
import {ScrollView} from 'react-native';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {session} from '../../core/session';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {MainTabHeader} from '../../notifications/unseen/MainTabHeader';
import {Empty} from '../../shell/empty/Empty';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getMatchmakerServicesStore} from './MatchmakerServicesStore';

const HireMeButton = withLiteObserver(function HireMeButton() {
  const {isHireInProgress, hireMe} = getMatchmakerServicesStore();
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_MEDIUM"
      isEnabled
      isLoading={isHireInProgress}
      text={AppTranslations.get('HIRE_ME')}
      onPress={hireMe}
    />
  );
});

type LinkProps = {text: TextKey; size: number; isBold?: boolean; isUnderlined?: boolean; onPress: () => void};

const TextLink = withLiteObserverAndTheme<LinkProps>(function TextLink({theme, text, size, isBold = false, isUnderlined = false, onPress}) {
  return (
    <TouchableBox onPress={() => onPress()} style={{minWidth: 70 * theme.unitX, paddingVertical: 2 * theme.unitY, alignItems: 'center'}}>
      <ThemedText
        fontSize={size}
        fontFamily={isBold ? 'BOLD' : 'REGULAR'}
        textAlign="center"
        numberOfLines={1}
        color={theme.newHvColors.PURPLE}
        style={isUnderlined && {textDecorationLine: 'underline'}}
      >
        {AppTranslations.get(text)}
      </ThemedText>
    </TouchableBox>
  );
});

const MatchmakerServicesCard = withLiteObserverAndTheme(function MatchmakerServicesCard({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const width = 90.2 * unitX;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{width: 99.1 * unitX, padding: 4.4 * unitX, gap: 4.4 * unitY, borderRadius: 4.4 * childX, backgroundColor: newHvColors.WHITE}}
    >
      <Vt7Image source={vt7Images.HireAHalviraHeaderImage} resizeMode="contain" style={{width, height: 34 * unitY}} />
      <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" numberOfLines={2} color={newHvColors.NAVY} style={{width}}>
        {AppTranslations.get('HALVIRAS_SUBTITLE')}
      </ThemedText>
      <ThemedText fontSize={3.9} fontFamily="REGULAR" textAlign="right" numberOfLines={20} color={newHvColors.NAVY} style={{width}}>
        {AppTranslations.get('HALVIRAS_DESCRIPTION')}
      </ThemedText>
      <HireMeButton />
      <TextLink text="WATCH_TUTORIAL" size={3.3} isUnderlined onPress={getMatchmakerServicesStore().openTutorial} />
    </FlexBox>
  );
});

/** Matchmakers are women. */
const ApplyAsMatchmakerLink = withLiteObserverAndTheme(function ApplyAsMatchmakerLink({theme}) {
  if (!session.isFemale) return null;
  const {unitX, unitY, newHvColors} = theme;
  const line = {fontSize: 3.5, textAlign: 'center', numberOfLines: 1, color: newHvColors.PURPLE} as const;
  return (
    <TouchableBox
      onPress={() => getNavigationStore().toPage('halvirasServicesHireMe', undefined, false)}
      style={{width: 80 * unitX, height: 14 * unitY, justifyContent: 'center', alignItems: 'center'}}
    >
      <ThemedText {...line} fontFamily="MEDIUM">
        {AppTranslations.get('ARE_YOU_HALVIRA')}
      </ThemedText>
      <ThemedText {...line} fontFamily="BOLD" style={{textDecorationLine: 'underline'}}>
        {AppTranslations.get('APPLY_NOW')}
      </ThemedText>
    </TouchableBox>
  );
});

const Services = withLiteObserverAndTheme(function Services({theme}) {
  const {unitX, unitY, newHvColors, getHvHeaderSize, getHvFooterWithMarginSize} = theme;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{width: 108 * unitX, height: 192 * unitY - getHvHeaderSize('SOCIAL'), backgroundColor: newHvColors.BACKGROUND}}
      contentContainerStyle={{
        alignItems: 'center',
        gap: 4.4 * unitY,
        paddingTop: 4.4 * unitY,
        paddingBottom: 4.4 * unitY + getHvFooterWithMarginSize(),
      }}
    >
      <MatchmakerServicesCard />
      <TextLink text="HALVIRAS_TERMS_AND_CONDITIONS" size={3.5} isBold onPress={getMatchmakerServicesStore().openTermsAndConditions} />
      <ApplyAsMatchmakerLink />
    </ScrollView>
  );
});

export const MatchmakerServicesTab = withLiteObserver(function MatchmakerServicesTab() {
  const {isReady, getActiveHalviras} = getMatchmakerServicesStore();
  const {isHalvirasComingSoonEnabled} = getAppFeaturesStore();
  useEffect(() => void getActiveHalviras(), [getActiveHalviras]);
  return (
    <BackgroundPageFrame>
      <MainTabHeader title="HALVIRAS_SERVICES" />
      {isHalvirasComingSoonEnabled ? <Empty page="HALVIRAS_SERVICES" /> : <Services />}
      <LoadingOverlay show={!isReady && !isHalvirasComingSoonEnabled} isOverContent />
    </BackgroundPageFrame>
  );
});
