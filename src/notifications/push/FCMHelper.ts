import {Platform} from 'react-native';
import {application} from '../../core/application';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {delay} from '../../core/delay';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {type PushMessage, pushMessages} from '../../platform/push/pushMessages';
import {getAppState, getCurrentAppState} from '../../shell/AppState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {processNotificationFromFirebase, whenHandled} from './handleNotification';
import {getLaunchingPayload, type PushPayload} from './PushNotificationRecord';

type LaunchingPush = {status: 'SUCCESS'; sentTime: number; dataToSend: PushPayload} | {status: 'ERROR'};

/** iOS seldom says when a message was sent. The phone's own clock may be wrong. */
const now = () => TimeHelpers.getCurrentServerTimeFromOffset();

const openTapped = async ({data, sentTime = now()}: PushMessage) => {
  await processNotificationFromFirebase(data, sentTime, true);
  // The tap can come before the system says that the application is in sight, and the member can leave again at once.
  await delay(2000, 'AFTER_BACKGROUND_OPENING');
  if (getCurrentAppState() === 'active') await application.setOnline();
};

let deletion: Promise<void> | undefined;

export const FCMHelper = {
  /** Only iOS asks here. Android's question belongs to the member's start. */
  requestPermissions: async () => {
    if (Platform.OS !== 'ios') return undefined;
    try {
      const wasGranted = await pushMessages.hasPermission();
      if (!wasGranted) getAppState().setShouldBlockAppState(true);
      const isGranted = wasGranted || (await pushMessages.requestPermission());
      void getPermissionStore().requestAppTrackingTransparency();
      return isGranted;
    } catch (error) {
      getCrashlyticsStore().logError(error, 'FCMHelper.requestPermissions');
      return undefined;
    }
  },

  getFCMToken: async () => {
    try {
      if (MMKVStorageAdapter.cacheCallGetHasFormerPushToken()) await soon(FCMHelper.deleteFCMToken(), undefined);
      return MMKVStorageAdapter.cacheCallGetHasFormerPushToken() ? 'ERROR' : await pushMessages.getToken();
    } catch {
      return 'ERROR';
    }
  },

  /** The messages for whoever leaves end with their token. Without a connection it stays, and has to go before anybody else gets one. */
  deleteFCMToken: () => {
    MMKVStorageAdapter.cacheCallSetHasFormerPushToken();
    deletion ??= pushMessages
      .deleteToken()
      .then(MMKVStorageAdapter.cacheCallDeleteHasFormerPushToken)
      .finally(() => {
        deletion = undefined;
      });
    return deletion;
  },

  /** Returns the way to stop. */
  handleNotificationOpened: async () => pushMessages.listenToTaps(message => void openTapped(message)),

  handleNotificationRecieved: () =>
    pushMessages.receive(async ({data, sentTime = now()}) => {
      await processNotificationFromFirebase(data, sentTime);
      await whenHandled();
    }),

  /** The tap that started the application. Android repeats it after a restart from within, perhaps for another member. */
  getInitialNotification: async (): Promise<LaunchingPush> => {
    const message = await pushMessages.takeLaunchingTap();
    if (!message || message.messageID === MMKVStorageAdapter.cacheCallGetLaunchingPush()) return {status: 'ERROR'};
    MMKVStorageAdapter.cacheCallSetLaunchingPush(message.messageID);
    return {status: 'SUCCESS', sentTime: message.sentTime ?? now(), dataToSend: getLaunchingPayload(message.data)};
  },
};
