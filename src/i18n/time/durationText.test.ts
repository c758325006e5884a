import type {Language} from '../../config/languages';
import {AppTranslations} from '../AppTranslations';
import {getDurationText} from './durationText';

test.each<[Language, number, number, string]>([
  ['AR', 0, 0, 'ساعة'],
  ['AR', 0, 2, 'ساعتين'],
  ['AR', 1, 3, 'يوم و٣ ساعات'],
  ['AR', 2, 10, 'يومين و١٠ ساعات'],
  ['AR', 5, 11, '٥ أيام و١١ ساعة'],
  ['AR', 11, 1, '١١ يوماً وساعة'],
  ['ENG', 0, 0, '1 hour'],
  ['ENG', 2, 1, '2 days 1 hour'],
  ['ENG', 3, 0, '3 days'],
  ['FR', 1, 5, '1 jour 5 heures'],
  ['TR', 3, 2, '3 gün 2 saat'],
])('%s: %d days and %d hours are "%s"', (language, days, hours, text) => {
  AppTranslations.setLanguage(language);
  expect(getDurationText({days, hours})).toBe(text);
});
