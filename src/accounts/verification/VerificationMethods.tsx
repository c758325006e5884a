/*
 * Lists the ways to verify that are open to this member and starts the chosen one. What is shown
 * follows from the platform, the app's features and the status in the auth store, so the list
 * changes by itself when one of these is updated. Apple, Facebook and e-mail go through the auth
 * store, while the phone has a store of its own.
 */
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAuthStore} from '../AuthStore';
import {getPhoneAuthenticationStore} from '../phone/PhoneAuthenticationStore';
import {hasApple} from '../social/AppleStore';

/**
 * The void drops the promise on purpose: a press handler has nobody to wait for it.
 */
const verifyByApple = () => void getAuthStore().verifyBy({verifyBy: 'APPLE', phoneNumber: ''});
const verifyByFacebook = () => void getAuthStore().verifyBy({verifyBy: 'FACEBOOK', phoneNumber: ''});
const showOthers = () => getAuthStore().setIsMoreOptions(true);
/**
 * Opens the general phone form with the texts for a verification; 'SOCIAL' is the type that the
 * form is opened under.
 */
const verifyByPhone = () =>
  getPhoneAuthenticationStore().openAndSetPhoneAuthenticationType({
    type: 'SOCIAL',
    titleText: 'PHONE_AUTHENTICATION_TITLE_VERIFICATION',
    subtitleTextPhone: 'PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_PHONE',
    subtitleTextCode: 'PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_CODE',
    codeButtonText: 'PHONE_AUTHENTICATION_CODE_BUTTON_VERIFICATION',
  });

/**
 * Stays in place when the address is confirmed, but can no longer be pressed.
 */
const EmailButton = withLiteObserverAndTheme(function EmailButton({theme}) {
  const {isUserEmailVerified, verifyEmail} = getAuthStore();
  return (
    <Button
      type="ACTION"
      size="NEW_LARGE"
      ACTION={{icon: 'MESSAGES', iconColor: theme.newHvColors.PURPLE, iconSrc: 'SVG'}}
      isEnabled={!isUserEmailVerified}
      text={AppTranslations.get('VERIFY_VIA_EMAIL_BUTTON')}
      onPress={verifyEmail}
    />
  );
});

/** Text messages cost money, so they are the last resort. */
const PhoneSlot = withLiteObserverAndTheme(function PhoneSlot({theme}) {
  const {childX, childY, newHvColors} = theme;
  // Has three states: nothing while text messages are switched off, at first just the word for
  // other ways, and the real button once that was tapped.
  if (!getAppFeaturesStore().isSMSActive) return null;
  if (getAuthStore().isMoreOptions) {
    return (
      <Button
        type="ACTION"
        size="NEW_LARGE"
        ACTION={{icon: 'CALL', iconColor: newHvColors.PURPLE, iconSrc: 'SVG'}}
        isEnabled
        text={AppTranslations.get('VERIFY_WITH_SMS')}
        onPress={verifyByPhone}
      />
    );
  }
  return (
    <TouchableBox
      onPress={showOthers}
      activeOpacity={0.8}
      style={{width: 74 * childX, height: 14 * childY, alignItems: 'center', justifyContent: 'center'}}
    >
      <ThemedText fontSize={5} fontFamily="REGULAR" color={newHvColors.PURPLE} textAlign="center" numberOfLines={1}>
        {AppTranslations.get('OTHER')}
      </ThemedText>
    </TouchableBox>
  );
});

export const VerificationMethods = withLiteObserverAndTheme<{emailOnly: boolean}>(function VerificationMethods({theme, emailOnly}) {
  const {isUserVerified, isFacebookVerified} = getAuthStore();
  // Comes before the check for a verified member. Someone verified by Facebook, for instance, can
  // still confirm an address here, while the full list would be empty.
  if (emailOnly) return <EmailButton />;
  if (isUserVerified) return null;
  // Apple appears wherever the platform has it; Facebook drops out once that account is verified,
  // even if the member as a whole is not.
  return (
    <FlexBox fDirection="column" fAlign="center" style={{gap: 4.4 * theme.unitY}}>
      {hasApple && (
        <Button
          type="SOCIAL_MEDIA"
          SOCIAL={{subType: 'APPLE'}}
          size="NEW_LARGE"
          isEnabled
          text={AppTranslations.get('VERIFY_BY_APPLE')}
          onPress={verifyByApple}
        />
      )}
      {!isFacebookVerified && (
        <Button
          type="SOCIAL_MEDIA"
          SOCIAL={{subType: 'FACEBOOK'}}
          size="NEW_LARGE"
          isEnabled
          text={AppTranslations.get('VERIFY_WITH_FB')}
          onPress={verifyByFacebook}
        />
      )}
      <EmailButton />
      <PhoneSlot />
    </FlexBox>
  );
});
