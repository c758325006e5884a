/*
 * Shows the field for the mailed code, the second step of verifying by e-mail. Code, error and
 * busy state live in the store that the address form uses too, so they outlast a change between
 * the two pages. Submitting calls the store, which checks the code and puts a refusal back under
 * the field.
 */
import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {stepBack} from '../../shell/navigation/stepBack';
import {FormErrorText} from '../../ui/fields/FormErrorText';
import {FormField} from '../../ui/fields/FormField';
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
 * Changes the page within the same screen instead of navigating. The store keeps the address and
 * passwords, so the form is still filled in.
 */
const showEmailPage = () => getVerifyEmailStore().setPageToShow('EMAIL_PASSWORD_PAGE');

/**
 * The error goes at the first keystroke. The store tidies the text before keeping it, so the field
 * can show something other than what was typed.
 */
const typeCode = (text: string) => {
  getVerifyEmailStore().setErrorVerificationCode('');
  getVerifyEmailStore().setVerificationCode(text);
};

/**
 * On an error the placeholder is left empty, but the accessibility label stays, so a screen reader
 * can still name the field.
 */
const CodeField = withLiteObserver(function CodeField() {
  const {verificationCode, errorVerificationCode} = getVerifyEmailStore();
  return (
    <FormField
      value={verificationCode}
      onChangeText={typeCode}
      placeholderCode={errorVerificationCode ? '' : 'CODE'}
      accessibilityLabel={AppTranslations.get('CODE')}
      keyboardType="default"
      maxLength={250}
      fontSize={4}
      icon="LOCK"
      isError={errorVerificationCode !== ''}
    />
  );
});

const Buttons = withLiteObserver(function Buttons() {
  // While a check runs the submit button is off, so the same code isn't sent twice.
  const {verifyEmailisLoading, checkEmailVerificationCode} = getVerifyEmailStore();
  return (
    <ButtonsPanel
      sendCode="SUBMIT"
      onSend={checkEmailVerificationCode}
      canSend={!verifyEmailisLoading}
      isSending={verifyEmailisLoading}
      backCode="THE_PREVIOUS"
      onBack={stepBack}
      hasFooter={false}
    />
  );
});

export const VerificationCodePage = withLiteObserverAndTheme(function VerificationCodePage({theme}) {
  const {unitY, childX, childY, newHvColors} = theme;
  // Takes away an error left by the address form, which shares this field of the store. The setter
  // returns nothing, so the effect has no cleanup.
  useEffect(() => getVerifyEmailStore().setErrorVerificationCode(''), []);
  return (
    <FullScreenBackgroundFrame>
      <PublicPageHeader title={AppTranslations.get('PROGRESS_BAR_FACEBOOK')} onPress={showEmailPage} color={newHvColors.WHITE} />
      <FieldArea height={145}>
        <Spacer top={7 * unitY} />
        <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, minHeight: 41 * childY}}>
          <FormHeading titleCode="VERIFICATION_CODE" subtitleCode="EMAIL_VERIFICATION_CODE_TEXT_TITLE" />
        </FlexBox>
        <CodeField />
        <FormErrorText errorCode={getVerifyEmailStore().errorVerificationCode} />
      </FieldArea>
      <Buttons />
    </FullScreenBackgroundFrame>
  );
});
