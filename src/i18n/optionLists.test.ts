/*
 * Checks which codes the search offers to whom, how a stored answer reads, and what a server
 * update does to both. The lists are compared as strings of codes, so their order counts too. The
 * tests share the app's single stores and language setting: the last one swaps the label tables
 * and ends by bringing the built-in ones back.
 */
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {AppTranslations} from './AppTranslations';
import {getFilterList} from './FilterList';
import {FilterOptionTexts} from './FilterOptionTexts';
import {geti18nStore, type I18nListRow} from './I18nModel';
import {getUserDataList} from './UserDataList';

/**
 * Joining keeps the order in the comparison and turns an empty list into ''.
 */
const codes = (options: {key: string}[]) => options.map(option => option.key).join(' ');

// The gender is the searcher's, so married is offered to f, who looks for men, and the veil to m.
// A code need not be the number in its text key: EDUCATION offers a 6, while the built-in texts
// stop at EDUCATION_5.
test.each([
  ['MARITAL_STATUS', 'm', 'single divorce divorce_with_children widower widower_with_children'],
  ['MARITAL_STATUS', 'f', 'single divorce divorce_with_children widower widower_with_children married'],
  ['INCOME', 'm', ''],
  ['INCOME', 'f', '1 2 3'],
  ['VEIl', 'm', '1 2 3'],
  ['VEIl', 'f', ''],
  ['RELATION', 'm', '1 2 5 7'],
  ['TRIBE', 'f', '0 1'],
  ['EDUCATION', 'm', '1 2 3 5 6'],
  ['SMOKE', '', ''],
  ['NO_SUCH_TYPE', 'm', ''],
])('%s offers a searcher "%s" the codes "%s"', (type, gender, expected) => {
  expect(codes(getFilterList().getFilterList({type, gender}))).toBe(expected);
});

test('stored codes come back as options in the order of the list', () => {
  // The codes go in as 3, 1 on purpose: given in rising order, a method that merely echoed its
  // input would pass.
  expect(codes(getFilterList().getFilterListValuesByKeys({type: 'SMOKE', gender: 'm', keysChoosen: ['3', '1']}))).toBe('1 3');
});

// Here the gender is that of the member described, so widower reads Widower for m. The rows also
// keep undefined, for no answer or no gender, apart from '', for an answer without a label.
test.each([
  ['MARITAL_STATUS', 'widower', 'm', 'Widower without kids'],
  ['MARITAL_STATUS', 'married', 'm', 'Married'],
  ['MARITAL_STATUS', 'married', 'f', ''],
  ['SMOKE', 3, 'f', 'Non-smoker'],
  ['SMOKE', null, 'f', undefined],
  ['SMOKE', 1, '', undefined],
  ['NO_SUCH_TYPE', 1, 'm', ''],
])('the %s answer %s of a member "%s" reads %s', (type, key, gender, label) => {
  // Labels depend on the app language, so it is fixed before the lookup. It isn't set back
  // afterwards, and the last test also expects an English label.
  AppTranslations.setLanguage('ENG');
  expect(getUserDataList().getValue({type, key, gender})).toBe(label);
});

test("the server's list replaces the built-in texts, and a missing one wipes neither labels nor store", async () => {
  // The cast allows a row with one column; the others are read as undefined.
  const row = {i18n_key: 'WORK_1', english_male: 'At university'} as I18nListRow;
  const getI18n = jest.spyOn(PrivateAPIAdapter, 'getI18n');
  // Each answer serves a single call, so it has to be queued right before the fetch that should
  // receive it.
  const answer = (result: object) => getI18n.mockResolvedValueOnce({status: 'OK', data: {result}} as never);
  answer({filterListI18n: [row], userListI18n: []});
  await geti18nStore().getI18nFromServer();
  // Six work codes are offered with the built-in texts. Only WORK_1 has an entry now, so the
  // others are left out.
  expect(codes(getFilterList().getFilterList({type: 'WORK', gender: 'm'}))).toBe('1');
  expect(FilterOptionTexts.get('WORK_2')).toBe('WORK_2');
  // The empty user list falls back to the built-in texts although the filter list was replaced.
  expect(getUserDataList().getValue({type: 'SMOKE', key: 1, gender: 'm'})).toBe('Smoker');

  // A reply that is OK but has no lists at all.
  answer({});
  await geti18nStore().getI18nFromServer();
  // The built-in labels are back in force, and with them the codes that had dropped out. WORK_6
  // has a text but isn't among the codes offered.
  expect(codes(getFilterList().getFilterList({type: 'WORK', gender: 'm'}))).toBe('1 2 3 4 5 7');
  // The row from the first reply is still stored, since the second had nothing to write.
  expect(MMKVStorageAdapter.cacheCallGetI18nFilterListArray()).toHaveProperty('WORK_1.m.ENG', 'At university');
});
