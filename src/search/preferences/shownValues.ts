import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getCitySearchStore} from '../city/CitySearchStore';
import {type CriterionKey, criteria} from './criteria';
import {getSearchStore} from './SearchStore';

/** What a row tells of its criterion; nothing while it holds no value. */
export const getShownValue = (key: CriterionKey): string => {
  const store = getSearchStore();
  const criterion = criteria[key];
  if (criterion.kind === 'CITY') return getCitySearchStore().chosenCityDetails.labelByUserLanguage;
  if (criterion.kind === 'LIST') return CommonHelpers.getReadableArrayValuebyLang(store[criterion.field], AppTranslations.language);
  const isRange = criterion.kind === 'RANGE';
  const [lower, upper] = isRange ? [store[criterion.lower], store[criterion.upper]] : [0, store.currentDistanceApart];
  if (lower === -1 || (!isRange && upper === -1)) return '';
  const isOpenEnded = !isRange && upper === criterion.highest;
  return `${lower} - ${upper}${isOpenEnded ? '+' : ''} ${AppTranslations.get(criterion.unit)}`;
};
