import {isDefinedString} from '../../core/checks';

/** What becomes part of the profile. A key is missing until its question is answered. */
export type BasicProfileAnswers = {
  username?: string;
  gender?: string;
  /** Whole numbers; an emptied field leaves the empty text. */
  age?: number | string;
  weight?: number | string;
  height?: number | string;
  origin_country?: string;
  residence_country?: string;
  residence_city?: string;
  latitude?: number;
  longitude?: number;
  /** 1: the device's position, 2: the place of the network address, -1: the device found none. */
  indexLocationAnswer?: number | string;
  religion?: string;
  subreligion?: string;
  marital_status?: string;
  marriage_readiness?: string | number;
  email?: string;
  description?: string;
  peerDescription?: string;
};

export type AnswerKey = keyof BasicProfileAnswers | 'religion_subreligion';

const WHOLE_NUMBERS: AnswerKey[] = ['age', 'weight', 'height', 'indexLocationAnswer'];

export const withAnswer = (answers: BasicProfileAnswers, key: AnswerKey, value: unknown): BasicProfileAnswers => {
  if (key === 'religion_subreligion') {
    if (!isDefinedString(value)) return answers;
    const [religion, subreligion] = value.split('_');
    return {...answers, religion, subreligion};
  }
  return {...answers, [key]: WHOLE_NUMBERS.includes(key) && isDefinedString(value) ? Number.parseInt(value, 10) : value};
};

/** Stands alone: an answer such as "none of these", or a question that was passed over. */
const EXCLUSIVE = '-1';

/** A second press takes an answer back. A full list loses its oldest. */
export const toggleAnswer = <Answer extends string | number>(chosen: Answer[], answer: Answer, allowedAnswers = 1): Answer[] => {
  const isSame = (other: Answer) => String(other) === String(answer);
  if (chosen.some(isSame)) return chosen.filter(other => !isSame(other));
  if ([answer, ...chosen].some(each => String(each) === EXCLUSIVE)) return [answer];
  return [...(chosen.length >= allowedAnswers ? chosen.slice(1) : chosen), answer];
};
