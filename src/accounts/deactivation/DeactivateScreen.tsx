import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {Button} from '../../ui/buttons/Button';
import {CommentField} from '../../ui/fields/CommentField';
import {FormErrorText} from '../../ui/fields/FormErrorText';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDeactivateStore} from './DeactivateStore';

type Answer<Look> = {value: number; look: Look};

/** The numbers are what the server knows the answers by. */
const reasonColumns: Answer<TextKey>[][] = [
  [
    {value: 3, look: 'FOUND_PARTNER_OUTSIDE_VONTERA'},
    {value: 4, look: 'NOT_AS_EXPECTED'},
    {value: 5, look: 'OTHER_REASONS'},
  ],
  [
    {value: 0, look: 'VONTERA_IS_HARD_TO_USE'},
    {value: 1, look: 'NOT_ABLE_TO_FIND_PARTNER'},
    {value: 2, look: 'FOUND_PARTNER_THROUGH_VONTERA'},
  ],
];
const evaluations: Answer<IconName>[] = [
  {value: 0, look: 'EMOJI_SMILE'},
  {value: 1, look: 'EMOJI_QUITE'},
  {value: 2, look: 'EMOJI_SAD'},
];

const Question = withLiteObserverAndTheme<{textCode: TextKey}>(function Question({theme, textCode}) {
  return (
    <ThemedText
      fontSize={5}
      fontFamily="SEMI-BOLD"
      color={theme.newHvColors.NAVY}
      textAlign="right"
      numberOfLines={2}
      style={{width: 99 * theme.childX}}
    >
      {AppTranslations.get(textCode)}
    </ThemedText>
  );
});

/** Keeps its place when there is nothing to say. */
const DeactivateFieldError = withLiteObserverAndTheme<{isShown: boolean}>(function DeactivateFieldError({theme, isShown}) {
  return (
    <FlexBox fDirection="column" style={{height: 7 * theme.childY}}>
      <FormErrorText errorCode={isShown ? 'ALL_FIELDS_REQUIRED' : ''} />
    </FlexBox>
  );
});

const DeactivateReasonOption = withLiteObserverAndTheme<Answer<TextKey>>(function DeactivateReasonOption({value, look}) {
  const {reason, setReason} = getDeactivateStore();
  return (
    <Button
      type="SELECT_DEACTIVATE"
      size="NEW_MEDIUM"
      isEnabled
      SELECT={{isSelected: reason === value, key: String(value)}}
      text={AppTranslations.get(look)}
      onPress={() => setReason(value)}
    />
  );
});

const EvaluationEmoji = withLiteObserverAndTheme<Answer<IconName>>(function EvaluationEmoji({theme, value, look}) {
  const {evaluation, setEvaluation} = getDeactivateStore();
  const isPicked = evaluation === value;
  const {PURPLE, NAVY} = theme.newHvColors;
  return (
    <TouchableBox
      onPress={() => setEvaluation(value)}
      accessibilityLabel={`${AppTranslations.get('RATE_APPLICATION')} ${value + 1}`}
      accessibilityState={{selected: isPicked}}
    >
      <Icon name={look} size={9 * theme.childX} color={isPicked ? PURPLE : NAVY} reversed={false} />
    </TouchableBox>
  );
});

const Reasons = withLiteObserverAndTheme(function Reasons({theme}) {
  const {unitX, unitY, childX, childY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * unitX, height: 70.7 * unitY, justifyContent: 'space-between'}}>
      <Question textCode="REASON_FOR_ACCOUNT_DEACTIVATION" />
      <FlexBox fDirection="column" fAlign="center">
        <FlexBox fDirection="row" style={{gap: 2.2 * childX}}>
          {reasonColumns.map((column, index) => (
            <FlexBox
              key={index}
              fDirection="column"
              fAlign="center"
              style={{width: 49.5 * childX, height: 51 * childY, justifyContent: 'space-between'}}
            >
              {column.map(answer => (
                <DeactivateReasonOption key={answer.value} {...answer} />
              ))}
            </FlexBox>
          ))}
        </FlexBox>
        <DeactivateFieldError isShown={getDeactivateStore().deactivateReasonError} />
      </FlexBox>
    </FlexBox>
  );
});

const Evaluation = withLiteObserverAndTheme(function Evaluation({theme}) {
  const {unitX, unitY, childX, childY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * unitX, height: 26.1 * unitY, justifyContent: 'space-between'}}>
      <Question textCode="RATE_APPLICATION" />
      <FlexBox fDirection="column" fAlign="center">
        <FlexBox fDirection="row" fAlign="center" style={{width: 99 * childX, height: 9 * childY, justifyContent: 'flex-end'}}>
          <FlexBox fDirection="row" fAlign="center" style={{width: 35 * childX, justifyContent: 'space-between'}}>
            {evaluations.map(answer => (
              <EvaluationEmoji key={answer.value} {...answer} />
            ))}
          </FlexBox>
        </FlexBox>
        <DeactivateFieldError isShown={getDeactivateStore().deactivateRateError} />
      </FlexBox>
    </FlexBox>
  );
});

/** The last page of an account. */
export const DeactivateScreen = withLiteObserverAndTheme(function DeactivateScreen({theme}) {
  const {description, setDescription} = getDeactivateStore();
  const {unitX, unitY, newHvColors} = theme;
  return (
    <FullScreenBackgroundFrame>
      <PageHeader title="DEACTIVATE_ACCOUNT" />
      <AnimatedBox
        type="NONE"
        duration={0}
        iterations={1}
        avoidKeyboard
        style={{width: 108 * unitX, height: 174 * unitY, alignItems: 'center'}}
      >
        <Spacer top={4.2 * unitY} />
        <Reasons />
        <Spacer top={8.4 * unitY} />
        <Evaluation />
        <Spacer top={8.4 * unitY} />
        <FlexBox fDirection="column" fAlign="center" style={{height: 30.5 * unitY}}>
          <CommentField value={description} onChangeText={setDescription} size={{width: 99, height: 30.5}} />
        </FlexBox>
        <Spacer top={4.2 * unitY} />
        <FlexBox
          fDirection="column"
          fAlign="center"
          style={{width: 108 * unitX, height: 21.5 * unitY, justifyContent: 'center', backgroundColor: newHvColors.WHITE}}
        >
          <Button
            type="PRIMARY"
            PRIMARY={{subType: 'ACCEPT'}}
            size="NEW_LARGE"
            isEnabled
            text={AppTranslations.get('DEACTIVATE_ACCOUNT')}
            onPress={getDeactivateStore().submitDeactivateAccount}
          />
        </FlexBox>
      </AnimatedBox>
    </FullScreenBackgroundFrame>
  );
});
