import {isLanguage, type Language} from '../../config/languages';
import {PublicAPIAdapter} from '../api/PublicAPIAdapter';
import {isDefinedString} from '../checks';
import {session} from '../session';
import {MMKVStorageAdapter} from '../storage/MMKVStorageAdapter';
import {countryNames} from './countryNames';

/** One option of a pick list: its code and its label in each language. */
export type LocalizedOption = {key: string} & Record<Language, string>;

const GULF = ['SA', 'BH', 'QA', 'OM', 'KW', 'AE'];
const NORTH_AFRICA = ['DZ', 'EG', 'TN', 'MA'];
const TRIBE_NON_HIDDEN = [...GULF, 'JO', 'IQ'];

const GROUPS = {
  GCC: GULF,
  NORTH_AFRICA,
  TRIBE_NON_HIDDEN,
  SKIN_NON_HIDDEN: [...TRIBE_NON_HIDDEN, ...NORTH_AFRICA],
};

const TURKISH_FIRST_LETTERS: Record<string, string> = {Ç: 'C', İ: 'I', Ö: 'O', Ş: 'S', Ü: 'U'};

const codes = Object.keys(countryNames);
const sortedCodes: Partial<Record<Language, string[]>> = {};

/** By character codes, not by the rules of the language: members know the lists in this order. */
function getSortedCodes(language: Language): string[] {
  const sortName = (code: string) => {
    const name = countryNames[code]?.[language] ?? '';
    return language === 'TR' ? name.replace(/^[ÇİÖŞÜ]/, letter => TURKISH_FIRST_LETTERS[letter] ?? letter) : name;
  };
  sortedCodes[language] ??= codes
    .map(code => ({code, name: sortName(code)}))
    .sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)))
    .map(({code}) => code);
  return sortedCodes[language];
}

const toOptions = (chosen: string[]): LocalizedOption[] =>
  chosen.flatMap(key => {
    const names = countryNames[key];
    return names ? [{key, ...names}] : [];
  });

export function getCountriesCodes(kind: keyof typeof GROUPS | 'ALL' | 'SORTED'): string[];
export function getCountriesCodes(kind: string): string[] | undefined;
export function getCountriesCodes(kind: string) {
  if (kind === 'ALL') return [...codes];
  if (kind === 'SORTED') return [...getSortedCodes(session.languageInForce)];
  return Object.hasOwn(GROUPS, kind) ? [...GROUPS[kind as keyof typeof GROUPS]] : undefined;
}

export function getCountriesAsObject(kind: string, selected: string[]): LocalizedOption[] {
  if (kind === 'ALL') return toOptions(getSortedCodes(session.languageInForce));
  return kind === 'SELECTED' ? toOptions(codes.filter(code => selected.includes(code))) : [];
}

export function getOneCountry({by, code, value}: {by: string; code?: string; value?: string}): string | undefined {
  const {language} = session;
  // Before a language is chosen no country has a name.
  const nameOf = (key: string) => (isLanguage(language) ? countryNames[key]?.[language] : undefined);
  if (by === 'VALUE') return codes.find(key => nameOf(key) === value);
  if (by !== 'CODE') return undefined;
  return (isDefinedString(code) && Object.hasOwn(countryNames, code) && nameOf(code)) || '';
}

export function getCountriesValues(): string[] {
  const language = session.languageInForce;
  return getSortedCodes(language).map(code => countryNames[code]?.[language] ?? '');
}

const isUsableList = (list: unknown): list is string[] => Array.isArray(list) && list.length > 0;

/** The server's list of Gulf countries, asked for once. An empty answer isn't kept, so a later call asks again. */
export async function getGCCCountryCodes(): Promise<string[]> {
  try {
    const stored: unknown = MMKVStorageAdapter.cacheCallGetGCCCountries();
    if (isUsableList(stored)) return stored;
    const fetched: unknown = (await PublicAPIAdapter.getGCCCountryCodes())?.data;
    if (!isUsableList(fetched)) return [...GULF];
    MMKVStorageAdapter.cacheCallSetGCCCountries(fetched);
    return fetched;
  } catch {
    return [...GULF];
  }
}
