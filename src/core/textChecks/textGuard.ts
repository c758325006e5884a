import * as guards from './guards';
import {checkUserNameValid} from './userNameRule';

/** The checks on a short text that a member typed, under the names that the rest of the application uses. */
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
  isValidUserName: ({userName}: {userName: string}): boolean => checkUserNameValid(userName, 'OTHERS'),
  isAdminValidUserName: ({userName}: {userName: string}): boolean => checkUserNameValid(userName, 'ADMIN'),
};
