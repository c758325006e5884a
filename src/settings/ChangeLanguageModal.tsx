import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLanguageEnum} from '../config/enumerations';
import {AppTranslations} from '../i18n/AppTranslations';
import {useCoverName} from '../shell/popups/Cover';
import {Button} from '../ui/buttons/Button';
import {AnimatedBox} from '../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../ui/theme/observers';
import {changeLanguage} from './changeLanguage';

export const languageLabels = {
  [TLanguageEnum.AR]: 'CHANGE_LANGUAGE_ANSWER_ARABIC_BUTTON',
  [TLanguageEnum.ENG]: 'CHANGE_LANGUAGE_ANSWER_ENGLISH_BUTTON',
  [TLanguageEnum.FR]: 'CHANGE_LANGUAGE_ANSWER_FRENCH_BUTTON',
  [TLanguageEnum.TR]: 'CHANGE_LANGUAGE_ANSWER_TURKISH_BUTTON',
} as const;
type Language = keyof typeof languageLabels;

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
      <ChangeLanguageButton language={TLanguageEnum.AR} />
      <ChangeLanguageButton language={TLanguageEnum.ENG} />
      <ChangeLanguageButton language={TLanguageEnum.FR} />
      <ChangeLanguageButton language={TLanguageEnum.TR} />
    </ChangeLanguageSheet>
  );
});
