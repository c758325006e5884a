import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {type ImageName, vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {type AttributeType, getUserQuizCardsData} from './attributes';

const chips: Record<AttributeType, {picture: ImageName; isMeasure?: boolean}> = {
  RELIGION: {picture: 'CardQuizAnswerIconReligion'},
  AGE: {picture: 'CardQuizAnswerIconWrappedGift'},
  MARITAL_STATUS: {picture: 'CardQuizAnswerIconHeartWithArrow'},
  MARRIAGE: {picture: 'CardQuizAnswerIconTearOffCalendar'},
  HEIGHT: {picture: 'CardQuizAnswerIconHeight', isMeasure: true},
  WEIGHT: {picture: 'CardQuizAnswerIconWeight', isMeasure: true},
  DRINK: {picture: 'CardQuizAnswerIconCocktailGlass'},
  SKIN_COLOR: {picture: 'CardQuizAnswerIconSkinTone'},
  SMOKE: {picture: 'CardQuizAnswerIconCigarette'},
  TRIBE: {picture: 'QuizAnswerIconTribesman'},
  EDUCATION: {picture: 'CardQuizAnswerIconGraduationCap'},
};

const HEIGHT = 7.2;
const GAP = 1.1;
export const getChipRowHeight = ({childX, childY}: ThemeData) => HEIGHT * childY + GAP * childX;

type Props = {
  type: AttributeType;
  userID: number;
  myProfile?: boolean;
  /** Of the member described. */
  gender: string;
  isInboxNew?: boolean;
};

/** One fact with its picture. Without an answer, or words for it, there is no chip, but a measure shows a dash. */
export const QuizAnswerChip = withLiteObserverAndTheme<Props>(function QuizAnswerChip({
  theme,
  type,
  userID,
  myProfile = false,
  gender,
  isInboxNew = false,
}) {
  const {childX, childY, newHvColors} = theme;
  const {picture, isMeasure = false} = chips[type];
  const {value, isAnswered} = getUserQuizCardsData(userID, gender, type, myProfile);
  if (!isMeasure && !(isAnswered && value)) return null;
  const pill = {
    height: HEIGHT * childY,
    borderRadius: (isMeasure ? 13 : 6) * childX,
    paddingHorizontal: (isMeasure ? 2 : 2.2) * childX,
    marginBottom: GAP * childX,
    [getAppLanguageStore().appDirection === 'LTR' ? 'marginRight' : 'marginLeft']: 2.2 * childX,
    borderWidth: 1,
    borderColor: newHvColors.LIGHT_PURPLE,
    backgroundColor: isInboxNew ? newHvColors.BACKGROUND : newHvColors.WHITE,
  };
  return (
    <FlexBox fDirection="row" fAlign="center" style={pill}>
      <ThemedText fontSize={3.9} fontFamily="REGULAR" color={newHvColors.PURPLE} numberOfLines={1} style={{marginHorizontal: childX}}>
        {value}
      </ThemedText>
      <Vt7Image source={vt7Images[picture]} resizeMode="contain" style={{width: 4 * childX, height: 4 * childY}} />
    </FlexBox>
  );
});
