import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {onNextPress} from '../questionnaire/nextStep';
import {getPreSocialStore} from '../questionnaire/PreSocial';
import {onPreviousPress} from '../questionnaire/previousStep';
import {validateAnswers} from '../questionnaire/validateAnswers';
import {FooterButtonsContainer, NextPreviousButtons} from './NextPreviousButtons';
import {PossibleAnswersHintFrame, QuestionFooterFrame} from './QuestionFooterFrame';

const PossibleAnswersHint = withLiteObserverAndTheme(function PossibleAnswersHint({theme}) {
  const {childX, newHvColors} = theme;
  return (
    <ThemedText
      fontSize={3.3}
      fontFamily="REGULAR"
      color={newHvColors.PINK}
      textAlign="center"
      numberOfLines={2}
      style={{width: 75 * childX}}
    >
      {getPreSocialStore().getPossibleAnswersText}
    </ThemedText>
  );
});

export const goBack = () => {
  getKeyBoardStore().dismissKeyboard();
  void onPreviousPress();
};

const QuestionFooter = withLiteObserver(function QuestionFooter() {
  const {isFirstSlide, isNextLoading, isPreviousLoading, presocialQuestion} = getPreSocialStore();
  const isAnswered = presocialQuestion && validateAnswers(presocialQuestion.name, presocialQuestion.id);
  return (
    <QuestionFooterFrame>
      <PossibleAnswersHintFrame>
        <PossibleAnswersHint />
      </PossibleAnswersHintFrame>
      <FooterButtonsContainer>
        <NextPreviousButtons
          text="NEXT"
          size={isFirstSlide ? 'NEW_LARGE' : 'NEW_MINI'}
          withPrev={!isFirstSlide}
          isDisabled={!isAnswered}
          isLoading={isNextLoading || isPreviousLoading}
          onNextPress={onNextPress}
          onPrevPress={goBack}
        />
      </FooterButtonsContainer>
    </QuestionFooterFrame>
  );
});

export const PreSocialFooter = QuestionFooter;
