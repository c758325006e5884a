import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {stepBack} from '../../shell/navigation/stepBack';
import {Button, type ButtonProps} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FormHeading} from '../forms/FormHeading';
import {LegalFooter} from '../forms/LegalFooter';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getPhoneAuthenticationStore} from '../phone/PhoneAuthenticationStore';
import {getAppleStore, hasApple} from '../social/AppleStore';
import {getLoginSocialStore} from './LoginSocialStore';
import {loginByFacebook} from './loginByFacebook';

const signInByEmail = () => void getNavigationStore().toPage('login');
const signInByApple = () => void getAppleStore().loginByApple();
const signInByPhone = () =>
  getPhoneAuthenticationStore().openAndSetPhoneAuthenticationType({
    type: 'PRESOCIAL',
    titleText: 'PHONE_AUTHENTICATION_TITLE_LOGIN',
    subtitleTextPhone: 'PHONE_AUTHENTICATION_SUBTITLE_LOGIN_PHONE',
    subtitleTextCode: 'PHONE_AUTHENTICATION_SUBTITLE_LOGIN_CODE',
    codeButtonText: 'PHONE_AUTHENTICATION_CODE_BUTTON_LOGIN',
  });

const Choices = withLiteObserverAndTheme(function Choices({theme}) {
  const iconColor = theme.newHvColors.PURPLE;
  const common: Pick<ButtonProps, 'size' | 'isEnabled'> = {
    size: 'NEW_LARGE',
    isEnabled: !getLoginSocialStore().loginButtonsDisabled,
  };
  return (
    <FlexBox fDirection="column" fAlign="center" style={{height: (hasApple ? 72 : 52) * theme.unitY, justifyContent: 'space-between'}}>
      {hasApple && (
        <Button
          {...common}
          type="SOCIAL_MEDIA"
          SOCIAL={{subType: 'APPLE'}}
          text={AppTranslations.get('LOGIN_BY_APPLE')}
          onPress={signInByApple}
        />
      )}
      <Button
        {...common}
        type="SOCIAL_MEDIA"
        SOCIAL={{subType: 'FACEBOOK'}}
        text={AppTranslations.get('LOGIN_BY_FACEBOOK')}
        onPress={loginByFacebook}
      />
      <Button
        {...common}
        type="ACTION"
        ACTION={{icon: 'MESSAGES', iconColor, iconSrc: 'SVG'}}
        text={AppTranslations.get('LOGIN_BY_EMAIL')}
        onPress={signInByEmail}
      />
      <Button
        {...common}
        type="ACTION"
        ACTION={{icon: 'CALL', iconColor, iconSrc: 'SVG'}}
        text={AppTranslations.get('LOGIN_BY_SMS')}
        onPress={signInByPhone}
      />
    </FlexBox>
  );
});

/** The ways in for somebody who has an account. */
export const OldUserLogin = withLiteObserverAndTheme(function OldUserLogin({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  useEffect(() => getLoginSocialStore().setLoginButtonsDisabled(false), []);
  return (
    <FullScreenBackgroundFrame>
      <PublicPageHeader title={AppTranslations.get('LOGIN')} onPress={stepBack} color={newHvColors.WHITE} />
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 40 * unitY, justifyContent: 'flex-end'}}>
        <FormHeading titleCode="LOGIN" subtitleCode="LOGIN_TEXT" />
      </FlexBox>
      <Spacer top={8 * unitY} />
      <Choices />
      <Spacer top={(hasApple ? 50 : 69.5) * unitY} />
      <LegalFooter contactOrPrivacy="CONTACT" />
    </FullScreenBackgroundFrame>
  );
});
