import {AppState, Platform} from 'react-native';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import * as applicationState from '../../platform/system/appState';
import {type PermissionStatus, permissions} from '../../platform/system/permissions';
import {systemSettings} from '../../platform/system/systemSettings';
import {getAppState, listenToMember} from '../AppState';
import {Permission} from './PermissionStore';

test.each<[PermissionStatus, PermissionStatus, boolean, number, boolean]>([
  ['granted', 'denied', true, 0, true],
  ['limited', 'denied', true, 0, false],
  ['blocked', 'denied', false, 1, false],
  ['denied', 'granted', true, 0, false],
  ['denied', 'limited', true, 0, false],
  ['denied', 'denied', false, 0, false],
  ['denied', 'blocked', false, 1, false],
  ['unavailable', 'denied', false, 0, false],
])('camera %s, then %s', async (status, answer, isAllowed, alerts, isAllowedWithoutAsking) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(answer);
  const ask = jest.spyOn(systemSettings, 'ask').mockResolvedValue(false);
  const store = new Permission();
  expect(await store.hasPermission('CAMERA', true, 'IMAGE')).toBe(isAllowedWithoutAsking);
  expect([request.mock.calls.length, ask.mock.calls.length, getAppState().shouldBlockAppState]).toEqual([0, 0, true]);
  expect(await store.hasPermission('CAMERA', false, 'IMAGE')).toBe(isAllowed);
  expect(ask).toHaveBeenCalledTimes(alerts);
});

test.each([
  [32, null, 0],
  [33, null, 1],
  [33, 'blocked', 1],
  [33, 'denied', 0],
])('Android %i with the answer %s asks about notifications %i times', async (version, answer, times) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetNotificationSettingsAndroid13').mockReturnValue(answer);
  const request = jest.spyOn(permissions, 'requestNotifications').mockResolvedValue('granted');
  await new Permission().permissionNotificationForAndroid13();
  expect(request).toHaveBeenCalledTimes(times);
});

test.each<[string, applicationState.ApplicationState, string[]]>([
  ['is no leaving', 'active', []],
  ['hides no return of a member who had left before it', 'background', ['background', 'active']],
])("Android's question about notifications %s", async (_case, state, heard) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetNotificationSettingsAndroid13').mockReturnValue(null);
  const listen = jest.spyOn(applicationState, 'listenToApplicationState').mockReturnValue(() => {});
  jest.spyOn(AppState, 'currentState', 'get').mockReturnValue(state);
  const moves: string[] = [];
  listenToMember(state => moves.push(state));
  const move = listen.mock.calls[0]?.[0] as (state: applicationState.ApplicationState) => void;
  jest.spyOn(permissions, 'requestNotifications').mockImplementation(async () => {
    move('background');
    move('active');
    return 'granted';
  });
  await new Permission().permissionNotificationForAndroid13();
  expect(moves).toEqual(heard);
  move('background');
  expect(moves).toEqual([...heard, 'background']);
});

test('a permission that the system cannot check is not given', async () => {
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('No answer'));
  expect(await new Permission().hasPermission('CAMERA', false, 'IMAGE')).toBe(false);
});
