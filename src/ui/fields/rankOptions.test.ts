import {getCountriesAsObject} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getOptionKey, rankOptions} from './rankOptions';

test.each([
  ['تركيا ', 'TR'],
  ['الامارات', 'AE'],
  ['سعوديه', 'SA'],
])('"%s" finds %s first', (text, country) => {
  AppTranslations.setLanguage('AR');
  expect(rankOptions(getCountriesAsObject('ALL', []), text).map(getOptionKey)[0]).toBe(country);
});
