/*
 * Draws a bordered input for several lines of text with an icon beside it. The text belongs to the
 * caller: it comes in as `value`, and edits go out through `onChangeText`. Opening the keyboard
 * calls `rememberKeyboard`, and closing it calls `hideKeyboard` of the shared keyboard store.
 */
import {Icon} from '../icons/Icon';
import {getKeyBoardStore} from '../keyboard/KeyBoardStore';
import {rememberKeyboard} from '../keyboard/rememberKeyboard';
import {FlexBox} from '../layout/FlexBox';
import {ThemedTextInput} from '../layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  value: string;
  /**
   * Gets at most 250 characters. `blurOnSubmit` makes the return key end the input, where a
   * multiline field would otherwise add a line.
   */
  onChangeText: (text: string) => void;
  /** In `childX` and `childY`. */
  size: {width: number; height: number};
  /**
   * Turns border and icon pink; the typed text stays navy.
   */
  hasError?: boolean;
};

/** Room for a few sentences in the member's own words. */
export const CommentField = withLiteObserverAndTheme<Props>(function CommentField({theme, value, onChangeText, size, hasError = false}) {
  // The input is 17 `childX` narrower than the field: 11 for the icon column, 2 × 2.7 for padding
  // and 2 × 0.3 for the border. A field of 99 leaves 82 for the text.
  const {childX, childY, newHvColors} = theme;
  const color = hasError ? newHvColors.PINK : newHvColors.PURPLE;
  return (
    <FlexBox
      fDirection="row"
      fAlign="flex-start"
      style={{
        width: size.width * childX,
        height: size.height * childY,
        padding: 2.7 * childX,
        borderWidth: 0.3 * childX,
        borderRadius: 3.3 * childX,
        borderColor: color,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <ThemedTextInput
        value={value}
        onChangeText={onChangeText}
        multiline
        maxLength={250}
        placeholderCode="WRITE_YOU_COMMENTS"
        placeholderTextColor={newHvColors.GRAY_TEXT}
        blurOnSubmit
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={getKeyBoardStore().hideKeyboard}
        style={{
          width: (size.width - 17) * childX,
          minHeight: 7.2 * childY,
          maxHeight: (size.height - 6.5) * childY,
          fontSize: theme.getHvFontSize(4),
          fontFamily: theme.getHvFont('MEDIUM'),
          color: newHvColors.NAVY,
          textAlign: 'right',
        }}
      />
      <FlexBox fDirection="column" fAlign="center" style={{width: 11 * childX, height: 7.2 * childY}}>
        <Icon name="COMMENT" size={7.2 * childX} color={color} reversed={false} />
      </FlexBox>
    </FlexBox>
  );
});
