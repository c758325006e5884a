import {textGuard} from './textGuard';

const lists = {useAdditionalDefault: true, exactAppearance: false};
const hasBadWords = (text: string, exactAppearance = false) =>
  textGuard.checkHasBadWords({text, badWords: [], useAdditionalDefault: true, exactAppearance});
const hasSocialMedia = (text: string, exactAppearance = false) =>
  textGuard.checkHasSocialMedia({text, socialMedia: [], useAdditionalDefault: true, exactAppearance});
const hasPhrase = (text: string) => textGuard.checkHasRestrictedPhrases({text, restrictedPhrases: [], useAdditionalDefault: true});

test.each([
  ['٠١٢٣٤', true],
  ['٠١٢٣', false],
  ['call 12345', true],
  ['1234', false],
  ['123 456', true],
  ['12-34', true],
  ['+966 (50) 123-4567', true],
  ['a1234567b', false],
  ['31 ans, 2 enfants', false],
])('phone number in %s: %s', (text, expected) => {
  expect(textGuard.checkHasPhoneNumber(text)).toBe(expected);
});

test.each([
  ['write to a.b@c.de please', true, false],
  ['a.b@c.de', true, true],
  ['"any thing"@c.de', false, true],
  ['a@[127.0.0.1]', false, true],
  ['a..b@c.de', true, false],
  ['a@c.d', true, false],
  ['a@c', false, false],
])('e-mail address in %s: %s, as a whole: %s', (text, isHeld, isWhole) => {
  expect(textGuard.checkHasEmailExists(text)).toBe(isHeld);
  expect(textGuard.checkHasValidEmail(text)).toBe(isWhole);
});

test.each([
  ['length counts code units', textGuard.checkHasAcceptedLength({text: 'a😀', minLength: 3, maxLength: 3}), true],
  ['five equal characters', textGuard.checkHasRepeatingLetters({text: 'aaaaab', numberAccepted: 5}), false],
  ['six equal spaces', textGuard.checkHasRepeatingLetters({text: 'a      b', numberAccepted: 5}), true],
  ['four marks', textGuard.checkHasLongPunctuation({text: 'a?!?!a', numberAccepted: 4}), false],
  ['five different marks', textGuard.checkHasLongPunctuation({text: "a-'|^)a", numberAccepted: 4}), true],
  ['digits of both kinds', textGuard.checkHasAcceptedNumbers({text: '12٣٤', maxNumbersAccepted: 4}), true],
  ['one digit too many', textGuard.checkHasAcceptedNumbers({text: '12٣٤5', maxNumbersAccepted: 4}), false],
  ['other Arabic digits', textGuard.checkHasAcceptedNumbers({text: '۱۲۳۴۵', maxNumbersAccepted: 4}), true],
  ['a space as emoticon', textGuard.checkHasEmoticons('a b'), true],
  ['an ellipsis as emoticon', textGuard.checkHasEmoticons('a…'), true],
  ['an emoji', textGuard.checkHasEmoticons('a🕌'), true],
  ['letters and digits', textGuard.checkHasEmoticons('ab٣Ğ1'), false],
  ['an Arabic comma', textGuard.checkHasSymbols('أ،ب'), true],
  ['marks of names', textGuard.checkHasSymbols('a-b_c.d'), false],
  ['enough words', textGuard.checkHasWords({text: 'a bb ccc dddd', minNumberOfSeparatedWords: 4, minNumberOfMeaningFullWords: 1}), true],
  ['short words', textGuard.checkHasWords({text: 'a bb ccc dddd', minNumberOfSeparatedWords: 4, minNumberOfMeaningFullWords: 2}), false],
  ['a word twice', textGuard.checkHasRepeatedWords({text: 'نعم نعم', numberOfWordsAccepted: 1}), true],
  ['a word twice of three', textGuard.checkHasRepeatedWords({text: 'yes yes', numberOfWordsAccepted: 2}), false],
  ['eleven letters', textGuard.checkHasLongWords({text: 'abcdefghijk', numberOfLettersAccepted: 10, numberOfWordsAccepted: 0}), true],
  ['ten letters', textGuard.checkHasLongWords({text: 'abcdefghij', numberOfLettersAccepted: 10, numberOfWordsAccepted: 0}), false],
  ['Turkish letters', textGuard.checkHasMinNumberOfLetters({text: 'şığ', minLength: 3}), true],
  ['too few letters', textGuard.checkHasMinNumberOfLetters({text: 'ab1', minLength: 3}), false],
])('%s', (_case, result, expected) => {
  expect(result).toBe(expected);
});

test.each([
  ['bad word inside a sentence', hasBadWords('what a Twink, he said'), true],
  ['bad word inside another word', hasBadWords('Essex and السكسون'), false],
  ['bad word exactly', hasBadWords('hotel', true), true],
  ['bad word not exactly', hasBadWords('my hotel', true), false],
  ['a service in Arabic', hasSocialMedia('عندي واتساب'), true],
  ['a service with full stops', hasSocialMedia('س.ن.ا.ب'), true],
  ['full stops stand for themselves', hasSocialMedia('سxنxاxب'), false],
  ['a phrase in small letters', hasPhrase('she said kes sesini!'), true],
  ['a phrase inside a longer word', hasPhrase('مصارير'), false],
  ['no entries at all', textGuard.checkHasBadWords({...lists, text: 'sex', badWords: [], useAdditionalDefault: false}), false],
  ['an entry of the caller', textGuard.checkHasBadWords({...lists, text: 'a (b) c', badWords: ['(b)']}), true],
])('%s', (_case, result, expected) => {
  expect(result).toBe(expected);
});

test('one bad piece is enough', () => {
  const check = (arrayOfTexts: string[] | undefined, ...arrayToCheck: string[]) =>
    textGuard.checkIfArrayRestricted({arrayOfTexts, arrayToCheck, exactAppearance: true});
  expect(check(undefined, 'EMAIL')).toBe(false);
  expect(check(['fine', 'a@b.cd'], 'EMAIL')).toBe(true);
  expect(check(['fine', 'a@b.cd'], 'PHONE_NUMBER', 'BAD_WORDS', 'SOCIAL_MEDIA')).toBe(false);
});

test.each([
  ['Ali', true],
  ['Maryam_Ali.27', true],
  ['fourteenletter', true],
  ['fifteenletters1', false],
  ['Al', false],
  ['ab1', false],
  ['خولة', true],
  ['Bander', true],
  ['أمّ_يوسف', true],
  ['Çiğdem', true],
  ['Çiğdem_W', false],
  ['Aliعلي', false],
  ['Zoé', false],
  ['Ali Omar', false],
  ['Ali@home', false],
  ['Ali.Omar', true],
  ['A.l.iOmar', false],
  ['Ali1234', true],
  ['Ali12345', false],
  ['aaaaali', true],
  ['aaaaaali', false],
  ['sex', false],
  ['Ali_sex', false],
  ['Ali-Insta', false],
  ['فلوس', false],
])('user name %s: %s', (userName, expected) => {
  expect(textGuard.isValidUserName({userName})).toBe(expected);
});

test('administrators may have long names', () => {
  const longName = 'Support-Team'.repeat(16);
  expect(textGuard.isAdminValidUserName({userName: longName})).toBe(true);
  expect(textGuard.isAdminValidUserName({userName: longName.padEnd(201, 'ab')})).toBe(false);
});
