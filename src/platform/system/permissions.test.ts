import {Platform} from 'react-native';
import type {Permissions} from './permissions';

const mockAnswers: Record<string, string> = {};
const mockAnswer = async (names: string[]) => Object.fromEntries(names.map(name => [name, mockAnswers[name]]));
jest.mock('react-native-permissions', () => ({
  PERMISSIONS: {ANDROID: {ACCESS_FINE_LOCATION: 'fine', ACCESS_COARSE_LOCATION: 'coarse'}, IOS: {}},
  checkMultiple: mockAnswer,
  requestMultiple: mockAnswer,
}));

// The name without its ending is the browser's twin here.
const {permissions} = require('./permissions.ts') as {permissions: Permissions};

test.each([
  ['granted', 'granted', 'granted'],
  ['blocked', 'granted', 'granted'],
  ['denied', 'denied', 'denied'],
  ['blocked', 'blocked', 'blocked'],
])('with the exact position %s and the approximate one %s, the position is %s', async (fine, coarse, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.assign(mockAnswers, {fine, coarse});
  expect([await permissions.check('LOCATION'), await permissions.request('LOCATION')]).toEqual([expected, expected]);
});
