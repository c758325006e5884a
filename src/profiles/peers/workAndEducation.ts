import {questionsIds} from '../../core/records/questionsIds';
import type {QuizQuestionEntry} from '../../core/records/quizMap';
import {getAnswerField} from '../quiz/answerTexts';

/** What a peer answered about both, worded for the peer's own gender. */
export const getWorkAndEducation = (quiz: Map<string, QuizQuestionEntry>, gender: string) => {
  const textOf = (questionID: number): string => {
    const {answers, availableAnswers} = quiz.get(String(questionID)) ?? {};
    const chosen = availableAnswers?.find(({answer_value}) => String(answer_value) === String(answers?.[0]));
    return chosen?.[getAnswerField(gender)] ?? '';
  };
  return {work: textOf(questionsIds.WORK_NEW_QUESTION_ID), education: textOf(questionsIds.EDUCATION_NEW_QUESTION_ID)};
};
