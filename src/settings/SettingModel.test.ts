import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getTheme} from '../ui/theme/Vt7Theme';
import {getSettingsStore} from './SettingModel';

test('the server and the phone keep the same settings, each under its own names', async () => {
  const send = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockResolvedValue(undefined);
  const store = getSettingsStore();
  await store.turnSettingsOn();
  await Promise.all([store.updateTheme(1), store.updateSetting('allEmailAlert', 0)]);

  expect(send.mock.calls.at(-1)?.[0]).toMatchObject({emailAlert: 0, visitAlert: 1, appTheme: 'DARK'});
  expect(MMKVStorageAdapter.cacheCallGetUserSettings()).toMatchObject({
    allEmailAlert: 0,
    visitAlert: 1,
    emailStatus: 'INVALID',
    appTheme: 'DARK',
  });
});

test('what the phone has kept is read as on or off', () => {
  const stored = {notificationAlert: 0, allEmailAlert: 2, visitAlert: 1, appTheme: 'LIGHT'};
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserSettings').mockReturnValue(stored as never);
  const store = getSettingsStore();
  store.fetchUserSettings();
  expect([store.notificationAlert, store.allEmailAlert, store.visitAlert, store.searchAlert]).toEqual([1, 0, 1, 0]);
  expect([getTheme().appTheme, store.isSettingsOptionsDisabled]).toEqual(['LIGHT', false]);
});
