import {matchSorter} from 'match-sorter';
import type {LocalizedOption} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {simplify} from '../../i18n/simplify';

export const getOptionKey = ({key}: LocalizedOption) => key;
export const getOptionLabel = (option: LocalizedOption) => option[AppTranslations.languageInForce];

/** Those whose label resembles the text, the closest first; all of them without a text. Keyboards end a word with a blank. */
export const rankOptions = (options: LocalizedOption[], text: string) => {
  const wanted = simplify(text).trim();
  return wanted ? matchSorter(options, wanted, {keys: [option => simplify(getOptionLabel(option))]}) : options;
};

/** The option that the text names in full. */
export const findNamedOption = (options: LocalizedOption[], text: string) =>
  options.find(option => getOptionLabel(option).toLowerCase() === text.toLowerCase());
