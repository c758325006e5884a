import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn, SlideOutUp, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getAuthStore} from '../../accounts/AuthStore';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getTapArea} from '../../shell/popups/tapArea';
import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

const flags = {
  AR: vt7Images.LanguageFlagAR,
  ENG: vt7Images.LanguageFlagEN,
  FR: vt7Images.LanguageFlagFR,
  TR: vt7Images.LanguageFlagTR,
};

const styles = StyleSheet.create({panel: {position: 'absolute', left: 0, zIndex: 1, alignItems: 'center', overflow: 'hidden'}});

const closeMenu = () => getPreSocialStore().setIsRegisterHelpMenuExpanded(false);
const stay = () => {};

/** The menu stays open beneath what its entries open. */
const chooseLanguage = () => getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});

export const onRegisterHelpMenuPressed = (page: 'contactUs' | 'welcome') => {
  getKeyBoardStore().hideKeyboard();
  if (page === 'welcome') return getAuthStore().onLogoutPress('PRESOCIAL');
  void getNavigationStore().toPage(page, {}, false);
  // The picture tutorial has this menu too, and would lie over the page.
  getModalStore().closePopUp();
};

const HelpMenuEntry = withLiteObserverAndTheme<{text: TextKey; onPress: () => void; children: ReactNode}>(function HelpMenuEntry({
  theme,
  text,
  onPress,
  children,
}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={onPress}
      style={{flexDirection: 'row', width: 90 * unitX, height: 11 * unitY, alignItems: 'center', justifyContent: 'flex-end'}}
    >
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
        {AppTranslations.get(text)}
      </ThemedText>
      <View style={{width: 3 * childY}} />
      <View style={{width: 7 * childX, height: 7 * childY}}>{children}</View>
    </TouchableBox>
  );
});

const HelpMenuCard = withLiteObserverAndTheme(function HelpMenuCard({theme}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  const card = {
    width: 99 * unitX,
    height: 42 * unitY,
    borderRadius: 7 * unitX,
    backgroundColor: newHvColors.WHITE,
    alignItems: 'center',
    justifyContent: 'space-evenly',
  } as const;
  return (
    <Animated.View entering={FadeIn.duration(400)} {...getTapArea(stay)} style={card}>
      <HelpMenuEntry text="FILTER_LANGUAGE_TITLE" onPress={chooseLanguage}>
        <Vt7Image source={flags[AppTranslations.languageInForce]} resizeMode="contain" style={{width: 7 * childX, height: 7 * childY}} />
      </HelpMenuEntry>
      <HelpMenuEntry text="HELP" onPress={() => onRegisterHelpMenuPressed('contactUs')}>
        <Icon name="HELP_CIRCLE" size={7 * childX} color={newHvColors.NAVY} reversed={false} />
      </HelpMenuEntry>
      <HelpMenuEntry text="EXIT" onPress={() => onRegisterHelpMenuPressed('welcome')}>
        <Icon name="EXIT" size={7 * childX} color={newHvColors.NAVY} reversed={false} />
      </HelpMenuEntry>
    </Animated.View>
  );
});

const HelpMenuPanel = withLiteObserverAndTheme(function HelpMenuPanel({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const height = useSharedValue(0);
  useEffect(() => {
    height.value = withTiming(176.5 * unitY, {duration: 300});
  }, []);
  const unrolled = useAnimatedStyle(() => ({height: height.value}));
  const place = {top: theme.getHvHeaderSize('PUBLIC'), width: 108 * unitX, backgroundColor: newHvColors.OPACITY.POPUP_GRAY};
  return (
    <Animated.View exiting={SlideOutUp} {...getTapArea(closeMenu)} style={[styles.panel, place, unrolled]}>
      <Spacer top={2.2 * unitY} />
      <HelpMenuCard />
    </Animated.View>
  );
});

/** Lies over the page, under its header. */
export const RegistrationHelpMenu = withLiteObserver(function RegistrationHelpMenu() {
  return getPreSocialStore().isRegisterHelpMenuExpanded ? <HelpMenuPanel /> : null;
});
