import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {pushMessages} from '../../platform/push/pushMessages';
import {FCMHelper} from './FCMHelper';
import {processNotificationFromFirebase} from './handleNotification';

const LONGEST_WAIT_FOR_TOKEN = 10_000;

export const isUsable = (token: string) => isDefinedString(token) && token !== 'ERROR';

/** What push messages need of a signed-in member: permission, the device's token, and the taps that open pages. */
export class Vt7PushNotification {
  notificationInstance: (() => void) | undefined = undefined;
  tokenInstance: (() => void) | undefined = undefined;

  /** Runs when the member's pages are there. Returns the device's token. */
  async init() {
    const {number} = session;
    try {
      const isGranted = await FCMHelper.requestPermissions();
      // Signed out meanwhile: what is tapped now is nobody's.
      if (session.number !== number) return 'NO_VT7_TOKEN';
      this.destroy();
      this.notificationInstance = await FCMHelper.handleNotificationOpened();
      const launching = await FCMHelper.getInitialNotification();
      if (launching.status === 'SUCCESS' && session.number === number)
        await processNotificationFromFirebase(launching.dataToSend, launching.sentTime, true);
      // It can take long on a bad connection, and no tap waits for it.
      const token = await FCMHelper.getFCMToken();
      if (session.number !== number) return 'NO_VT7_TOKEN';
      if (isUsable(token)) return token;
      const latest = isGranted ? await this.getLatestToken() : '';
      return isUsable(latest) ? latest : 'NO_VT7_TOKEN';
    } catch (error) {
      getCrashlyticsStore().logError(error, 'PushNotification.init');
      return 'NO_VT7_TOKEN';
    }
  }

  /** The next token that the system gives this device, or "ERROR" after ten seconds. */
  async getLatestToken() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const token = await new Promise<string>(resolve => {
      timer = setTimeout(() => resolve('ERROR'), LONGEST_WAIT_FOR_TOKEN);
      this.tokenInstance = pushMessages.listenToTokens(token => {
        // At each start iOS tells of the token it has, also of one that should be gone.
        if (!MMKVStorageAdapter.cacheCallGetHasFormerPushToken()) resolve(token);
      });
      // It may have come just before anybody listened.
      void FCMHelper.getFCMToken().then(token => isUsable(token) && resolve(token));
    });
    clearTimeout(timer);
    this.tokenInstance?.();
    this.tokenInstance = undefined;
    return token;
  }

  /** Nobody is signed in: what is tapped now, or was before, must not open for whoever signs in next. */
  async ignoreTaps() {
    this.destroy();
    this.notificationInstance = pushMessages.listenToTaps(() => {});
    await FCMHelper.getInitialNotification().catch(() => {});
  }

  destroy() {
    try {
      this.notificationInstance?.();
      this.tokenInstance?.();
    } catch (error) {
      getCrashlyticsStore().logError(error, 'PushNotification.destroy');
    }
    this.notificationInstance = undefined;
    this.tokenInstance = undefined;
  }
}

let store: Vt7PushNotification | undefined;
export const getVt7PushNotification = () => (store ??= new Vt7PushNotification());
