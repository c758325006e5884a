import dayjs from 'dayjs';
import {DEFAULT_TEMPORARY_BANNED_DAYS} from '../../config/constants';
import {runLogged} from '../../core/runLogged';
import {getDeviceStore} from '../../core/time/DeviceStore';
import {AppTranslations, type TextKey} from '../AppTranslations';
import {type DateTextByLanguage, type DateTextKind, renderDateTexts} from './dateTexts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const DAYS_OF_400_YEARS = 146_097;
const MONTHS_OF_400_YEARS = 4800;

const DAY_LABELS: TextKey[] = [
  'NOT_TIME_YESTERDAY',
  'NOT_TIME_TWO_DAYS',
  'NOT_TIME_THREE_DAYS',
  'NOT_TIME_FOUR_DAYS',
  'NOT_TIME_FIVE_DAYS',
  'NOT_TIME_SIX_DAYS',
];

const getNotificationKey = (elapsed: number) => {
  if (elapsed >= 7 * DAY) return 'NOT_TIME_MORE_THAN_WEEK';
  if (elapsed >= DAY) return DAY_LABELS[Math.floor(elapsed / DAY) - 1] as TextKey;
  if (elapsed >= HOUR) return 'NOT_TIME_HOURS';
  if (elapsed >= MINUTE) return 'NOT_TIME_MINUTES';
  return 'NOT_TIME_SECONDS';
};

/** Times are milliseconds since the epoch. */
export const TimeHelpers = {
  getCurrentTime: () => runLogged('getCurrentTime', {}, () => Date.now()) as number,

  getCurrentServerTimeFromOffset: () =>
    runLogged('getCurrentServerTimeFromOffset', {}, () => Date.now() + getDeviceStore().serverTimeOffset) as number,

  getAndAddHoursCurrentServerTimeFromOffset: (hours: number) =>
    runLogged('getAndAddHoursCurrentServerTimeFromOffset', {}, () =>
      dayjs(TimeHelpers.getCurrentServerTimeFromOffset()).add(hours, 'hour').valueOf(),
    ),

  getDefaultTempBanStatusChangeDate: () =>
    dayjs(TimeHelpers.getCurrentServerTimeFromOffset()).add(DEFAULT_TEMPORARY_BANNED_DAYS, 'day').valueOf(),

  getDaysDifferenceWithServerTime: (date: Date) =>
    runLogged('getDaysDifferenceServer', {date}, () =>
      Math.round(Math.abs(TimeHelpers.getCurrentServerTimeFromOffset() - date.getTime()) / DAY),
    ),

  getDaysAndHoursDifferenceWithServerTime: (date: Date) =>
    runLogged(
      'getHoursDaysDifferenceServer',
      {date},
      () => {
        const hours = Math.round(Math.abs(TimeHelpers.getCurrentServerTimeFromOffset() - date.getTime()) / HOUR);
        return {days: Math.floor(hours / 24), hours: hours % 24};
      },
      {days: 0, hours: 0},
    ),

  checkSameDay: (date1: number, date2: number) =>
    runLogged('checkSameDay', {date1, date2}, () => new Date(date1).toDateString() === new Date(date2).toDateString()),

  getHourMinuteFromDate: (date: number) =>
    runLogged('getHourMinuteFromDate', {date}, () => {
      const time = new Date(date);
      const marker = AppTranslations.get(time.getHours() >= 12 ? 'PM' : 'AM');
      return `${time.getHours() % 12 || 12}:${String(time.getMinutes()).padStart(2, '0')} ${marker}`;
    }),

  getCustomizedLastLogin: (lastLogin: number) =>
    runLogged('getCustomizedLastLogin', {}, () => {
      const days = Math.trunc((TimeHelpers.getCurrentServerTimeFromOffset() - lastLogin) / DAY);
      if (days <= 7) return AppTranslations.get('USER_ACTIVE');
      return days <= 14 ? AppTranslations.get('USER_RECENTLY_ACTIVE') : 'NOT_ACTIVE_SINCE_FOURTEEN_DAYS';
    }),

  /** By this device's clock, in average months: false again for the first two days after each whole month. */
  hasSurpassed24Hours: (time: number) =>
    runLogged('hasSurpassed24Hours', {}, () => {
      const days = Math.trunc((TimeHelpers.getCurrentTime() - time) / DAY);
      const months = Math.floor((days * MONTHS_OF_400_YEARS) / DAYS_OF_400_YEARS);
      const daysLeft = days - Math.ceil((months * DAYS_OF_400_YEARS) / MONTHS_OF_400_YEARS);
      return Math.floor(months / 12) >= 2 || months % 12 >= 2 || daysLeft >= 2;
    }),

  getDateText: (time: number, kind?: DateTextKind) => runLogged('getDateText', {}, () => renderDateTexts(time, kind)) as DateTextByLanguage,

  getCustomizedNotificationTime: (time: number) =>
    runLogged('getCustomizedNotificationTime', {}, () =>
      AppTranslations.get(getNotificationKey(TimeHelpers.getCurrentServerTimeFromOffset() - time)),
    ),

  getMessageDateAccordingToLanguage: (texts: DateTextByLanguage | undefined) =>
    runLogged('getMessageDateAccordingToLanguage', {}, () => texts?.[AppTranslations.language] ?? ''),
};
