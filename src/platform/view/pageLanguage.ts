/** Takes a code such as "ar". */
export type SetPageLanguage = (code: string) => void;

/** Only a web page says in which language it is. */
export const setPageLanguage: SetPageLanguage = () => {};
