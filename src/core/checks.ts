export const isDefinedString = (value: unknown): value is string => typeof value === 'string' && value !== '';

export const isPositiveNumber = (value: unknown): value is number => typeof value === 'number' && value > 0;

/** The empty text counts as present. */
export const isNullOrUndefined = (value: unknown): value is null | undefined => value === null || value === undefined;
