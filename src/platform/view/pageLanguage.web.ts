import type {SetPageLanguage} from './pageLanguage';

/** Screen readers choose their voice by it, and browsers whether they offer a translation. */
export const setPageLanguage: SetPageLanguage = code => {
  document.documentElement.lang = code;
};
