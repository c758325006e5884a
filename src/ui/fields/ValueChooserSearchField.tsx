/*
 * Draws a search input with an arrow beside it, or a spinner while the list is awaited. Text, open
 * state and waiting state all come from the caller, and typing or pressing the arrow just reports
 * back. Filtering is left to the caller too. Submitting and closing the keyboard both call
 * `hideKeyboard` of the shared keyboard store.
 */
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../icons/Icon';
import {getKeyBoardStore} from '../keyboard/KeyBoardStore';
import {rememberKeyboard} from '../keyboard/rememberKeyboard';
import {FlexBox} from '../layout/FlexBox';
import {ThemedTextInput} from '../layout/ThemedTextInput';
import {TouchableBox} from '../layout/TouchableBox';
import {Spinner} from '../motion/Spinner';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Rounds the lower corners. While there are options they stay square, so that the field meets
   * the first row without a notch.
   */
  isListEmpty: boolean;
  /** Instead of the request to type. */
  placeholder?: string;
  /** For a list that can be closed. */
  isOpen?: boolean;
  /**
   * Without it the arrow is still drawn but can't be pressed. While `isWaiting` is true the
   * spinner replaces the arrow, so there is nothing to toggle with.
   */
  onToggle?: () => void;
  maxLength?: number;
  /** The list is on its way. */
  isWaiting?: boolean;
};

/** Stands on the list, or alone with all its corners round. */
export const ValueChooserSearchField = withLiteObserverAndTheme<Props>(function ValueChooserSearchField({
  theme,
  text,
  onChangeText,
  isListEmpty,
  placeholder,
  isOpen = true,
  onToggle,
  maxLength = 250,
  isWaiting = false,
}) {
  // `getHvFont` and `getHvFontSize` are called here without the theme in front, so they must work
  // without `this`.
  const {childX, childY, newHvColors, getHvFont, getHvFontSize} = theme;
  // The chooser list rounds the bottom of its box by the same 4.4 `childX`, so field and list look
  // like one box.
  const corner = 4.4 * childX;
  // An empty `placeholder` is passed on as undefined, just like a missing one.
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 99 * childX,
        height: 13 * childY,
        justifyContent: 'center',
        borderWidth: 0.28 * childX,
        borderColor: newHvColors.PURPLE,
        borderTopLeftRadius: corner,
        borderTopRightRadius: corner,
        borderBottomLeftRadius: isListEmpty ? corner : 0,
        borderBottomRightRadius: isListEmpty ? corner : 0,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      {isWaiting ? (
        <Spinner color={newHvColors.PURPLE} size={5.5} />
      ) : (
        <TouchableBox
          disabled={!onToggle}
          onPress={onToggle}
          accessibilityLabel={AppTranslations.get('START_TYPING')}
          accessibilityState={{expanded: isOpen}}
          style={{height: 12 * childY, justifyContent: 'center'}}
        >
          <Icon name={isOpen ? 'ARROW_DOWN' : 'ARROW_UP'} size={5.5 * childX} color={newHvColors.PURPLE} reversed={false} />
        </TouchableBox>
      )}
      <ThemedTextInput
        value={text}
        onChangeText={onChangeText}
        placeholderCode="START_TYPING"
        placeholder={placeholder || undefined}
        placeholderTextColor={newHvColors.GRAY_TEXT}
        maxLength={maxLength}
        onSubmitEditing={getKeyBoardStore().hideKeyboard}
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={getKeyBoardStore().hideKeyboard}
        style={{
          width: 84.5 * childX,
          height: 12 * childY,
          paddingVertical: 0,
          fontSize: getHvFontSize(4.4),
          fontFamily: getHvFont('REGULAR'),
          color: newHvColors.NAVY,
          textAlign: 'right',
        }}
      />
    </FlexBox>
  );
});
