import {runInAction} from 'mobx';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCountriesAsObject} from '../../core/location/countries';
import {forgetMember} from '../../core/memberStores';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getCitySearchStore} from '../city/CitySearchStore';
import {getSearchStore} from './SearchStore';
import {initSearchPreferences, updatePreferences} from './savedPreferences';

const city = {name: 'Riyadh', accuracy: 'city', country: 'SA', label: 'Riyadh', placeID: 'r'};
const answer = (status: string, result?: object) =>
  jest.spyOn(PrivateAPIAdapter, 'getSearchPreferencesData').mockResolvedValue({status, data: {result}} as never);
const chooseCountry = (code: string) => getSearchStore().setValue('currentResidenceCountry', getCountriesAsObject('SELECTED', [code]), -1);
const isTold = () => getModalStore().modalToShow.modalKey !== '';

beforeEach(() => {
  forgetMember();
  getPersonalStore().setProfile(getUserProfileData({user_id: 7, uuid: 'u', gender: 'm', username: 'Ali'}));
  getModalStore().resetPopUpsInCaseBlocked();
  runInAction(() => {
    getAppFeaturesStore().isCitySearchEnabled = true;
  });
});

test('what the server holds comes back; codes without an option and missing fields do not matter', async () => {
  answer('OK', {distanceApart: 100, countriesCode: ['SA'], education: ['6', '1', '99'], minAge: 25, maxAge: 35, smoke: null});
  await initSearchPreferences();
  const store = getSearchStore();
  expect(store.currentSearchPreferences).toMatchObject({
    distanceApart: 100,
    countriesCode: ['SA'],
    education: ['1', '6'],
    minAge: 25,
    maxAge: 35,
    smoke: [],
    minWeight: -1,
  });
  expect([store.isSearchPreferencesChanged, store.searchAtrributes.length]).toEqual([false, 4]);
  // A choice that is taken back and made again comes last.
  store.setValue('currentEducationPreference', [...store.currentEducationPreference].reverse(), -1);
  expect(store.isSearchPreferencesChanged).toBe(false);
});

test.each([
  ['no answer', undefined],
  ['a garbled answer', {status: 'OK', data: '?'}],
  ['a refusal', {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'}],
])('after %s the choice stays, nothing can be saved over the server, and the next visit loads again', async (_case, reply) => {
  const load = jest.spyOn(PrivateAPIAdapter, 'getSearchPreferencesData').mockResolvedValue(reply as never);
  const store = getSearchStore();
  await initSearchPreferences();
  chooseCountry('FR');
  expect([isTold(), store.isSaveButtonEnabled(), getGlobalStore().isAppLoading]).toEqual([true, false, false]);

  load.mockResolvedValue({
    status: 'OK',
    data: {result: {countriesCode: ['SA'], distanceApart: 50, religion: ['other_other'], city}},
  } as never);
  await initSearchPreferences();
  expect(store.currentSearchPreferences).toMatchObject({
    countriesCode: ['FR'],
    distanceApart: -1,
    religion: ['other_other'],
    city: {label: ''},
  });
  expect([store.databaseSearchPreferences?.countriesCode, store.isSaveButtonEnabled()]).toEqual([['SA'], true]);
  await initSearchPreferences();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a saved city comes back unless the search by city is switched off', async () => {
  answer('OK', {city});
  await initSearchPreferences();
  expect(getCitySearchStore().chosenCityDetails).toMatchObject({labelByUserLanguage: 'Riyadh', countryCode: 'SA'});
  expect(getSearchStore().currentSearchPreferences.city).toEqual(city);
});

test.each([
  ['accepted', {status: 'OK'}, 'searchPreferencesAndHideMeFrom', {isChanged: true, steps: 0, isTold: false}],
  ['accepted when the member reads another page', {status: 'OK'}, 'conversation', {isChanged: true, steps: 0, isTold: false}],
  ['refused', {status: 'ERROR', errorCode: 'X'}, 'searchPreferencesAndHideMeFrom', {isChanged: true, steps: 0, isTold: true}],
  ['unanswered', {}, 'searchPreferencesAndHideMeFrom', {isChanged: true, steps: 0, isTold: true}],
])('a save that is %s loses no edit made meanwhile', async (_case, reply, page, expected) => {
  answer('OK', {});
  await initSearchPreferences();
  const store = getSearchStore();
  chooseCountry('FR');
  getNavigationStore().setCurrentPage(page);
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  jest.spyOn(PrivateAPIAdapter, 'updateSearchPreferences').mockImplementation(async () => {
    chooseCountry('SA');
    return reply;
  });
  await updatePreferences();
  expect({isChanged: store.isSearchPreferencesChanged, steps: back.mock.calls.length, isTold: isTold()}).toEqual(expected);
  expect(store.databaseSearchPreferences?.countriesCode).toEqual('status' in reply && reply.status === 'OK' ? ['FR'] : []);
  expect([store.currentSearchPreferences.countriesCode, store.isSaveButtonLoading()]).toEqual([['SA'], false]);
});
