import type {TLanguageEnum} from '../../config/enumerations';
import {PublicAPIAdapter} from '../api/PublicAPIAdapter';
import {session} from '../session';
import {getMMKVStorageStore} from '../storage/AppCache';
import {MMKVStorageAdapter} from '../storage/MMKVStorageAdapter';
import {getCountriesAsObject, getCountriesCodes, getCountriesValues, getGCCCountryCodes, getOneCountry} from './countries';

const GULF = ['SA', 'BH', 'QA', 'OM', 'KW', 'AE'];

beforeEach(() => getMMKVStorageStore().clear());

test('every country has a name in every language', () => {
  const all = getCountriesAsObject('ALL', []);
  expect(all.filter(({AR, ENG, FR, TR}) => !AR || !ENG || !FR || !TR)).toEqual([]);
});

test.each<[TLanguageEnum, string, string]>([
  // An accented first letter comes after all plain ones.
  ['FR', 'Zimbabwe', 'Égypte'],
  // Ç, İ, Ö, Ş and Ü take the place of their plain letters.
  ['TR', 'Cibuti', 'Çin'],
  ['TR', 'Çad', 'Danimarka'],
  ['ENG', 'Albania', 'Algeria'],
  ['LANG_NOT_SET', 'الأردن', 'تركيا'],
])('with the list language %s, %s stands before %s', (language, first, second) => {
  session.setLanguage(language);
  const names = getCountriesValues();
  expect(names).toEqual(expect.arrayContaining([first, second]));
  expect(names.indexOf(first)).toBeLessThan(names.indexOf(second));
});

test('chosen countries keep the order of the table, whatever the order of the choice', () => {
  expect(getCountriesAsObject('SELECTED', ['VA', 'XX', 'PS', 'AD']).map(({key}) => key)).toEqual(['AD', 'PS', 'VA']);
  expect(getCountriesCodes('NOWHERE')).toBeUndefined();
});

test.each<[TLanguageEnum, string, string]>([
  ['ENG', 'EG', 'Egypt'],
  ['ENG', 'none', ''],
  ['ENG', 'XX', ''],
  ['LANG_NOT_SET', 'EG', ''],
])('in %s the code %s is called "%s"', (language, code, name) => {
  session.setLanguage(language);
  expect(getOneCountry({by: 'CODE', code})).toBe(name);
});

test.each([
  ['a stored list', ['SA'], undefined, ['SA'], ['SA'], 0],
  ['the list of the server', 'ERROR', {data: ['SA', 'AE']}, ['SA', 'AE'], ['SA', 'AE'], 1],
  ['a refused call', 'ERROR', {status: 'ERROR'}, GULF, 'ERROR', 1],
  ['an empty list that an earlier failure left behind', [], {data: []}, GULF, [], 1],
])('Gulf countries from %s', async (_case, stored, reply, codes, kept, calls) => {
  if (stored !== 'ERROR') MMKVStorageAdapter.cacheCallSetGCCCountries(stored as string[]);
  const ask = jest.spyOn(PublicAPIAdapter, 'getGCCCountryCodes').mockResolvedValue(reply as never);
  expect(await getGCCCountryCodes()).toEqual(codes);
  expect(MMKVStorageAdapter.cacheCallGetGCCCountries()).toEqual(kept);
  expect(ask).toHaveBeenCalledTimes(calls);
});
