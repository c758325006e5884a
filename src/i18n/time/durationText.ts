import {singularNumberOfTime} from '../../config/constants';
import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations} from '../AppTranslations';

type Unit = 'DAY' | 'HOUR';

const countTime = (count: number, unit: Unit) => `${count} ${AppTranslations.get(count < singularNumberOfTime ? unit : `${unit}S`)}`;

/** Arabic has two more forms than the other languages: for two, and for eleven and more. */
const arabicForms = {DAY: {two: 'يومين', many: 'يوماً'}, HOUR: {two: 'ساعتين', many: 'ساعة'}};

function countTimeInArabic(count: number, unit: Unit) {
  if (count === 1) return AppTranslations.get(unit);
  if (count === 2) return arabicForms[unit].two;
  const digits = CommonHelpers.transformToArabic(String(count));
  return `${digits} ${count <= 10 ? AppTranslations.get(`${unit}S`) : arabicForms[unit].many}`;
}

/** "2 days 5 hours", to stand behind a "for". What is all but over still counts an hour. */
export function getDurationText({days, hours}: {days: number; hours: number}): string {
  const isArabic = AppTranslations.languageInForce === 'AR';
  const write = isArabic ? countTimeInArabic : countTime;
  if (!days) return write(hours || 1, 'HOUR');
  const dayPart = write(days, 'DAY');
  return hours ? `${dayPart} ${isArabic ? 'و' : ''}${write(hours, 'HOUR')}` : dayPart;
}
