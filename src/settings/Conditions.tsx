import {ScrollView, View} from 'react-native';
import {AppTranslations, type TextKey} from '../i18n/AppTranslations';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {PageHeader} from '../shell/navigation/PageHeader';
import {stepBack} from '../shell/navigation/stepBack';
import {BackArrowButton} from '../ui/buttons/BackArrowButton';
import {Icon, type IconName} from '../ui/icons/Icon';
import {FlexBox} from '../ui/layout/FlexBox';
import {BackgroundPageFrame} from '../ui/layout/pageFrames';
import {Spacer} from '../ui/layout/Spacer';
import {ThemedText} from '../ui/layout/ThemedText';
import {TouchableBox} from '../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../ui/theme/observers';
import {BottomCard} from './BottomCard';
import {type ConditionsTab, getConditionsStore} from './ConditionsStore';

const TOP_HEIGHT = 66;
const CARD_HEIGHT = 126;
const ANSWER_HEIGHT = 91.8;

const CONDITIONS_FAQ: Record<ConditionsTab, {faq_id: number; question: TextKey}> = {
  DESCRIPTION: {faq_id: 1, question: 'QUESTION_DESCRIPTION_CONDITION'},
  PICTURE: {faq_id: 2, question: 'QUESTION_PICTURE_CONDITION'},
};

const tabs: {tab: ConditionsTab; icon: IconName; title: TextKey}[] = [
  {tab: 'PICTURE', icon: 'CAMERA', title: 'PICTURE_CONDITIONS'},
  {tab: 'DESCRIPTION', icon: 'DESCRIPTION', title: 'DESCRIPTION_CONDITIONS'},
];

const getAnswer = (tab: ConditionsTab) =>
  AppTranslations.get(tab === 'PICTURE' ? 'QUESTION_PICTURE_CONDITION_ANSWER' : 'QUESTION_DESCRIPTION_CONDITION_ANSWER');

/** For members who are still registering. */
const PresocialHeader = withLiteObserverAndTheme(function PresocialHeader({theme}) {
  const {unitX, newHvColors} = theme;
  const height = theme.getHvHeaderSize('PRESOCIAL');
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height, justifyContent: 'space-between', backgroundColor: newHvColors.WHITE}}
    >
      <View style={{width: 19 * unitX}} />
      <ThemedText
        role="heading"
        fontSize={6}
        fontFamily="BOLD"
        color={newHvColors.PURPLE}
        textAlign="center"
        numberOfLines={2}
        style={{width: 70 * unitX}}
      >
        {AppTranslations.get('CONDITIONS')}
      </ThemedText>
      <BackArrowButton onPress={stepBack} headerSize={height} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});

const ConditionsTabBar = withLiteObserverAndTheme(function ConditionsTabBar({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {activeTab, setActiveTab} = getConditionsStore();
  return (
    <FlexBox
      role="tablist"
      fDirection="row"
      fAlign="center"
      style={{width: 54 * childX, height: 20 * childY, justifyContent: 'space-between'}}
    >
      {tabs.map(({tab, icon, title}) => {
        const isActive = activeTab === tab;
        return (
          <TouchableBox
            key={tab}
            onPress={() => setActiveTab(tab)}
            accessibilityRole="tab"
            accessibilityLabel={AppTranslations.get(title)}
            accessibilityState={{selected: isActive}}
            style={{width: 20 * childX, height: 20 * childY, alignItems: 'center', justifyContent: 'center'}}
          >
            <Icon
              name={icon}
              size={(isActive ? 16.6 : 11) * childX}
              color={isActive ? newHvColors.PURPLE : newHvColors.LAVENDER_PURPLE}
              reversed={false}
            />
          </TouchableBox>
        );
      })}
    </FlexBox>
  );
});

const ConditionsTabs = withLiteObserverAndTheme<{height: number}>(function ConditionsTabs({theme, height}) {
  const {activeTab} = getConditionsStore();
  const title = tabs.find(({tab}) => tab === activeTab)?.title ?? 'CONDITIONS';
  return (
    <View style={{height, alignItems: 'center'}}>
      <View style={{height: 32 * theme.unitY, alignItems: 'center', justifyContent: 'space-between'}}>
        <ConditionsTabBar />
        <ThemedText fontSize={5.5} fontFamily="MEDIUM" color={theme.newHvColors.PURPLE} textAlign="center" numberOfLines={1}>
          {AppTranslations.get(title)}
        </ThemedText>
      </View>
    </View>
  );
});

const ConditionsQuestion = withLiteObserverAndTheme<{question: TextKey}>(function ConditionsQuestion({theme, question}) {
  return (
    <ThemedText
      fontSize={5.5}
      fontFamily="SEMI-BOLD"
      color={theme.newHvColors.NAVY}
      textAlign="center"
      numberOfLines={2}
      style={{width: 90 * theme.unitX}}
    >
      {AppTranslations.get(question)}
    </ThemedText>
  );
});

const ConditionsAnswer = withLiteObserverAndTheme<{tab: ConditionsTab}>(function ConditionsAnswer({theme, tab}) {
  return (
    <ScrollView key={tab} style={{maxHeight: ANSWER_HEIGHT * theme.unitY, marginTop: 4.4 * theme.unitY}}>
      <ThemedText
        fontSize={5}
        fontFamily="REGULAR"
        color={theme.newHvColors.NAVY}
        textAlign="right"
        numberOfLines={100}
        style={{width: 94 * theme.unitX}}
      >
        {getAnswer(tab)}
      </ThemedText>
    </ScrollView>
  );
});

export const Conditions = withLiteObserverAndTheme(function Conditions({theme}) {
  const {unitY} = theme;
  const {activeTab} = getConditionsStore();
  const isMember = getPersonalStore().myProfile.state === 'social';
  return (
    <BackgroundPageFrame>
      {isMember ? <PageHeader title="CONDITIONS" /> : <PresocialHeader />}
      <ConditionsTabs height={TOP_HEIGHT * unitY - theme.getHvHeaderSize(isMember ? 'SOCIAL' : 'PRESOCIAL')} />
      <BottomCard height={CARD_HEIGHT}>
        <Spacer top={8.8 * unitY} />
        <ConditionsQuestion question={CONDITIONS_FAQ[activeTab].question} />
        <ConditionsAnswer tab={activeTab} />
      </BottomCard>
    </BackgroundPageFrame>
  );
});
