import {analyticsUserProperties, getAnalyticsStore, sendGenderAnalytics, sendMaritalStatusProperty} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isDefinedString} from '../../core/checks';
import type {BasicProfileAnswers} from './answers';
import {clearEducationAndWorkAnswersOnAgeChange} from './clearAnswersOnAgeChange';

type Tell = (answers: BasicProfileAnswers) => Promise<void>;

/** The answers are sent whole in the end; these help the service before that. Nobody waits for it to agree. */
const tellServer = async (field: string, value: unknown) => {
  await PrivateAPIAdapter.updateUserProfileFields({field, value: String(value ?? '')});
};

const tellOrigin: Tell = async ({origin_country}) => {
  await tellServer('u_origin_country_code', origin_country);
  getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_NATIONALITY, origin_country);
};

const tellMaritalStatus: Tell = async ({marital_status = ''}) => {
  await tellServer('marital_status', marital_status);
  sendMaritalStatusProperty(marital_status);
};

const tell: Record<string, Tell> = {
  age: async ({age}) => {
    await clearEducationAndWorkAnswersOnAgeChange(Number(age));
    await tellServer('age', age);
    getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_AGE, age);
  },
  marital_status: tellMaritalStatus,
  marital_status_for_others: tellMaritalStatus,
  country_of_origin: tellOrigin,
  nationality: tellOrigin,
  gender: async ({gender}) => {
    await tellServer('gender', gender);
    sendGenderAnalytics({shouldUpdate: false});
  },
  location: async ({residence_country}) => {
    if (isDefinedString(residence_country)) await tellServer('u_country_code', residence_country);
  },
};

/** What an answer to the question of that name brings about once the next one is shown. */
export const tellProfileAnswer: (name: string, answers: BasicProfileAnswers) => Promise<void> | undefined = (name, answers) =>
  tell[name]?.(answers);
