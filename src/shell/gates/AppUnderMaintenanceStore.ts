import {makeAutoObservable} from 'mobx';
import {isAppUnderMaintenance$$} from '../../core/realtime/remoteSwitches';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getGlobalStore} from '../GlobalStore';
import {requestVersionCheck} from './versionCheck';

export class AppUnderMaintenanceStore {
  isUnderMaintenanceFirebase = false;
  isUnderMaintenanceMysql = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isUnderMaintenance() {
    return this.isUnderMaintenanceFirebase || this.isUnderMaintenanceMysql;
  }

  setIsUnderMaintenanceFirebase(value: boolean) {
    if (value) getKeyBoardStore().hideKeyboard();
    this.isUnderMaintenanceFirebase = value;
  }

  setIsUnderMaintenanceMysql(value: boolean) {
    if (value) getKeyBoardStore().hideKeyboard();
    this.isUnderMaintenanceMysql = value;
  }

  async setUpListenner() {
    try {
      isAppUnderMaintenance$$().subscribe(isActive => {
        const hasEnded = this.isUnderMaintenanceFirebase && !isActive;
        if (hasEnded) void getGlobalStore().restartApp();
        else this.setIsUnderMaintenanceFirebase(isActive);
      });
    } catch {
      // The version check also tells of maintenance.
    }
  }

  /** Maintenance that only the server announced ends when the server says so; nothing else would tell. */
  async tryAgain() {
    const reply = await requestVersionCheck();
    const isOver = reply.isAnswered && !reply.isUnderMaintenance && !this.isUnderMaintenanceFirebase;
    if (isOver) await getGlobalStore().restartApp();
  }
}

let store: AppUnderMaintenanceStore | undefined;
export const getAppUnderMaintenanceStore = () => (store ??= new AppUnderMaintenanceStore());
