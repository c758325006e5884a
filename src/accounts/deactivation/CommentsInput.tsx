import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDeactivateStore} from './DeactivateStore';

export const CommentsInput = withLiteObserverAndTheme(function CommentsInput({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {description, setDescription} = getDeactivateStore();
  return (
    <FlexBox
      fDirection="row"
      fAlign="flex-start"
      style={{
        width: 99 * childX,
        height: 30.5 * childY,
        padding: 2.7 * childX,
        borderWidth: 0.3 * childX,
        borderRadius: 3.3 * childX,
        borderColor: newHvColors.PURPLE,
      }}
    >
      <ThemedTextInput
        value={description}
        onChangeText={setDescription}
        multiline
        maxLength={250}
        placeholderCode="WRITE_YOU_COMMENTS"
        placeholderTextColor={newHvColors.GRAY_TEXT}
        blurOnSubmit
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={getKeyBoardStore().hideKeyboard}
        style={{
          width: 82 * childX,
          minHeight: 7.2 * childY,
          maxHeight: 24 * childY,
          fontSize: theme.getHvFontSize(4),
          fontFamily: theme.getHvFont('MEDIUM'),
          color: newHvColors.NAVY,
          textAlign: 'right',
        }}
      />
      <FlexBox fDirection="column" fAlign="center" style={{width: 11 * childX, height: 7.2 * childY}}>
        <Icon name="COMMENT" size={7.2 * childX} color={newHvColors.PURPLE} reversed={false} />
      </FlexBox>
    </FlexBox>
  );
});
