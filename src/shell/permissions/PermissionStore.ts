import {makeAutoObservable} from 'mobx';
import {Platform} from 'react-native';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {type PermissionName, type PermissionStatus, permissions} from '../../platform/system/permissions';
import {systemSettings} from '../../platform/system/systemSettings';
import {getAppState, getCurrentAppState, type PermissionReason} from '../AppState';

export type {PermissionName} from '../../platform/system/permissions';

const explanations: Record<PermissionName, {title: TextKey; message: TextKey}> = {
  STORAGE: {title: 'PERMISSION_TITLE', message: 'PERMISSION_ACCESS_STORAGE'},
  CAMERA: {title: 'PERMISSION_TITLE', message: 'PERMISSION_ACCESS_CAMERA'},
  MICROPHONE: {title: 'PERMISSION_TITLE', message: 'PERMISSION_ACCESS_MICROPHONE'},
  LOCATION: {title: 'CAN_WE_ACCESS_YOUR_LOCATION', message: 'WE_NEED_ACCESS_SO_YOU_CAN_SET_YOUR_COUNTRY'},
};

/** From this version on, Android keeps files open to every application and asks before it shows notifications. */
const isAndroid13 = () => Platform.OS === 'android' && Number.parseInt(String(Platform.Version), 10) >= 33;

export class Permission {
  /** iOS lets the application see only some of the photos. */
  shouldShowIfLimited = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  private setShouldShowIfLimited(value: boolean) {
    this.shouldShowIfLimited = value;
  }

  /** Whether a feature may go on. Unless it only checks, the member is asked, or sent to the settings after a refusal for good. */
  async hasPermission(permission: PermissionName, isCheckOnly: boolean, reason: PermissionReason): Promise<boolean> {
    try {
      await getAppState().checkIfShouldDisableAppState(permission, reason);
      if (permission === 'STORAGE' && isAndroid13()) return true;
      const status = await permissions.check(permission);
      return isCheckOnly ? status === 'granted' : await this.checkPermissionResult(status, permission);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'HAS_PERMISSION', {permission});
      return false;
    }
  }

  async checkIfLimited() {
    const status = await permissions.check('STORAGE').catch(() => undefined);
    this.setShouldShowIfLimited(status === 'limited');
    return false;
  }

  async requestAppTrackingTransparency(): Promise<PermissionStatus | undefined> {
    return permissions.requestAppTracking().catch(() => undefined);
  }

  async permissionNotificationForAndroid13() {
    if (!isAndroid13()) return;
    const answer = MMKVStorageAdapter.cacheCallGetNotificationSettingsAndroid13();
    if (answer === 'granted' || answer === 'denied') return;
    // Whoever has left meanwhile finds the question on their return, which counts.
    getAppState().setIsAsked(getCurrentAppState() === 'active');
    const status = await permissions.requestNotifications().catch(() => undefined);
    getAppState().setIsAsked(false);
    MMKVStorageAdapter.cacheCallSetNotificationsSettingsAndroid13(status ?? 'unavailable');
  }

  private async checkPermissionResult(status: PermissionStatus, permission: PermissionName): Promise<boolean> {
    if (status === 'granted' || status === 'limited') return true;
    if (status === 'unavailable') {
      systemSettings.openLocationServices().catch(() => {});
      return false;
    }
    const answer = status === 'denied' ? await permissions.request(permission) : status;
    if (answer === 'blocked') void this.onResultBlocked(permission);
    return answer === 'granted' || answer === 'limited';
  }

  private async onResultBlocked(permission: PermissionName) {
    const {title, message} = explanations[permission];
    const isAgreed = await systemSettings.ask({
      title: AppTranslations.get(title),
      message: AppTranslations.get(message),
      cancel: AppTranslations.get('PERMISSION_CANCEL'),
      agree: AppTranslations.get('PERMISSION_SETTINGS'),
    });
    if (isAgreed) await systemSettings.openApplicationPage().catch(() => {});
  }
}

let store: Permission | undefined;
export const getPermissionStore = () => (store ??= new Permission());
