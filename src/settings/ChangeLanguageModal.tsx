import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type Language, languages} from '../config/languages';
import {AppTranslations, type TextKey} from '../i18n/AppTranslations';
import {useCoverName} from '../shell/popups/Cover';
import {Button} from '../ui/buttons/Button';
import {AnimatedBox} from '../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../ui/theme/observers';
import {changeLanguage} from './changeLanguage';

export const languageLabels = {
  AR: 'CHANGE_LANGUAGE_ANSWER_ARABIC_BUTTON',
  ENG: 'CHANGE_LANGUAGE_ANSWER_ENGLISH_BUTTON',
  FR: 'CHANGE_LANGUAGE_ANSWER_FRENCH_BUTTON',
  TR: 'CHANGE_LANGUAGE_ANSWER_TURKISH_BUTTON',
} as const satisfies Record<Language, TextKey>;

const styles = StyleSheet.create({
  bottom: {position: 'absolute', bottom: 0, left: 0},
  sheet: {alignItems: 'center', justifyContent: 'space-evenly'},
});

const ChangeLanguageSheet = withLiteObserverAndTheme<{children: ReactNode}>(function ChangeLanguageSheet({theme, children}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  return (
    <View id={useCoverName()} aria-label={AppTranslations.get('CHANGE_LANGUAGE_SETTING')} style={styles.bottom}>
      <AnimatedBox
        type="INTERPOLATE_VERTICAL"
        duration={300}
        iterations={1}
        style={[
          styles.sheet,
          {
            width: 108 * unitX,
            height: 79 * unitY,
            backgroundColor: newHvColors.WHITE,
            borderTopLeftRadius: 10 * childX,
            borderTopRightRadius: 10 * childX,
          },
        ]}
      >
        {children}
      </AnimatedBox>
    </View>
  );
});

const ChangeLanguageButton = withLiteObserver<{language: Language}>(function ChangeLanguageButton({language}) {
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_LARGE"
      isEnabled
      isLoading={false}
      text={AppTranslations.get(languageLabels[language])}
      onPress={() => changeLanguage(language)}
    />
  );
});

export const ChangeLanguageModal = withLiteObserver(function ChangeLanguageModal() {
  return (
    <ChangeLanguageSheet>
      {languages.map(language => (
        <ChangeLanguageButton key={language} language={language} />
      ))}
    </ChangeLanguageSheet>
  );
});
