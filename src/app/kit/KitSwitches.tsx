import {Platform} from 'react-native';
import {type Language, languages} from '../../config/languages';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {type ScreenSize, screenSizes} from './ScreenSizeFrame';

const showLanguage = (language: Language) => {
  AppTranslations.setLanguage(language);
  getAppLanguageStore().setAppDirection(language);
};

const Switch = withLiteObserverAndTheme<{text: string; isOn?: boolean; onPress: () => void}>(function Switch({
  theme,
  text,
  isOn = false,
  onPress,
}) {
  const {childX, newHvColors} = theme;
  const fill = isOn ? newHvColors.PURPLE : newHvColors.LIGHT_PURPLE;
  return (
    <TouchableBox
      onPress={onPress}
      accessibilityState={{selected: isOn}}
      style={{padding: 2 * childX, borderRadius: 2 * childX, backgroundColor: fill}}
    >
      <ThemedText fontSize={3.5} fontFamily="MEDIUM" color={isOn ? newHvColors.WHITE : newHvColors.PURPLE}>
        {text}
      </ThemedText>
    </TouchableBox>
  );
});

export const KitSwitches = withLiteObserverAndTheme<{onPickSize: (size: ScreenSize) => void}>(function KitSwitches({theme, onPickSize}) {
  const {appTheme, setAppTheme} = getTheme();
  return (
    <FlexBox fDirection="row" fAlign="center" style={{flexWrap: 'wrap', gap: theme.childX, padding: 2 * theme.childX}}>
      <Switch text="Dark" isOn={appTheme === 'DARK'} onPress={() => setAppTheme(appTheme === 'DARK' ? 'LIGHT' : 'DARK')} />
      {languages.map(language => (
        <Switch key={language} text={language} isOn={AppTranslations.language === language} onPress={() => showLanguage(language)} />
      ))}
      {Platform.OS === 'web' &&
        window.self === window.top &&
        screenSizes.map(size => <Switch key={size.name} text={size.name} onPress={() => onPickSize(size)} />)}
    </FlexBox>
  );
});
