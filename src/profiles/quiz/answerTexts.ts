import {languageNames} from '../../config/languages';
import {isDefinedString} from '../../core/checks';
import type {QuizAnswerOption, QuizQuestionEntry} from '../../core/records/quizMap';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';

/** The field of an answer that holds its wording in the language in force. */
export const getAnswerField = (gender: string) =>
  `answer_${gender === 'm' ? 'male' : 'female'}_${languageNames[AppTranslations.languageInForce]}` as const;

/** Whose wording quiz texts take: a member's own, and the other gender's for everybody the member meets. */
export const getShownGender = (isOwnProfile: boolean) => {
  if (isOwnProfile) return session.gender;
  return session.gender === 'm' ? 'f' : 'm';
};

/** The server may send numbers, while an answer given in the editor is a text. */
export const isChosen = (answers: QuizQuestionEntry['answers'], value: string | number) => answers.map(String).includes(String(value));

/** The empty text for an answer that only the other gender can give. */
export const getQuizAnswerText = (isOwnProfile: boolean, option: QuizAnswerOption): string => {
  const gender = getShownGender(isOwnProfile);
  const text = option[getAnswerField(gender)];
  if (isDefinedString(text)) return text;
  return isDefinedString(option[getAnswerField(gender === 'm' ? 'f' : 'm')]) ? '' : (option.answer_text ?? '');
};

export const getQuestionText = ({question_text_male, question_text_female, questionText}: QuizQuestionEntry, gender: string) => {
  const text = (gender === 'm' ? question_text_male : question_text_female)?.[AppTranslations.languageInForce];
  return isDefinedString(text) ? text : questionText;
};
