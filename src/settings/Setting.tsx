import {type ReactNode, useEffect} from 'react';
import {Platform} from 'react-native';
import {getAuthStore} from '../accounts/AuthStore';
import {AppUtilities} from '../core/AppUtilities';
import type {TextKey} from '../i18n/AppTranslations';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {PageHeader} from '../shell/navigation/PageHeader';
import {BackgroundPageFrame} from '../ui/layout/pageFrames';
import {Spacer} from '../ui/layout/Spacer';
import {withLiteObserver, withLiteObserverAndTheme} from '../ui/theme/observers';
import {getTheme} from '../ui/theme/Vt7Theme';
import {getAdmobStore, openPrivacyOptionsForm} from './AdmobStore';
import {openRateUsPopUp} from './rating/RateUsStore';
import {type AlertName, getSettingsStore} from './SettingsStore';
import {
  SettingActionRow,
  SettingDeactivateRow,
  SettingScroll,
  SettingSectionBand,
  SettingSectionTitle,
  SettingSwitchRow,
  SettingSwitchSlot,
} from './settingLook';

const openHelp = () => void getNavigationStore().toPage('contactUs', {}, false);
const signOut = () => getAuthStore().onLogoutPress('SOCIAL');

const SettingHeader = () => <PageHeader title="SETTINGS" />;

const Section = ({title, children}: {title: TextKey | ''; children: ReactNode}) => (
  <>
    <SettingSectionBand>
      <SettingSectionTitle title={title} />
    </SettingSectionBand>
    {children}
  </>
);

/** A row and the line that parts it from the next. */
const Row = withLiteObserverAndTheme<{children: ReactNode}>(function Row({theme, children}) {
  return (
    <>
      {children}
      <Spacer top={0.4 * theme.unitY} />
    </>
  );
});

const alertSwitches: [AlertName, TextKey][] = [
  ['newConversationAlert', 'NEW_CONVERSATIONS'],
  ['newUnseenMessageAlert', 'NEW_MESSAGES'],
  ['relationAlert', 'NEW_FRIEND_REQUESTS'],
  ['visitAlert', 'USER_PROFILE_VISITORS'],
  ['allEmailAlert', 'EMAIL_NOTIFICATIONS'],
];

/** Mails only go to an address that is verified. */
const AlertSwitch = withLiteObserver<{name: AlertName; label: TextKey}>(function AlertSwitch({name, label}) {
  const settings = getSettingsStore();
  const isUnavailable = name === 'allEmailAlert' && settings.emailStatus !== 'VALID';
  return (
    <Row>
      <SettingSwitchSlot>
        <SettingSwitchRow
          settingName={label}
          value={isUnavailable ? 0 : settings[name]}
          isButtonUnclickable={isUnavailable}
          onNotificationChange={value => void settings.updateSetting(name, value)}
        />
      </SettingSwitchSlot>
    </Row>
  );
});

const DarkModeSwitch = withLiteObserver(function DarkModeSwitch() {
  return (
    <Row>
      <SettingSwitchSlot>
        <SettingSwitchRow
          settingName="DARK_MODE"
          value={getTheme().appTheme === 'DARK' ? 1 : 0}
          onNotificationChange={value => void getSettingsStore().updateTheme(value)}
        />
      </SettingSwitchSlot>
    </Row>
  );
});

type ActionProps = {name: TextKey; onPress: () => void; color?: 'NAVY' | 'PURPLE' | 'PINK'};

const Action = withLiteObserverAndTheme<ActionProps>(function Action({theme, name, onPress, color = 'NAVY'}) {
  return (
    <Row>
      <SettingActionRow settingActionName={name} settingActionPress={onPress} textColor={theme.newHvColors[color]} />
    </Row>
  );
});

const AdsPreferences = withLiteObserver(function AdsPreferences() {
  const {consentFormAvailable, isAdActiveFromMysql} = getAdmobStore();
  if (!consentFormAvailable || !isAdActiveFromMysql) return null;
  return <Action name="ADS_REVOCATION" onPress={openPrivacyOptionsForm} />;
});

export const Setting = withLiteObserver(function Setting() {
  const settings = getSettingsStore();
  useEffect(() => settings.fetchUserSettings(), [settings]);

  return (
    <BackgroundPageFrame>
      <SettingHeader />
      <SettingScroll>
        <Section title="VONTERA_APP">
          <Action name="RATE_APPLICATION" onPress={openRateUsPopUp} />
          <Action name="CHANGE_LANGUAGE_SETTING" onPress={settings.pressLanguageSetting} />
          <DarkModeSwitch />
        </Section>
        <Section title="NOTIFICATION">
          {alertSwitches.map(([name, label]) => (
            <AlertSwitch key={name} name={name} label={label} />
          ))}
        </Section>
        <Section title="MEASURES">
          <Action name="HELP" onPress={openHelp} />
          <Action name="EMPTY_YOUR_EMAIL" onPress={settings.pressDeleteInbox} />
          <Action name="PRIVACY_POLICY" onPress={AppUtilities.openPrivacyPolicyWebview} />
          <Action name="TERMS_AND_CONDITIONS" onPress={AppUtilities.openTermsAndConditionsWebView} />
          <AdsPreferences />
          {Platform.OS !== 'android' && <Action name="SIGN_OUT" onPress={signOut} color="PURPLE" />}
          <Action name="HIDE_ACCOUNT" onPress={settings.pressHideProfile} color="PINK" />
          <SettingDeactivateRow settingActionName="DEACTIVATE_ACCOUNT" settingActionPress={settings.pressDeactivate} />
        </Section>
      </SettingScroll>
    </BackgroundPageFrame>
  );
});
