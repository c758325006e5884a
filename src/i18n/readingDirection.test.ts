/*
 * Checks that a direction mark is prepended only when a text's opening and its sentence run
 * opposite ways.
 */
import {keepReadingDirection} from './readingDirection';

// '482913' has no space, so indexOf's -1 plus 1 slices from 0.
test.each([
  ['Omar : السلام عليكم', '\u200F'],
  ['Um Khaled : وجدت لك Omar.', '\u200F'],
  ['مريم : How are you?', '\u200E'],
  ['Aisha : How are you?', ''],
  ['تمت الموافقة على صورتك', ''],
  ['482913', ''],
  ['', ''],
])('"%s" runs the way of its sentence', (text, mark) => {
  expect(keepReadingDirection(text)).toBe(mark + text);
});
