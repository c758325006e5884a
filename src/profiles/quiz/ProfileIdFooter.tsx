import {getAuthStore} from '../../accounts/AuthStore';
import {getCopyStore} from '../../core/CopyStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNotificationAlertStore} from '../../notifications/banner/NotificationAlertStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getPersonalStore} from '../own/PersonalStore';

const ProfileIdCopyBlock = withLiteObserverAndTheme(function ProfileIdCopyBlock({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {publicId} = getPersonalStore().myProfile.basic_info;
  const {hasCopied, copy} = getCopyStore();
  const copyID = () => {
    void copy(publicId);
    getNotificationAlertStore().showAlert({
      title: '',
      message: AppTranslations.get('PROFILE_ID_COPIED'),
      titleNumberOfLines: 0,
      messageNumberOfLines: 1,
      alertType: 'info',
      avatar: vt7Images[getTheme().appTheme === 'DARK' ? 'CheckDark' : 'CheckLight'],
      onTapped: () => {},
    });
  };
  return (
    <>
      <FlexBox fDirection="row" fAlign="center" style={{width: 99 * childX, justifyContent: 'center'}}>
        <ThemedText
          fontSize={4.4}
          fontFamily="REGULAR"
          color={newHvColors.NAVY}
          numberOfLines={1}
          shouldMapArabicChars={false}
          style={{maxWidth: 40 * childX}}
        >
          {publicId}
        </ThemedText>
        <Spacer left={2 * childX} />
        <ThemedText fontSize={4.4} fontFamily="SEMI-BOLD" color={newHvColors.NAVY} numberOfLines={1} style={{maxWidth: 50 * childX}}>
          {`${AppTranslations.get('PROFILE_ID')}:`}
        </ThemedText>
      </FlexBox>
      <Spacer top={2.2 * childY} />
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'ACCEPT'}}
        size="NEW_LARGE"
        isEnabled={!hasCopied}
        text={AppTranslations.get('COPY_PROFILE_ID')}
        onPress={copyID}
      />
    </>
  );
});

/** The own public id, once the member is verified; until then the way there. */
export const ProfileIdFooter = withLiteObserverAndTheme<{myProfile: boolean}>(function ProfileIdFooter({theme, myProfile}) {
  const auth = getAuthStore();
  const state = auth.copyButtonCondition(myProfile ? getPersonalStore().myProfile : undefined);
  if (state === 'FRAGMENT') return null;
  const frame = {width: 99 * theme.unitX, minHeight: 19 * theme.unitY, justifyContent: 'center'} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={frame}>
      {state === 'ACTIVE_COPY_BUTTON' ? (
        <ProfileIdCopyBlock />
      ) : (
        <Button
          type="PRIMARY"
          PRIMARY={{subType: 'ACCEPT'}}
          size="NEW_LARGE"
          isEnabled
          text={AppTranslations.get('REVEAL_PROFILE_ID')}
          onPress={auth.redirectToVerificationPage}
        />
      )}
    </FlexBox>
  );
});
