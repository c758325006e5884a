import {byLanguage, type Language} from './languages';

/** "LANG_NOT_SET" stands until a language is chosen. */
export type TLanguageEnum = Language | 'LANG_NOT_SET';
export const TLanguageEnum = {...byLanguage(language => language), LANG_NOT_SET: 'LANG_NOT_SET'} as {[Code in TLanguageEnum]: Code};

/** Sections of the registration questionnaire, as the server's questions name them. */
export const StateEnum = {
  build_profile: 'build_profile',
  gender: 'gender',
  quiz: 'quiz',
  upload: 'upload',
  about_you: 'about_you',
  location: 'location',
} as const;
export type StateEnum = keyof typeof StateEnum;

export const GenderEnum = {male: 'm', female: 'f', unknown: ''} as const;
export type GenderEnum = (typeof GenderEnum)[keyof typeof GenderEnum];

export const DescriptionStatusEnum = {NONE: 'NONE', REJECTED: 'REJECTED', PENDING: 'PENDING', APPROVED: 'APPROVED'} as const;
export type DescriptionStatusEnum = keyof typeof DescriptionStatusEnum;
