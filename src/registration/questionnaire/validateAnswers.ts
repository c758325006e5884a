import {maxAge, maxHeight, maxWeight, minAge, minHeight, minWeight} from '../../config/constants';
import {isDefinedString} from '../../core/checks';
import type {BasicProfileAnswers} from './answers';
import {getPreSocialStore} from './PreSocialStore';

type Rule = (answers: BasicProfileAnswers, questionID: number) => boolean;

/** The upper bound itself is too much. */
const isWithin = (value: number | string | undefined, min: number, max: number) => {
  const count = Number.parseInt(String(value), 10);
  return count >= min && count < max;
};

const hasOrigin: Rule = ({origin_country}) => isDefinedString(origin_country) && origin_country !== 'none';
const hasMaritalStatus: Rule = ({marital_status = 'none'}) => marital_status !== 'none';

const rules: Record<string, Rule> = {
  gender: ({gender}) => isDefinedString(gender),
  age: ({age}) => isWithin(age, minAge, maxAge),
  weight: ({weight}) => isWithin(weight, minWeight, maxWeight),
  height: ({height}) => isWithin(height, minHeight, maxHeight),
  location: ({indexLocationAnswer = -1}) => Number(indexLocationAnswer) >= 0,
  nationality: hasOrigin,
  country_of_origin: hasOrigin,
  religion_subreligion: ({religion = 'none'}) => religion !== 'none',
  marital_status: hasMaritalStatus,
  marital_status_for_others: hasMaritalStatus,
  marriage_readiness: ({marriage_readiness = -1}) => String(marriage_readiness) !== '-1',
  tickBoxQuestion: (_answers, questionID) => Boolean(getPreSocialStore().presocialQuizAnswers.get(questionID)?.length),
};

/** Whether the question is answered well enough to go on. One that the application doesn't know always is. */
export const validateAnswers = (name: string, questionID: number) =>
  rules[name]?.(getPreSocialStore().presocialBPAnswers, questionID) ?? true;
