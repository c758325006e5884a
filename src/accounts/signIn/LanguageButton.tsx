import {isLanguage} from '../../config/languages';
import {AppTranslations} from '../../i18n/AppTranslations';
import {languageLabels} from '../../settings/ChangeLanguageModal';
import {getModalStore} from '../../shell/popups/ModalStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';

const chooseLanguage = () => getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});

export const LanguageButton = withLiteObserverAndTheme(function LanguageButton({theme}) {
  const {childX, childY, newHvColors} = theme;
  const color = getTheme().appTheme === 'DARK' ? newHvColors.CONSTANT_WHITE : newHvColors.PURPLE;
  return (
    <TouchableBox
      onPress={chooseLanguage}
      style={{
        width: 30 * childX,
        height: 10 * childY,
        borderRadius: 10 * childX,
        borderWidth: 0.2 * childX,
        borderColor: color,
        justifyContent: 'center',
        alignItems: 'center',
      }}
    >
      <ThemedText fontSize={5} fontFamily="REGULAR" color={color} textAlign="center" numberOfLines={1}>
        {AppTranslations.get(languageLabels[isLanguage(AppTranslations.language) ? AppTranslations.language : 'ENG'])}
      </ThemedText>
    </TouchableBox>
  );
});
