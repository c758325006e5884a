import type {ServerFullData} from './ProfileRecord';

type TextByLanguage = {AR: string; ENG: string; FR: string; TR: string};

export type QuizAnswerOption = {
  answer_text: string;
  answer_value: string | number;
  answer_id: string | number;
  answer_male_arabic: string;
  answer_female_arabic: string;
  answer_male_english: string;
  answer_female_english: string;
  answer_male_french: string;
  answer_female_french: string;
  answer_male_turkish: string;
  answer_female_turkish: string;
};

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

const questionTexts = (row: Row, gender: 'male' | 'female'): TextByLanguage => {
  const text = (language: string) => (row[`question_${gender}_${language}`] as string | undefined) ?? '';
  return {AR: text('arabic'), ENG: text('english'), FR: text('french'), TR: text('turkish')};
};

const answerOption = (row: Row) =>
  ({
    answer_text: row.answer_text,
    answer_value: row.answer_value,
    answer_id: row.answer_value,
    answer_male_arabic: row.answer_male_arabic,
    answer_female_arabic: row.answer_female_arabic,
    answer_male_english: row.answer_male_english,
    answer_female_english: row.answer_female_english,
    answer_male_french: row.answer_male_french,
    answer_female_french: row.answer_female_french,
    answer_male_turkish: row.answer_male_turkish,
    answer_female_turkish: row.answer_female_turkish,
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
