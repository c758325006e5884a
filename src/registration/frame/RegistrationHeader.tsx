import {View} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

const SLOT_WIDTH = 16;

const HeaderButton = withLiteObserverAndTheme<{icon: IconName; label: TextKey; onPress: () => void; isExpanded?: boolean}>(
  function HeaderButton({theme, icon, label, onPress, isExpanded}) {
    return (
      <TouchableBox
        onPress={onPress}
        accessibilityLabel={AppTranslations.get(label)}
        accessibilityState={{expanded: isExpanded}}
        style={{
          width: SLOT_WIDTH * theme.unitX,
          height: theme.getHvHeaderSize('PUBLIC'),
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <Icon name={icon} size={7 * theme.childX} color={theme.newHvColors.PURPLE} reversed />
      </TouchableBox>
    );
  },
);

const toggleMenu = () => {
  const {isRegisterHelpMenuExpanded, setIsRegisterHelpMenuExpanded} = getPreSocialStore();
  setIsRegisterHelpMenuExpanded(!isRegisterHelpMenuExpanded);
};

const closeMenu = () => getPreSocialStore().setIsRegisterHelpMenuExpanded(false);

/** The header of all pages before the member application. Its menu is `RegistrationHelpMenu`. */
export const RegistrationHeader = withLiteObserverAndTheme<{title: TextKey; shouldShowMenuButton: boolean}>(function RegistrationHeader({
  theme,
  title,
  shouldShowMenuButton,
}) {
  const {unitX, newHvColors} = theme;
  const {isRegisterHelpMenuExpanded} = getPreSocialStore();
  const emptySlot = <View style={{width: SLOT_WIDTH * unitX}} />;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 108 * unitX,
        height: theme.getHvHeaderSize('PUBLIC'),
        justifyContent: 'space-between',
        backgroundColor: newHvColors.WHITE,
        zIndex: 2,
      }}
    >
      {shouldShowMenuButton ? (
        <HeaderButton icon="MENU" label="SETTINGS" onPress={toggleMenu} isExpanded={isRegisterHelpMenuExpanded} />
      ) : (
        emptySlot
      )}
      <ThemedText role="heading" fontSize={5.5} fontFamily="REGULAR" color={newHvColors.PURPLE} textAlign="center" numberOfLines={1}>
        {AppTranslations.get(title)}
      </ThemedText>
      {isRegisterHelpMenuExpanded ? <HeaderButton icon="ARROW_LEFT" label="THE_PREVIOUS" onPress={closeMenu} /> : emptySlot}
    </FlexBox>
  );
});
