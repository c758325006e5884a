import type {Language} from '../config/languages';
import type {LocalizedOption} from '../core/location/countries';

export type Gender = 'm' | 'f';
export type GenderedTextEntry = Record<Gender, Record<Language, string>>;
export type OptionTextTable = Record<string, GenderedTextEntry>;

/** Codes and their labels; a label that the server's table lacks is the bare text key. */
export type OptionList = Record<string, GenderedTextEntry | string>;

/** What a member answers and what another one searches for have the same codes. Each side words them in a table of its own. */
export const sharedTextKeys = {
  maritalStatus: {
    single: 'MARITAL_STATUS_1',
    divorce: 'MARITAL_STATUS_2',
    divorce_with_children: 'MARITAL_STATUS_3',
    widower: 'MARITAL_STATUS_4',
    widower_with_children: 'MARITAL_STATUS_6',
  },
  marriageReadiness: {1: 'MARRIAGE_READINESS_1', 2: 'MARRIAGE_READINESS_2', 3: 'MARRIAGE_READINESS_3'},
  religion: {muslim_other: 'RELIGION_1', muslim_sunnite: 'RELIGION_2', muslim_shiite: 'RELIGION_3', other_other: 'RELIGION_4'},
  skinColor: {1: 'SKIN_COLOR_1', 2: 'SKIN_COLOR_2', 3: 'SKIN_COLOR_3', 4: 'SKIN_COLOR_4', 5: 'SKIN_COLOR_5', 6: 'SKIN_COLOR_6'},
  smoke: {1: 'SMOKE_1', 2: 'SMOKE_2', 3: 'SMOKE_3'},
  drink: {1: 'DRINK_1', 2: 'DRINK_2', 3: 'DRINK_3'},
  tribe: {0: 'TRIBE_0', 1: 'TRIBE_1'},
};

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
