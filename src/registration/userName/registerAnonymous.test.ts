import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getUserCountryCreatedFrom} from '../questionnaire/fetchQuestionnaire';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {getPresocialUsernameStore} from './PresocialUsernameStore';
import {registerAnonymous} from './registerAnonymous';

const personal = {user_id: 7, uuid: 'u', access_token: 't', state: 'build_profile'};

beforeEach(() => {
  getMMKVStorageStore().clear();
  jest.spyOn(getLocationStore(), 'setLocationFromIP').mockResolvedValue(undefined);
  jest.spyOn(getPreSocialStore(), 'loadData').mockResolvedValue();
});

test.each([
  ['takes the account that it has made', 'Bilal', ['Bilal']],
  ['asks for another account under another name', 'Hamza', ['Bilal', 'Hamza']],
])('whoever got no answer %s', async (_case, second, asked) => {
  jest.spyOn(PublicAPIAdapter, 'checkIfDeviceIDLinked').mockResolvedValue({status: 'OK', data: {result: {uuid: 'u', isSignedOut: 0}}});
  jest.spyOn(PublicAPIAdapter, 'loginByUUID').mockResolvedValue({status: 'OK', data: {personal}} as never);
  const register = jest
    .spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha')
    .mockResolvedValueOnce({status: 'OK', data: {personal: {state: 'build_profile'}}} as never);
  register.mockResolvedValue({status: 'OK', data: {personal}} as never);
  expect(await registerAnonymous('Bilal')).toMatchObject({status: 'ERROR'});
  expect(await registerAnonymous(second)).toBeNull();
  expect(register.mock.calls.map(([{username}]) => username)).toEqual(asked);
});

test('whoever went back and signed in before the answer came stays signed in', async () => {
  jest.spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha').mockImplementation(async () => {
    session.setAccessToken('of a member');
    return {status: 'OK', data: {personal}} as never;
  });
  expect(await registerAnonymous('Bilal')).toBe('TOO_LATE');
  expect(MMKVStorageAdapter.cacheCallGetUserInfo()).toBeNull();
  session.end();
});

test('whoever went back to sign in while the questions were slow gets that session; the same name finds the new account later', async () => {
  const register = jest
    .spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha')
    .mockResolvedValue({status: 'OK', data: {personal}} as never);
  jest.spyOn(PublicAPIAdapter, 'checkIfDeviceIDLinked').mockResolvedValue({status: 'OK', data: {result: {uuid: 'u', isSignedOut: 0}}});
  jest.spyOn(PublicAPIAdapter, 'loginByUUID').mockResolvedValue({status: 'OK', data: {personal}} as never);
  jest.spyOn(getPreSocialStore(), 'loadData').mockImplementationOnce(async () => {
    expect(MMKVStorageAdapter.cacheCallGetUserInfo()).toBeNull();
    getNavigationStore().setCurrentPage('login');
  });
  expect(await registerAnonymous('Omar')).toBe('TOO_LATE');
  expect(MMKVStorageAdapter.cacheCallGetUserInfo()).toBeNull();
  getNavigationStore().setCurrentPage('register');
  expect(await registerAnonymous('Omar')).toBeNull();
  expect(register).toHaveBeenCalledTimes(1);
});

describe('whoever signs in to an account with questions of its own keeps them and its name', () => {
  const questions = {0: {order: 0, name: 'gender'}, 1: {order: 1, name: 'age'}};

  const signIn = async () => {
    session.setAccessToken('of a member');
    getNavigationStore().setCurrentPage('preSocial');
    await getPreSocialStore().start();
    getPreSocialStore().setCurrentStateID(1);
  };

  beforeEach(() => {
    forgetMember();
    getNavigationStore().setCurrentPage('register');
    jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockResolvedValue({data: {profile: {username: 'Maryam'}}} as never);
  });
  afterEach(() => session.end());

  test.each([
    ['the new account is made', 'ACCOUNT'],
    ['its questions are on their way', 'QUESTIONS'],
    ['its questions have come', 'LATER'],
  ])('while %s', async (_case, moment) => {
    jest.spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha').mockImplementation(async () => {
      if (moment === 'ACCOUNT') await signIn();
      return {status: 'OK', data: {personal}} as never;
    });
    const ask = jest.spyOn(PublicAPIAdapter, 'initializeQuizStates').mockResolvedValue(questions as never);
    if (moment !== 'ACCOUNT')
      ask.mockImplementationOnce(async () => {
        if (moment === 'QUESTIONS') await signIn();
        else getNavigationStore().setCurrentPage('login');
        return questions as never;
      });
    getPresocialUsernameStore().onUsernameChange('Omar');
    await getPresocialUsernameStore().continueRegister();
    if (moment === 'LATER') await signIn();
    expect(getPreSocialStore()).toMatchObject({currentStateID: 1, presocialBPAnswers: {username: 'Maryam'}});
  });
});

test("a tester's country stands in for the one of the address", async () => {
  const register = jest
    .spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha')
    .mockResolvedValue({status: 'OK', data: {personal}} as never);
  getGlobalStore().setOnlyForTestingCountryCreatedFrom('TR');
  await registerAnonymous('Bilal');
  expect([register.mock.calls[0]?.[0].countryCreatedFrom, getUserCountryCreatedFrom()]).toEqual(['TR', 'TR']);
});
