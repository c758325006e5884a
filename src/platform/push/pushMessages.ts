import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

export type PushMessage = {
  messageID: string;
  /** Texts, as the server sent them. */
  data: Record<string, unknown>;
  /** Milliseconds; on iOS usually missing. */
  sentTime?: number;
};

export type PushMessages = {
  /** Belongs into the entry, before anything waits: for a message to a closed application Android runs the entry alone. */
  start: () => void;
  /** Takes what arrives from now on, in sight or not. In the background the system lets the application run until the promise ends. */
  receive: (onArrival: (message: PushMessage) => Promise<void>) => void;
  /** What the member tapped while the application was in the background. Returns the way to stop. */
  listenToTaps: (onTap: (message: PushMessage) => void) => () => void;
  /** The tap that started the application, or one that nobody listened to. Given once. */
  takeLaunchingTap: () => Promise<PushMessage | undefined>;
  hasPermission: () => Promise<boolean>;
  requestPermission: () => Promise<boolean>;
  /** Rejects while the system has none. */
  getToken: () => Promise<string>;
  /** What is sent to the token from then on reaches nobody. Rejects without a connection. */
  deleteToken: () => Promise<void>;
  listenToTokens: (onToken: (token: string) => void) => () => void;
};

const toPushMessage = ({messageId = '', data, sentTime}: RemoteMessage): PushMessage => ({
  messageID: messageId,
  data: data ?? {},
  // iOS gives a text, in seconds.
  sentTime: typeof sentTime === 'string' ? Number(sentTime) * 1000 || undefined : sentTime,
});

let deliver = async (_message: PushMessage) => {};
const known = new Set<string>();

const isGranted = (status: number) => status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;

export const pushMessages: PushMessages = {
  start: () => {
    setBackgroundMessageHandler(getMessaging(), message => {
      known.add(message.messageId ?? '');
      return deliver(toPushMessage(message));
    });
    onMessage(getMessaging(), async message => {
      // On a tap, iOS may repeat what it gave to the background.
      if (!message.messageId || !known.has(message.messageId)) await deliver(toPushMessage(message));
    });
  },
  receive: onArrival => {
    deliver = onArrival;
  },
  listenToTaps: onTap =>
    onNotificationOpenedApp(getMessaging(), message => {
      known.add(message.messageId ?? '');
      // The system keeps it for the next start as well, which may be another member's.
      getInitialNotification(getMessaging()).catch(() => {});
      onTap(toPushMessage(message));
    }),
  takeLaunchingTap: async () => {
    const message = await getInitialNotification(getMessaging());
    return message ? toPushMessage(message) : undefined;
  },
  hasPermission: async () => isGranted(await hasPermission(getMessaging())),
  requestPermission: async () => isGranted(await requestPermission(getMessaging())),
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  listenToTokens: onToken => onTokenRefresh(getMessaging(), onToken),
};
