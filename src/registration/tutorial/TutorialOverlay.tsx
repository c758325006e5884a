import {PanResponder, StyleSheet, View} from 'react-native';
import {LanguageButton} from '../../accounts/signIn/LanguageButton';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Cover, useCoverName} from '../../shell/popups/Cover';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {TutorialPicture} from './TutorialPicture';
import {getTutorialStore} from './TutorialStore';

type Words = {title: TextKey; subtitle: TextKey};
const first: Words = {title: 'TUTORIAL_TITLE_ONE', subtitle: 'TUTORIAL_SUB_TITLE_ONE'};
const words: Record<number, Words> = {
  1: first,
  2: {title: 'TUTORIAL_TITLE_TWO', subtitle: 'TUTORIAL_SUB_TITLE_TWO'},
  3: {title: 'TUTORIAL_TITLE_THREE', subtitle: 'TUTORIAL_SUB_TITLE_THREE'},
  4: {title: 'TUTORIAL_TITLE_FOUR', subtitle: 'TUTORIAL_SUB_TITLE_FOUR'},
};
/** As the row holds them: from where reading ends. */
const DOTS = [4, 3, 2, 1];
const SHORTEST_SWIPE = 50;

const styles = StyleSheet.create({cover: {position: 'absolute', top: 0, left: 0, right: 0, bottom: 0}});

const close = () => getTutorialStore().setShouldShowTutorial(false);

const onSwipe = (distance: number) => {
  if (Math.abs(distance) <= SHORTEST_SWIPE) return;
  const isForward = distance > 0 === (getAppLanguageStore().appDirection === 'RTL');
  getTutorialStore().changeTutorialPage(isForward ? 'INCREMENT' : 'DECREMENT');
};

const TutorialTopBar = withLiteObserverAndTheme(function TutorialTopBar({theme}) {
  const {unitX, unitY, childY, newHvColors} = theme;
  const color = getTheme().appTheme === 'DARK' ? newHvColors.CONSTANT_WHITE : newHvColors.PURPLE;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{position: 'absolute', top: 6 * unitY, zIndex: 1, width: 96 * unitX, justifyContent: 'space-between'}}
    >
      <TouchableBox onPress={close} style={{height: 10 * childY, justifyContent: 'center'}}>
        <ThemedText fontSize={5.5} fontFamily="SEMI-BOLD" color={color} numberOfLines={1}>
          {AppTranslations.get('SKIP')}
        </ThemedText>
      </TouchableBox>
      <LanguageButton />
    </FlexBox>
  );
});

const TutorialPageDots = withLiteObserverAndTheme(function TutorialPageDots({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {tutorialPage} = getTutorialStore();
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 18 * childX, justifyContent: 'space-between'}}>
      {DOTS.map(page => (
        <View
          key={page}
          style={{
            width: 3 * childX,
            height: 3 * childY,
            borderRadius: 1.5 * childX,
            backgroundColor: page === tutorialPage ? newHvColors.PURPLE : newHvColors.LIGHT_PURPLE,
          }}
        />
      ))}
    </FlexBox>
  );
});

const TutorialTextBlock = withLiteObserverAndTheme(function TutorialTextBlock({theme}) {
  const {unitY, childX, newHvColors} = theme;
  const {tutorialPage, changeTutorialPage} = getTutorialStore();
  const {title, subtitle} = words[tutorialPage] ?? first;
  const look = {color: newHvColors.NAVY, textAlign: 'center', numberOfLines: 2, style: {width: 99 * childX}} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{height: 102 * unitY, justifyContent: 'space-between'}}>
      <TutorialPageDots />
      <FlexBox fDirection="column" fAlign="center" style={{height: 86 * unitY, paddingBottom: 5 * unitY}}>
        <View id={useCoverName()}>
          <ThemedText role="heading" fontSize={10} fontFamily="SEMI-BOLD" {...look}>
            {AppTranslations.get(title)}
          </ThemedText>
        </View>
        <Spacer top={8.8 * unitY} />
        <ThemedText fontSize={5} fontFamily="REGULAR" {...look}>
          {AppTranslations.get(subtitle)}
        </ThemedText>
        <View style={{flex: 1}} />
        <Button
          type="SECONDARY"
          size="NEW_LARGE"
          isEnabled
          isLoading={false}
          text={AppTranslations.get('NEXT')}
          onPress={() => changeTutorialPage('INCREMENT')}
        />
      </FlexBox>
    </FlexBox>
  );
});

const TutorialTextSheet = withLiteObserverAndTheme(function TutorialTextSheet({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const sheet = {
    width: 108 * unitX,
    height: 107 * unitY,
    justifyContent: 'flex-end',
    borderTopLeftRadius: 7 * childX,
    borderTopRightRadius: 7 * childX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={sheet}>
      <TutorialTextBlock />
    </FlexBox>
  );
});

const TutorialPageFrame = withLiteObserverAndTheme(function TutorialPageFrame({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const backgroundColor = getTheme().appTheme === 'DARK' ? newHvColors.PURPLE : newHvColors.LIGHT_PURPLE;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 192 * unitY, backgroundColor}}>
      <TutorialTopBar />
      <TutorialPicture page={getTutorialStore().tutorialPage} />
      <TutorialTextSheet />
    </FlexBox>
  );
});

const swipe = PanResponder.create({
  onStartShouldSetPanResponder: () => true,
  onPanResponderRelease: (_event, {dx}) => onSwipe(dx),
});

export const TutorialOverlay = withLiteObserver(function TutorialOverlay() {
  if (!getTutorialStore().shouldShowTutorial) return null;
  return (
    <Cover onEscape={close} style={styles.cover}>
      <View {...swipe.panHandlers}>
        <TutorialPageFrame />
      </View>
    </Cover>
  );
});
