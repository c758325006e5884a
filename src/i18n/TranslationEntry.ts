import type {Language} from '../config/languages';

/** One text in all its wordings; `m` and `f` speak to a man and to a woman, where the wording differs. */
export type TranslationEntry = {
  general: Record<Language, string>;
  m?: Partial<Record<Language, string>>;
  f?: Partial<Record<Language, string>>;
};

export type TranslationTable = Record<string, TranslationEntry>;

type Wordings = Record<Language, string>;

/** A text that tells a man and a woman different things. */
export const byReader = (m: Wordings, f: Wordings): TranslationEntry => ({general: m, m, f});
