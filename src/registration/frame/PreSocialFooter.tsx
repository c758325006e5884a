import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDescriptionStore} from '../description/DescriptionStore';
import {UploadPictureFooter} from '../pictureStep/UploadPictureFooter';
import {onNextPress} from '../questionnaire/nextStep';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {onPreviousPressedFromDescription} from '../questionnaire/previousStep';
import {getPossibleAnswersText} from '../questionnaire/questionTexts';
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
      {getPossibleAnswersText(getPreSocialStore().presocialQuestion)}
    </ThemedText>
  );
});

const isAnswered = () => {
  const {presocialQuestion, isDescriptionScreen} = getPreSocialStore();
  const {isPersonalDescriptionChecked, isPeerDescriptionChecked} = getDescriptionStore();
  if (isDescriptionScreen) return isPersonalDescriptionChecked && isPeerDescriptionChecked;
  return !!presocialQuestion && validateAnswers(presocialQuestion.name, presocialQuestion.id);
};

const QuestionFooter = withLiteObserver(function QuestionFooter() {
  const {isFirstSlide, isNextLoading, isPreviousLoading} = getPreSocialStore();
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
          isDisabled={!isAnswered()}
          isLoading={isNextLoading || isPreviousLoading}
          onNextPress={onNextPress}
          onPrevPress={onPreviousPressedFromDescription}
        />
      </FooterButtonsContainer>
    </QuestionFooterFrame>
  );
});

/** The editor of a description has buttons of its own. */
export const PreSocialFooter = withLiteObserver(function PreSocialFooter() {
  if (getDescriptionStore().isUserOrPeerDescription) return null;
  return getPreSocialStore().isUploadPictureScreen ? <UploadPictureFooter /> : <QuestionFooter />;
});
