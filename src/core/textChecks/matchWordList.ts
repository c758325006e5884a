/** What counts as part of a word when a list entry has to stand by itself; \b knows only ASCII letters. */
const wordCharacter = '0-9A-Za-z\\u00C0-\\u024F\\u0620-\\u0669\\u066E-\\u06D3';

const escapePattern = (entry: string) => entry.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&');

/** Finds an entry of the list as a whole word or phrase in a text in capitals. */
export function GET_REG_EXPRESSION(list: readonly string[]): RegExp {
  // Without entries the pattern would match everywhere.
  if (!list.length) return /(?!)/;
  const entries = list.map(entry => escapePattern(entry.toUpperCase())).join('|');
  return new RegExp(`(?:^|[^${wordCharacter}])(?:${entries})(?![${wordCharacter}])`);
}

/** Whether a text in capitals is itself an entry of the list. */
export const GET_EXACT_MATCH = (list: readonly string[], text: string): boolean => list.some(entry => entry.toUpperCase() === text);

/** `exactAppearance`: the text has to be an entry, not to hold one. */
export function holdsEntry(text: string, list: readonly string[], exactAppearance: boolean): boolean {
  if (exactAppearance) return GET_EXACT_MATCH(list, text.toUpperCase());
  return GET_REG_EXPRESSION(list).test(` ${text} `.toUpperCase());
}
