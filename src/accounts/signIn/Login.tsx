import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {stepBack} from '../../shell/navigation/stepBack';
import {EmailInput} from '../../ui/fields/EmailInput';
import {FormErrorText} from '../../ui/fields/FormErrorText';
import {PasswordInput} from '../../ui/fields/PasswordInput';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FieldArea} from '../../ui/layout/FieldArea';
import {FlexBox} from '../../ui/layout/FlexBox';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {FormHeading} from '../forms/FormHeading';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getLoginEmailStore} from './LoginEmailStore';

const cancel = () => {
  getKeyBoardStore().hideKeyboard();
  void stepBack();
};

const recoverPassword = () => {
  getKeyBoardStore().hideKeyboard();
  void getNavigationStore().toPage('forgot');
};

const Form = withLiteObserverAndTheme(function Form({theme}) {
  const {unitY, childX, childY} = theme;
  const store = getLoginEmailStore();
  const isError = store.loginError !== '';
  return (
    <FieldArea height={145}>
      <Spacer top={9 * unitY} />
      {!getKeyBoardStore().isKeyboardOpen && (
        <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, height: 28 * childY}}>
          <FormHeading titleCode="LOGIN_BY_EMAIL" subtitleCode="EMAIL_LOGIN_SUB" />
        </FlexBox>
      )}
      <Spacer top={9 * unitY} />
      <EmailInput email={store.email} onChangeText={store.setEmail} isError={isError} />
      <Spacer top={4 * unitY} />
      <PasswordInput password={store.password} onChangePassword={store.setPasswrod} isError={isError} placeHolderCode="PASSWORD" />
      <FormErrorText errorCode={store.loginError} />
      <Spacer top={3 * unitY} />
      <TouchableBox onPress={recoverPassword}>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={theme.newHvColors.PURPLE} numberOfLines={1}>
          {AppTranslations.get('DID_YOU_FORGET_YOUR_PASSWORD')}
        </ThemedText>
      </TouchableBox>
    </FieldArea>
  );
});

const Buttons = withLiteObserver(function Buttons() {
  const {loginEmailisLoading, submitEmail} = getLoginEmailStore();
  return (
    <ButtonsPanel sendCode="NEXT" onSend={submitEmail} isSending={loginEmailisLoading} backCode="PHONE_NUMBER_CANCEL" onBack={cancel} />
  );
});

export const Login = withLiteObserverAndTheme(function Login({theme}) {
  useEffect(() => {
    getLoginEmailStore().setLoginEmailisLoading(false);
    return () => {
      if (getKeyBoardStore().isKeyboardOpen) getKeyBoardStore().hideKeyboard();
    };
  }, []);
  return (
    <BackgroundPageFrame>
      <PublicPageHeader title={AppTranslations.get('LOGIN')} onPress={stepBack} color={theme.newHvColors.WHITE} />
      <Form />
      <Buttons />
    </BackgroundPageFrame>
  );
});
