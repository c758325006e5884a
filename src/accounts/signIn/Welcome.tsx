import {sendTakePledgeAnalytics} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {attempt} from '../../core/attempt';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {LegalFooter} from '../forms/LegalFooter';
import {LanguageButton} from './LanguageButton';

const openTerms = () => AppUtilities.openTermsAndConditionsWebView();

const takePledge = () => {
  void attempt('TAKE_PLEDGE', sendTakePledgeAnalytics);
  void getNavigationStore().toPage('auth');
};

const Verses = withLiteObserverAndTheme(function Verses({theme}) {
  const {unitX, unitY, childX, childY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 90 * unitY, justifyContent: 'center'}}>
      <Vt7Image source={vt7Images.AyaImage} resizeMode="contain" style={{width: 62 * childX, height: 20 * childY}} />
      <Spacer top={7.5 * childY} />
      <Vt7Image source={vt7Images.AlkoraanImage} resizeMode="contain" style={{width: 51 * childX, height: 40 * childY}} />
    </FlexBox>
  );
});

const Pledge = withLiteObserverAndTheme(function Pledge({theme}) {
  const {childX, childY, newHvColors} = theme;
  const text = {fontSize: 5, fontFamily: 'REGULAR', color: newHvColors.NAVY, textAlign: 'center'} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, minHeight: 30 * childY, justifyContent: 'center'}}>
      <ThemedText {...text} numberOfLines={7}>
        {AppTranslations.get('ASK_USER_PLEDGE')}
      </ThemedText>
      <TouchableBox onPress={openTerms}>
        <ThemedText {...text}>
          {`${AppTranslations.get('I_AGREE_TO_THE')} `}
          <ThemedText {...text} fontSize={5.5} fontFamily="BOLD">
            {AppTranslations.get('TERMS_AND_CONDITIONS')}
          </ThemedText>
        </ThemedText>
      </TouchableBox>
    </FlexBox>
  );
});

const Sheet = withLiteObserverAndTheme(function Sheet({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const sheet = {
    width: 108 * unitX,
    height: 70 * unitY,
    backgroundColor: newHvColors.WHITE,
    borderTopLeftRadius: 7 * childX,
    borderTopRightRadius: 7 * childX,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={200} iterations={1} avoidKeyboard style={sheet}>
      <FlexBox fDirection="column" fAlign="center" style={{height: 62 * unitY, justifyContent: 'space-between'}}>
        <Pledge />
        <Button type="SECONDARY" size="NEW_LARGE" isEnabled text={AppTranslations.get('PLEDGE_BUTTON')} onPress={takePledge} />
        <LegalFooter contactOrPrivacy="PRIVACY" />
      </FlexBox>
    </AnimatedBox>
  );
});

/** The first page of a visitor. The pledge is asked for at every visit. */
export const Welcome = withLiteObserverAndTheme(function Welcome({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const width = 108 * unitX;
  // Under the splash nobody sees it, and most starts go on to another page.
  if (!getGlobalStore().isAppLoaded) return null;
  const backgroundColor = getTheme().appTheme === 'DARK' ? newHvColors.PURPLE : newHvColors.LIGHT_PURPLE;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width, height: 192 * unitY, backgroundColor}}>
      <FlexBox fDirection="column" fAlign="center" style={{width, height: 122 * unitY}}>
        <FlexBox fDirection="column" fAlign="center" style={{width, height: theme.getHvHeaderSize('PUBLIC'), justifyContent: 'center'}}>
          <FlexBox fDirection="row" fAlign="center" style={{width: 96 * unitX, height: 5 * unitY, justifyContent: 'flex-start'}}>
            <LanguageButton />
          </FlexBox>
        </FlexBox>
        <Verses />
      </FlexBox>
      <Sheet />
    </FlexBox>
  );
});
