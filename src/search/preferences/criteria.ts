import {maxAge, maxDistance, maxHeight, maxWeight, minAge, minDistance, minHeight, minWeight} from '../../config/constants';
import type {SearchPreferences} from '../../core/api/conversationEndpoints';
import type {TextKey} from '../../i18n/AppTranslations';

type FieldsOf<Value> = {
  [Field in keyof SearchPreferences]: SearchPreferences[Field] extends Value ? Field : never;
}[keyof SearchPreferences];

/** The names of the numbers at the server, in the order in which they are restored. */
export const numberFields = {
  currentMinWeight: 'minWeight',
  currentMaxWeight: 'maxWeight',
  currentMaxHeight: 'maxHeight',
  currentMinHeight: 'minHeight',
  currentMinAge: 'minAge',
  currentMaxAge: 'maxAge',
  currentDistanceApart: 'distanceApart',
} satisfies Record<string, FieldsOf<number>>;

export type NumberField = keyof typeof numberFields;
type Limits = {lowest: number; highest: number; unit: TextKey};

/** Any number of options, which `optionsFrom` names: a list of the `FilterList`, or all countries. */
const list = <Field extends string>(title: TextKey, field: Field, sentAs: FieldsOf<string[]>, optionsFrom: string) =>
  ({kind: 'LIST', title, field, sentAs, optionsFrom}) as const;

const range = (title: TextKey, lower: NumberField, upper: NumberField, limits: Limits) =>
  ({kind: 'RANGE', title, lower, upper, ...limits}) as const;

const rows = {
  CITY: {kind: 'CITY', title: 'CITY'} as const,
  RESIDENCE_COUNTRY: list('FILTER_LOCATION_TITLE', 'currentResidenceCountry', 'countriesCode', 'COUNTRIES'),
  NATIONALITY: list('FILTER_NATIONALITY_TITLE', 'currentNationality', 'nationalitiesCode', 'COUNTRIES'),
  DISTANCE_APART: {kind: 'DISTANCE', title: 'DISTANCE', lowest: minDistance, highest: maxDistance, unit: 'KM'} as const,
  AGE_PREFERENCE: range('FILTER_AGE_TITLE', 'currentMinAge', 'currentMaxAge', {lowest: minAge, highest: maxAge, unit: 'YEARS'}),
  MARITAL_STATUS: list('FILTER_MARITAL_STATUS_TITLE', 'currentMaritalStatus', 'maritalStatus', 'MARITAL_STATUS'),
  EDUCATION_PREFERENCE: list('FILTER_EDUCATION_LEVEL_TITLE', 'currentEducationPreference', 'education', 'EDUCATION'),
  WORK_PREFERENCE: list('FILTER_WORK_LEVEL_TITLE', 'currentWorkPreference', 'work', 'WORK'),
  RELIGION: list('FILTER_RELIGION_TITLE', 'currentReligion', 'religion', 'RELIGION'),
  LANGUAGE: list('FILTER_LANGUAGE_TITLE', 'currentLanguage', 'language', 'LANGUAGE'),
  MARRIAGE_TYPE: list('FILTER_MARRIAGE_TYPE_TITLE', 'currentMarriageType', 'typeOfMarriage', 'RELATION'),
  MARRIAGE_READINESS: list('FILTER_MARRIAGE_READINESS_TITLE', 'currentMarriageReadiness', 'marriageReadiness', 'MARRIAGE_READINESS'),
  INCOME: list('FILTER_INCOME_TITLE', 'currentIncome', 'income', 'INCOME'),
  WEIGHT: range('FILTER_WEIGHT_TITLE', 'currentMinWeight', 'currentMaxWeight', {lowest: minWeight, highest: maxWeight, unit: 'KG'}),
  HEIGHT: range('FILTER_HEIGHT_TITLE', 'currentMinHeight', 'currentMaxHeight', {lowest: minHeight, highest: maxHeight, unit: 'CM'}),
  SKIN_COLOR: list('FILTER_SKIN_COLOR_TITLE', 'currentSkinColor', 'skinColor', 'SKIN_COLOR'),
  PRAY_FREQUENCY: list('FILTER_PRAYER_FREQUENCY_TITLE', 'currentPrayFrequency', 'prayFreq', 'PRAY_FREQUENCY'),
  SMOKE: list('FILTER_SMOKING', 'currentSmoke', 'smoke', 'SMOKE'),
  DRINKING: list('FILTER_DRINKING', 'currentDrinking', 'drinking', 'DRINK'),
  TRIBE: list('FILTER_TRIBE', 'currentTribe', 'tribe', 'TRIBE'),
  PROFILE_PICTURE: list('FILTER_PROFILE_PICTURE', 'currentProfilePicture', 'profilePicture', 'PICTURE'),
};

export type CriterionKey = keyof typeof rows;
export type Criterion = (typeof rows)[CriterionKey];
type ListCriterion = Extract<Criterion, {kind: 'LIST'}>;
export type ListField = ListCriterion['field'];

/** What a member can search by, in the order of the page. Rows, choosers, sliders, saving and restoring all follow this table. */
export const criteria: Record<CriterionKey, Criterion> = rows;
export const criterionKeys = Object.keys(rows) as CriterionKey[];
export const listCriteria = Object.values(criteria).filter((criterion): criterion is ListCriterion => criterion.kind === 'LIST');
