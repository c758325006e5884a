import {StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Cover, useCoverName} from '../../shell/popups/Cover';
import {getTapArea} from '../../shell/popups/tapArea';
import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {DescriptionEditor} from '../description/DescriptionEditor';
import {getDescriptionStore} from '../description/DescriptionStore';
import {NextPreviousButtons} from '../frame/NextPreviousButtons';
import {onNextPress} from '../questionnaire/nextStep';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {onPreviousPressedFromDescription} from '../questionnaire/previousStep';

const styles = StyleSheet.create({
  cover: {position: 'absolute', top: 0, left: 0, zIndex: 3},
  content: {flex: 1, alignSelf: 'stretch', alignItems: 'center'},
});

/** What was typed stays, but only NEXT keeps it for the next start. */
const close = () => {
  getDescriptionStore().setDescriptionState('CHOOSE_STATE');
  getKeyBoardStore().hideKeyboard();
};
const stay = () => {};

const DescriptionEditorTitle = withLiteObserverAndTheme(function DescriptionEditorTitle({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const {isPeerDescription} = getDescriptionStore();
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 99 * unitX, height: 6.6 * unitY, justifyContent: 'flex-end'}}>
      <View id={useCoverName()}>
        <ThemedText role="heading" fontSize={5.5} fontFamily="MEDIUM" color={newHvColors.PURPLE} textAlign="right" numberOfLines={2}>
          {AppTranslations.get(isPeerDescription ? 'DESCRIPTION_MAIN_ABOUT_PEER_TITLE' : 'DESCRIPTION_MAIN_ABOUTME_TITLE')}
        </ThemedText>
      </View>
      <View style={{width: 2.2 * childX}} />
      <Icon name={isPeerDescription ? 'PARTNER' : 'PROFILE'} size={6.6 * childX} color={newHvColors.PURPLE} reversed={false} />
    </FlexBox>
  );
});

const DescriptionEditorFooter = withLiteObserver(function DescriptionEditorFooter() {
  const {isFirstSlide, isNextLoading, isPreviousLoading} = getPreSocialStore();
  return (
    <FlexBox fDirection="column" fAlign="center" style={{flex: 1, justifyContent: 'center'}}>
      <NextPreviousButtons
        text="NEXT"
        size={isFirstSlide ? 'NEW_LARGE' : 'NEW_MINI'}
        withPrev={!isFirstSlide}
        isDisabled={!getDescriptionStore().isEditedTextValid}
        isLoading={isNextLoading || isPreviousLoading}
        onNextPress={onNextPress}
        onPrevPress={onPreviousPressedFromDescription}
      />
    </FlexBox>
  );
});

const Sheet = withLiteObserverAndTheme(function Sheet({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const sheet = {
    width: 108 * unitX,
    height: 82 * unitY,
    alignItems: 'center',
    borderTopLeftRadius: 6.6 * childX,
    borderTopRightRadius: 6.6 * childX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={300} iterations={1} avoidKeyboard style={sheet}>
      <View {...getTapArea(stay)} style={styles.content}>
        <Spacer top={6.6 * unitY} />
        <DescriptionEditorTitle />
        <Spacer top={4.4 * unitY} />
        <DescriptionEditor />
        <DescriptionEditorFooter />
      </View>
    </AnimatedBox>
  );
});

const Overlay = withLiteObserverAndTheme(function Overlay({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const page = {width: 108 * unitX, height: 192 * unitY, backgroundColor: newHvColors.OPACITY.POPUP_GRAY};
  return (
    <Cover onPress={close} onEscape={close} style={[styles.cover, page]}>
      <View style={{height: 110 * unitY}} />
      <Sheet />
    </Cover>
  );
});

/** Slides up over the two cards, for the text whose card was pressed. */
export const DescriptionEditorOverlay = withLiteObserver(function DescriptionEditorOverlay() {
  return getDescriptionStore().isUserOrPeerDescription ? <Overlay /> : null;
});
