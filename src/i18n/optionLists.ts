import type {LocalizedOption} from '../core/location/countries';
import type {Language} from './TranslationEntry';

export type Gender = 'm' | 'f';
export type GenderedTextEntry = Record<Gender, Record<Language, string>>;
export type OptionTextTable = Record<string, GenderedTextEntry>;

/** Codes and their labels; a label that the server's table lacks is the bare text key. */
export type OptionList = Record<string, GenderedTextEntry | string>;

type LookUp = (textKey: string) => GenderedTextEntry | string;

export const isGender = (value: unknown): value is Gender => value === 'm' || value === 'f';

/** Number codes come out rising and word codes as written: the order in which an object keeps its keys. */
export const buildList = (textKeys: Record<string, string>, lookUp: LookUp): OptionList =>
  Object.fromEntries(Object.entries(textKeys).map(([code, textKey]) => [code, lookUp(textKey)]));

/** An option without a label is left out: a bare text key would mean nothing to a member. */
export function toLocalizedOptions(list: OptionList | undefined, gender: unknown): LocalizedOption[] {
  if (!list || !isGender(gender)) return [];
  return Object.entries(list).flatMap(([key, entry]) => (typeof entry === 'string' ? [] : [{key, ...entry[gender]}]));
}
