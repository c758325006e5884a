import {useEffect} from 'react';
import {type KeyboardEvent, type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getFieldStyle} from '../../platform/view/fieldStyle';
import {systemKeyboard} from '../../platform/view/systemKeyboard';
import {getTextAlign} from '../theme/direction';
import {withLiteObserverAndTheme} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';

type FieldOptions =
  | 'value'
  | 'onChangeText'
  | 'placeholderTextColor'
  | 'multiline'
  | 'maxLength'
  | 'keyboardType'
  | 'secureTextEntry'
  | 'editable'
  | 'caretHidden'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onKeyPress'
  | 'onContentSizeChange'
  | 'testID'
  | 'accessibilityLabel';

type Props = Pick<TextInputProps, FieldOptions> & {
  placeholderCode?: TextKey | '';
  /** Stands in place of the code's text. */
  placeholder?: string;
  style: StyleProp<TextStyle>;
  /** Called for the system keyboard as a whole, whichever field has the focus. */
  onKeyboardOpen: (event: KeyboardEvent) => void;
  onKeyboardClose: () => void;
};

/** Where Return ends the writing, a browser adds its line all the same unless somebody listens. */
const takeReturn = () => {};

/** The caret shows the focus; a browser would draw a frame as well, and one of its own style whatever the width. */
const noFrame = {outlineStyle: 'solid', outlineWidth: 0} as const;

export const ThemedTextInput = withLiteObserverAndTheme<Props>(function ThemedTextInput({
  theme,
  placeholderCode,
  placeholder = placeholderCode ? AppTranslations.get(placeholderCode) : '',
  style,
  onKeyboardOpen,
  onKeyboardClose,
  accessibilityLabel,
  onSubmitEditing = takeReturn,
  ...field
}) {
  // The handlers of the first drawing stay subscribed.
  useEffect(() => {
    const subscriptions = [
      systemKeyboard.addListener('keyboardDidShow', onKeyboardOpen),
      systemKeyboard.addListener('keyboardDidHide', onKeyboardClose),
    ];
    return () => {
      for (const subscription of subscriptions) subscription?.remove();
    };
  }, []);

  const flat = StyleSheet.flatten(style);
  const platformStyle = getFieldStyle(flat, !!field.multiline);
  return (
    <TextInput
      {...field}
      allowFontScaling={false}
      onSubmitEditing={onSubmitEditing}
      aria-label={accessibilityLabel ?? (placeholder || undefined)}
      placeholder={placeholder}
      keyboardAppearance={getTheme().appTheme === 'DARK' ? 'dark' : 'light'}
      autoCapitalize="none"
      underlineColorAndroid={theme.newHvColors.TRANSPARENT}
      style={{...noFrame, ...flat, ...platformStyle, textAlign: getTextAlign(flat?.textAlign)}}
    />
  );
});
