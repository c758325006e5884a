import {
  customEducationAnswersAgeThreshold1,
  customEducationAnswersAgeThreshold2,
  customEducationAnswersAgeThreshold3,
  customWorkAnswersAge,
  educationAgeThreshold1AnswersToHide,
  educationAgeThreshold2AnswersToHide,
  educationAgeThreshold3AnswersToHide,
  workRetiredAnswerID,
  workStudentAnswerID,
} from '../../config/constants';
import {questionsIds} from '../../core/records/questionsIds';

const {EDUCATION_NEW_QUESTION_ID, WORK_NEW_QUESTION_ID} = questionsIds;
const NO_AGE = -1;

const getHiddenDegrees = (age: number): readonly string[] => {
  if (age < customEducationAnswersAgeThreshold1) return educationAgeThreshold1AnswersToHide;
  if (age < customEducationAnswersAgeThreshold2) return educationAgeThreshold2AnswersToHide;
  return age < customEducationAnswersAgeThreshold3 ? educationAgeThreshold3AnswersToHide : [];
};

/** Ids of the answers that nobody of that age can give. */
export const getAnswersHiddenByAge = (questionID: number, age: number): readonly string[] => {
  if (age === NO_AGE) return [];
  if (questionID === WORK_NEW_QUESTION_ID) return [age < customWorkAnswersAge ? workRetiredAnswerID : workStudentAnswerID];
  return questionID === EDUCATION_NEW_QUESTION_ID ? getHiddenDegrees(age) : [];
};

/** The current answer stays in the list, whatever the age. */
export const getCustomAnswersByAge = <Answer extends {answer_id: string | number}>(
  questionID: number,
  answers: Answer[],
  age: number,
  currentAnswer?: string | number,
): Answer[] => {
  const hidden = getAnswersHiddenByAge(questionID, age);
  if (!hidden.length) return answers;
  return answers.filter(({answer_id}) => !hidden.includes(String(answer_id)) || String(answer_id) === String(currentAnswer));
};
