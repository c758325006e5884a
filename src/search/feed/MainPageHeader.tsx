import {getVerifyEmailStore} from '../../accounts/verification/VerifyEmailStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {MainTabHeader} from '../../notifications/unseen/MainTabHeader';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getHomePageStore} from './HomePageStore';

/** Lies above the header and the list, or they would take the touches along its edges. */
const bar = {alignItems: 'center', justifyContent: 'center', zIndex: 1} as const;

const enterCode = () => {
  void getNavigationStore().toPage('verifyEmail');
  getVerifyEmailStore().setPageToShow('VERIFICATION_CODE_PAGE');
};

const PendingEmailBanner = withLiteObserverAndTheme(function PendingEmailBanner({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  if (getVerifyEmailStore().verificationStatus !== 'PENDING') return null;
  return (
    <TouchableBox onPress={enterCode} style={{...bar, width: 108 * unitX, height: 7 * unitY, backgroundColor: newHvColors.PINK}}>
      <ThemedText fontSize={3.9} fontFamily="BOLD" color={newHvColors.WHITE} textAlign="center" numberOfLines={1}>
        {AppTranslations.get('PENDING_ACTIVATION_BANNER')}
      </ThemedText>
    </TouchableBox>
  );
});

const RefreshBar = withLiteObserverAndTheme(function RefreshBar({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={getHomePageStore().refresh}
      style={{...bar, width: 108 * unitX, height: 8 * unitY, backgroundColor: newHvColors.LIGHT_PURPLE}}
    >
      <FlexBox fDirection="row" fAlign="center">
        <ThemedText fontSize={3.9} fontFamily="REGULAR" color={newHvColors.PURPLE} textAlign="center" numberOfLines={1}>
          {AppTranslations.get('REFRESH')}
        </ThemedText>
        <Spacer left={2.8 * unitX} />
        <Icon name="REFRESH" size={4.2 * unitY} color={newHvColors.PURPLE} reversed={false} />
      </FlexBox>
    </TouchableBox>
  );
});

export const MainPageHeader = () => (
  <>
    <MainTabHeader title="MAIN_PAGE" />
    <PendingEmailBanner />
    <RefreshBar />
  </>
);
