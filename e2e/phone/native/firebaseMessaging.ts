import type {Application} from '../Application';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';
import type {Push} from '../PushService';
import type {SendEvent} from './firebaseEvents';

/** ReactNativeFirebaseMessagingModule.java with its Receiver, and RNFBMessagingModule.m with its two delegates. */
export const firebaseMessaging = (application: Application, phone: Phone, send: SendEvent): NativeModule => {
  const {isAndroid} = phone;
  const {system} = application;
  /** A tap that came while the application ran. */
  let tapped: Push | undefined;
  let isRegistered = false;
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
    requestPermission: async () => {
      if (!isAndroid) await phone.ask('NOTIFICATIONS');
      isRegistered = true;
      return 1;
    },
    getToken: async () => {
      if (isAndroid || isRegistered) return phone.push.token;
      throw application.refusal('unregistered', 'You must be registered for remote messages before calling getToken');
    },
  };
};
