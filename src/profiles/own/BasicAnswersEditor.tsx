import {AppTranslations} from '../../i18n/AppTranslations';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {type BasicAnswerKey, basicAnswerKeys, basicAnswers, chooseAnswer, getChosenAnswer} from './basicAnswers';
import {checkCanEditProfileField} from './editLimits';

const openChoice = (answer: BasicAnswerKey) => {
  const {type, getOptions} = basicAnswers[answer];
  if (!checkCanEditProfileField(type)) return;
  getDropDownStore().openDropDown({values: getOptions(), changeAction: key => chooseAnswer(answer, key)});
};

const BasicAnswerRow = withLiteObserverAndTheme<{answer: BasicAnswerKey}>(function BasicAnswerRow({theme, answer}) {
  const {unitX, unitY, newHvColors} = theme;
  const {type, getOptions} = basicAnswers[answer];
  const chosen = getOptions().find(({key}) => key === getChosenAnswer(answer));
  const card = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 99.1 * unitX,
    height: 16.7 * unitY,
    paddingHorizontal: 4.4 * unitX,
    borderRadius: 4.4 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <TouchableBox onPress={() => openChoice(answer)} style={card}>
      <Icon name="ARROW_RIGHT" size={5.5 * unitX} color={newHvColors.PURPLE} reversed />
      <FlexBox fDirection="column" fAlign="flex-end">
        <ThemedText fontSize={4.4} fontFamily="SEMI-BOLD" color={newHvColors.NAVY} numberOfLines={1}>
          {AppTranslations.get(type)}
        </ThemedText>
        <ThemedText fontSize={4} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} numberOfLines={1}>
          {chosen?.[AppTranslations.languageInForce]}
        </ThemedText>
      </FlexBox>
    </TouchableBox>
  );
});

/** A row for each answer that every member has. */
export const BasicAnswersEditor = withLiteObserverAndTheme(function BasicAnswersEditor({theme}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, paddingTop: 4.4 * unitY, gap: 4.4 * unitY}}>
      {basicAnswerKeys.map(answer => (
        <BasicAnswerRow key={answer} answer={answer} />
      ))}
    </FlexBox>
  );
});
