import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {PhoneAuthenticationError} from './PhoneAuthenticationError';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';
import {getFieldBox, getFieldText} from './phoneField';

export const VerificationCodeField = withLiteObserverAndTheme(function VerificationCodeField({theme}) {
  const {childX, childY, newHvColors} = theme;
  const store = getPhoneAuthenticationStore();
  const stateColor = store.errorCode ? newHvColors.PINK : newHvColors.PURPLE;
  return (
    <>
      <FlexBox fDirection="row" fAlign="center" style={{...getFieldBox(theme, stateColor), justifyContent: 'flex-end'}}>
        <ThemedTextInput
          value={store.inputTextEnterVerificationCode}
          onChangeText={store.setInputTextEnterVerificationCode}
          placeholderCode={store.errorCode ? undefined : 'PHONE_AUTHENTICATION_PLACEHOLDER'}
          placeholderTextColor={newHvColors.GRAY_TEXT}
          accessibilityLabel={AppTranslations.get('PHONE_AUTHENTICATION_PLACEHOLDER')}
          keyboardType="numeric"
          maxLength={50}
          autoFocus={false}
          blurOnSubmit={false}
          onSubmitEditing={store.onSubmitEditingVerificatinoCode}
          onKeyboardOpen={rememberKeyboard}
          onKeyboardClose={getKeyBoardStore().hideKeyboard}
          style={{...getFieldText(theme), width: 78 * childX}}
        />
        <FlexBox fDirection="column" fAlign="center" style={{width: 14 * childX, height: 12 * childY, justifyContent: 'center'}}>
          <Icon name="LOCK" size={7 * childX} color={stateColor} reversed={false} />
        </FlexBox>
      </FlexBox>
      <PhoneAuthenticationError />
    </>
  );
});
