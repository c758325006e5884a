import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {OnboardingNotificationDot} from '../../shell/hints/OnboardingNotificationDot';
import {getOnboardingStore} from '../../shell/hints/OnboardingStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {UserPicture} from '../album/UserPicture';

const openOwnProfile = () => void getNavigationStore().toPage('personal', {}, false);

/** The way to the own profile, dotted while something there is new to the member. */
export const OwnPictureButton = withLiteObserverAndTheme(function OwnPictureButton({theme}) {
  const {unitX, childX, childY} = theme;
  // On the picture's upper edge. On tablets the picture grows more than the dot.
  const dotPosition = {left: (10 * unitX) / childX - 8, bottom: (10 * unitX) / childY - 9};
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 19 * childX, height: theme.getHvHeaderSize('SOCIAL'), justifyContent: 'flex-end'}}
    >
      <TouchableBox
        accessibilityLabel={AppTranslations.get('USER_PROFILE')}
        onPress={openOwnProfile}
        style={{alignItems: 'center', justifyContent: 'flex-end', marginHorizontal: 4.5 * childX}}
      >
        <OnboardingNotificationDot isActive={getOnboardingStore().shouldShowProfileOnboardingDot} type="ABSOLUTE" position={dotPosition} />
        <UserPicture type="SOCIAL_HEADER" userID={session.userID} userUUID={session.uuid} />
      </TouchableBox>
    </FlexBox>
  );
});
