/*
 * Shows the form in which a member enters an address and a password twice, the first step of
 * verifying by e-mail. Nothing is kept in the page itself: each keystroke goes to the e-mail
 * verification store, and the fields, errors and busy state are read back from there. The store
 * checks the form and sends it when the member continues.
 */
import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {stepBack} from '../../shell/navigation/stepBack';
import {EmailInput} from '../../ui/fields/EmailInput';
import {FormErrorText} from '../../ui/fields/FormErrorText';
import {PasswordInput} from '../../ui/fields/PasswordInput';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FieldArea} from '../../ui/layout/FieldArea';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {FormHeading} from '../forms/FormHeading';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getVerifyEmailStore} from './VerifyEmailStore';

/**
 * Leaves the password error standing, since a new address doesn't change whether the passwords are
 * right.
 */
const typeEmail = (text: string) => {
  getVerifyEmailStore().setEmail(text);
  getVerifyEmailStore().setVerifyByEmailErrorEmail('');
  getVerifyEmailStore().setErrorVerificationCode('');
};
/**
 * Shared by both password fields: a mismatch may be cured in either one, so typing in either takes
 * the error away.
 */
const clearPasswordErrors = () => {
  getVerifyEmailStore().setVerifyByEmailErrorRetypePassword('');
  getVerifyEmailStore().setErrorVerificationCode('');
};
const typePassword = (text: string) => {
  getVerifyEmailStore().setPassword(text);
  clearPasswordErrors();
};
const retypePassword = (text: string) => {
  getVerifyEmailStore().setRetypePassword(text);
  clearPasswordErrors();
};

/**
 * A component of its own, so that a keystroke renders the fields again and not the whole page.
 */
const Fields = withLiteObserverAndTheme(function Fields({theme}) {
  const store = getVerifyEmailStore();
  const gap = 3 * theme.unitY;
  // Marks both password fields, as the store keeps a single error for the pair. The line below
  // them shows it first, and otherwise the general error, such as a server that gave no answer.
  const passwordError = store.verifyByEmailErrorRetypePassword;
  return (
    <>
      <EmailInput email={store.email} onChangeText={typeEmail} isError={!!store.verifyByEmailErrorEmail} />
      <FormErrorText errorCode={store.verifyByEmailErrorEmail} />
      <Spacer top={gap} />
      <PasswordInput password={store.password} onChangePassword={typePassword} isError={!!passwordError} placeHolderCode="PASSWORD" />
      <Spacer top={gap} />
      <PasswordInput
        password={store.retypePassword}
        onChangePassword={retypePassword}
        isError={!!passwordError}
        placeHolderCode="PLACEHOLDER_RETYPE_PASSWORD"
      />
      <FormErrorText errorCode={passwordError || store.errorVerificationCode} />
    </>
  );
});

const Buttons = withLiteObserver(function Buttons() {
  // The method can be taken off the store like this because the store binds its methods.
  const {verifyEmailisLoading, sendEmailWithVerificationCode} = getVerifyEmailStore();
  return (
    <ButtonsPanel
      sendCode="CONTINUE"
      onSend={sendEmailWithVerificationCode}
      canSend={!verifyEmailisLoading}
      isSending={verifyEmailisLoading}
      backCode="THE_PREVIOUS"
      onBack={stepBack}
      isBackBusy={verifyEmailisLoading}
    />
  );
});

export const EmailPasswordPage = withLiteObserverAndTheme(function EmailPasswordPage({theme}) {
  const {unitY, childX, childY, newHvColors} = theme;
  useEffect(() => {
    // The code page writes to the same error. Without this, a code refused there would show up
    // under the passwords here.
    getVerifyEmailStore().setErrorVerificationCode('');
    getKeyBoardStore().hideKeyboard();
  }, []);
  return (
    <FullScreenBackgroundFrame>
      <PublicPageHeader title={AppTranslations.get('PROGRESS_BAR_FACEBOOK')} onPress={stepBack} color={newHvColors.WHITE} />
      <FieldArea height={145}>
        <Spacer top={7 * unitY} />
        {!getKeyBoardStore().isKeyboardOpen && (
          <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, minHeight: 41 * childY}}>
            <FormHeading titleCode="ACTIVATE_ACCOUNT_TO_CONTINUE" subtitleCode="AUTH_PRIVACY_TEXT" />
          </FlexBox>
        )}
        <Spacer top={4 * unitY} />
        <Fields />
      </FieldArea>
      <Buttons />
    </FullScreenBackgroundFrame>
  );
});
