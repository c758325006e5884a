import {connectApplication} from '../app/connect';
import {getRootStore} from '../app/RootStore';
import type {APIResponse} from '../core/api/APIPost';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getSettingsStore} from '../settings/SettingsStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getTheme} from '../ui/theme/Vt7Theme';
import {onLoginSuccess} from './onLoginSuccess';

const personal = {user_id: 7, uuid: 'u', access_token: 't', base_version: 3};
const session = {user_id: 7, uuid: 'u', access_token: 't', version: 3};
let start: jest.SpyInstance;

beforeEach(() => {
  localStorage.clear();
  getGlobalStore().setAppLoaded(true);
  connectApplication();
  start = jest.spyOn(getRootStore(), 'startApplicationAfterLogin').mockResolvedValue();
  jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockResolvedValue({status: 'OK', data: {profile: {appTheme: 'DARK'}}});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test.each<[string, APIResponse, object | undefined, number]>([
  ['a member', {data: {personal: {...personal, state: 'matches', gender: 'f'}}}, {...session, state: 'social'}, 1],
  ['an id that came as a text', {data: {personal: {...personal, user_id: '7', state: 'matches'}}}, {...session, state: 'social'}, 1],
  ['somebody still answering questions', {data: {personal: {...personal, state: 'x'}}}, {...session, state: 'presocial'}, 0],
  ['nobody: no record', {data: {}}, undefined, 0],
  ['nobody: an empty record', {data: {personal: {}}}, undefined, 0],
  ['nobody: a record without a token', {data: {personal: {...personal, access_token: ''}}}, undefined, 0],
  ['nobody: null', {data: {personal: null}}, undefined, 0],
  ['nobody: no data', {}, undefined, 0],
])('a sign-in that brings %s', async (_case, reply, stored, turnsAlertsOn) => {
  const alerts = jest.spyOn(getSettingsStore(), 'turnSettingsOn').mockResolvedValue();
  expect(await onLoginSuccess({status: 'OK', ...reply})).toBe(!!stored);
  expect(MMKVStorageAdapter.cacheCallGetUserInfo() ?? undefined).toEqual(stored);
  expect([start.mock.calls.length, alerts.mock.calls.length]).toEqual([stored ? 1 : 0, turnsAlertsOn]);
  expect(getGlobalStore().isAppLoaded).toBe(!stored);
});

test('whoever signed in while another answer was on its way stays', async () => {
  await onLoginSuccess({status: 'OK', data: {personal}});
  expect(await onLoginSuccess({status: 'OK', data: {personal: {...personal, user_id: 8}}})).toBe(true);
  expect(MMKVStorageAdapter.cacheCallGetUserInfo()?.user_id).toBe(7);
  expect(start).toHaveBeenCalledTimes(1);
});

test.each([
  ['keeps the theme that it has', {status: 'OK', data: {profile: {appTheme: 'DARK'}}}, [{visitAlert: 1, appTheme: 'DARK'}]],
  ['gets none while its own is unknown', {}, []],
])('an account %s', async (_case, profile, saved) => {
  getTheme().setAppTheme('LIGHT');
  jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockResolvedValue(profile);
  const save = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockResolvedValue({status: 'OK'});
  await onLoginSuccess({status: 'OK', data: {personal: {...personal, state: 'matches'}}});
  expect(save.mock.calls.map(([settings]) => settings)).toMatchObject(saved);
});

test('a member whose alerts cannot be saved gets in all the same', async () => {
  jest.spyOn(getSettingsStore(), 'turnSettingsOn').mockRejectedValue(new Error('no answer'));
  expect(await onLoginSuccess({status: 'OK', data: {personal: {...personal, state: 'matches'}}})).toBe(true);
  expect(start).toHaveBeenCalledTimes(1);
});

test('a session that cannot be stored leaves the visitor where they were', async () => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallSetUserInfo').mockImplementation(() => {
    throw new Error('full');
  });
  expect(await onLoginSuccess({status: 'OK', data: {personal}})).toBe(false);
  expect([start.mock.calls.length, getGlobalStore().isAppLoaded]).toEqual([0, true]);
});
