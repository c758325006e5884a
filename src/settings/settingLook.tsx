import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Switch} from 'react-native';
import {getAppConfig} from '../config/AppConfig';
import {AppTranslations, type TextKey} from '../i18n/AppTranslations';
import {OnboardingNotificationDot} from '../shell/hints/OnboardingNotificationDot';
import {getOnboardingStore} from '../shell/hints/OnboardingStore';
import {FlexBox} from '../ui/layout/FlexBox';
import {ThemedText} from '../ui/layout/ThemedText';
import {TouchableBox} from '../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../ui/theme/observers';
import {getSettingsStore} from './SettingsStore';

const styles = StyleSheet.create({fill: {flex: 1}});
const ROW_HEIGHT = 14;

export const SettingScroll = withLiteObserverAndTheme<{children: ReactNode}>(function SettingScroll({theme, children}) {
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={[styles.fill, {width: 108 * theme.unitX}]}
      contentContainerStyle={{paddingBottom: 9 * theme.unitY}}
    >
      {children}
    </ScrollView>
  );
});

export const SettingSectionBand = withLiteObserverAndTheme<{children: ReactNode}>(function SettingSectionBand({theme, children}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{width: 108 * unitX, height: 15 * unitY, paddingBottom: 2 * unitY, justifyContent: 'flex-end'}}
    >
      {children}
    </FlexBox>
  );
});

export const SettingSectionTitle = withLiteObserverAndTheme<{title: TextKey | ''}>(function SettingSectionTitle({theme, title}) {
  return (
    <ThemedText
      role="heading"
      fontSize={5}
      fontFamily="SEMI-BOLD"
      color={theme.newHvColors.PURPLE}
      textAlign="right"
      numberOfLines={1}
      style={{width: 99 * theme.unitX}}
    >
      {title === '' ? '' : AppTranslations.get(title)}
    </ThemedText>
  );
});

export const SettingSwitchSlot = withLiteObserverAndTheme<{children: ReactNode}>(function SettingSwitchSlot({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{width: 108 * unitX, height: ROW_HEIGHT * unitY, justifyContent: 'center', backgroundColor: newHvColors.WHITE}}
    >
      {children}
    </FlexBox>
  );
});

type SwitchProps = {
  settingName: TextKey;
  value: number;
  onNotificationChange: (value: number) => void;
  isButtonUnclickable?: boolean;
};

/** The dark mode's row points to itself until it has been tried. */
export const SettingSwitchRow = withLiteObserverAndTheme<SwitchProps>(function SettingSwitchRow({
  theme,
  settingName,
  value,
  onNotificationChange,
  isButtonUnclickable = false,
}) {
  const {PURPLE, LAVENDER_PURPLE, GRAY_STROKE, CONSTANT_WHITE, NAVY} = theme.newHvColors;
  const hints = getOnboardingStore();
  const isDarkMode = settingName === 'DARK_MODE';
  const label = AppTranslations.get(settingName);
  const isDisabled = getSettingsStore().isSettingsOptionsDisabled || isButtonUnclickable;

  const onValueChange = (isOn: boolean) => {
    onNotificationChange(isOn ? 1 : 0);
    if (!isDarkMode) return;
    hints.setShouldShowOnboardingNotification('DARK_MODE_STATUS', false);
    hints.setShouldShowOnboardingNotification('SETTINGS_STATUS', false);
  };

  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 99 * theme.unitX, justifyContent: 'space-between'}}>
      <Switch
        value={value === 1}
        disabled={isDisabled}
        onValueChange={onValueChange}
        accessibilityLabel={label}
        trackColor={{true: isDisabled ? LAVENDER_PURPLE : PURPLE, false: GRAY_STROKE}}
        thumbColor={CONSTANT_WHITE}
        // A browser colours the thumb of a switch that is on by this name.
        {...{activeThumbColor: CONSTANT_WHITE}}
      />
      <FlexBox fDirection="row" fAlign="center">
        <OnboardingNotificationDot isActive={isDarkMode && hints.getOnboardingValue('DARK_MODE_STATUS')} type="RELATIVE" />
        <ThemedText fontSize={5} fontFamily="REGULAR" color={NAVY} textAlign="right" numberOfLines={1}>
          {label}
        </ThemedText>
      </FlexBox>
    </FlexBox>
  );
});

type ActionProps = {settingActionName: TextKey; settingActionPress: () => void};

export const SettingActionRow = withLiteObserverAndTheme<ActionProps & {textColor: string}>(function SettingActionRow({
  theme,
  settingActionName,
  settingActionPress,
  textColor,
}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={settingActionPress}
      style={{
        width: 108 * unitX,
        height: ROW_HEIGHT * unitY,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <ThemedText fontSize={5} fontFamily="REGULAR" color={textColor} textAlign="right" numberOfLines={2} style={{width: 99 * unitX}}>
        {AppTranslations.get(settingActionName)}
      </ThemedText>
    </TouchableBox>
  );
});

const getVersionText = () => {
  const {isProduction, version} = getAppConfig();
  return isProduction ? version.appVersion : `${version.appVersion}-${version.apkBuildNumber}`;
};

export const SettingDeactivateRow = withLiteObserverAndTheme<ActionProps>(function SettingDeactivateRow({
  theme,
  settingActionName,
  settingActionPress,
}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <SettingSwitchSlot>
      <FlexBox fDirection="row" fAlign="center" style={{width: 99 * unitX, justifyContent: 'space-between'}}>
        <ThemedText fontSize={4} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} numberOfLines={1} shouldMapArabicChars={false}>
          {getVersionText()}
        </ThemedText>
        <TouchableBox onPress={settingActionPress} style={{height: ROW_HEIGHT * unitY, justifyContent: 'center'}}>
          <ThemedText fontSize={5} fontFamily="REGULAR" color={newHvColors.PINK} textAlign="right" numberOfLines={1}>
            {AppTranslations.get(settingActionName)}
          </ThemedText>
        </TouchableBox>
      </FlexBox>
    </SettingSwitchSlot>
  );
});
