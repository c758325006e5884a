import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getConditionsStore} from '../../settings/ConditionsStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDescriptionStore} from '../description/DescriptionStore';

const CheckCircle = withLiteObserverAndTheme<{isChecked: boolean}>(function CheckCircle({theme, isChecked}) {
  const {childX, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 7 * childX,
        height: 7 * childX,
        justifyContent: 'center',
        borderRadius: 3.5 * childX,
        borderWidth: 0.3 * childX,
        borderColor: isChecked ? newHvColors.PURPLE : newHvColors.GRAY_STROKE,
        backgroundColor: isChecked ? newHvColors.PURPLE : newHvColors.WHITE,
      }}
    >
      {isChecked && <Icon name="CHECK" size={4.4 * childX} color={newHvColors.WHITE} reversed={false} />}
    </FlexBox>
  );
});

type CardProps = {
  title: TextKey;
  /** The text itself once it is long enough. */
  subTitle: string;
  icon: IconName;
  stateToChangeTo: 'USER_DESCRIPTION' | 'PEER_DESCRIPTION';
  isChecked: boolean;
};

const DescriptionChoiceCard = withLiteObserverAndTheme<CardProps>(function DescriptionChoiceCard({
  theme,
  title,
  subTitle,
  icon,
  stateToChangeTo,
  isChecked,
}) {
  const {childX, childY, newHvColors} = theme;
  const {PURPLE, NAVY, GRAY_TEXT, WHITE} = newHvColors;
  return (
    <TouchableBox
      shadow="MIN-HIGH"
      onPress={() => getDescriptionStore().setDescriptionState(stateToChangeTo)}
      style={{
        flexDirection: 'row',
        width: 99 * childX,
        height: 19.4 * childY,
        paddingHorizontal: 4.4 * childX,
        alignItems: 'center',
        justifyContent: 'space-between',
        borderRadius: 4.4 * childX,
        backgroundColor: WHITE,
      }}
    >
      <CheckCircle isChecked={isChecked} />
      <FlexBox fDirection="column" fAlign="flex-end" style={{width: 68 * childX}}>
        <ThemedText fontSize={5} fontFamily="MEDIUM" color={PURPLE} textAlign="right" numberOfLines={1}>
          {AppTranslations.get(title)}
        </ThemedText>
        <ThemedText
          fontSize={4.4}
          fontFamily="REGULAR"
          color={isChecked ? NAVY : GRAY_TEXT}
          textAlign="right"
          numberOfLines={1}
          style={{maxWidth: '100%'}}
        >
          {subTitle}
        </ThemedText>
      </FlexBox>
      <Icon name={icon} size={8 * childX} color={PURPLE} reversed={false} />
    </TouchableBox>
  );
});

const openConditions = () => {
  const {setPlaceEnteredFrom, openDescriptionConditions} = getConditionsStore();
  setPlaceEnteredFrom('DESCRIPTION');
  openDescriptionConditions();
  void getNavigationStore().toPage('conditions', {}, false);
};

const DescriptionApprovalNote = withLiteObserverAndTheme(function DescriptionApprovalNote({theme}) {
  const {childX, newHvColors} = theme;
  const text = {fontSize: 3.8, color: newHvColors.NAVY} as const;
  return (
    <TouchableBox onPress={openConditions} style={{width: 99 * childX}}>
      <ThemedText {...text} fontFamily="REGULAR" textAlign="right">
        {`${AppTranslations.get('YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_1')} `}
        <ThemedText {...text} fontFamily="BOLD">
          {AppTranslations.get('CONDITIONS')}
        </ThemedText>
        {` ${AppTranslations.get('YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_2')}`}
      </ThemedText>
    </TouchableBox>
  );
});

/** One card for each of the two texts. */
export const DescriptionChooser = withLiteObserverAndTheme(function DescriptionChooser({theme}) {
  const {childY} = theme;
  const {description, peerDescription, isPersonalDescriptionChecked, isPeerDescriptionChecked} = getDescriptionStore();
  return (
    <FlexBox fDirection="column" fAlign="center">
      <Spacer top={10 * childY} />
      <DescriptionChoiceCard
        title="DESCRIPTION_MAIN_ABOUTME_TITLE"
        subTitle={isPersonalDescriptionChecked ? description : AppTranslations.get('DESCRIBE_YOURSELF_PLACEHOLDER')}
        icon="PROFILE"
        isChecked={isPersonalDescriptionChecked}
        stateToChangeTo="USER_DESCRIPTION"
      />
      <Spacer top={3.8 * childY} />
      <DescriptionChoiceCard
        title="DESCRIPTION_MAIN_ABOUT_PEER_TITLE"
        subTitle={isPeerDescriptionChecked ? peerDescription : AppTranslations.get('DESCRIBE_PARTNER_PLACEHOLDER')}
        icon="PARTNER"
        isChecked={isPeerDescriptionChecked}
        stateToChangeTo="PEER_DESCRIPTION"
      />
      <Spacer top={3.2 * childY} />
      <DescriptionApprovalNote />
    </FlexBox>
  );
});
