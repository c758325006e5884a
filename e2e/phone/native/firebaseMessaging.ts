import type {Application} from '../Application';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';
import type {Push} from '../PushService';
import type {SendEvent} from './firebaseEvents';

const APPLE_ANSWERS = 300;

/** ReactNativeFirebaseMessagingModule.java with its Receiver, and RNFBMessagingModule.m with its two delegates. */
export const firebaseMessaging = (application: Application, phone: Phone, send: SendEvent): NativeModule => {
  const {isAndroid} = phone;
  const {system} = application;
  /** A tap that came while the application ran. */
  let tapped: Push | undefined;
  let hasToken = isAndroid;
  let isLaunchGiven = false;

  system.on('push', (push: Push) => {
    if (phone.state !== 'background') send('messaging_message_received', push);
    else if (isAndroid) application.startTask('ReactNativeFirebaseMessagingHeadlessTask', push);
    else send('messaging_message_received_background', push);
  });
  system.on('tap', (push: Push) => {
    tapped = push;
    send('messaging_notification_opened', push);
  });

  // iOS registers with Apple at each launch (RNFBMessaging+NSNotificationCenter.m). Until the answer there is no token.
  if (!isAndroid)
    setTimeout(() => {
      hasToken = true;
      send('messaging_token_refresh', {token: phone.push.token});
    }, APPLE_ANSWERS);

  return {
    isAutoInitEnabled: true,
    signalBackgroundMessageHandlerSet() {},
    completeNotificationProcessing() {},
    getInitialNotification: async () => {
      const push = tapped ?? (isLaunchGiven ? undefined : phone.launchedBy);
      if (!tapped) isLaunchGiven = true;
      tapped = undefined;
      // Android keeps it with the activity, so that a restart from within is told again.
      if (!isAndroid) phone.launchedBy = undefined;
      return push ?? null;
    },
    hasPermission: async () => (isAndroid || phone.permissions.get('NOTIFICATIONS') === 'granted' ? 1 : -1),
    requestPermission: async () => ((phone.permissions.get('NOTIFICATIONS') ?? (await phone.ask('NOTIFICATIONS'))) === 'granted' ? 1 : 0),
    deleteToken: async () => {
      if (!phone.isConnected) throw application.refusal('unknown', 'java.io.IOException: SERVICE_NOT_AVAILABLE');
      phone.push.renewToken();
    },
    getToken: async () => {
      if (hasToken) return phone.push.token;
      throw application.refusal('unknown', 'No APNS token specified before fetching FCM Token');
    },
  };
};
