/*
 * Runs the validators on tables of inputs with their expected answers, and checks what reaches the
 * error log when a value is missing. The log is replaced by a mock, and the configuration is
 * overridden where the answer depends on production.
 */
import * as config from '../../config/AppConfig';
import {inputValidator} from './validators';

/**
 * Jest lifts jest.mock above the imports and accepts outside variables only when their names begin
 * with "mock". The variable is read when the store is asked for, by which time it is set.
 */
const mockLogError = jest.fn();
jest.mock('../CrashlyticsStore', () => ({getCrashlyticsStore: () => ({logError: mockLogError})}));

// The lengths sit on the limits: "a1" and 19 more letters make 21, one above the password's 20.
test.each([
  [
    'isValidPassword',
    {abc123: true, '12 ab!é': true, abcdef: false, '123456': false, ab123: false, [`a1${'x'.repeat(19)}`]: false, abc123ع: false},
  ],
  ['isValidVerificationCode', {AB12CD: true, ab12cd: false, AB12C: false, AB12CDE: false}],
  ['isValidForgotCode', {'ab ع1!': true, ab12c: false}],
  ['isValidEmail', {'a.b@c.de': true, "o'b@c.de": false, "a.o'b@c.de": true, 'sms_login1@c.de': false, 'a@unknown.de': false, '': false}],
  ['isValidGender', {m: true, f: true, '': false}],
  ['isArabic', {'': false, '123': false, hello: false, '12.3': true, 'hello ع': true}],
  ['isTextNumbersOnly', {'': false, '123': true, '١٢٣': false}],
  [
    'isValidAboutDescription',
    {[`${'a'.repeat(24)}`]: false, [`${'a'.repeat(25)}`]: true, [`${'a'.repeat(250)}`]: true, [`${'a'.repeat(251)}`]: false},
  ],
  ['isValidReportDescription', {'fourteen chars': false, 'fifteen letters': true}],
  ['checkForArabicLettersIssues', {نجاح: true, نعم: false}],
] as const)('%s', (name, cases) => {
  // Keys such as "123456" are listed before the others, which does not matter, as toEqual ignores
  // the order of keys.
  const results = Object.keys(cases).map(value => [value, inputValidator[name](value)]);
  expect(Object.fromEntries(results)).toEqual(cases);
});

// The number 1 counts as a real value but not as a positive one, which must be the string '1'.
test.each([
  [{a: 'none', b: 'none'}, [true, false, false]],
  [{a: '0', b: '1'}, [false, true, true]],
  [{a: 1}, [false, true, false]],
  [{}, [false, false, false]],
])('values of %j', (record, expected) => {
  expect([inputValidator.hasNoneValue(record), inputValidator.hasRealValue(record), inputValidator.hasPositiveValue(record)]).toEqual(
    expected,
  );
});

test.each([
  ['me@Halvira.Example', true, false],
  ['me@halvira.example', false, true],
  ['me@mail.example', true, true],
])('personal address %s, in production: %s', (email, isProduction, expected) => {
  // The spread runs before the new return value is set, so only isProduction differs from the
  // configuration in force until then.
  jest.spyOn(config, 'getAppConfig').mockReturnValue({...config.getAppConfig(), isProduction});
  expect(inputValidator.isPersonalEmail(email)).toBe(expected);
});

test('a missing value is refused and reported, a password never with its text', () => {
  const missing = undefined as unknown as string;
  expect([inputValidator.isValidEmail(missing), inputValidator.isValidForgotCode(missing)]).toEqual([false, false]);
  expect(mockLogError).toHaveBeenCalledWith(expect.any(TypeError), 'isValidEmail', {email: undefined});
  expect(mockLogError).toHaveBeenCalledWith(expect.any(TypeError), 'isValidForgotCode', {});
});
