import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../../config/AppConfig';
import {IN_APP_UPDATES_ERRORS_TO_IGNORE} from '../../config/constants';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isUpdatable$$} from '../../core/realtime/remoteSwitches';
import {reduce} from '../../core/reduce';
import {AppTranslations} from '../../i18n/AppTranslations';
import {PopupTranslations} from '../../i18n/PopupTranslations';
import {inAppUpdate} from '../../platform/system/inAppUpdate';
import {getAppUnderMaintenanceStore} from './AppUnderMaintenanceStore';
import {requestVersionCheck} from './versionCheck';

export class UpdateVersionStore {
  forceUpdateFirebase = false;
  forceUpdateMYSQL = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get shouldShowForceUpdate() {
    return this.forceUpdateFirebase || this.forceUpdateMYSQL;
  }

  setForceUpdateFirebase(value: boolean) {
    this.forceUpdateFirebase = value;
  }

  setForceUpdateMYSQL(value: boolean) {
    this.forceUpdateMYSQL = value;
  }

  async setUpListener(builtInVersion: string) {
    try {
      isUpdatable$$(builtInVersion).subscribe(this.setForceUpdateFirebase);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'UpdateVersionStore - setUpListener', {error: JSON.stringify(error)});
    }
  }

  /** Raises the gates that the server asks for; only a restart lowers them. */
  async handleAppVersionFromMysql() {
    const {needUpdate, isUnderMaintenance} = await requestVersionCheck();
    if (needUpdate) this.setForceUpdateMYSQL(true);
    if (isUnderMaintenance) getAppUnderMaintenanceStore().setIsUnderMaintenanceMysql(true);
    return needUpdate;
  }

  async checkNewUpdateExistsNatively() {
    if (!this.shouldShowForceUpdate) await checkAndDisplayNativeUpdateDialog();
  }
}

/** Offers, without insisting, the newer version that the store holds. */
export const checkAndDisplayNativeUpdateDialog = async () => {
  try {
    if (!(await inAppUpdate.isNewerInStore(getAppConfig().version.appVersion))) return false;
    await inAppUpdate.offer({
      title: AppTranslations.get('YOU_HAVE_AN_UPDATE'),
      message: PopupTranslations.get('POP_UP_UPDATE_RECOMMENDED'),
      agree: AppTranslations.get('UPDATE'),
      cancel: AppTranslations.get('LATER'),
    });
    return true;
  } catch (error) {
    const message = reduce(() => String((error as Error).message), '');
    if (!IN_APP_UPDATES_ERRORS_TO_IGNORE.some(part => message.includes(part))) {
      getCrashlyticsStore().logError(error, 'checkAndDisplayNativeUpdateDialog', {error: JSON.stringify(error)});
    }
    return false;
  }
};

let store: UpdateVersionStore | undefined;
export const getUpdateVersionStore = () => (store ??= new UpdateVersionStore());
