import {StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FormField} from '../../ui/fields/FormField';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getForgetPasswordStore} from './ForgetPasswordStore';

const CODE_LENGTH = 6;

const typeCode = (text: string) => getForgetPasswordStore().setForgetCheckCode(text, true);

/** A placeholder: one dot for each character to come. */
const CodeDots = withLiteObserverAndTheme<{count: number}>(function CodeDots({theme, count}) {
  const {childX, childY, newHvColors} = theme;
  const dot = {width: 2 * childX, height: 2 * childY, borderRadius: childX, backgroundColor: newHvColors.GRAY_TEXT};
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: count * 3.5 * childX, height: 2 * childY, justifyContent: 'space-around'}}>
      {Array.from({length: count}, (_, index) => (
        <View key={index} style={dot} />
      ))}
    </FlexBox>
  );
});

export const CodeInput = withLiteObserverAndTheme(function CodeInput({theme}) {
  const {forgetCheckCode, forgetPasswordError} = getForgetPasswordStore();
  return (
    <View>
      <FormField
        value={forgetCheckCode}
        onChangeText={typeCode}
        placeholderCode=""
        accessibilityLabel={AppTranslations.get('VERIFICATION_CODE')}
        keyboardType="default"
        maxLength={250}
        fontSize={4}
        icon="LOCK"
        isError={forgetPasswordError !== ''}
        isDisabled={false}
      />
      {forgetCheckCode === '' && (
        <FlexBox
          fDirection="row"
          fAlign="center"
          style={[StyleSheet.absoluteFill, {justifyContent: 'flex-end', paddingHorizontal: 12 * theme.childX, pointerEvents: 'none'}]}
        >
          <CodeDots count={CODE_LENGTH} />
        </FlexBox>
      )}
    </View>
  );
});
