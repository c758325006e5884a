/*
 * Lays out a text input in a row of three: `children` or a spacer, the input, then the icon or
 * another spacer. Text and error state belong to the caller, and the props gathered in `field`
 * pass unchanged to `ThemedTextInput`. Submitting and closing the keyboard both reach the shared
 * keyboard store, the first to hide the keyboard, the second to reset its height.
 */
import type {ReactNode} from 'react';
import {type TextInputProps, View} from 'react-native';
import type {TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../icons/Icon';
import {getKeyBoardStore} from '../keyboard/KeyBoardStore';
import {rememberKeyboard} from '../keyboard/rememberKeyboard';
import {FlexBox} from '../layout/FlexBox';
import {ThemedTextInput} from '../layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../theme/observers';

/**
 * Just these input props are open to callers. Those that the field sets itself, such as
 * `onSubmitEditing`, come after `{...field}` and would override a caller's.
 */
type Props = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'keyboardType' | 'secureTextEntry' | 'maxLength' | 'accessibilityLabel' | 'autoFocus'
> & {
  placeholderCode: TextKey | '';
  /** A count of text units. */
  fontSize: number;
  /** Of the typed text, which otherwise shows an error too. */
  textColor?: string;
  /**
   * Without one, a spacer of 4 `childX` keeps the text off the border.
   */
  icon?: IconName;
  isCentred?: boolean;
  /** The keyboard closes first. */
  onSubmit?: () => void;
  isError: boolean;
  /** Only greys the border: the field still takes what is typed. */
  isDisabled?: boolean;
  /** Stands at the far end from the icon. */
  children?: ReactNode;
};

/**
 * Wrapped in functions so that the store is fetched when the event comes, not on import, and its
 * methods are called on it.
 */
const forgetKeyboard = () => getKeyBoardStore().resetHeight();
const hideKeyboard = () => getKeyBoardStore().hideKeyboard();

/** The bordered field of the account forms, with its icon where reading starts. */
export const FormField = withLiteObserverAndTheme<Props>(function FormField({
  theme,
  fontSize,
  textColor,
  icon,
  isCentred = false,
  onSubmit,
  isError,
  isDisabled = false,
  children,
  ...field
}) {
  const {childX, childY, newHvColors} = theme;
  const {GRAY_STROKE, GRAY_TEXT, PINK, PURPLE, BLACK_APPLE} = newHvColors;
  // Takes the measures of a `NEW_LARGE` button, so both have the same width and height in a form.
  const {width, height} = theme.buttonParametersBySize('NEW_LARGE');
  // For the border `isDisabled` wins over this: a disabled field with an error has a grey border
  // but still a pink icon.
  const stateColor = isError ? PINK : PURPLE;
  // Runs without `onSubmit` too, so the submit key puts the keyboard away in any case.
  const submit = () => {
    hideKeyboard();
    onSubmit?.();
  };
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width,
        height,
        borderRadius: 7 * childX,
        borderWidth: 0.3 * childX,
        borderColor: isDisabled ? GRAY_STROKE : stateColor,
      }}
    >
      {children ?? <View style={{width: 4 * childX}} />}
      <ThemedTextInput
        {...field}
        placeholderTextColor={GRAY_TEXT}
        caretHidden={false}
        onSubmitEditing={submit}
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={forgetKeyboard}
        style={{
          flex: 1,
          minWidth: 0,
          height: 12 * childY,
          paddingVertical: 0,
          paddingHorizontal: 0,
          fontSize: theme.getHvFontSize(fontSize),
          lineHeight: theme.getHvLineHeight(7),
          fontFamily: theme.getHvFont('REGULAR'),
          color: textColor ?? (isError ? PINK : BLACK_APPLE),
          textAlign: isCentred ? 'center' : 'right',
        }}
      />
      {icon ? (
        <FlexBox fDirection="column" fAlign="center" style={{width: 12 * childX, height, justifyContent: 'center'}}>
          <Icon name={icon} size={7 * childX} color={stateColor} reversed={false} />
        </FlexBox>
      ) : (
        <View style={{width: 4 * childX}} />
      )}
    </FlexBox>
  );
});
