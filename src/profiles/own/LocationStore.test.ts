import {runInAction} from 'mobx';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import * as server from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {deviceLocation} from '../../platform/device/location';
import {getAppState} from '../../shell/AppState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {LocationModel} from './LocationStore';
import {getPersonalStore} from './PersonalStore';

jest.mock('../../core/api/APIPost', () => ({...jest.requireActual('../../core/api/APIPost'), getRequest: jest.fn()}));
const getRequest = jest.mocked(server.getRequest);

const NOWHERE = {latitude: 0, longitude: 0, cityName: '', countryCode: '', countryName: ''};
const CAIRO = {latitude: 30.04, longitude: 31.23, cityName: 'Cairo', countryCode: 'EG', countryName: 'Egypt'};
const first = {latitude: '30.04', longitude: '31.23', city: 'Cairo', country_code2: 'EG', country_name: 'Egypt'};

beforeEach(() => {
  getMMKVStorageStore().clear();
  getRequest.mockReset();
  jest.spyOn(getPersonalStore(), 'setUserCountryCode').mockResolvedValue();
});

describe('by network address', () => {
  const enable = (isIpgeolocationEnabled: boolean, isApiipEnabled: boolean) =>
    runInAction(() => Object.assign(getAppFeaturesStore(), {isIpgeolocationEnabled, isApiipEnabled}));

  test.each([
    ['the first service answers', true, true, first, CAIRO, CAIRO],
    ['the first service knows no latitude', true, true, {...first, latitude: '0'}, {...CAIRO, latitude: 0}, 'ERROR'],
    ['the first service is out of reach', true, true, undefined, NOWHERE, 'ERROR'],
    ['the second service knows no capital', false, true, {...CAIRO}, {...CAIRO, cityName: 'NO_CITY'}, {...CAIRO, cityName: 'NO_CITY'}],
    ['both are off', false, false, first, NOWHERE, 'ERROR'],
  ])('%s', async (_case, isFirstOn, isSecondOn, reply, found, kept) => {
    enable(isFirstOn, isSecondOn);
    if (reply) getRequest.mockResolvedValue(reply as never);
    else getRequest.mockRejectedValue({});
    expect(await new LocationModel().setLocationFromIP('PUBLIC')).toEqual(found);
    expect(MMKVStorageAdapter.cacheCallGetIPLocationData()).toEqual(kept);
    expect(getRequest).toHaveBeenCalledTimes(isFirstOn || isSecondOn ? 1 : 0);
  });

  test('a valid answer is kept; the signed-in application asks nobody', async () => {
    enable(true, false);
    getRequest.mockResolvedValue(first as never);
    const model = new LocationModel();
    expect(await model.setLocationFromIP('SOCIAL')).toBeUndefined();
    await model.setLocationFromIP('PUBLIC');
    expect(await model.setLocationFromIP('PRESOCIAL')).toEqual(CAIRO);
    expect(getRequest).toHaveBeenCalledTimes(1);
  });
});

describe('by satellite', () => {
  const fix = {latitude: 30, longitude: 31};

  beforeEach(() => {
    jest.useFakeTimers();
    getPersonalStore().editProfileValueInStore('basic_info', 'user_id', 7);
    getPersonalStore().editProfileValueInStore('nationality', 'residence_country', '');
    jest.spyOn(getPermissionStore(), 'hasPermission').mockResolvedValue(true);
    jest.spyOn(deviceLocation, 'requestLocationServices').mockResolvedValue(true);
    jest.spyOn(deviceLocation, 'getCurrentPosition').mockResolvedValue(fix);
  });
  afterEach(() => jest.useRealTimers());

  const locate = async () => {
    const located = new LocationModel().setLocationFromGPS('SOCIAL');
    await jest.advanceTimersByTimeAsync(20_000);
    return located;
  };

  test.each([
    ['accepts', {status: 'OK', data: {result: {countryCode: 'EG', residenceCity: 'Cairo'}}}, fix, true, 'Cairo'],
    ['accepts without a city', {status: 'OK', data: {}}, fix, true, ''],
    ['refuses', {status: 'ERROR'}, NOWHERE, null, ''],
    ['is out of reach', undefined, NOWHERE, null, ''],
  ])('the server %s the position', async (_case, reply, found, isFromGPS, city) => {
    getPersonalStore().editProfileValueInStore('nationality', 'residence_city_name', '');
    jest.spyOn(PrivateAPIAdapter, 'updateUserLocationByGPS').mockResolvedValue(reply as never);
    expect(await locate()).toEqual(found);
    expect(MMKVStorageAdapter.cacheCallGetIsLocationFromGPS(7)).toBe(isFromGPS);
    expect(getPersonalStore().myProfile.nationality.residence_city_name).toBe(city);
    expect(getAppState().shouldBlockAppState).toBe(false);
  });

  test('the town of the network address is looked up again, and then once for a member who does not move', async () => {
    const known = {...getPersonalStore().myProfile.nationality, ...fix, residence_country: 'EG', residence_city: 'Alexandria'};
    getPersonalStore().editProfileValueInStore('nationality', '', known);
    const reply = {status: 'OK', data: {result: {countryCode: 'EG', residenceCity: 'Cairo'}}};
    const send = jest.spyOn(PrivateAPIAdapter, 'updateUserLocationByGPS').mockResolvedValue(reply);
    expect(await locate()).toEqual(fix);
    expect(await locate()).toEqual({...fix, cityName: 'Cairo', countryCode: 'EG', countryName: ''});
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('eleven attempts without a fix, none when location services stay off', async () => {
    const ask = jest.spyOn(deviceLocation, 'getCurrentPosition').mockRejectedValue(new Error('no signal'));
    expect(await locate()).toEqual(NOWHERE);
    expect(ask).toHaveBeenCalledTimes(11);
    jest.spyOn(deviceLocation, 'requestLocationServices').mockResolvedValue(false);
    expect(await locate()).toEqual(NOWHERE);
    expect(ask).toHaveBeenCalledTimes(11);
  });
});
