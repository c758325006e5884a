/*
 * Decides whether a user name may be used. A chain of guards can each refuse it, and what passes
 * must still fit one alphabet as a whole. The kind changes only the length limits, and the caller
 * learns no reason for a refusal.
 */
import * as guards from './guards';

const member = {minLength: 3, maxLength: 14};
const administrator = {minLength: 3, maxLength: 200};

/** A name keeps to one alphabet, so that nobody can pass for another member with letters that look alike. */
const alphabets = [/^[A-Za-z0-9_.-]*$/, /^[\u0600-\u061E\u0620-\u06FF0-9_.-]*$/, /^[A-PR-VYZa-pr-vyzÇçĞğİıÖöŞşÜü0-9_.-]*$/];

const lists = {useAdditionalDefault: true, exactAppearance: true};

/**
 * Splits at one mark at a time: "a-b_c" is checked as "a" and "b_c", then as "a-b" and "c", then
 * whole, because it has no dot.
 */
const piecesAreRestricted = (text: string) =>
  ['-', '_', '.'].some(mark =>
    guards.checkIfArrayRestricted({
      arrayOfTexts: text.split(mark),
      arrayToCheck: ['BAD_WORDS', 'EMAIL', 'PHONE_NUMBER', 'SOCIAL_MEDIA'],
      exactAppearance: true,
    }),
  );

export function checkUserNameValid(text: string, kind: string): boolean {
  const isRefused =
    !guards.checkLengthAcceptedGuard({text, ...(kind === 'ADMIN' ? administrator : member)}) ||
    !guards.checkHasNumbersAcceptedGuard({text, maxNumbersAccepted: 4}) ||
    guards.checkHasEmoticonsGuard(text) ||
    guards.checkHasSymbolsGuard(text) ||
    guards.checkSocialMediaExistsGuard({text, socialMedia: [], ...lists}) ||
    guards.checkbadWordsGuard({text, badWords: [], ...lists}) ||
    guards.checkRestrictedPhrasesGuard({text, restrictedPhrases: [], useAdditionalDefault: true}) ||
    guards.checkHasPhoneNumberGuard(text) ||
    guards.checkHasLongPunctuationGuard({text, numberAccepted: 4}) ||
    guards.checkHasRepeatingLettersGuard({text, numberAccepted: 5}) ||
    piecesAreRestricted(text) ||
    text.split('.').length > 2 ||
    !guards.checkLengthLettersAcceptedGuard({text, minLength: 3});
  // Digits and the three marks fit each alphabet, so "ali_1" passes, while "aliع" fits none.
  return !isRefused && alphabets.some(alphabet => alphabet.test(text));
}
