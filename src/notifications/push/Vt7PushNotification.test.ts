import {Platform} from 'react-native';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import {pushMessages} from '../../platform/push/pushMessages';
import {updatePersonalDataOnAppInit} from './pushToken';
import {Vt7PushNotification} from './Vt7PushNotification';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(pushMessages, 'takeLaunchingTap').mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

const noToken = () => Promise.reject(new Error('Apple has not answered'));

test.each<[string, 'ios' | 'android', boolean, string, string]>([
  ['on iOS, the next token', 'ios', true, 'late', 'late'],
  ['on iOS, none within ten seconds', 'ios', true, '', 'NO_VT7_TOKEN'],
  ['on iOS, no permission to show messages', 'ios', false, 'late', 'NO_VT7_TOKEN'],
  ['on Android, none at once', 'android', true, 'late', 'NO_VT7_TOKEN'],
])('a device without a token: %s', async (_case, system, isGranted, late, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(isGranted);
  jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue(isGranted);
  jest.spyOn(pushMessages, 'getToken').mockImplementation(noToken);
  jest.spyOn(pushMessages, 'listenToTokens').mockImplementation(onToken => {
    if (late) setTimeout(() => onToken(late), 5000);
    return () => {};
  });
  const token = new Vt7PushNotification().init();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await token).toBe(expected);
});

test('who signs out during the set-up gets no taps', async () => {
  const listen = jest.spyOn(pushMessages, 'listenToTaps');
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.spyOn(pushMessages, 'hasPermission').mockImplementation(async () => {
    session.end();
    return true;
  });
  expect(await new Vt7PushNotification().init()).toBe('NO_VT7_TOKEN');
  expect(listen).not.toHaveBeenCalled();
});

test('a tap does not wait for the token', async () => {
  const listen = jest.spyOn(pushMessages, 'listenToTaps').mockClear();
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(true);
  jest.spyOn(pushMessages, 'getToken').mockReturnValue(new Promise(() => {}));
  void new Vt7PushNotification().init();
  await jest.advanceTimersByTimeAsync(100);
  expect(listen).toHaveBeenCalled();
});

test('who gets a token only later gets push messages then', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(pushMessages, 'getToken').mockImplementationOnce(noToken).mockResolvedValue('late');
  const tell = jest.spyOn(PrivateAPIAdapter, 'updatePersonalDataOnAppInit').mockResolvedValue({status: 'OK'});
  tell.mockResolvedValueOnce({status: 'OK'}).mockResolvedValueOnce({});
  void updatePersonalDataOnAppInit();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(tell.mock.calls.map(([{deviceToken}]) => deviceToken)).toEqual(['NO_VT7_TOKEN', 'late', 'late']);
});
