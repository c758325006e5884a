import {ScrollView, View, type ViewStyle} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getReadingDirection} from '../../ui/theme/direction';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {SECTION_TITLE_HEIGHT, SectionTitle} from '../header/SectionTitle';
import {getShownGender} from './answerTexts';
import type {AttributeType} from './attributes';
import {getChipRowHeight, QuizAnswerChip} from './QuizAnswerChip';

const order: AttributeType[] = [
  'RELIGION',
  'AGE',
  'MARITAL_STATUS',
  'MARRIAGE',
  'HEIGHT',
  'WEIGHT',
  'DRINK',
  'SKIN_COLOR',
  'SMOKE',
  'TRIBE',
];

type Props = {
  userID: number;
  myProfile?: boolean;
  isInFullProfilePage: boolean;
  /** Elsewhere than in the home feed a card shows the first rows, and the others by scrolling. */
  isMatches: boolean;
};

/** The basic facts about a member. */
export const ProfileQuizSummary = withLiteObserverAndTheme<Props>(function ProfileQuizSummary({
  theme,
  userID,
  myProfile = false,
  isInFullProfilePage,
  isMatches,
}) {
  const {unitX, unitY} = theme;
  const rows: ViewStyle = {
    flexDirection: getReadingDirection(),
    flexWrap: 'wrap',
    width: (isInFullProfilePage ? 99 : 90) * unitX,
  };
  const content = (
    <View style={rows}>
      <SectionTitle isInCard={!isInFullProfilePage}>{AppTranslations.get('PROFILE_QUIZ_TITLE')}</SectionTitle>
      {order.map(type => (
        <QuizAnswerChip key={type} type={type} userID={userID} myProfile={myProfile} gender={getShownGender(myProfile)} />
      ))}
    </View>
  );
  if (isMatches || isInFullProfilePage) return content;
  const title = SECTION_TITLE_HEIGHT * unitY;
  const row = getChipRowHeight(theme);
  const height = title + Math.round((23 * unitY - title) / row) * row;
  return (
    <ScrollView key={userID} nestedScrollEnabled style={{width: 90 * unitX, height, flexGrow: 0}}>
      {content}
    </ScrollView>
  );
});
