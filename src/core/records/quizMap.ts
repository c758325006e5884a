import {byLanguage, type Language, type LanguageName, languageNames} from '../../config/languages';
import type {ServerFullData} from './ProfileRecord';

type TextByLanguage = Record<Language, string>;

/** The fields that hold an answer's wordings. */
export type AnswerField = `answer_${'male' | 'female'}_${LanguageName}`;

export type QuizAnswerOption = {
  answer_text: string;
  answer_value: string | number;
  answer_id: string | number;
} & Record<AnswerField, string>;

export type QuizQuestionEntry = {
  question_text_male: TextByLanguage;
  question_text_female: TextByLanguage;
  questionText: string;
  questionType: number;
  allowedAnswers: number;
  availableAnswers: QuizAnswerOption[];
  answers: (string | number)[];
  questionID: number;
};

/** Question id as text → entry. Whole-number keys are walked in ascending order. */
export type QuizMap = Record<string, QuizQuestionEntry>;

type Row = Record<string, unknown>;

const questionTexts = (row: Row, gender: 'male' | 'female'): TextByLanguage =>
  byLanguage(language => (row[`question_${gender}_${languageNames[language]}`] as string | undefined) ?? '');

const answerFields = Object.values(languageNames).flatMap((name): AnswerField[] => [`answer_male_${name}`, `answer_female_${name}`]);

const answerOption = (row: Row) =>
  ({
    answer_text: row.answer_text,
    answer_value: row.answer_value,
    answer_id: row.answer_value,
    ...Object.fromEntries(answerFields.map(field => [field, row[field]])),
  }) as QuizAnswerOption;

/** Undefined when the lists can't be read: half a quiz would hide answers. */
export function getUserCustomizedQuiz(data: ServerFullData): QuizMap | undefined {
  const {quizQuestions, quizAnswers} = data;
  if (!Array.isArray(quizQuestions) || !Array.isArray(quizAnswers)) return undefined;
  if ([...quizQuestions, ...quizAnswers].some(row => row === null || typeof row !== 'object')) return undefined;
  const quiz: QuizMap = {};
  for (const row of quizQuestions) {
    quiz[String(row.question_id)] = {
      question_text_male: questionTexts(row, 'male'),
      question_text_female: questionTexts(row, 'female'),
      questionText: row.question_text as string,
      questionType: row.question_type as number,
      allowedAnswers: row.allowed_answers as number,
      availableAnswers: [],
      answers: [],
      questionID: row.question_id as number,
    };
  }
  for (const row of quizAnswers) {
    const entry = quiz[String(row.question_id)];
    if (!entry) continue;
    entry.availableAnswers.push(answerOption(row));
    if (row.is_answered === 1) entry.answers.push(row.answer_value as string | number);
  }
  return quiz;
}
