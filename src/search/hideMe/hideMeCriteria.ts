import {session} from '../../core/session';
import type {TextKey} from '../../i18n/AppTranslations';
import type {CodesField, ValuesField} from './HideMyProfileFromStore';

type ListCriterion = {title: TextKey; codes: CodesField; values: ValuesField; optionsFrom: string};

const list = (title: TextKey, codes: CodesField, values: ValuesField, optionsFrom: string): ListCriterion => ({
  title,
  codes,
  values,
  optionsFrom,
});

const lists = {
  LOCATION: list('FILTER_LOCATION_TITLE', 'hideMeFromLocationCodes', 'hideMeFromLocationValues', 'COUNTRIES'),
  NATIONALITY: list('FILTER_NATIONALITY_TITLE', 'hideMeFromNationalitiesCodes', 'hideMeFromNationalitiesValues', 'COUNTRIES'),
  PRAY: list('FILTER_PRAYER_FREQUENCY_TITLE', 'hideMeFromPrayFreqCodes', 'hideMeFromPrayFreqValues', 'PRAY_FREQUENCY'),
  MARITAL_STATUS: list('FILTER_MARITAL_STATUS_TITLE', 'hideMeFromMaritalStatusCodes', 'hideMeFromMaritalStatusValues', 'MARITAL_STATUS'),
  MARRIAGE_TYPE: list('FILTER_MARRIAGE_TYPE_TITLE', 'hideMeFromMarriageTypeCodes', 'hideMeFromMarriageTypeValues', 'RELATION'),
  RELIGION: list('FILTER_RELIGION_TITLE', 'hideMeFromReligionCodes', 'hideMeFromReligionValues', 'RELIGION'),
  EDUCATION: list('FILTER_EDUCATION_LEVEL_TITLE', 'hideMeFromEducationCodes', 'hideMeFromEducationValues', 'EDUCATION'),
  WORK: list('FILTER_WORK_LEVEL_TITLE', 'hideMeFromWorkCodes', 'hideMeFromWorkValues', 'WORK'),
  INCOME_VEIL: list('FILTER_VEIL_TYPE_TITLE', 'hideMeFromIncomeOrVeilCodes', 'hideMeFromIncomeOrVeilValues', 'VEIl'),
};

export type HideMeList = keyof typeof lists;
export const hideMeLists = Object.keys(lists) as HideMeList[];

/** Women hide from incomes, men from kinds of veil. */
export const getHideMeList = (state: HideMeList): ListCriterion =>
  state === 'INCOME_VEIL' && session.isFemale ? {...lists[state], title: 'FILTER_INCOME_TITLE', optionsFrom: 'INCOME'} : lists[state];
