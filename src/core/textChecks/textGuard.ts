/*
 * Gathers the single text checks and the user name rule into one object. Nearly all members are
 * direct references, so arguments and results are those of the guard itself. The checks do not
 * share one sense: the user name rule negates the length, number and letter count checks, where
 * true means acceptable, and reads true from the others as a reason to refuse.
 */
import * as guards from './guards';
import {checkUserNameValid} from './userNameRule';

/** Every check on a short text that a member typed. The application calls only `isValidUserName` and `handleTextWithDifferentLanguages`. */
export const textGuard = {
  checkHasAcceptedLength: guards.checkLengthAcceptedGuard,
  checkHasEmailExists: guards.checkEmailExistsGuard,
  checkHasValidEmail: guards.checkIsValidEmailGuard,
  checkHasPhoneNumber: guards.checkHasPhoneNumberGuard,
  checkHasWords: guards.checkHasWordsGuards,
  checkHasRepeatingLetters: guards.checkHasRepeatingLettersGuard,
  checkHasLongPunctuation: guards.checkHasLongPunctuationGuard,
  checkHasLongWords: guards.checkHasLongWordsGuard,
  checkHasRepeatedWords: guards.checkHasRepeatedWordsGuard,
  checkHasRestrictedPhrases: guards.checkRestrictedPhrasesGuard,
  checkHasBadWords: guards.checkbadWordsGuard,
  checkHasSocialMedia: guards.checkSocialMediaExistsGuard,
  /** Unlike its neighbours, true means that the text is fine. */
  checkHasAcceptedNumbers: guards.checkHasNumbersAcceptedGuard,
  checkHasEmoticons: guards.checkHasEmoticonsGuard,
  checkHasSymbols: guards.checkHasSymbolsGuard,
  checkIfArrayRestricted: guards.checkIfArrayRestricted,
  checkHasMinNumberOfLetters: guards.checkLengthLettersAcceptedGuard,
  handleTextWithDifferentLanguages: guards.handleTextWithDifferentLanguages,
  // Any kind other than 'ADMIN' gets the member limits, 3 and 14.
  isValidUserName: ({userName}: {userName: string}): boolean => checkUserNameValid(userName, 'OTHERS'),
  // Differs from the member's check in the maximum length alone, 200 instead of 14.
  isAdminValidUserName: ({userName}: {userName: string}): boolean => checkUserNameValid(userName, 'ADMIN'),
};
