import {getDeviceIDStore} from '../../accounts/DeviceIDStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {deviceInformation} from '../../platform/device/deviceInformation';
import {getPersonalStore} from './PersonalStore';

export async function updateDeviceData() {
  const {latitude, longitude} = getPersonalStore().myProfile.nationality;
  return PrivateAPIAdapter.updateDeviceData({latitude, longitude, ...getDeviceIDStore().getDeviceData()}, false);
}

/** Which device this is: told once for each version of the application. */
export async function updateUserDeviceInformation() {
  if (MMKVStorageAdapter.cacheCallGetUserDeviceData() || !session.isMember) return;
  try {
    const reply = await PrivateAPIAdapter.updateUserDeviceInformation({userID: session.userID, ...(await deviceInformation.describe())});
    if (reply?.status === 'OK') MMKVStorageAdapter.cacheCallSetUserDeviceData();
  } catch (error) {
    getCrashlyticsStore().logError(error, 'ERROR - updateUserDeviceInformation', {});
  }
}
