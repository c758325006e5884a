import {DEFAULT_COUNTRY_CREATED_FROM} from '../../config/constants';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {isDefinedString} from '../../core/checks';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {RegistrationStateRecord} from './RegistrationQuestion';

/** By order. */
export type Questionnaire = Record<string, RegistrationStateRecord>;

export const ordersOf = (questionnaire: Questionnaire) =>
  Object.keys(questionnaire)
    .map(Number)
    .sort((one, other) => one - other);

/** Each country has questions of its own. */
export const getUserCountryCreatedFrom = () => {
  const code = MMKVStorageAdapter.cacheCallGetUserCountryCreatedFrom();
  return isDefinedString(code) ? code : DEFAULT_COUNTRY_CREATED_FROM;
};

/** Empty when the server gives none. Whatever else a broken answer holds is left out. */
export const fetchQuestionnaire = async (): Promise<Questionnaire> => {
  const reply: unknown = await PublicAPIAdapter.initializeQuizStates({countryCode: getUserCountryCreatedFrom()});
  const isQuestion = ([order, state]: [string, unknown]) => /^\d+$/.test(order) && typeof state === 'object' && state !== null;
  return Object.fromEntries(Object.entries(reply ?? {}).filter(isQuestion)) as Questionnaire;
};
