import {runInAction} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {onSearchModelBackPress} from '../preferences/preferencesSteps';
import {getSearchStore} from '../preferences/SearchStore';
import {getRowClickButtonKey} from '../preferences/unavailableCriteria';
import {getCitySearchStore} from './CitySearchStore';

const lyon = {PlaceId: 'l', Text: 'Lyon, Rhône,  France '};
const details = {city: 'Lyon', countryCode: 'FR', accuracy: 'city', labelByUserLanguage: 'Lyon', labelByOfficialLanguage: 'Lyon'};

beforeEach(() => {
  forgetMember();
  jest.useFakeTimers();
  runInAction(() => {
    getAuthStore().isUserVerified = true;
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['details', {status: 'OK', data: {result: details}}, 'Lyon', -1],
  ['a refusal', {status: 'ERROR'}, '', 50],
  ['a garbled answer', {status: 'OK', data: '?'}, '', 50],
  ['no answer', {}, '', 50],
])('leaving the editor with %s', async (_case, reply, label, distance) => {
  getSearchStore().setValue('currentDistanceApart', [], 50);
  const ask = jest.spyOn(PrivateAPIAdapter, 'getLocationDetails').mockResolvedValue(reply as never);
  const store = getCitySearchStore();
  store.onCityPress(lyon);
  await store.onSavePress();
  expect(ask.mock.calls[0]?.slice(0, 2)).toEqual(['l', 'France']);
  expect([store.chosenCityDetails.labelByUserLanguage, store.isLoading]).toEqual([label, false]);
  expect(getSearchStore().currentDistanceApart).toBe(distance);
  await store.onSavePress();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a second step back leaves a city that is still loading, and what is cleared meanwhile stays cleared', async () => {
  let answer = (_reply: object) => {};
  jest.spyOn(PrivateAPIAdapter, 'getLocationDetails').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const search = getSearchStore();
  search.setCurrentSearchState('CITY', 'CITY');
  getCitySearchStore().onCityPress(lyon);
  const first = onSearchModelBackPress();
  expect(search.currentState).toBe('CITY');
  await onSearchModelBackPress();
  expect([search.currentState, search.isSaveButtonLoading()]).toEqual(['', true]);
  expect(getRowClickButtonKey('RESIDENCE_COUNTRY')).toBe('FILTER_NOT_AVAILABLE_IN_CITY');
  search.resetAll();
  expect(getRowClickButtonKey('RESIDENCE_COUNTRY')).toBeUndefined();
  answer({status: 'OK', data: {result: details}});
  await first;
  expect([getCitySearchStore().isCitySearchSelected, search.isSaveButtonLoading()]).toEqual([false, false]);
});

test('one question for each pause in typing, and no answer to an older text', async () => {
  const answers: ((text: string) => void)[] = [];
  const ask = jest.spyOn(PrivateAPIAdapter, 'getLocationAutomcompleteSuggestions').mockImplementation(
    () =>
      new Promise(resolve =>
        answers.push(Text =>
          resolve({
            status: 'OK',
            data: {
              result: [
                {PlaceId: Text, Text},
                {PlaceId: '', Text},
              ],
            },
          }),
        ),
      ),
  );
  const store = getCitySearchStore();
  for (const text of ['L', 'Ly', 'Lyo']) store.onCityInputChangeText(text);
  await jest.advanceTimersByTimeAsync(700);
  store.onCityInputChangeText('Lyon');
  await jest.advanceTimersByTimeAsync(700);
  expect(ask.mock.calls).toEqual([['Lyo'], ['Lyon']]);
  answers[1]?.('newer');
  answers[0]?.('older');
  await jest.advanceTimersByTimeAsync(0);
  expect(store.autoCompleteSuggestions).toEqual([{PlaceId: 'newer', Text: 'newer'}]);
  store.onCityInputChangeText('');
  expect(store.autoCompleteSuggestions).toEqual([]);
});
