// Writes src/core/textChecks/badWords.ts anew from the word lists of the package naughty-words: node scripts/badWords.mjs
import {execFileSync} from 'node:child_process';
import {writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';

const lists = createRequire(import.meta.url)('naughty-words');
const target = new URL('../src/core/textChecks/badWords.ts', import.meta.url);

// Given names and everyday words; a member may well be called or write these.
const harmless = new Set([
  ...['فرج', 'خول', 'am', 'sike', 'con', 'dick', 'folle', 'gerbe', 'pédale', 'péter', 'tanche', 'trique', 'bitte', 'butt', 'snatch'],
  ...['bastardo', 'intercourse', 'spastic', 'swinger', 'octopussy', 'playboy', 'domination', 'bander', 'zizi', 'amı'],
]);
// What the package lacks, and words of money, meetings or dating, which have no place in a search for marriage.
const ownArabic = ['رعشة', 'جنس', 'شراميط', 'منيوك', 'كلب', 'حمار', 'عشيقة', 'صداقة', 'ريال', 'دولار', 'فندق', 'مساج', 'كاشيو'];
const ownLatin = ['SEKS', 'Siktir git', 'SHARMOUTA', 'KOSOMAK', 'CASHU', 'MONEY', 'DOLLAR', 'MASSAGE', 'hotel', 'dating'];

/** A word as members write it: with the article, with a pronoun behind it, and with ه for a final ة. */
const arabicForms = word => {
  const isFeminine = word.endsWith('ة');
  const stem = isFeminine ? `${word.slice(0, -1)}ت` : word;
  const bare = isFeminine ? [word, `${word.slice(0, -1)}ه`] : [word];
  return [...bare, ...bare.map(form => `ال${form}`), ...['ي', 'ك', 'ه', 'ها'].map(pronoun => stem + pronoun)];
};

const arabic = [...lists.ar, ...ownArabic].filter(word => !harmless.has(word)).flatMap(arabicForms);
const latin = [...lists.en, ...lists.fr, ...lists.tr].filter(word => /^\p{L}+$/u.test(word) && !harmless.has(word));
const words = [...new Set([...arabic, ...latin, ...ownLatin])];

writeFileSync(
  target,
  `/**
 * Written by scripts/badWords.mjs; change that, not this file.
 * Mostly from the "List of Dirty, Naughty, Obscene, and Otherwise Bad Words" (package naughty-words), license CC-BY-4.0.
 */
export const badWords: readonly string[] = ${JSON.stringify(words)};
`,
);
execFileSync('npx', ['biome', 'format', '--write', target.pathname], {stdio: 'inherit'});
console.log(`${words.length} words`);
