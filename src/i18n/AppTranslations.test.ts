/*
 * Checks which wording a reader gets by language and gender, how words from outside become text,
 * and how a name is placed in a sentence. Each lookup goes through the shared AppTranslations,
 * whose language and gender are set first.
 */
import type {Language} from '../config/languages';
import {session} from '../core/session';
import {AppTranslations, toReadyText} from './AppTranslations';

/**
 * The cast lets a row set a language that does not exist, such as "XX", which is then read in
 * Arabic.
 */
const read = (language: string, gender: string) => {
  AppTranslations.setLanguage(language as Language);
  session.setMember({userID: 7, uuid: 'u', gender});
  return AppTranslations;
};

test.each([
  ['AR', 'm', 'CLOSE_BUTTON', 'موافق'],
  ['AR', 'f', 'CLOSE_BUTTON', 'موافقة'],
  ['LANG_NOT_SET', '', 'CLOSE_BUTTON', 'موافق'],
  ['TR', 'f', 'CLOSE_BUTTON', 'Tamam'],
  ['ENG', 'f', 'ARE_YOU_HALVIRA', 'Are you an experienced Halvira?'],
  ['ENG', 'm', 'ARE_YOU_HALVIRA', ''],
  ['XX', 'm', 'CANCEL', 'إلغاء'],
] as const)('in %s a reader "%s" gets %s as %s', (language, gender, key, text) => {
  expect(read(language, gender).get(key)).toBe(text);
});

// Whatever is not 'm' has 'm' as its opposite, so an unknown gender gets the same text as 'f'.
test.each([
  ['m', 'Actif'],
  ['f', 'Active'],
  ['', 'Active'],
])('a writer "%s" words a text for the other gender', (gender, text) => {
  expect(read('FR', gender).getMessageWithOppositeGender('USER_ACTIVE')).toBe(text);
});

test.each([
  ['INVALID_EMAIL', 'You entered an incorrect email address'],
  ['USER_APPLE_DOES_NOT_EXIST', 'Server problem, please try again later'],
  ['', 'Server problem, please try again later'],
  ['Too many people ask at once.', 'Too many people ask at once.'],
])('"%s" from outside is told as "%s"', (words, text) => {
  AppTranslations.setLanguage('ENG');
  expect(toReadyText(words)).toBe(text);
});

test('a name is set apart from the sentence around it, whatever characters it holds', () => {
  // As a plain replacement string, "$&" would insert the placeholder and "$'" the rest of the
  // sentence. The name must come out unchanged.
  const texts = read('ENG', 'm');
  expect(texts.getWithExtraData('PEER_SENT_SALAM', "Ali$&$'", true)).toBe(
    "\u2068Ali$&$'\u2069 sends his salam and wants to chat with you!",
  );
  // This text has no placeholder, so the name is dropped.
  expect(texts.getWithExtraData('CANCEL', 'Ali')).toBe('Cancel');
  // The first letter would turn the sentence round.
  expect(read('AR', 'f').getWithExtraData('ONE_O_TWO_EMBEDDED', 'Ali')).toMatch(/^\u200F\u2068Ali\u2069 بانتظارك/);
});
