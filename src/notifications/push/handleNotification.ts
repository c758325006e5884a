import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {matchmakerPushes} from '../../matchmaker/push/matchmakerPushes';
import {messageNotification, messageSeenNotification} from './chatNotifications';
import {firebaseConsoleNotification} from './consoleNotification';
import {getParsedNotification, type PushNotificationRecord, type PushPayload} from './PushNotificationRecord';
import {serverNotification} from './serverNotification';

/** What each kind of push message does. A kind that isn't here is an event of the service. */
const handlers: Record<string, (push: PushNotificationRecord) => Promise<unknown>> = {
  SERVER_TO_CLIENT_NEW_MESSAGE: push => messageNotification(push),
  SERVER_TO_CLIENT_MESSAGES_SEEN: push => messageSeenNotification(push),
  FIREBASE_CONSOLE_MESSAGE: push => firebaseConsoleNotification(push),
};

const running = new Set<Promise<unknown>>();

/** In the background the system lets the application run only until its messages are handled. */
export const whenHandled = () => Promise.all([...running]);

export const handleNotification = (push: PushNotificationRecord | undefined) => {
  const {pushNotificationType = '', type = ''} = push ?? {};
  const table = {...handlers, ...matchmakerPushes};
  const handle = Object.hasOwn(table, pushNotificationType) ? table[pushNotificationType] : undefined;
  if (!push || (!handle && !isDefinedString(type))) return;
  const work = (handle ?? serverNotification)(push)
    .catch(error => getCrashlyticsStore().logError(error, 'handleNotification', {pushNotificationType}))
    .finally(() => running.delete(work));
  running.add(work);
};

/** Ends when the message's handler has begun. */
export const processNotificationFromFirebase = async (data: PushPayload, sentTime: number, openedFromTray = false) =>
  handleNotification(getParsedNotification(data, sentTime, openedFromTray));
