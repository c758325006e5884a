/*
 * Guards the translation tables against incomplete, mixed-up or wrongly worded texts. The app and
 * pop-up tables and the feed card tables are flattened into rows of key and entry, and two tests
 * share those rows. One runs findFaults on each row and expects no messages; the other learns
 * masculine Arabic words from the rows that have separate wordings and looks for them in the rows
 * that do not. The last test reads the option labels from their own tables, since there an empty
 * side is allowed.
 */
import {type Language, languages} from '../config/languages';
import {AppTranslations} from './AppTranslations';
import {FilterOptionTexts} from './FilterOptionTexts';
import {PopupTranslations} from './PopupTranslations';
import type {TranslationEntry} from './TranslationEntry';
import {feedCardButtons, feedCardTexts} from './texts/feedCardTexts';
import {UserAttributeTexts} from './UserAttributeTexts';

/**
 * latinNames repeats this marker literally, so a change here has to be made there too, or Arabic
 * texts that hold the marker are reported for Latin letters.
 */
const placeholder = '%EXTRA_DATA%';

/** Shown to women only: men and readers of unknown gender get no text. */
const womenOnly = ['APPLY_NOW', 'ARE_YOU_HALVIRA', 'HALVIRAS_EMAIL_US_PART_1', 'HALVIRAS_EMAIL_US_PART_2', 'HALVIRAS_EMAIL_US_PART_3'];

/**
 * Each text under these keys, in every language and wording, must hold the placeholder exactly
 * once; under any other key it must not appear. A new text with a placeholder therefore needs its
 * key in this list.
 */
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

/**
 * It has no g flag on purpose: test() on a global pattern remembers its last position, and reusing
 * it across texts would then skip matches.
 */
const hasArabicLetter = /\p{Script=Arabic}/u;
/**
 * Names and addresses that stay in Latin script inside Arabic sentences. The g flag makes replace
 * remove every occurrence, not just the first. A new brand name in an Arabic text has to be added
 * here, in the same case as in the text.
 */
const latinNames = /%EXTRA_DATA%|Apple|Facebook|Halvira|GPS|SMS|App Store|Google Play|English|Français|Türkçe|\S+@\S+/g;

const tables = [AppTranslations.LG, PopupTranslations.LG, feedCardTexts, feedCardButtons];
/**
 * A list of pairs rather than a merged object, so a key that stands in two of the tables is
 * checked in both and neither entry hides the other.
 */
const rows: [string, TranslationEntry][] = tables.flatMap(table => Object.entries(table));

/**
 * Returns one message for each broken rule, and an empty list for a sound row. The key matters as
 * well as the texts, because womenOnly and filledByCallers change which rules apply.
 */
function findFaults(key: string, row: TranslationEntry): string[] {
  const faults: string[] = [];
  // The push runs only when isSound is false. A failed check does not stop the function, so one
  // row can report several faults in a single run.
  const check = (isSound: boolean, fault: string) => isSound || faults.push(`${key}: ${fault}`);
  // Sorted, so the order in which a row lists its languages does not count. A missing side gives
  // an empty list, which lets a row with neither m nor f pass the comparison below.
  const languagesOf = (side: 'm' | 'f') => Object.keys(row[side] ?? {}).sort();

  // A women-only row needs f in as many languages as are configured and no m at all. In other rows
  // the two sides must match: m with AR and f with AR and FR compares "AR" to "AR,FR" and is a
  // fault, since French would then have a wording for women but none for men.
  if (womenOnly.includes(key))
    check(languagesOf('f').length === languages.length && !row.m, 'speaks to women in every language, and only to them');
  else check(String(languagesOf('m')) === String(languagesOf('f')), 'm and f hold different languages');
  for (const side of ['general', 'm', 'f'] as const) {
    // A side that is left out becomes an empty object, so the inner loop does nothing. Only the
    // languages a side holds are visited, which is why m or f may carry Arabic alone.
    const texts: Partial<Record<Language, string>> = row[side] ?? {};
    for (const [language, text] of Object.entries(texts)) {
      const where = `${side} ${language}`;
      // The general side of a women-only row has to be empty. The continue keeps such a text from
      // the checks below, where being empty would count as a fault.
      if (womenOnly.includes(key) && side === 'general') {
        check(text === '', `${where} should be empty`);
        continue;
      }
      check(text !== '' && text === text.trim(), `${where} is empty or has outer spaces`);
      // split gives one part more than there are placeholders: "blocked for %EXTRA_DATA%" gives 2,
      // a plain text 1, and a text that repeats the placeholder 3, which fails under any key.
      check(text.split(placeholder).length === (filledByCallers.includes(key) ? 2 : 1), `${where} has a wrong number of placeholders`);
      // The rules that follow compare a translation with English or look at its script, so they
      // have no meaning for the English text itself.
      if (language === 'ENG') continue;
      // Compares with the English of the same side where there is one, otherwise with the general
      // English, as for an m that holds only AR and FR.
      const english = (texts.ENG || row.general.ENG).toLowerCase();
      // A text equal to its English is taken for untranslated, unless the whole of it matches
      // sameInEnglish. French "Maintenance" passes, while a sentence that merely contains the word
      // does not, because that pattern is anchored at both ends.
      check(text.toLowerCase() !== english || sameInEnglish.test(text), `${where} is English: ${text}`);
      const latinRest = text.replace(latinNames, '');
      // With the names removed, an Arabic text ending in "Apple" passes, while any other letter
      // from a to z is a fault. The other languages must have no Arabic letters, except for the
      // name of the Arabic language, which is written in its own script everywhere.
      if (language === 'AR') check(!/[a-z]/i.test(latinRest), `${where} holds Latin letters: ${text}`);
      else check(!hasArabicLetter.test(text) || text === 'العربية', `${where} holds Arabic letters: ${text}`);
      if (language === 'FR') check(!/ [?!:;»]|« /.test(text), `${where} needs a no-break space (\\u00a0): ${text}`);
    }
  }
  return faults;
}

test('every text is complete in every language and wording', () => {
  // Comparing the collected messages with an empty list makes a failure print every fault of every
  // row at once, instead of stopping at the first.
  expect(rows.flatMap(([key, row]) => findFaults(key, row))).toEqual([]);
});

/**
 * Splits at everything that is neither a letter nor a combining mark. Marks have to stay, or a
 * vowelled word such as "نسيتِ" would lose its ending and look like the form for men. Punctuation
 * at the end, or a missing text, yields an empty string, which callers must filter out or
 * tolerate.
 */
const readWords = (text = '') => text.split(/[^\p{L}\p{M}]+/u);

// The masculine words are not listed by hand but learned from the rows with two wordings, so each
// new pair of m and f widens the check for all the other rows.
test('no Arabic text speaks to a woman as to a man', () => {
  const toMen = new Set(
    rows.flatMap(([, {m, f}]) => {
      const toWomen = readWords(f?.AR);
      // Keeps a word from the men's text if the women's text lacks it but has it with a feminine
      // ending: "أدخل" beside "أدخلي", "ستفقد" beside "ستفقدين", "متأكد" beside "متأكدة". Words
      // common to both, such as "الرمز", drop out. Empty strings are removed first, as they would
      // otherwise match texts that end in punctuation.
      return readWords(m?.AR).filter(
        word => word && !toWomen.includes(word) && ['ي', 'ين', 'ة'].some(ending => toWomen.includes(word + ending)),
      );
    }),
  );
  // Rows without an Arabic wording for men, whose general text therefore has to suit both.
  // Women-only rows land here too, but their empty general text holds no word that could match.
  const forBoth = rows.filter(([, {m}]) => !m?.AR);
  // Proves that the set was really filled. If the derivation broke and gave an empty set, the next
  // expectation would pass without checking anything.
  expect(toMen).toContain('أدخل');
  // Whole rows are compared with the empty list, so a failure shows the key and the texts to
  // reword. The remedy is either a neutral phrase or separate m and f wordings.
  expect(forBoth.filter(([, {general}]) => readWords(general.AR).some(word => toMen.has(word)))).toEqual([]);
});

// An option may be left out for one gender by leaving that side empty, but then in all languages;
// otherwise readers of some languages would see a blank label.
test('option labels are complete on each side that is offered', () => {
  const options = [...Object.entries(FilterOptionTexts.LG), ...Object.entries(UserAttributeTexts.LG)];
  // For each side, the set collects whether the label is filled in each language. All filled or
  // all empty leaves one value and passes; three filled and one empty gives both true and false,
  // size 2, and the option is reported.
  const partial = options.filter(([, {m, f}]) => [m, f].some(side => new Set(languages.map(language => side[language] !== '')).size !== 1));
  expect(partial).toEqual([]);
});
