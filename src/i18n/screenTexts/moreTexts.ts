/*
 * Merges three tables of screen texts into one lookup table, so that callers need a single import.
 */
import type {TranslationTable} from '../TranslationEntry';
import {accountAndAppTexts} from './accountAndAppTexts';
import {contactAndReportTexts} from './contactAndReportTexts';
import {profileAndPictureTexts} from './profileAndPictureTexts';

/**
 * A key that stands in two of these tables takes its whole entry from the one spread last; the
 * wordings are not merged.
 */
export const moreTexts: TranslationTable = {
  ...accountAndAppTexts,
  ...contactAndReportTexts,
  ...profileAndPictureTexts,
};
