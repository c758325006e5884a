import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** These have a list that needs all the room above the keyboard. */
export const isCountryQuestion = (name: string) => name === 'nationality' || name === 'country_of_origin';

type Props = {
  /** The question's name. */
  state: string;
  text: string;
  subText: string;
};

export const QuestionTitleBlock = withLiteObserverAndTheme<Props>(function QuestionTitleBlock({theme, state, text, subText}) {
  const {unitX, unitY, newHvColors} = theme;
  if (isCountryQuestion(state) && getKeyBoardStore().isKeyboardOpen) return null;
  return (
    <FlexBox fDirection="column" fAlign="flex-end" style={{width: 99 * unitX, minHeight: 26.2 * unitY}}>
      <ThemedText
        role="heading"
        fontSize={6.6}
        fontFamily="SEMI-BOLD"
        color={newHvColors.PURPLE}
        textAlign="right"
        numberOfLines={subText ? 1 : 2}
        style={{flexShrink: 0, maxHeight: (subText ? 11 : 21.4) * unitY}}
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
