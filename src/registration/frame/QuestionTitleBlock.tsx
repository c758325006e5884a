import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** These have a list that needs all the room above the keyboard. */
export const isCountryQuestion = (name: string) => name === 'nationality' || name === 'country_of_origin';

/** Rows of the page for the title and the answer. */
export const QUESTION_HEIGHT = 128.2;
const ONE_LINE = 11;
const TWO_LINES = 21.4;

type Props = {
  /** The question's name. */
  state: string;
  text: string;
  subText: string;
};

export const QuestionTitleBlock = withLiteObserverAndTheme<Props>(function QuestionTitleBlock({theme, state, text, subText}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isKeyboardOpen, keyBoardExtraBottom} = getKeyBoardStore();
  // What the keyboard leaves above a field: no line shows by half.
  const room = QUESTION_HEIGHT * unitY - keyBoardExtraBottom - theme.buttonParametersBySize('NEW_LARGE').height;
  if (isKeyboardOpen && (isCountryQuestion(state) || room < ONE_LINE * unitY)) return null;
  const isOneLine = subText !== '' || room < TWO_LINES * unitY;
  return (
    <FlexBox fDirection="column" fAlign="flex-end" style={{width: 99 * unitX, minHeight: Math.min(26.2 * unitY, room)}}>
      <ThemedText
        role="heading"
        fontSize={6.6}
        fontFamily="SEMI-BOLD"
        color={newHvColors.PURPLE}
        textAlign="right"
        numberOfLines={isOneLine ? 1 : 2}
        style={{flexShrink: 0, maxHeight: (isOneLine ? ONE_LINE : TWO_LINES) * unitY}}
      >
        {text}
      </ThemedText>
      {subText !== '' && (
        <>
          <Spacer top={3.3 * unitY} />
          <ThemedText fontSize={5} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={2}>
            {subText}
          </ThemedText>
        </>
      )}
    </FlexBox>
  );
});
