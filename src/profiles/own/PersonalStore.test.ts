import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {defaultProfileData, defaultServerResponse, getUserProfileData} from '../../core/records/ProfileRecord';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {geti18nStore} from '../../i18n/I18nModel';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getPersonalProfileStore} from './PersonalProfileStore';
import {getPersonalStore, PersonalStore} from './PersonalStore';

const profile = {...defaultProfileData, user_id: 7, username: 'Nour', state: 'matches', latitude: 1, longitude: 2, app_language: 'ENG'};
const reply = {status: 'OK', data: {...defaultServerResponse, profile}};

beforeEach(() => {
  getMMKVStorageStore().clear();
  getPersonalStore().setProfile(getUserProfileData(defaultProfileData));
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  jest.spyOn(geti18nStore(), 'getI18nFromServer').mockResolvedValue();
  jest.spyOn(getGlobalStore(), 'checkGooglePlayInstalled').mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('a record from an empty and from the default profile', () => {
  const empty = getUserProfileData({});
  expect([empty.app_language, empty.basic_info.status, empty.marriage.marriage_readiness, empty.blocked]).toEqual([
    'AR',
    'active',
    -1,
    {is_peer_blocked: false, is_user_blocked: false},
  ]);
  const initial = getUserProfileData(defaultProfileData);
  expect([initial.app_language, initial.basic_info.lastLogin, initial.marriage.marriage_readiness]).toEqual(['LANG_NOT_SET', -1, 0]);
  expect(getUserProfileData({residence_city: 'A', residence_city_name: 'B'}).nationality.residence_city).toBe('B');
});

test('changes reach memory and the stored profile, but not before the member is known', async () => {
  const store = new PersonalStore();
  MMKVStorageAdapter.cacheCallReplaceUserProfileInfo(getUserProfileData(profile));
  await store.editMyProfileLocally('basic_info', 'gender', 'f');
  expect(store.isFemale).toBe(false);
  await store.editMyProfileLocally('basic_info', 'user_id', 7);
  await store.editMyProfileLocally('basic_info', 'gender', 'f');
  await store.setUserState('matches');
  expect([store.userID, store.isFemale, store.getUserState()]).toEqual([7, true, 'social']);
  expect(MMKVStorageAdapter.cacheCallGetUserProfileInfo()).toMatchObject({basic_info: {gender: 'f'}, state: 'social'});
});

test('known ids stay', () => {
  const store = new PersonalStore();
  store.setPersonalIDLocally(12, 'a');
  store.setPersonalIDLocally(70, 'b');
  expect([store.userID, store.uuid]).toEqual([12, 'a']);
});

const load = async (answer: unknown) => {
  const ask = jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockResolvedValue(answer as never);
  const loaded = getPersonalStore().getMyProfile();
  await jest.advanceTimersByTimeAsync(15_000);
  await loaded;
  return ask;
};

test.each([
  ['an answer', reply, 'Nour', 1],
  ['a refusal', {status: 'ERROR'}, '', 5],
  ['an answer without a profile', {status: 'OK', data: {}}, '', 5],
  ['no answer', undefined, '', 5],
])('%s on the first load', async (_case, answer, username, calls) => {
  expect(await load(answer)).toHaveBeenCalledTimes(calls);
  expect(getPersonalStore().myProfile.basic_info.username).toBe(username);
});

test('a start without the server shows the stored profile', async () => {
  await load(reply);
  await getPersonalStore().setUserState('matches');
  getPersonalStore().setProfile(getUserProfileData(defaultProfileData));
  jest.setSystemTime(Date.now() + 25 * 3_600_000);
  await load(undefined);
  expect(getPersonalStore().myProfile.basic_info.username).toBe('Nour');
  expect([getPersonalStore().isReady, getPersonalStore().isInSocial]).toEqual([true, true]);
});

test('an answer that was asked for before the member saved something is asked for again', async () => {
  await load(reply);
  const ask = jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockImplementationOnce(async () => {
    await getPersonalStore().editMyProfileLocally('description', 'text', 'new');
    return reply as never;
  });
  const description = 'new, as the server has it';
  ask.mockResolvedValue({...reply, data: {...reply.data, profile: {...profile, description}}} as never);
  const loaded = getPersonalProfileStore().getMyProfileFromServer();
  await jest.advanceTimersByTimeAsync(3000);
  expect((await loaded).description.text).toBe(description);
});
