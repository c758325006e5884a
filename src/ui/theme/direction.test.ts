import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {changeStyle, getAlignItems, getAlignSelf, getRowDirection, getTextAlign} from './direction';

test.each([
  ['row', getRowDirection, 'row-reverse', 'row'],
  ['alignItems flex-start', () => getAlignItems('flex-start'), 'flex-end', 'flex-start'],
  ['alignItems flex-end', () => getAlignItems('flex-end'), 'flex-start', 'flex-end'],
  ['alignSelf flex-end', () => getAlignSelf('flex-end'), 'flex-start', 'flex-end'],
  ['alignSelf flex-start', () => getAlignSelf('flex-start'), 'flex-start', 'flex-start'],
  ['textAlign right', () => getTextAlign('right'), 'left', 'right'],
  ['textAlign left', () => getTextAlign('left'), 'left', 'left'],
])('%s', (_case, read, english, arabic) => {
  getAppLanguageStore().setAppDirection('ENG');
  expect(read()).toBe(english);
  getAppLanguageStore().setAppDirection('AR');
  expect(read()).toBe(arabic);
});

test('a shared style turns with the language and is never written to', () => {
  const shared = Object.freeze({flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'flex-start', marginLeft: 4} as const);
  getAppLanguageStore().setAppDirection('ENG');
  expect(changeStyle(shared)).toEqual({flexDirection: 'row-reverse', alignSelf: 'flex-start', alignItems: 'flex-start', marginLeft: 4});
  getAppLanguageStore().setAppDirection('AR');
  expect(changeStyle(shared)).toEqual(shared);
});
