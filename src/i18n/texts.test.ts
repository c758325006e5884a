import {AppTranslations} from './AppTranslations';
import {FilterOptionTexts} from './FilterOptionTexts';
import {PopupTranslations} from './PopupTranslations';
import popupTextKeys from './popupTextKeys.json';
import screenTextKeys from './screenTextKeys.json';
import type {Language, TranslationEntry, TranslationTable} from './TranslationEntry';
import {UserAttributeTexts} from './UserAttributeTexts';

const languages: Language[] = ['AR', 'ENG', 'FR', 'TR'];
const placeholder = '%EXTRA_DATA%';

/** Shown to women only: men and readers of unknown gender get no text. */
const womenOnly = ['APPLY_NOW', 'ARE_YOU_HALVIRA', 'HALVIRAS_EMAIL_US_PART_1', 'HALVIRAS_EMAIL_US_PART_2', 'HALVIRAS_EMAIL_US_PART_3'];

const filledByCallers = [
  'IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_TITLE',
  'LEFT_CONVERSATION',
  'MESSAGES_FROM_USER',
  'ONE_O_ONE_C_EMBEDDED',
  'ONE_O_TWO_EMBEDDED',
  'PEER_SENT_SALAM',
  'POP_UP_DEVICE_TEMPORARY_BANNED',
  'POP_UP_USER_TEMPORARY_BANNED',
  'USER_TEMPORARY_BANNED',
];

/** Words that French or Turkish writes as English does. */
const sameInEnglish =
  /^(AM|PM|OK|Active|Code|Conditions|Conversations|Description|Descriptions|Facebook|Halviras?|Maintenance|Messages|Misyar|Notifications|Photos|Questions|Religion|Salam|Selfie|cm|kg|km|Distance \(km\)|Mona|Hessa|Salma|العربية|English|Français|Türkçe|[\d/:, ]+|\S+@\S+)$/i;

const hasArabicLetter = /\p{Script=Arabic}/u;
const latinNames = /%EXTRA_DATA%|Apple|Facebook|Halvira|GPS|SMS|App Store|Google Play|English|Français|Türkçe|\S+@\S+/g;

function findFaults(key: string, row: TranslationEntry, genderedLanguages: string): string[] {
  const gendered = genderedLanguages.split(' ').filter(Boolean).sort().join(' ');
  const isForWomen = womenOnly.includes(key);
  const faults: string[] = [];
  const check = (isSound: boolean, fault: string) => isSound || faults.push(`${key}: ${fault}`);

  check(Object.keys(row.general).sort().join(' ') === languages.join(' '), 'general lacks a language');
  for (const side of ['m', 'f'] as const) {
    const expected = isForWomen && side === 'm' ? '' : gendered;
    check(
      Object.keys(row[side] ?? {})
        .sort()
        .join(' ') === expected,
      `${side} should hold the languages "${expected}"`,
    );
  }
  for (const side of ['general', 'm', 'f'] as const) {
    const texts: Partial<Record<Language, string>> = row[side] ?? {};
    for (const [language, text] of Object.entries(texts)) {
      const where = `${side} ${language}`;
      if (isForWomen && side === 'general') {
        check(text === '', `${where} should be empty`);
        continue;
      }
      check(text !== '' && text === text.trim(), `${where} is empty or has outer spaces`);
      check(text.split(placeholder).length === (filledByCallers.includes(key) ? 2 : 1), `${where} has a wrong number of placeholders`);
      if (language === 'ENG') continue;
      const english = (texts.ENG || row.general.ENG).toLowerCase();
      check(text.toLowerCase() !== english || sameInEnglish.test(text), `${where} is English: ${text}`);
      const latinRest = text.replace(latinNames, '');
      if (language === 'AR') check(!/[a-z]/i.test(latinRest), `${where} holds Latin letters: ${text}`);
      else check(!hasArabicLetter.test(text) || text === 'العربية', `${where} holds Arabic letters: ${text}`);
    }
  }
  return faults;
}

const tables: [string, TranslationTable, Record<string, string>][] = [
  ['screen', AppTranslations.LG, screenTextKeys],
  ['popup', PopupTranslations.LG, popupTextKeys],
];

test.each(tables)('the %s texts are complete in every language and wording', (_name, table, expectedKeys) => {
  expect(Object.keys(table).sort()).toEqual(Object.keys(expectedKeys).sort());
  expect(Object.entries(table).flatMap(([key, row]) => findFaults(key, row, expectedKeys[key] ?? ''))).toEqual([]);
});

test('option labels are complete on each side that is offered', () => {
  const rows = [...Object.entries(FilterOptionTexts.LG), ...Object.entries(UserAttributeTexts.LG)];
  const partial = rows.filter(([, {m, f}]) => [m, f].some(side => new Set(languages.map(language => side[language] !== '')).size !== 1));
  expect(partial).toEqual([]);
  expect([Object.keys(FilterOptionTexts.LG).length, Object.keys(UserAttributeTexts.LG).length]).toEqual([61, 27]);
});
