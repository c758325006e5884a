import {getDeviceStore} from '../../core/time/DeviceStore';
import {getGlobalStore} from '../GlobalStore';
import {getAppUnderMaintenanceStore} from './AppUnderMaintenanceStore';
import {getNoConnectionStore} from './NoConnectionStore';
import {getUpdateVersionStore} from './UpdateVersionStore';

export type Gate = 'UPDATE' | 'MAINTENANCE' | 'CONNECTION' | 'DATE';

/** The one gate that covers the application now, if any. */
export const getCurrentGate = (): Gate | undefined => {
  if (getGlobalStore().isInChangeLanguagePage) return undefined;
  if (getUpdateVersionStore().shouldShowForceUpdate) return 'UPDATE';
  if (getAppUnderMaintenanceStore().isUnderMaintenance) return 'MAINTENANCE';
  if (getNoConnectionStore().isCutOff) return 'CONNECTION';
  return getDeviceStore().isDeviceDateTimeIncorrect ? 'DATE' : undefined;
};
