import {CommonHelpers} from './CommonHelpers';

const option = (key: string, ENG = key) => ({key, AR: '', ENG, FR: '', TR: ''});

test.each([
  ['12,5', '١٢،٥'],
  ['a-3', 'a-٣'],
  ['07700 900123', '٠٧٧٠٠\u200E \u200E٩٠٠١٢٣'],
  ['+٩٦٦ 501234567', '\u200E+\u200E٩٦٦\u200E \u200E٥٠١٢٣٤٥٦٧'],
  ['10:30 - 11:45, 2010-2015', '١٠:٣٠ - ١١:٤٥، ٢٠١٠-٢٠١٥'],
  ['5 https://example.com/a,7 6', '٥ https://example.com/a,7 ٦'],
])('%s in Arabic digits', (text, arabic) => {
  expect(CommonHelpers.transformToArabic(text)).toBe(arabic);
});

test.each([
  ['٣٠', '30'],
  ['۴۵', '45'],
  ['12 kg', '12 kg'],
])('%s in Latin digits', (text, latin) => {
  expect(CommonHelpers.changeArabicNumbersToEnglish(text)).toBe(latin);
});

test.each([
  [10, ['A', 'B', 'C', 'D'], '1234A5678B910CD'],
  [3, ['A', 'B'], '123AB'],
  [9, ['A'], '1234A56789'],
  [0, ['A'], 'A'],
])('%d users mixed with the cards %j', (count, cards, mixed) => {
  const users = Array.from({length: count}, (_, index) => index + 1);
  expect(CommonHelpers.shuffleArrays(users, cards).join('')).toBe(mixed);
});

test('a tapped option leaves a selection that has it, else joins it, in place of the oldest when full', () => {
  const chosen = [option('1'), option('2')];
  const keys = (list: {key: unknown}[]) => list.map(({key}) => key);
  expect(keys(CommonHelpers.addOrRemoveDuplicateArrayOfObject(option('2'), chosen, true))).toEqual(['1']);
  expect(keys(CommonHelpers.addOrRemoveDuplicateArrayOfObject(option('3'), chosen))).toEqual(['1', '2', '3']);
  expect(keys(CommonHelpers.addOrRemoveDuplicateArrayOfObject(option('3'), chosen, true))).toEqual(['2', '3']);
  expect(keys(chosen)).toEqual(['1', '2']);
});

test('number options run up to, not including, the end', () => {
  expect(CommonHelpers.fillObjectByNumbers(18, 20).map(({key, AR}) => key + AR)).toEqual(['18١٨', '19١٩']);
  expect(CommonHelpers.fillObjectByNumbers(5, 5)).toEqual([]);
});

test('an attachment with curly quotes is read, other text is not', () => {
  expect(CommonHelpers.convertJsonToObject('{“name”: “a.aac”}')).toEqual({name: 'a.aac'});
  expect(CommonHelpers.convertJsonToObject('hello')).toBe('');
  expect(CommonHelpers.convertJsonToObject('')).toBeUndefined();
});
