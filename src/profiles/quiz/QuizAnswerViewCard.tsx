import {isDefinedString} from '../../core/checks';
import type {QuizQuestionEntry} from '../../core/records/quizMap';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {profileOf} from '../header/profileOf';
import {getQuestionText, getQuizAnswerText, getShownGender, isChosen} from './answerTexts';
import {getOfferedAnswers} from './QuizAnswerEditCard';
import {getImageSourceByQuestionID} from './questionPictures';

type Props = {item: QuizQuestionEntry; myProfile: boolean; userID: number};

const getAnswerLine = (item: QuizQuestionEntry, myProfile: boolean) => {
  const arabic = getShownGender(myProfile) === 'f' ? 'answer_female_arabic' : 'answer_male_arabic';
  return getOfferedAnswers(item, myProfile)
    .filter(option => isChosen(item.answers, option.answer_value) && isDefinedString(option[arabic]))
    .map(option => getQuizAnswerText(myProfile, option))
    .join(', ');
};

/** One question with what a member answered. */
export const QuizAnswerViewCard = withLiteObserverAndTheme<Props>(function QuizAnswerViewCard({theme, item, myProfile, userID}) {
  const {unitX, unitY, newHvColors} = theme;
  const picture = getImageSourceByQuestionID(item.questionID, profileOf(userID, myProfile).basic_info?.gender);
  const card = {
    width: 99 * unitX,
    minHeight: 19 * unitY,
    paddingHorizontal: 3.3 * unitX,
    paddingVertical: 2.2 * unitY,
    borderRadius: 4.4 * unitX,
    justifyContent: 'flex-end',
    gap: 3.3 * unitX,
    backgroundColor: newHvColors.BACKGROUND,
  } as const;
  const badge = {
    width: 12 * unitX,
    height: 12 * unitX,
    borderRadius: 12 * unitX,
    justifyContent: 'center',
    backgroundColor: newHvColors.LIGHT_PURPLE,
  } as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={card}>
      <FlexBox fDirection="column" fAlign="flex-end" style={{flex: 1}}>
        <ThemedText fontSize={4} fontFamily="MEDIUM" color={newHvColors.PURPLE} textAlign="right" numberOfLines={2}>
          {getQuestionText(item, getShownGender(myProfile))}
        </ThemedText>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} textAlign="right" numberOfLines={2}>
          {getAnswerLine(item, myProfile)}
        </ThemedText>
      </FlexBox>
      <FlexBox fDirection="column" fAlign="center" style={badge}>
        <Vt7Image source={vt7Images[picture]} resizeMode="contain" style={{width: 7 * unitX, height: 7 * unitX}} />
      </FlexBox>
    </FlexBox>
  );
});
