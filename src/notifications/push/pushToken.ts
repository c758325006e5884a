import {getAppConfig} from '../../config/AppConfig';
import {getAnalyticsStore} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {delay} from '../../core/delay';
import {session} from '../../core/session';
import {FCMHelper} from './FCMHelper';
import {getVt7PushNotification, isUsable} from './Vt7PushNotification';

/** Seconds. */
const TELL_AGAIN_AFTER = [10, 60, 300];

/** What the server needs to reach this installation. Without it no push message comes, so a failure is made up for. */
export async function updatePersonalDataOnAppInit() {
  const {platform, version} = getAppConfig();
  const {number} = session;
  let deviceToken = await getVt7PushNotification().init();
  const appInstanceID = await getAnalyticsStore()
    .getAppInstanceId()
    .catch(() => '');
  for (const pause of [...TELL_AGAIN_AFTER, 0]) {
    // Whoever has signed in meanwhile sends a report, and a token, of their own.
    if (session.number !== number) return;
    const reply = await PrivateAPIAdapter.updatePersonalDataOnAppInit({
      appStoreVersion: version.appVersion,
      baseVersion: version.baseVersion,
      platform,
      deviceToken,
      deviceID: AppUtilities.getDeviceID(),
      appInstanceID: appInstanceID ?? '',
    });
    if (!pause || (reply?.status && deviceToken !== 'NO_VT7_TOKEN')) return;
    await delay(pause * 1000, 'TELL_PUSH_TOKEN');
    const latest = await FCMHelper.getFCMToken();
    if (isUsable(latest)) deviceToken = latest;
  }
}
