import dayjs from 'dayjs';
import arabic from 'dayjs/locale/ar-sa';
import english from 'dayjs/locale/en-au';
import french from 'dayjs/locale/fr';
import turkish from 'dayjs/locale/tr';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import type {TLanguageEnum} from '../../config/enumerations';
import {byLanguage, type Language} from '../../config/languages';
import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations} from '../AppTranslations';

export type DateTextByLanguage = Record<TLanguageEnum, string>;

export type DateTextKind =
  'COMPLETE' | 'NUMBERS' | 'MINUTE_HOURS_MONTH' | 'MONTH' | 'MINUTE_HOURS' | 'MINUTE_HOURS_CUSTOM' | 'YEARS_MONTHS_DAYS';

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);
// The package calls noon "before noon" in Arabic and has no markers for Turkish.
const withMarkers = (locale: ILocale, beforeNoon: string, afterNoon: string) =>
  dayjs.locale({...locale, meridiem: (hour: number) => (hour < 12 ? beforeNoon : afterNoon)} as ILocale, undefined, true);
withMarkers(arabic, 'ص', 'م');
withMarkers(turkish, 'öö', 'ös');

const PATTERNS: Record<Exclude<DateTextKind, 'YEARS_MONTHS_DAYS'>, string> = {
  COMPLETE: 'MMMM  Do  YYYY - h:mm a',
  NUMBERS: 'L',
  MINUTE_HOURS_MONTH: 'MMMM Do - h:mm',
  MONTH: 'MMMM Do',
  MINUTE_HOURS: 'h:mm',
  MINUTE_HOURS_CUSTOM: 'h:mm a',
};

const numericPatterns: Record<Language, string> = {AR: 'YYYY/DD/MM', ENG: 'MM/DD/YYYY', FR: 'DD/MM/YYYY', TR: 'YYYY/DD/MM'};

const locales: DateTextByLanguage = {AR: arabic.name, LANG_NOT_SET: arabic.name, ENG: english.name, FR: french.name, TR: turkish.name};

/** Only English names the month before its day; only French then still counts the first day with a mark: "1er". */
const orderDate = (pattern: string, language: TLanguageEnum) =>
  language === 'ENG' ? pattern : pattern.replace(/MMMM +Do/, language === 'FR' ? 'Do MMMM' : 'D MMMM').replace('  ', ' ');

const renderDateText = (time: number, kind: DateTextKind | undefined, language: TLanguageEnum) => {
  const date = dayjs(time ?? Number.NaN);
  if (!date.isValid()) return '';
  const pattern = kind === 'YEARS_MONTHS_DAYS' ? numericPatterns[AppTranslations.languageInForce] : ((kind && PATTERNS[kind]) ?? 'L');
  const text = date.locale(locales[language]).format(orderDate(pattern, language));
  return locales[language] === arabic.name ? (CommonHelpers.transformToArabic(text) ?? '') : text;
};

/** One time in every language, in the device's time zone. Empty texts for a time that can't be read. */
export function renderDateTexts(time: number, kind?: DateTextKind): DateTextByLanguage {
  const texts = byLanguage(language => renderDateText(time, kind, language));
  return {...texts, LANG_NOT_SET: texts.AR};
}

/** The same, each language when it is read: for rows of long lists, which show one. */
export class DateTexts implements DateTextByLanguage {
  constructor(
    private readonly time: number,
    private readonly kind: DateTextKind,
  ) {}

  get AR() {
    return renderDateText(this.time, this.kind, 'AR');
  }

  get ENG() {
    return renderDateText(this.time, this.kind, 'ENG');
  }

  get FR() {
    return renderDateText(this.time, this.kind, 'FR');
  }

  get TR() {
    return renderDateText(this.time, this.kind, 'TR');
  }

  get LANG_NOT_SET() {
    return this.AR;
  }
}
