import {maxAge, maxHeight, maxWeight, minAge, minHeight, minWeight} from '../../config/constants';
import {CommonHelpers} from '../../core/CommonHelpers';
import {getCountriesAsObject, type LocalizedOption} from '../../core/location/countries';
import {questionsIds} from '../../core/records/questionsIds';
import type {QuizQuestionEntry} from '../../core/records/quizMap';
import {session} from '../../core/session';
import {getUserDataList} from '../../i18n/UserDataList';
import {getPersonalStore} from './PersonalStore';

const {MARRIAGE_READINESS_NEW_QUESTION_ID} = questionsIds;

type BasicAnswer = {
  /** The title, and the name under which changes are limited. */
  type: 'USER_AGE' | 'USER_RELIGION' | 'USER_ORIGIN_COUNTRY' | 'USER_MARITAL_STATUS' | 'USER_MARRIAGE_READINESS' | 'WEIGHT' | 'HEIGHT';
  /** Where the profile keeps it. The server has the same fields, without the groups. */
  group: 'basic_info' | 'religion' | 'nationality' | 'marriage';
  fields: string[];
  getOptions: () => LocalizedOption[];
};

const ages = CommonHelpers.fillObjectByNumbers(minAge, maxAge);
const weights = CommonHelpers.fillObjectByNumbers(minWeight, maxWeight);
const heights = CommonHelpers.fillObjectByNumbers(minHeight, maxHeight);
const getList = (type: string) => getUserDataList().getList({gender: session.gender, type});

/** The answers that every member has, in the editor's order. */
export const basicAnswers = {
  age: {type: 'USER_AGE', group: 'basic_info', fields: ['age'], getOptions: () => ages},
  religion_subreligion: {
    type: 'USER_RELIGION',
    group: 'religion',
    fields: ['religion', 'subreligion'],
    getOptions: () => getList('RELIGION'),
  },
  origin_country: {
    type: 'USER_ORIGIN_COUNTRY',
    group: 'nationality',
    fields: ['origin_country'],
    getOptions: () => getCountriesAsObject('ALL', []),
  },
  marital_status: {
    type: 'USER_MARITAL_STATUS',
    group: 'marriage',
    fields: ['marital_status'],
    getOptions: () => getList('MARITAL_STATUS'),
  },
  marriage_readiness: {
    type: 'USER_MARRIAGE_READINESS',
    group: 'marriage',
    fields: ['marriage_readiness'],
    getOptions: () => getList('MARRIAGE_READINESS'),
  },
  weight: {type: 'WEIGHT', group: 'basic_info', fields: ['weight'], getOptions: () => weights},
  height: {type: 'HEIGHT', group: 'basic_info', fields: ['height'], getOptions: () => heights},
} satisfies Record<string, BasicAnswer>;

export type BasicAnswerKey = keyof typeof basicAnswers;
export const basicAnswerKeys = Object.keys(basicAnswers) as BasicAnswerKey[];

const getSavedAnswer = (key: BasicAnswerKey) => {
  const {group, fields} = basicAnswers[key];
  const saved: Record<string, unknown> = getPersonalStore().myProfile[group];
  return fields.map(field => saved[field]).join('_');
};

export const isProfileAnswerChanged = (key: BasicAnswerKey, value: string) => value !== getSavedAnswer(key);

/** What the editor shows. */
export const getChosenAnswer = (key: BasicAnswerKey) => getPersonalStore().queriedKeysToChange.get(key) ?? getSavedAnswer(key);

/** Going back to the saved answer is no change. */
export const chooseAnswer = (key: BasicAnswerKey, value: string) => {
  const {setQueriedKeysToChange, deleteQueriedKeyToChange, setQuizQuestionIDsToChange, myQuizDataMap} = getPersonalStore();
  const isChanged = isProfileAnswerChanged(key, value);
  if (isChanged) setQueriedKeysToChange(key, value);
  else deleteQueriedKeyToChange(key);
  if (key !== 'marriage_readiness') return;
  // The quiz may ask for it too.
  const isAsked = myQuizDataMap.has(String(MARRIAGE_READINESS_NEW_QUESTION_ID));
  setQuizQuestionIDsToChange(MARRIAGE_READINESS_NEW_QUESTION_ID, isChanged || isAsked ? [value] : []);
};

export const chooseQuizAnswers = (questionID: number, answers: QuizQuestionEntry['answers']) => {
  if (questionID === MARRIAGE_READINESS_NEW_QUESTION_ID) chooseAnswer('marriage_readiness', String(answers[0]));
  else getPersonalStore().setQuizQuestionIDsToChange(questionID, answers);
};

/** The fields of the server that hold the answer. */
export const toProfileFields = (key: BasicAnswerKey, value: string): Record<string, string | number> => {
  const {group, fields} = basicAnswers[key];
  if (group === 'basic_info') return Object.fromEntries(fields.map(field => [field, Number(value)]));
  const values = fields.length > 1 ? value.split('_') : [value];
  return Object.fromEntries(fields.map((field, index) => [field, values[index] ?? '']));
};
