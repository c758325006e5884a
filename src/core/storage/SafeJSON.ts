/** Parses JSON text; damaged text gives the fallback. An absent text is no damage and gives null. */
export const JSONParse = <T>(text: string | null | undefined, fallback: T): T => {
  if (text === null || text === undefined) return null as T;
  try {
    return JSON.parse(text) as T;
  } catch {
    return fallback;
  }
};

/** The empty text stands for a value that can't be written, such as a record that contains itself. */
export const JSONStringify = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
};
