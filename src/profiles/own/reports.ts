import {getDeviceIDStore} from '../../accounts/DeviceIDStore';
import {getAppConfig} from '../../config/AppConfig';
import {getAnalyticsStore} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getVt7PushNotification} from '../../notifications/push/Vt7PushNotification';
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

/** What the server needs to reach this installation. */
export async function updatePersonalDataOnAppInit() {
  const {platform, version} = getAppConfig();
  const {number} = session;
  const deviceToken = await getVt7PushNotification().init();
  const appInstanceID = await getAnalyticsStore()
    .getAppInstanceId()
    .catch(() => '');
  // Whoever has signed in meanwhile sends a report, and a token, of their own.
  if (session.number !== number) return;
  await PrivateAPIAdapter.updatePersonalDataOnAppInit({
    appStoreVersion: version.appVersion,
    baseVersion: version.baseVersion,
    platform,
    deviceToken,
    deviceID: AppUtilities.getDeviceID(),
    appInstanceID: appInstanceID ?? '',
  });
}
