/*
 * Checks with tables of cases where `moveHandle` puts a handle and which handle `chooseHandle`
 * picks for a drag.
 */
import {chooseHandle, moveHandle, type Range} from './rangeHandles';

const limits = {lowest: 10, highest: 50};
const one = {...limits, hasOneHandle: true};

// A move leaves the other end as it is: in the fourth case the lower one keeps its 5 although the
// lowest is 10.
test.each([
  ['stops at the other one', [20, 30], 'LOWER', 45, limits, [30, 30]],
  ['stops at the end', [20, 30], 'UPPER', 99, limits, [20, 50]],
  ['keeps to whole numbers', [20, 30], 'UPPER', 34.6, limits, [20, 35]],
  ['comes in from outside the limits', [5, 90], 'UPPER', 49, limits, [5, 49]],
  ['has the whole track for itself alone', [0, 10], 'UPPER', 3, one, [0, 10]],
] as const)('a handle %s', (_case, range, handle, value, within, expected) => {
  expect(moveHandle([...range], handle, value, within)).toEqual(expected);
});

// `reach` is 5 throughout. Handles 20 apart are told apart by nearness; those on one place by
// direction and by the room left to move.
test.each([
  ['the nearer one', [20, 40], 25, 1, 'LOWER'],
  ['the nearer one against the direction', [20, 40], 38, -1, 'UPPER'],
  ['of two on one place, the one in the direction', [30, 30], 30, -1, 'LOWER'],
  ['of two at the start, the one that can move', [10, 10], 10, -1, 'UPPER'],
  ['of two at the end, the one that can move', [50, 50], 50, 1, 'LOWER'],
] as const)('a drag means %s', (_case, range, touched, direction, expected) => {
  expect(chooseHandle([...range] as Range, touched, direction, 5, limits)).toBe(expected);
});
