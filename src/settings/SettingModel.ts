import {makeAutoObservable, runInAction} from 'mobx';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import type {UserSettingsRecord} from '../profiles/UserSettingsRecord';
import {getModalStore} from '../shell/popups/ModalModel';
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

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setSettings(record: UserSettingsRecord, isCached: boolean) {
    for (const name of alertNames) this[name] = record[name];
    this.emailStatus = record.emailStatus;
    getTheme().setAppTheme(record.appTheme);
    if (isCached) updateSettingsOnCache();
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

  async updateSetting(name: AlertName, value: number) {
    runInAction(() => {
      this[name] = value;
    });
    await save();
  }

  async updateTheme(value: number) {
    getTheme().setAppTheme(value === 1 ? 'DARK' : 'LIGHT');
    await save();
  }

  setIsSettingsOptionsDisabled(isDisabled: boolean) {
    this.isSettingsOptionsDisabled = isDisabled;
  }

  pressLanguageSetting() {
    getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});
  }

  // TODO(settings): pressDeactivate, pressDeleteInbox, deleteAllConversations, pressHideProfile and hideProfile
}

const readAlerts = () => {
  const settings = getSettingsStore();
  return Object.fromEntries(alertNames.map(name => [name, settings[name]])) as Alerts;
};

export const updateSettingsOnServer = async () => {
  const {allEmailAlert, ...alerts} = readAlerts();
  await PrivateAPIAdapter.updateSettings({...alerts, emailAlert: allEmailAlert, appTheme: getTheme().appTheme});
};

export const updateSettingsOnCache = () =>
  MMKVStorageAdapter.cacheCallSetUserSettings({
    ...readAlerts(),
    emailStatus: getSettingsStore().emailStatus,
    appTheme: getTheme().appTheme,
  });

/** The phone keeps the new values whatever the server answers; the next load of the profile brings the server's. */
const save = () => Promise.all([updateSettingsOnServer(), updateSettingsOnCache()]);

let store: SettingModel | undefined;
export const getSettingsStore = () => (store ??= new SettingModel());
