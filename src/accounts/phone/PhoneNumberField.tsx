import {AppTranslations} from '../../i18n/AppTranslations';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {CountryFlagPicker} from './CountryFlagPicker';
import {PhoneAuthenticationError} from './PhoneAuthenticationError';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';
import {getFieldBox, getFieldText} from './phoneField';

/** Keeps the plus sign in front, also in an Arabic page. */
const LEFT_TO_RIGHT = '\u200e';

/** The country and its calling code stand where reading starts. */
export const PhoneNumberField = withLiteObserverAndTheme(function PhoneNumberField({theme}) {
  const {childX} = theme;
  const store = getPhoneAuthenticationStore();
  return (
    <>
      <PhoneAuthenticationError />
      <FlexBox fDirection="row" fAlign="center" style={getFieldBox(theme, theme.newHvColors.PURPLE)}>
        <ThemedTextInput
          value={store.inputTextEnterPhoneNumber}
          onChangeText={store.setInputTextEnterPhoneNumber}
          accessibilityLabel={AppTranslations.get('PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_PHONE')}
          keyboardType="phone-pad"
          maxLength={50}
          autoFocus={false}
          blurOnSubmit={false}
          onSubmitEditing={store.onSubmitEditingPhoneNumber}
          onKeyboardOpen={rememberKeyboard}
          onKeyboardClose={getKeyBoardStore().hideKeyboard}
          style={{...getFieldText(theme), flex: 1, minWidth: 31 * childX, paddingHorizontal: 2 * childX}}
        />
        {!store.isCallingCodeTyped && (
          <ThemedText
            fontSize={4}
            fontFamily="REGULAR"
            color={theme.newHvColors.GRAY_TEXT}
            textAlign="center"
            numberOfLines={1}
            style={{minWidth: 13 * childX, maxWidth: 22 * childX}}
          >
            {`${LEFT_TO_RIGHT}+${store.countryPhoneCode}`}
          </ThemedText>
        )}
        <CountryFlagPicker />
      </FlexBox>
    </>
  );
});
