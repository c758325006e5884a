import {getCountriesAsObject, type LocalizedOption} from '../../core/location/countries';
import {session} from '../../core/session';
import {getFilterList, orderToShowForWork} from '../../i18n/FilterList';

/** Every option of a list, worded for the member. `from` names a list of the `FilterList`, or all countries. */
export const getOptions = (from: string): LocalizedOption[] => {
  if (from === 'COUNTRIES') return getCountriesAsObject('ALL', []);
  const options = getFilterList().getFilterList({gender: session.gender, type: from});
  if (from !== 'WORK') return options;
  return orderToShowForWork.flatMap(code => options.filter(({key}) => key === `${code}`));
};

/** The options with these codes. A code without an option is left out. */
export const getChosenOptions = (from: string, codes: unknown): LocalizedOption[] => {
  const keysChoosen = Array.isArray(codes) ? codes.map(String) : [];
  if (from === 'COUNTRIES') return getCountriesAsObject('SELECTED', keysChoosen);
  return getFilterList().getFilterListValuesByKeys({gender: session.gender, type: from, keysChoosen});
};
