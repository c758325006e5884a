import {deviceInformation} from '../device/deviceInformation';
import {getInstalledSettings} from '../device/installedSettings';
import type {PushMessage, PushMessages} from './pushMessages';

type Arrival = PushMessage & {mode?: 'foreground' | 'background' | 'tray' | 'coldStart'};

const RECONNECT_AFTER = 1000;

let deliver = async (_message: PushMessage) => {};
const tapListeners = new Set<(message: PushMessage) => void>();
let launchingTap: PushMessage | undefined;

/** Counts the tokens that were deleted. */
const DELETED = 'vontera-deleted-push-tokens';
const countDeleted = () => Number(localStorage.getItem(DELETED));

const getToken = async () => `browser-${deviceInformation.getUniqueId()}-${countDeleted()}`;

let socket: WebSocket | undefined;

const take = ({mode, ...message}: Arrival) => {
  if (mode === 'tray' && tapListeners.size > 0) for (const onTap of tapListeners) onTap(message);
  else if (mode === 'tray' || mode === 'coldStart') launchingTap = message;
  else void deliver(message);
};

/** The development server's push channel, joined again whenever it breaks. Resolves when what waited for this start has come. */
const join = () =>
  new Promise<void>(resolve => {
    socket = new WebSocket(new URL('/push', getInstalledSettings().API_URL));
    socket.onopen = async () => socket?.send(JSON.stringify({deviceToken: await getToken()}));
    socket.onmessage = ({data}) => {
      const message = JSON.parse(String(data)) as Arrival | {isReady: true};
      if ('isReady' in message) resolve();
      else take(message);
    };
    socket.onclose = () => {
      resolve();
      setTimeout(join, RECONNECT_AFTER);
    };
  });

let joining: Promise<void> | undefined;

export const pushMessages: PushMessages = {
  start: () => {
    joining ??= join();
  },
  receive: onArrival => {
    deliver = onArrival;
  },
  listenToTaps: onTap => {
    tapListeners.add(onTap);
    return () => tapListeners.delete(onTap);
  },
  takeLaunchingTap: async () => {
    await joining;
    const message = launchingTap;
    launchingTap = undefined;
    return message;
  },
  hasPermission: async () => Notification.permission === 'granted',
  requestPermission: async () => (await Notification.requestPermission()) === 'granted',
  getToken,
  deleteToken: async () => {
    localStorage.setItem(DELETED, String(countDeleted() + 1));
    // The next connection is under the next token.
    socket?.close();
  },
  // A browser's token never changes by itself.
  listenToTokens: () => () => {},
};
