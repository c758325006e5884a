import {makeAutoObservable, runInAction} from 'mobx';
import {leave} from '../accounts/signOut';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {memberStore} from '../core/memberStores';
import type {UserSettingsRecord} from '../core/records/UserSettingsRecord';
import {session} from '../core/session';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getUserInboxNewStore} from '../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../messaging/inbox/InboxSidedStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {askYesOrNo, openErrorPopUp} from '../shell/popups/notices';
import {getTheme} from '../ui/theme/Vt7Theme';

const alertNames = [
  'notificationAlert',
  'allEmailAlert',
  'newConversationAlert',
  'newUnseenMessageAlert',
  'searchAlert',
  'encounterAlert',
  'relationAlert',
  'visitAlert',
] as const;
export type AlertName = (typeof alertNames)[number];
type Alerts = Record<AlertName, number>;

/** Which events are announced to the member. Alerts are 1 (on) or 0 (off). */
export class SettingModel implements Alerts {
  notificationAlert = 1;
  allEmailAlert = 1;
  newConversationAlert = 0;
  newUnseenMessageAlert = 0;
  searchAlert = 0;
  encounterAlert = 0;
  relationAlert = 0;
  visitAlert = 0;
  /** "VALID" once the member's address is verified. */
  emailStatus = 'INVALID';
  isSettingsOptionsDisabled = true;
  /** What the server holds, as far as this phone knows. */
  private savedAlerts: Partial<Alerts> = {};
  /** What the member has chosen in this run. */
  private latestChanges: Partial<Record<AlertName | 'appTheme', object>> = {};

  constructor() {
    makeAutoObservable<SettingModel, 'savedAlerts' | 'latestChanges'>(this, {savedAlerts: false, latestChanges: false}, {autoBind: true});
  }

  /** An answer that was long on its way doesn't hold what the member has chosen meanwhile. */
  setSettings(record: UserSettingsRecord, isCached: boolean) {
    for (const name of alertNames) if (!this.latestChanges[name]) this[name] = this.savedAlerts[name] = record[name];
    this.emailStatus = record.emailStatus;
    // A choice that the server hasn't taken yet wins over what it holds, and is sent again.
    const untold = MMKVStorageAdapter.cacheCallGetUntoldChoices().appTheme;
    if (untold || !this.latestChanges.appTheme) getTheme().setAppTheme(untold ?? record.appTheme);
    if (isCached) updateSettingsOnCache();
    if (isCached && untold) void save();
  }

  async turnSettingsOn() {
    runInAction(() => {
      for (const name of alertNames) this[name] = 1;
    });
    await save();
  }

  fetchUserSettings() {
    this.isSettingsOptionsDisabled = true;
    const record = MMKVStorageAdapter.cacheCallGetUserSettings();
    if (record !== 'ERROR') {
      for (const name of alertNames) this[name] = record[name] === 1 ? 1 : 0;
      this.notificationAlert = 1;
      getTheme().setAppTheme(record.appTheme);
    }
    this.isSettingsOptionsDisabled = false;
  }

  /** A switch that the server doesn't take goes back, unless the member has moved it again. */
  async updateSetting(name: AlertName, value: number) {
    const change = {before: this[name]};
    this.latestChanges[name] = change;
    this.setAlert(name, value);
    await save(reply => {
      if (reply?.status === 'OK') return;
      if (this.latestChanges[name] === change) {
        this.setAlert(name, this.savedAlerts[name] ?? change.before);
        delete this.latestChanges[name];
        updateSettingsOnCache();
      }
      openErrorPopUp(reply?.errorCode);
    });
  }

  setAlert(name: AlertName, value: number) {
    this[name] = value;
  }

  setSavedAlerts(alerts: Alerts) {
    this.savedAlerts = alerts;
  }

  async updateTheme(value: number) {
    const appTheme = value === 1 ? 'DARK' : 'LIGHT';
    this.latestChanges.appTheme = {};
    getTheme().setAppTheme(appTheme);
    MMKVStorageAdapter.cacheCallSetUntoldChoices({appTheme});
    await save();
  }

  setIsSettingsOptionsDisabled(isDisabled: boolean) {
    this.isSettingsOptionsDisabled = isDisabled;
  }

  pressLanguageSetting() {
    getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});
  }

  pressDeactivate() {
    void getNavigationStore().toPage('deactivate', {}, false);
  }

  pressDeleteInbox() {
    askYesOrNo({title: 'POP_UP_QUESTION_DELETE_ALL_CONVERSATIONS', image: 'HALVIRA', onYes: this.deleteAllConversations});
  }

  async deleteAllConversations() {
    const call = getUserInboxSidedStore().deleteAtServer(PrivateAPIAdapter.deleteAllConversations);
    await getGlobalStore().coverWhile(() => call);
    const reply = await call;
    if (reply?.status === 'OK') {
      getUserInboxSidedStore().removeAllEntries();
      getUserInboxNewStore().removeAllEntries();
      return null;
    }
    getUserInboxSidedStore().keep();
    const errorCode = reply?.errorCode;
    if (errorCode === 'NO_MORE_CONVERSATIONS_TO_DELETE') openErrorPopUp(errorCode, 'POP_UP_ERROR_NO_MORE_CONVERSATIONS_TO_DELETE');
    else openErrorPopUp(errorCode);
    return {status: 'serverWarning', errorCode};
  }

  pressHideProfile() {
    askYesOrNo({title: 'POP_UP_HIDE_ACCOUNT_MESSAGE', image: 'HALVIRA', kind: 'LONG', onYes: this.hideProfile});
  }

  /** The account stays hidden until the member signs in again. */
  async hideProfile() {
    await leave({way: 'HIDE'});
  }
}

const readAlerts = (settings: Alerts) => Object.fromEntries(alertNames.map(name => [name, settings[name]])) as Alerts;

export const updateSettingsOnServer = async () => {
  const settings = getSettingsStore();
  const alerts = readAlerts(settings);
  const {allEmailAlert, ...others} = alerts;
  const {appTheme} = getTheme();
  const reply = await PrivateAPIAdapter.updateSettings({...others, emailAlert: allEmailAlert, appTheme});
  if (reply?.status === 'OK') {
    settings.setSavedAlerts(alerts);
    if (MMKVStorageAdapter.cacheCallGetUntoldChoices().appTheme === appTheme)
      MMKVStorageAdapter.cacheCallSetUntoldChoices({appTheme: undefined});
  }
  return reply;
};

export const updateSettingsOnCache = () => {
  const settings = getSettingsStore();
  MMKVStorageAdapter.cacheCallSetUserSettings({
    ...readAlerts(settings),
    emailStatus: settings.emailStatus,
    appTheme: getTheme().appTheme,
  });
};

type SettingsReply = Awaited<ReturnType<typeof PrivateAPIAdapter.updateSettings>>;
let lastSave: Promise<void> = Promise.resolve();

/** Every request carries all settings, so they go out one after the other: an older one that arrives last would win. */
const save = (onReply?: (reply: SettingsReply) => void) => {
  updateSettingsOnCache();
  const {number} = session;
  lastSave = lastSave
    .then(async () => {
      // Whoever has signed out meanwhile has no settings here any more.
      const reply = session.number === number ? await updateSettingsOnServer() : undefined;
      if (session.number === number) onReply?.(reply);
    })
    .catch(error => getCrashlyticsStore().logError(error, 'updateSettings', {}));
  return lastSave;
};

export const getSettingsStore = memberStore(() => new SettingModel());
