import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {forgetMember} from '../core/memberStores';
import {getUserSettings} from '../core/records/UserSettingsRecord';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getModalStore} from '../shell/popups/ModalStore';
import {getTheme} from '../ui/theme/Vt7Theme';
import {getSettingsStore} from './SettingsStore';

const failed = 'ERROR_MODAL_POP_UP_ERROR_TITLE_ALL_POP_UP_TRY_AGAIN_LATER';
const nothingToDelete = 'ERROR_MODAL_POP_UP_ERROR_TITLE_ALL_POP_UP_ERROR_NO_MORE_CONVERSATIONS_TO_DELETE';
const shownPopUp = () => getModalStore().modalToShow.modalKey;
const OK = {status: 'OK'};

beforeEach(() => getModalStore().resetPopUpsInCaseBlocked());

test('the server and the phone keep the same settings, each under its own names', async () => {
  const send = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockResolvedValue(OK);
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

test.each([
  ['refused', [0], [{status: 'ERROR'}], 1],
  ['not answered', [0], [undefined], 1],
  ['moved again before the refusal', [0, 1, 0], [undefined, OK, OK], 0],
  ['moved back, and only the way there was saved', [0, 1], [OK, undefined], 1],
  ['moved twice in vain', [0, 1], [undefined, undefined], 1],
])('a switch that is %s ends where the server has it', async (_case, moves, replies, expected) => {
  const store = getSettingsStore();
  const send = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockResolvedValue(OK);
  await store.turnSettingsOn();
  for (const reply of replies) send.mockResolvedValueOnce(reply);
  await Promise.all(moves.map(value => store.updateSetting('visitAlert', value)));
  expect(store.visitAlert).toBe(expected);
  expect(MMKVStorageAdapter.cacheCallGetUserSettings()).toMatchObject({visitAlert: expected});
  expect(shownPopUp()).toBe(failed);
});

test('a late answer with the earlier settings takes back no choice', async () => {
  const send = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockResolvedValue(OK);
  const store = getSettingsStore();
  const earlier = {...getUserSettings({}), visitAlert: 1, relationAlert: 1, appTheme: 'LIGHT'} as const;
  store.setSettings(earlier, true);
  await Promise.all([store.updateSetting('visitAlert', 0), store.updateTheme(1)]);
  store.setSettings(earlier, true);
  expect([store.visitAlert, store.relationAlert, getTheme().appTheme]).toEqual([0, 1, 'DARK']);
  send.mockResolvedValueOnce(undefined);
  await store.updateSetting('visitAlert', 1);
  expect(store.visitAlert).toBe(0);
});

test('nothing of a switch is kept for who signed out before the answer', async () => {
  const keep = jest.spyOn(MMKVStorageAdapter, 'cacheCallSetUserSettings');
  const send = jest.spyOn(PrivateAPIAdapter, 'updateSettings').mockImplementation(async () => {
    forgetMember();
    keep.mockClear();
    return {};
  });
  const {updateSetting} = getSettingsStore();
  await Promise.all([updateSetting('visitAlert', 0), updateSetting('relationAlert', 0)]);
  expect([send.mock.calls.length, keep.mock.calls.length, shownPopUp()]).toEqual([1, 0, '']);
});

test('a save waits for the one before and then sends the newest settings', async () => {
  const answers: (() => void)[] = [];
  const send = jest
    .spyOn(PrivateAPIAdapter, 'updateSettings')
    .mockImplementation(() => new Promise(resolve => answers.push(() => resolve(OK))));
  const store = getSettingsStore();
  const saves = [store.updateSetting('visitAlert', 0), store.updateSetting('relationAlert', 0)];
  await new Promise(resolve => setTimeout(resolve));
  expect(send).toHaveBeenCalledTimes(1);
  const later = store.updateSetting('visitAlert', 1);
  for (let sent = 0; sent < 3; sent++) {
    answers[sent]?.();
    await new Promise(resolve => setTimeout(resolve));
  }
  await Promise.all([...saves, later]);
  expect(send.mock.calls[1]?.[0]).toMatchObject({visitAlert: 1, relationAlert: 0});
});

test.each<[string, {status: string; errorCode?: string} | undefined, string]>([
  ['done', OK, ''],
  ['nothing left', {status: 'ERROR', errorCode: 'NO_MORE_CONVERSATIONS_TO_DELETE'}, nothingToDelete],
  ['refused', {status: 'ERROR', errorCode: 'INVALID_INPUT'}, failed],
  ['explained already', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, ''],
  ['no answer', undefined, failed],
])('deleting all conversations: %s', async (_case, reply, popUp) => {
  jest.spyOn(PrivateAPIAdapter, 'deleteAllConversations').mockResolvedValue(reply);
  const result = await getSettingsStore().deleteAllConversations();
  expect(result).toEqual(reply === OK ? null : {status: 'serverWarning', errorCode: reply?.errorCode});
  expect(shownPopUp()).toBe(popUp);
});
