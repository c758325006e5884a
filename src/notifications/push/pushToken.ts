import {getAppConfig} from '../../config/AppConfig';
import {getAnalyticsStore} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import {getVt7PushNotification} from './Vt7PushNotification';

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
