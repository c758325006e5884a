import {getDeviceStore} from '../../core/time/DeviceStore';
import {AppTranslations} from '../AppTranslations';
import {TimeHelpers} from './TimeHelpers';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const noon = new Date(2026, 2, 15, 12, 0).getTime();

beforeEach(() => {
  jest.useFakeTimers({now: noon});
  jest.spyOn(AppTranslations, 'get').mockImplementation(key => key as never);
  getDeviceStore().setServerTimeOffset(0);
  AppTranslations.setLanguage('ENG');
});
afterEach(() => jest.useRealTimers());

test.each([
  [-10 * SECOND, 'NOT_TIME_SECONDS'],
  [59 * SECOND, 'NOT_TIME_SECONDS'],
  [MINUTE, 'NOT_TIME_MINUTES'],
  [HOUR - SECOND, 'NOT_TIME_MINUTES'],
  [HOUR, 'NOT_TIME_HOURS'],
  [DAY - MINUTE, 'NOT_TIME_HOURS'],
  [DAY, 'NOT_TIME_YESTERDAY'],
  [2 * DAY, 'NOT_TIME_TWO_DAYS'],
  [7 * DAY - HOUR, 'NOT_TIME_SIX_DAYS'],
  [7 * DAY, 'NOT_TIME_MORE_THAN_WEEK'],
  [400 * DAY, 'NOT_TIME_MORE_THAN_WEEK'],
])('a notification %d ms old says %s by the server clock', (age, key) => {
  getDeviceStore().setServerTimeOffset(5 * HOUR);
  expect(TimeHelpers.getCustomizedNotificationTime(noon + 5 * HOUR - age)).toBe(key);
});

test.each([
  [-DAY, 'USER_ACTIVE'],
  [8 * DAY - HOUR, 'USER_ACTIVE'],
  [8 * DAY, 'USER_RECENTLY_ACTIVE'],
  [15 * DAY - HOUR, 'USER_RECENTLY_ACTIVE'],
  [15 * DAY, 'NOT_ACTIVE_SINCE_FOURTEEN_DAYS'],
  [noon + 1, 'NOT_ACTIVE_SINCE_FOURTEEN_DAYS'],
])('a last login %d ms ago says %s', (age, label) => {
  expect(TimeHelpers.getCustomizedLastLogin(noon - age)).toBe(label);
});

test.each([
  [20 * MINUTE, {days: 0, hours: 0}],
  [40 * MINUTE, {days: 0, hours: 1}],
  [2 * DAY + 14.4 * HOUR, {days: 2, hours: 14}],
  [3 * DAY - 20 * MINUTE, {days: 3, hours: 0}],
  [-3 * DAY, {days: 3, hours: 0}],
])('%d ms ahead are %j', (distance, left) => {
  expect(TimeHelpers.getDaysAndHoursDifferenceWithServerTime(new Date(noon + distance))).toEqual(left);
});

test.each([
  [1, false],
  [2, true],
  [30, true],
  [31, false],
  [33, true],
  [60, true],
  [366, false],
  [800, true],
])('after %d days the picture of the last day has passed: %s', (days, hasPassed) => {
  expect(TimeHelpers.hasSurpassed24Hours(noon - days * DAY - HOUR)).toBe(hasPassed);
});

test.each([
  [0, 5, '12:05 AM'],
  [9, 7, '9:07 AM'],
  [12, 0, '12:00 PM'],
  [17, 30, '5:30 PM'],
])('%d:%d is %s', (hour, minute, text) => {
  expect(TimeHelpers.getHourMinuteFromDate(new Date(2026, 0, 1, hour, minute).getTime())).toBe(text);
});

test('only the same calendar day is the same day', () => {
  const at = (month: number, day: number, hour: number) => new Date(2026, month, day, hour).getTime();
  expect(TimeHelpers.checkSameDay(at(0, 5, 0), at(0, 5, 23))).toBe(true);
  expect(TimeHelpers.checkSameDay(at(0, 5, 23), at(0, 6, 0))).toBe(false);
  expect(TimeHelpers.checkSameDay(at(0, 5, 1), at(1, 5, 1))).toBe(false);
});

test.each([
  [24 * HOUR, false],
  [24 * HOUR + 1, true],
  [-25 * HOUR, true],
])('a clock that is off by %d ms is wrong: %s', (offset, isWrong) => {
  getDeviceStore().updateServerTimeOffset(noon + offset);
  expect(getDeviceStore().isDeviceDateTimeIncorrect).toBe(isWrong);
});

test.each([
  ['COMPLETE', '١ مارس ٢٠٢٦ - ١٢:٠٥ م', 'March  1st  2026 - 12:05 pm', '1er mars 2026 - 12:05 pm', '1 Mart 2026 - 12:05 ös'],
  ['MONTH', '١ مارس', 'March 1st', '1er mars', '1 Mart'],
  ['YEARS_MONTHS_DAYS', '٠٣/٠١/٢٠٢٦', '03/01/2026', '03/01/2026', '03/01/2026'],
  [undefined, '٠١/٠٣/٢٠٢٦', '01/03/2026', '01/03/2026', '01.03.2026'],
] as const)('the date text %s in four languages', (kind, AR, ENG, FR, TR) => {
  const time = new Date(2026, 2, 1, 12, 5).getTime();
  expect(TimeHelpers.getDateText(time, kind)).toEqual({AR, ENG, FR, TR, LANG_NOT_SET: AR});
});

test('numeric dates of Turkish and Arabic readers put the day before the month', () => {
  AppTranslations.setLanguage('TR');
  const texts = TimeHelpers.getDateText(new Date(2026, 2, 1).getTime(), 'YEARS_MONTHS_DAYS');
  expect(TimeHelpers.getMessageDateAccordingToLanguage(texts)).toBe('2026/01/03');
  expect(TimeHelpers.getDateText(Number.NaN, 'MONTH').ENG).toBe('');
});
