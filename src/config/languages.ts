/** The application's languages, as the chooser offers them. Whatever must know each of them is typed by this list. */
export const languages = ['AR', 'ENG', 'FR', 'TR'] as const;
export type Language = (typeof languages)[number];

export const isLanguage = (value: unknown): value is Language => (languages as readonly unknown[]).includes(value);

/** As devices and browsers name them. A device's locale is searched for them in this order. */
export const languageCodes = {ENG: 'en', FR: 'fr', AR: 'ar', TR: 'tr'} as const satisfies Record<Language, string>;

/** As the server's fields name them. */
export const languageNames = {AR: 'arabic', ENG: 'english', FR: 'french', TR: 'turkish'} as const satisfies Record<Language, string>;
export type LanguageName = (typeof languageNames)[Language];

export const byLanguage = <Value>(get: (language: Language) => Value) =>
  Object.fromEntries(languages.map(language => [language, get(language)])) as Record<Language, Value>;
