import type {PushMessage, PushMessages} from './pushMessages';

type Message = {messageId?: string; data?: object; sentTime?: unknown};

const mockSystem = {
  AuthorizationStatus: {AUTHORIZED: 1, PROVISIONAL: 2},
  getMessaging: () => ({}),
  getInitialNotification: jest.fn(async (): Promise<Message | null> => null),
  setBackgroundMessageHandler: jest.fn(),
  onMessage: jest.fn(),
  onNotificationOpenedApp: jest.fn(),
};
jest.mock('@react-native-firebase/messaging', () => mockSystem);

// The name without its ending is the browser's twin here.
const {pushMessages} = require('./pushMessages.ts') as {pushMessages: PushMessages};

type Listener = (message: Message) => unknown;
const listenerOf = (subscribe: jest.Mock) => subscribe.mock.calls.at(-1)?.[1] as Listener;

test('a phone hands over each message once, with its time in milliseconds', async () => {
  const received: PushMessage[] = [];
  pushMessages.start();
  const [inBackground, inSight] = [listenerOf(mockSystem.setBackgroundMessageHandler), listenerOf(mockSystem.onMessage)];
  await inBackground({messageId: 'early'});
  pushMessages.receive(async message => void received.push(message));
  await inBackground({messageId: 'a', data: {type: 'text'}, sentTime: '1700000000'});
  await inSight({messageId: 'a', data: {type: 'text'}});
  await inSight({messageId: 'b', sentTime: 5});
  expect(received).toEqual([
    {messageID: 'a', data: {type: 'text'}, sentTime: 1_700_000_000_000},
    {messageID: 'b', data: {}, sentTime: 5},
  ]);
});

test('a tap in the background is not kept for the next start', () => {
  const onTap = jest.fn();
  pushMessages.listenToTaps(onTap);
  listenerOf(mockSystem.onNotificationOpenedApp)({messageId: 'c'});
  expect(onTap).toHaveBeenCalledWith({messageID: 'c', data: {}, sentTime: undefined});
  expect(mockSystem.getInitialNotification).toHaveBeenCalledTimes(1);
});
