import {useEffect} from 'react';
import type {KeyboardEvent} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getKeyBoardStore} from '../../messaging/KeyBoardModel';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {Button} from '../../ui/buttons/Button';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {FormErrorText} from '../forms/FormErrorText';
import {FormHeading} from '../forms/FormHeading';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getVerifyEmailStore} from './VerifyEmail';

const leave = () => void getNavigationStore().toPrevPage();
const showEmailPage = () => getVerifyEmailStore().setPageToShow('EMAIL_PASSWORD_PAGE');
const hideKeyboard = () => getKeyBoardStore().hideKeyboard();
const rememberKeyboard = (event?: KeyboardEvent) => getKeyBoardStore().setKeyboardHeight(event?.endCoordinates?.height ?? 0);

const typeCode = (text: string) => {
  getVerifyEmailStore().setErrorVerificationCode('');
  getVerifyEmailStore().setVerificationCode(text);
};

const CodeField = withLiteObserverAndTheme(function CodeField({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {verificationCode, errorVerificationCode} = getVerifyEmailStore();
  const stateColor = errorVerificationCode ? newHvColors.PINK : newHvColors.PURPLE;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 99 * childX,
        height: 13 * childY,
        borderWidth: 0.3 * childX,
        borderRadius: 7 * childX,
        borderColor: stateColor,
        backgroundColor: newHvColors.BACKGROUND,
      }}
    >
      <ThemedTextInput
        value={verificationCode}
        onChangeText={typeCode}
        placeholderCode={errorVerificationCode ? undefined : 'CODE'}
        placeholderTextColor={newHvColors.GRAY_TEXT}
        accessibilityLabel={AppTranslations.get('CODE')}
        keyboardType="default"
        maxLength={250}
        onSubmitEditing={hideKeyboard}
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={hideKeyboard}
        style={{
          flex: 1,
          minWidth: 0,
          height: 12 * childY,
          paddingVertical: 0,
          paddingHorizontal: 4 * childX,
          fontSize: theme.getHvFontSize(4),
          fontFamily: theme.getHvFont('REGULAR'),
          color: newHvColors.GRAY_TEXT,
          textAlign: 'right',
        }}
      />
      <FlexBox fDirection="column" fAlign="center" style={{width: 12 * childX, height: 12 * childY, justifyContent: 'center'}}>
        <Icon name="LOCK" size={7 * childX} color={stateColor} reversed={false} />
      </FlexBox>
    </FlexBox>
  );
});

const Buttons = withLiteObserverAndTheme(function Buttons({theme}) {
  const {verifyEmailisLoading, checkEmailVerificationCode} = getVerifyEmailStore();
  return (
    <ButtonsPanel hasFooter={false}>
      <FlexBox fDirection="row" fAlign="center" style={{width: 99 * theme.unitX, justifyContent: 'space-between'}}>
        <Button type="SECONDARY" size="NEW_MINI" isEnabled text={AppTranslations.get('THE_PREVIOUS')} onPress={leave} />
        <Button
          type="PRIMARY"
          PRIMARY={{subType: 'ACCEPT'}}
          size="NEW_MINI"
          isEnabled={!verifyEmailisLoading}
          isLoading={verifyEmailisLoading}
          text={AppTranslations.get('SUBMIT')}
          onPress={checkEmailVerificationCode}
        />
      </FlexBox>
    </ButtonsPanel>
  );
});

export const VerificationCodePage = withLiteObserverAndTheme(function VerificationCodePage({theme}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  useEffect(() => getVerifyEmailStore().setErrorVerificationCode(''), []);
  return (
    <FullScreenBackgroundFrame>
      <PublicPageHeader title={AppTranslations.get('PROGRESS_BAR_FACEBOOK')} onPress={showEmailPage} color={newHvColors.WHITE} />
      <Spacer top={7 * unitY} />
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 138 * unitY}}>
        <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, minHeight: 41 * childY}}>
          <FormHeading titleCode="VERIFICATION_CODE" subtitleCode="EMAIL_VERIFICATION_CODE_TEXT_TITLE" />
        </FlexBox>
        <CodeField />
        <FormErrorText errorCode={getVerifyEmailStore().errorVerificationCode} />
      </FlexBox>
      <Buttons />
    </FullScreenBackgroundFrame>
  );
});
