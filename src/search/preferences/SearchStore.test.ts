import {getCountriesAsObject} from '../../core/location/countries';
import {forgetMember} from '../../core/memberStores';
import {defaultProfileData, getUserProfileData} from '../../core/records/ProfileRecord';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getChosenOptions} from '../options/criterionOptions';
import {getSearchStore} from './SearchStore';
import {getShownValue} from './shownValues';
import {getRowClickButtonKey} from './unavailableCriteria';

const countries = (...codes: string[]) => getCountriesAsObject('SELECTED', codes);

beforeEach(() => {
  forgetMember();
  getPersonalStore().setProfile(getUserProfileData({...defaultProfileData, user_id: 7, gender: 'm', residence_country: 'FR'}));
});

test.each([
  [[], -1, true, true],
  [['SA', 'JO'], -1, true, true],
  [['EG'], -1, false, true],
  [['SA', 'FR'], -1, false, false],
  [[], 50, false, false],
])('countries %p and a distance of %i offer a tribe: %p, a skin colour: %p', (codes, distance, hasTribe, hasSkinColor) => {
  const store = getSearchStore();
  store.setValue('currentTribe', getChosenOptions('TRIBE', ['1']), -1);
  store.setValue('currentDistanceApart', [], distance);
  store.setValue('currentResidenceCountry', countries(...codes), -1);
  expect([store.isTribeAvailable, store.isSkinColorAvailable]).toEqual([hasTribe, hasSkinColor]);
  expect(store.unavailableChoices).toEqual(hasTribe ? [] : ['TRIBE']);
});

test('a distance takes the place of the countries, also when it is set to nothing', () => {
  const store = getSearchStore();
  store.setValue('currentResidenceCountry', countries('SA'), -1);
  store.setValue('currentDistanceApart', [], 500);
  expect([store.currentResidenceCountry, store.searchAtrributes, getRowClickButtonKey('RESIDENCE_COUNTRY')]).toEqual([
    [],
    ['DISTANCE_APART'],
    'FILTER_NOT_AVAILABLE_IN_DISTANCE',
  ]);
  expect(getShownValue('DISTANCE_APART')).toMatch(/^0 - 500\+ /);
});

test('one criterion and all of them can be cleared', () => {
  const store = getSearchStore();
  store.setValue('currentMinAge', [], 25);
  store.setValue('currentMaxAge', [], 35);
  store.setValue('currentNationality', countries('SA', 'EG'), -1);
  store.setCurrentSearchState('AGE_PREFERENCE', 'FILTER_AGE_TITLE');
  store.clearCurrentState();
  expect([store.currentMaxAge, store.searchAtrributes, store.isSaveButtonEnabled()]).toEqual([-1, ['NATIONALITY'], false]);
  store.resetAll();
  expect([store.currentNationality, store.searchAtrributes]).toEqual([[], []]);
});
