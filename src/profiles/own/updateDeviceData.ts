import {getDeviceIDStore} from '../../accounts/DeviceIDStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getPersonalStore} from './PersonalStore';

export async function updateDeviceData() {
  const {latitude, longitude} = getPersonalStore().myProfile.nationality;
  return PrivateAPIAdapter.updateDeviceData({latitude, longitude, ...getDeviceIDStore().getDeviceData()}, false);
}
