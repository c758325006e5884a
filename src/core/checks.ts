export const isDefinedString = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Outside data holds no text where one is expected, at times. */
export const toText = (value: unknown) => (isDefinedString(value) ? value : '');

/** Milliseconds, from a number, its text or a written date; 0 for none. */
export const toTime = (value: unknown) => (Number.isNaN(Number(value)) ? Date.parse(String(value)) || 0 : Number(value));

export const isPositiveNumber = (value: unknown): value is number => typeof value === 'number' && value > 0;

/** Data of a reply that arrived garbled is something else. */
export const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The empty text counts as present. */
export const isNullOrUndefined = (value: unknown): value is null | undefined => value === null || value === undefined;
