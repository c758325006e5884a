import {StateEnum, type TLanguageEnum} from '../../config/enumerations';
import {isLanguage, type Language, languageNames} from '../../config/languages';
import {toText} from '../../core/checks';
import type {AnswerField} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getCustomAnswersByAge} from './ageRules';
import {getPreSocialStore} from './PreSocialStore';

type Texts = Partial<Record<Language, string>>;
type Wording = 'male' | 'female';

export type ServerAnswer = {answer_id: string; answer_order?: number} & Partial<Record<AnswerField, string>>;

/** One entry of the questionnaire as the server sends it. Any field may be missing. */
export type RegistrationStateRecord = {
  state?: StateEnum;
  name?: string;
  level?: number;
  id?: number;
  order?: number;
  allowed_answers?: number;
  possible_answers?: ServerAnswer[];
  question_text_male?: Texts;
  question_text_female?: Texts;
  sub_question_text_male?: Texts;
  sub_question_text_female?: Texts;
};

export type RegistrationAnswer = {answer_value: string; answer_text: string; answer_order: number};

/** The entry in the words of one reader. */
export type RegistrationQuestion = Required<
  Pick<RegistrationStateRecord, 'state' | 'name' | 'level' | 'id' | 'order' | 'allowed_answers'>
> & {
  question_text: string;
  sub_question_text: string;
  possible_answers: RegistrationAnswer[];
};

const toLanguage = (language: TLanguageEnum): Language => {
  const stored = language === 'LANG_NOT_SET' ? MMKVStorageAdapter.cacheCallGetLanguage() : language;
  return isLanguage(stored) ? stored : 'AR';
};

export const changeToUsableState = async ({
  question = {},
  language,
}: {
  question?: RegistrationStateRecord;
  language: TLanguageEnum;
}): Promise<RegistrationQuestion> => {
  const {gender, age} = getPreSocialStore().presocialBPAnswers;
  const words = toLanguage(language);
  const wording: Wording = gender === 'm' ? 'male' : 'female';
  const {state = StateEnum.build_profile, name = '', level = 0, id = 0, order = 0, allowed_answers = 1, possible_answers = []} = question;
  const answers = getCustomAnswersByAge(id, possible_answers, typeof age === 'number' ? age : -1);
  return {
    state,
    name,
    level,
    id,
    order,
    allowed_answers,
    question_text: toText(question[`question_text_${wording}`]?.[words]),
    sub_question_text: toText(question[`sub_question_text_${wording}`]?.[words]),
    possible_answers: answers
      .map(answer => ({
        answer_value: answer.answer_id,
        answer_text: toText(answer[`answer_${wording}_${languageNames[words]}`]),
        answer_order: answer.answer_order ?? -1,
      }))
      .sort((one, other) => one.answer_order - other.answer_order),
  };
};
