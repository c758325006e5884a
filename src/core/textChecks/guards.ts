import {badWords as defaultBadWords} from './badWords';
import {restrictedPhrases as defaultPhrases, socialMediaNames} from './guardLists';
import {GET_REG_EXPRESSION, holdsEntry} from './matchWordList';

type Text = {text: string};
type ListOptions = {useAdditionalDefault: boolean; exactAppearance: boolean};

const withDefaults = (own: readonly string[], defaults: readonly string[], useAdditionalDefault: boolean) =>
  useAdditionalDefault ? [...own, ...defaults] : own;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

export const checkLengthAcceptedGuard = ({text, minLength, maxLength}: Text & {minLength: number; maxLength: number}): boolean =>
  minLength <= text.length && text.length <= maxLength;

export const checkEmailExistsGuard = (text: string): boolean => /[a-z0-9._-]+@[a-z0-9._-]+\.[a-z0-9._-]+/i.test(text);

const segment = '[^<>()[\\]\\\\.,;:\\s@"]+';
const domain = '(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[a-zA-Z0-9-]+\\.)+[a-zA-Z]{2,})';

/** Source of a pattern for a whole address; a caller may be stricter about how the part before the "@" begins. */
export const emailPattern = (firstSegment = segment): string => `(?:${firstSegment}(?:\\.${segment})*|".+")@${domain}`;

export const checkIsValidEmailGuard = (text: string): boolean => typeof text === 'string' && new RegExp(`^${emailPattern()}$`).test(text);

export const checkHasPhoneNumberGuard = (text: string): boolean =>
  /[\u0660-\u0669]{5}/.test(text) || /\b\+?\(?\d{2,6}\)?[-\s.]?[-\s/.\d]{3,15}\b/.test(text);

export function checkHasWordsGuards({
  text,
  minNumberOfSeparatedWords,
  minNumberOfMeaningFullWords,
}: Text & {minNumberOfSeparatedWords: number; minNumberOfMeaningFullWords: number}): boolean {
  const pieces = text.split(' ');
  const meaningful = pieces.filter(piece => piece.length > 2);
  return pieces.length >= minNumberOfSeparatedWords && meaningful.length > minNumberOfMeaningFullWords;
}

export const checkHasRepeatingLettersGuard = ({text, numberAccepted}: Text & {numberAccepted: number}): boolean =>
  new RegExp(`(.)\\1{${numberAccepted},}`).test(text);

export const checkHasLongPunctuationGuard = ({text, numberAccepted}: Text & {numberAccepted: number}): boolean =>
  new RegExp(`[$&+,:;=?@#|'<>.^*()%!-]{${numberAccepted + 1}}`).test(text);

export function checkHasLongWordsGuard({
  text,
  numberOfLettersAccepted,
  numberOfWordsAccepted,
}: Text & {numberOfLettersAccepted: number; numberOfWordsAccepted: number}): boolean {
  const longRuns = (letters: string) => count(text, new RegExp(`[${letters}]{${numberOfLettersAccepted + 1},}`, 'g'));
  return longRuns('A-Za-z') > numberOfWordsAccepted || longRuns('\\u0621-\\u064A') > numberOfWordsAccepted;
}

export function checkHasRepeatedWordsGuard({text, numberOfWordsAccepted}: Text & {numberOfWordsAccepted: number}): boolean {
  const latin = new RegExp(`(\\w+)(?:\\W+\\1){${numberOfWordsAccepted},}`);
  const arabic = new RegExp(`([\\u0621-\\u064A]+)(?:[^\\u0621-\\u064A]+\\1){${numberOfWordsAccepted},}`);
  return latin.test(text) || arabic.test(text);
}

export const checkRestrictedPhrasesGuard = ({
  text,
  restrictedPhrases,
  useAdditionalDefault,
}: Text & {restrictedPhrases: readonly string[]; useAdditionalDefault: boolean}): boolean =>
  GET_REG_EXPRESSION(withDefaults(restrictedPhrases, defaultPhrases, useAdditionalDefault)).test(text.toUpperCase());

export const checkbadWordsGuard = ({
  text,
  badWords,
  useAdditionalDefault,
  exactAppearance,
}: Text & {badWords: readonly string[]} & ListOptions): boolean =>
  holdsEntry(text, withDefaults(badWords, defaultBadWords, useAdditionalDefault), exactAppearance);

export const checkSocialMediaExistsGuard = ({
  text,
  socialMedia,
  useAdditionalDefault,
  exactAppearance,
}: Text & {socialMedia: readonly string[]} & ListOptions): boolean =>
  holdsEntry(text, withDefaults(socialMedia, socialMediaNames, useAdditionalDefault), exactAppearance);

export const checkHasNumbersAcceptedGuard = ({text, maxNumbersAccepted}: Text & {maxNumbersAccepted: number}): boolean =>
  count(text, /[0-9\u0660-\u0669]/g) <= maxNumbersAccepted;

/** The plain space counts too: a name may not hold one. */
export const checkHasEmoticonsGuard = (text: string): boolean => /[\u00A9\u00AE\u2000-\u3300 ]|[\uD83C-\uD83E][\uD000-\uDFFF]/.test(text);

export const checkHasSymbolsGuard = (text: string): boolean => /[|\\/~^:,;\u061B?!&%$@*+\u060C]/.test(text);

export const checkLengthLettersAcceptedGuard = ({text, minLength}: Text & {minLength: number}): boolean =>
  count(text, /[A-Za-z\u0621-\u064AİıÇçĞğÖöŞşÜüÑñÝýÞþ]/g) >= minLength;

/** Keeps a text in its own writing direction inside a sentence of the other one. */
export const handleTextWithDifferentLanguages = ({textToParse}: {textToParse: string}): string => `\u2068${textToParse}\u2069`;

const pieceChecks: Record<string, (text: string, exactAppearance: boolean) => boolean> = {
  BAD_WORDS: (text, exactAppearance) => checkbadWordsGuard({text, badWords: [], useAdditionalDefault: true, exactAppearance}),
  EMAIL: checkEmailExistsGuard,
  PHONE_NUMBER: checkHasPhoneNumberGuard,
  SOCIAL_MEDIA: (text, exactAppearance) =>
    checkSocialMediaExistsGuard({text, socialMedia: [], useAdditionalDefault: true, exactAppearance}),
};

/** Whether any of the texts fails any of the checks "BAD_WORDS", "EMAIL", "PHONE_NUMBER" and "SOCIAL_MEDIA" that are named. */
export const checkIfArrayRestricted = ({
  arrayOfTexts = [],
  arrayToCheck,
  exactAppearance,
}: {
  arrayOfTexts?: readonly string[];
  arrayToCheck: readonly string[];
  exactAppearance: boolean;
}): boolean => arrayOfTexts.some(text => arrayToCheck.some(kind => pieceChecks[kind]?.(text, exactAppearance)));
