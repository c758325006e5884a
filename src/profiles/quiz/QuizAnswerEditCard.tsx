import {View} from 'react-native';
import {isDefinedString} from '../../core/checks';
import type {QuizAnswerOption, QuizQuestionEntry} from '../../core/records/quizMap';
import {getCustomAnswersByAge} from '../../registration/questionnaire/ageRules';
import {toggleAnswer} from '../../registration/questionnaire/answers';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {getReadingDirection} from '../../ui/theme/direction';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {chooseQuizAnswers} from '../own/basicAnswers';
import {checkCanEditQuizField} from '../own/editLimits';
import {getPersonalStore} from '../own/PersonalStore';
import {getQuestionText, getQuizAnswerText, getShownGender, isChosen} from './answerTexts';

/** The answers that fit a member's age. The ones that others can see are all the peer could give. */
export const getOfferedAnswers = ({questionID, availableAnswers, answers}: QuizQuestionEntry, myProfile: boolean): QuizAnswerOption[] =>
  myProfile
    ? getCustomAnswersByAge(questionID, availableAnswers, getPersonalStore().myProfile.basic_info?.age ?? -1, answers[0])
    : availableAnswers;

const change = (item: QuizQuestionEntry, value: string | number) => {
  const answers = toggleAnswer(item.answers, value, item.allowedAnswers);
  if (answers.length === 0) openRefusalPopUp('POP_UP_CHOOSE_ONE_ANSWER');
  else if (checkCanEditQuizField(item.questionID)) chooseQuizAnswers(item.questionID, answers);
};

type Props = {item: QuizQuestionEntry; myProfile: boolean};

/** One question with all its answers, to choose from in the own profile. */
export const QuizAnswerEditCard = withLiteObserverAndTheme<Props>(function QuizAnswerEditCard({theme, item, myProfile}) {
  const {unitX, childY, newHvColors} = theme;
  const isEnabled = myProfile && getPersonalStore().isEditing;
  const offered = getOfferedAnswers(item, myProfile).map(option => ({option, text: getQuizAnswerText(myProfile, option)}));
  const row = {width: 99 * unitX, flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 2.2 * childY} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * unitX}}>
      <ThemedText fontSize={4.4} fontFamily="MEDIUM" color={newHvColors.PURPLE} textAlign="center" numberOfLines={2}>
        {getQuestionText(item, getShownGender(myProfile))}
      </ThemedText>
      <Spacer top={4.4 * childY} />
      <View style={{...row, flexDirection: getReadingDirection()}}>
        {offered.map(
          ({option, text}) =>
            isDefinedString(text) && (
              <Button
                key={option.answer_value}
                type="SELECT"
                size="NEW_MINI"
                isEnabled={isEnabled}
                text={text}
                SELECT={{key: String(option.answer_value), isSelected: isChosen(item.answers, option.answer_value)}}
                onPress={() => change(item, option.answer_value)}
              />
            ),
        )}
      </View>
    </FlexBox>
  );
});
