import {getRootStore} from '../../app/RootStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getSettingsStore} from '../../settings/SettingsStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import type {BasicProfileAnswers} from '../questionnaire/answers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {registerUserData} from './registerUserData';

const account = {user_id: 7, uuid: 'u-7', access_token: 'new token', base_version: 3};

beforeEach(() => {
  getPersonalStore().editProfileValueInStore('basic_info', 'user_id', 7);
  getPersonalStore().editProfileValueInStore('basic_info', 'uuid', 'u-7');
  MMKVStorageAdapter.cacheCallSetUserInfo({...account, access_token: 'token', state: 'presocial'});
  getPreSocialStore().setAlreadySubmitted(true);
  jest.spyOn(getLocationStore(), 'setLocationFromIP').mockResolvedValue(undefined);
  jest.spyOn(getSettingsStore(), 'turnSettingsOn').mockResolvedValue();
  jest.spyOn(getRootStore(), 'startApplicationAfterLogin').mockImplementation(async () => getGlobalStore().closeLoading());
});

test.each([
  ['satellite', 1, 'Cairo'],
  ['network address', 2, 'Alexandria'],
])('whoever chooses the place by %s gets the town that belongs to it', async (_case, indexLocationAnswer, town) => {
  const profile = {town: ''};
  // Both have tried the satellite.
  MMKVStorageAdapter.cacheCallSetIsLocationFromGPS(7, true);
  const place = {latitude: 30.04, longitude: 31.23, residence_country: 'EG', residence_city: 'Alexandria'};
  getPreSocialStore().presocialBPAnswers = {...place, indexLocationAnswer};
  jest.spyOn(PrivateAPIAdapter, 'saveUserQuizData').mockImplementation(async ({buildProfileAnswers}) => {
    profile.town = (buildProfileAnswers as BasicProfileAnswers).residence_city ?? '';
    return {result: {personal: {...account, state: 'matches'}}} as never;
  });
  jest.spyOn(PrivateAPIAdapter, 'updateUserLocationByGPS').mockImplementation(async position => {
    expect(position).toEqual({latitude: 30.04, longitude: 31.23});
    profile.town = 'Cairo';
    return {status: 'OK', data: {result: {countryCode: 'EG', residenceCity: 'Cairo'}}};
  });
  await registerUserData();
  expect([profile.town, getPersonalStore().myProfile.nationality.residence_city_name]).toEqual([town, town]);
});

test.each([
  ['the server refuses', null, 'presocial', 'token', 1, false],
  ['the answer lacks the account', {result: {}}, 'presocial', 'token', 1, false],
  ['the server wants to know more', {result: {personal: {...account, state: 'build_profile'}}}, 'presocial', 'new token', 0, false],
  ['the answer lacks the token', {result: {personal: {state: 'matches'}}}, 'social', 'token', 0, true],
  ['the member is registered', {result: {personal: {...account, state: 'matches'}}}, 'social', 'new token', 0, true],
])('%s', async (_case, reply, state, access_token, popups, alreadySubmitted) => {
  const open = jest.spyOn(getModalStore(), 'openPopUp').mockReturnValue();
  jest.spyOn(PrivateAPIAdapter, 'saveUserQuizData').mockResolvedValue(reply as never);
  await registerUserData();
  expect(MMKVStorageAdapter.cacheCallGetUserInfo()).toMatchObject({state, access_token});
  expect(open).toHaveBeenCalledTimes(popups);
  expect(session.uuid).toBe('u-7');
  expect([getPreSocialStore().alreadySubmitted, getGlobalStore().isAppLoading]).toEqual([alreadySubmitted, false]);
});
