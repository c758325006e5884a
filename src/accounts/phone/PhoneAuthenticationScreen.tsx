import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {stepBack} from '../../shell/navigation/stepBack';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FieldArea} from '../../ui/layout/FieldArea';
import {FlexBox} from '../../ui/layout/FlexBox';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FormHeading} from '../forms/FormHeading';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';
import {PhoneNumberButtons, VerificationCodeButtons} from './PhoneButtons';
import {PhoneNumberField} from './PhoneNumberField';
import {VerificationCodeField} from './VerificationCodeField';

const PhoneAuthenticationTitle = withLiteObserverAndTheme(function PhoneAuthenticationTitle({theme}) {
  const {SMSState, state} = getPhoneAuthenticationStore();
  const numberTitle = state === 'PRESOCIAL' ? 'LOGIN_BY_SMS' : 'VERIFY_WITH_SMS';
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * theme.childX, height: 37 * theme.childY}}>
      {SMSState === 'phone_number' ? (
        <FormHeading titleCode={numberTitle} subtitleCode="PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_PHONE" />
      ) : (
        <FormHeading titleCode="VERIFICATION_CODE" subtitleCode="PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_CODE" />
      )}
    </FlexBox>
  );
});

/** Signs in by phone number, or verifies the account of whoever is signed in. */
export const PhoneAuthenticationScreen = withLiteObserverAndTheme(function PhoneAuthenticationScreen({theme}) {
  const {unitY, newHvColors} = theme;
  const store = getPhoneAuthenticationStore();
  const isNumberPage = store.SMSState === 'phone_number';

  useEffect(() => {
    void store.setSMSInit();
    return () => {
      getKeyBoardStore().hideKeyboard();
      store.setError('');
    };
  }, [store]);

  return (
    <BackgroundPageFrame>
      <PublicPageHeader
        title={AppTranslations.get(store.state === 'PRESOCIAL' ? 'LOGIN' : 'PHONE_AUTHENTICATION_TITLE_VERIFICATION')}
        onPress={stepBack}
        color={newHvColors.WHITE}
      />
      <FieldArea height={145}>
        <Spacer top={9 * unitY} />
        <PhoneAuthenticationTitle />
        {isNumberPage ? <PhoneNumberField /> : <VerificationCodeField />}
      </FieldArea>
      {isNumberPage ? <PhoneNumberButtons /> : <VerificationCodeButtons />}
    </BackgroundPageFrame>
  );
});
