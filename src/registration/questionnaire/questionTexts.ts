import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import type {RegistrationQuestion} from './RegistrationQuestion';

const hints: Record<string, TextKey> = {
  age: 'AGE_ERROR_MESSAGE',
  weight: 'WEIGHT_ERROR_MESSAGE',
  height: 'HEIGHT_ERROR_MESSAGE',
  about_you: 'DESCRIBE_YOURSELF_RULE',
};

const headings: Record<string, [TextKey, TextKey]> = {
  uploadPicture: ['PHOTOS_TITLE', 'PHOTOS_SUBTITLE'],
  about_you: ['DESCRIPTION_CONDITIONS', 'DESCRIPTION_MAIN_BODY'],
};

/** What an answer has to be like. */
export const getPossibleAnswersText = (question: RegistrationQuestion | undefined): string => {
  const hint = hints[question?.name ?? ''];
  return hint ? AppTranslations.get(hint) : `${AppTranslations.get('POSSIBLE_ANSWERS')} ${question?.allowed_answers ?? 0}`;
};

export const getQuestionHeading = (question: RegistrationQuestion | undefined): {text: string; subText: string} => {
  const heading = headings[question?.name ?? ''];
  if (heading) return {text: AppTranslations.get(heading[0]), subText: AppTranslations.get(heading[1])};
  return {text: question?.question_text ?? '', subText: question?.sub_question_text ?? ''};
};
