import {getAppConfig} from '../config/AppConfig';
import {AppUtilities} from '../core/AppUtilities';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {getPersonalStore} from './PersonalStore';

export async function updateDeviceData() {
  const {platform, version} = getAppConfig();
  const {latitude, longitude} = getPersonalStore().myProfile.nationality;
  return PrivateAPIAdapter.updateDeviceData(
    {
      latitude,
      longitude,
      platform,
      baseVersion: version.baseVersion,
      OSName: AppUtilities.getOSName(),
      OSVersion: AppUtilities.getOSVersion(),
      deviceID: AppUtilities.getDeviceID(),
      browserName: platform,
      browserVersion: platform,
    },
    false,
  );
}
