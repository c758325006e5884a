/*
 * Checks that a label and what a member types for it reduce to the same search form.
 */
import {simplify} from './simplify';

test.each([
  ['Côte d’Ivoire', 'cote d’ivoire'],
  ['İstanbul', 'istanbul'],
  ['Iğdır', 'igdir'],
  ['الإمارات', 'الامارات'],
  ['سوريَّة', 'سوريه'],
  ['آســيا الوسطى', 'اسيا الوسطي'],
])('%s is found by %s', (label, typed) => {
  expect(simplify(label)).toBe(simplify(typed));
  // The typed column must already be in its simplest form, so this fails if simplify changes such
  // input, which the comparison above alone would not show.
  expect(simplify(typed)).toBe(typed);
});
