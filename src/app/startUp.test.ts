import {getAuthStore} from '../accounts/AuthStore';
import {getDeviceIDStore} from '../accounts/DeviceIDStore';
import {TLanguageEnum} from '../config/enumerations';
import {getAppFeaturesStore} from '../core/AppFeaturesStore';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {getDynamicLinksStore} from '../core/DynamicLinksStore';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../i18n/AppTranslations';
import {localNotifications} from '../platform/system/localNotifications';
import {getLocationStore} from '../profiles/own/LocationStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNoConnectionStore} from '../shell/gates/NoConnectionStore';
import {getOnboardingStore} from '../shell/hints/OnboardingStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getPresenceStore} from './PresenceStore';
import {getRootStore} from './RootStore';

const device = getDeviceIDStore();
const member = {user_id: 7, uuid: 'u-7', access_token: 'token', state: 'matches'};
let banCheck: jest.SpyInstance;
let pages: string[];

beforeEach(() => {
  jest.useFakeTimers();
  pages = [];
  banCheck = jest.spyOn(device, 'checkDeviceBannedAndServerTime').mockResolvedValue('CAN_CONTINUE');
  jest.spyOn(device, 'checkIfDeviceIDLinkedAndLogin').mockResolvedValue({status: 'NOT_LINKED'});
  jest.spyOn(PublicAPIAdapter, 'checkActionVersionWithUserID').mockResolvedValue({status: 'OK', data: {}});
  jest.spyOn(getAppFeaturesStore(), 'getAppFeatures').mockResolvedValue(undefined as never);
  jest.spyOn(getDynamicLinksStore(), 'getDynamicLinks').mockResolvedValue(undefined as never);
  jest.spyOn(getPersonalStore(), 'getMyProfile').mockResolvedValue();
  jest.spyOn(getPersonalStore(), 'updateUserLogin').mockResolvedValue();
  jest.spyOn(getAuthStore(), 'checkUserVerificationStatus').mockResolvedValue();
  jest.spyOn(getPresenceStore(), 'initPresenceStateAndSubscribe').mockResolvedValue();
  jest.spyOn(getLocationStore(), 'setLocationFromIP').mockResolvedValue(undefined);
  jest.spyOn(getCrashlyticsStore(), 'logError').mockReturnValue();
  jest.spyOn(getNavigationStore(), 'toPage').mockImplementation(async page => void pages.push(page));
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(null);
  getNoConnectionStore().setPreviousStatus('ONLINE');
});
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const never = new Promise<never>(() => {});
const fail = () => {
  throw new Error('broken');
};

test.each([
  ['a visitor', null, 'welcome'],
  ['a member', member, 'main'],
  ['a member who still answers questions', {...member, state: 'build_profile'}, 'preSocial'],
  ['a record without a state', {...member, state: undefined}, 'welcome'],
])('%s starts on the right page', async (_case, stored, page) => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(stored as typeof member);
  void getRootStore().initializeApplication();
  await seconds(1);
  expect([pages, getGlobalStore().isAppLoaded]).toEqual([[page], true]);
});

test('a server that answers nothing is asked again, 5, 10 and 20 seconds later, until it does', async () => {
  banCheck.mockResolvedValue('NO_CONNECTION');
  void getRootStore().initializeApplication();
  await seconds(34);
  expect([banCheck.mock.calls.length, getGlobalStore().isAppLoaded]).toEqual([3, false]);
  banCheck.mockResolvedValue('CAN_CONTINUE');
  await seconds(2);
  expect([banCheck.mock.calls.length, pages, getGlobalStore().isAppLoaded]).toEqual([4, ['welcome'], true]);
});

test.each<[string, () => void, string, string]>([
  ['own profile', () => jest.spyOn(getPersonalStore(), 'getMyProfile').mockReturnValue(never), 'matches', 'main'],
  ['verification flags', () => jest.spyOn(getAuthStore(), 'checkUserVerificationStatus').mockReturnValue(never), 'matches', 'main'],
  ['location', () => jest.spyOn(getLocationStore(), 'setLocationFromIP').mockReturnValue(never), 'build_profile', 'preSocial'],
])('the splash waits 12 seconds for the %s, and no longer', async (_case, silence, state, page) => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue({...member, state});
  silence();
  void getRootStore().initializeApplication();
  await seconds(11);
  expect(getGlobalStore().isAppLoaded).toBe(false);
  await seconds(2);
  expect([pages, getGlobalStore().isAppLoaded]).toEqual([[page], true]);
  // What follows, such as opening the push message that was tapped, doesn't wait for it either.
  expect(getPersonalStore().updateUserLogin).toHaveBeenCalledTimes(page === 'main' ? 1 : 0);
});

test('a profile that comes only after the start brings its language', async () => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(member);
  void getRootStore().initializeApplication();
  await seconds(1);
  expect(AppTranslations.language).toBe('ENG');
  const {myProfile, setProfile} = getPersonalStore();
  setProfile({...myProfile, basic_info: {...myProfile.basic_info, username: 'Maryam', language: TLanguageEnum.AR}});
  expect(AppTranslations.language).toBe('AR');
});

test('nobody is asked while the device is offline, nor before its return has restarted the application', async () => {
  const restart = jest.spyOn(getGlobalStore(), 'restartApp').mockResolvedValue();
  banCheck.mockResolvedValue('NO_CONNECTION');
  void getRootStore().initializeApplication();
  await seconds(1);
  void getNoConnectionStore().handleAppInitConnection('OFFLINE');
  await seconds(120);
  void getNoConnectionStore().handleAppInitConnection('ONLINE');
  await seconds(10);
  expect([banCheck.mock.calls.length, restart.mock.calls.length]).toEqual([1, 1]);
});

test('a linked device whose session came in time shows no welcome page while the member is prepared', async () => {
  jest.spyOn(device, 'checkIfDeviceIDLinkedAndLogin').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 11_000));
    jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(member as never);
    await new Promise(resolve => setTimeout(resolve, 5000));
    return {status: 'SUCCESS'};
  });
  void getRootStore().initializeApplication();
  await seconds(20);
  expect(pages).toEqual([]);
});

test.each([
  ['a ban', 'SHOULD_RETURN', {}],
  ['a forced update', 'CAN_CONTINUE', {needUpdate: true}],
])('%s ends the splash and opens nothing', async (_case, result, data) => {
  banCheck.mockResolvedValue(result);
  jest.spyOn(PublicAPIAdapter, 'checkActionVersionWithUserID').mockResolvedValue({status: 'OK', data});
  void getRootStore().initializeApplication();
  await seconds(1);
  expect([pages, getGlobalStore().isAppLoaded]).toEqual([[], true]);
});

test.each<[string, () => void, typeof member | null, string]>([
  ['the gates', () => banCheck.mockRejectedValue(new Error()), null, 'welcome'],
  ['the stored record', () => jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockImplementation(fail), null, 'welcome'],
  ['the notification tray', () => jest.spyOn(localNotifications, 'removeDelivered').mockRejectedValue(new Error()), null, 'welcome'],
  ['the device link', () => jest.spyOn(device, 'checkIfDeviceIDLinkedAndLogin').mockRejectedValue(new Error()), null, 'welcome'],
  [
    'the location',
    () => jest.spyOn(getLocationStore(), 'setLocationFromIP').mockRejectedValue(new Error()),
    {...member, state: 'presocial'},
    'preSocial',
  ],
  ['the own profile', () => jest.spyOn(getPersonalStore(), 'getMyProfile').mockRejectedValue(new Error()), member, 'main'],
  [
    'the first step of a member',
    () => jest.spyOn(getOnboardingStore(), 'getNotificationFromMMKV').mockImplementation(fail),
    member,
    'welcome',
  ],
])('a failure of %s still ends on a page that works', async (_case, breakIt, stored, page) => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserInfo').mockReturnValue(stored);
  breakIt();
  void getRootStore().initializeApplication();
  await seconds(1);
  expect([pages, getGlobalStore().isAppLoaded]).toEqual([[page], true]);
});

test('from the third failure on the member reads why nothing happens; the lesser calls hold nobody', async () => {
  banCheck.mockResolvedValue('NO_CONNECTION');
  jest.spyOn(PublicAPIAdapter, 'checkActionVersionWithUserID').mockReturnValue(never);
  void getRootStore().initializeApplication();
  await seconds(2 * 12 + 5);
  expect(getNoConnectionStore().isServerSilent).toBe(false);
  await seconds(12 + 10);
  expect(getNoConnectionStore().isServerSilent).toBe(true);
  banCheck.mockResolvedValue('CAN_CONTINUE');
  await seconds(20 + 12);
  expect([getNoConnectionStore().isServerSilent, pages]).toEqual([false, ['welcome']]);
});
