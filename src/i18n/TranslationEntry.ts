export const languages = ['AR', 'ENG', 'FR', 'TR'] as const;
export type Language = (typeof languages)[number];

export const languageCodes: Record<Language, string> = {AR: 'ar', ENG: 'en', FR: 'fr', TR: 'tr'};

export const isLanguage = (value: unknown): value is Language => (languages as readonly unknown[]).includes(value);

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
