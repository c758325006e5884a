/** A member's, message's or conversation's id that came from outside. What holds no number gives NaN, which equals nothing. */
export const toID = (value: unknown) => Number.parseInt(String(value), 10);

/** A number and its text are the same id. An empty or broken one is nobody's. */
export const isSameID = (one: unknown, other: unknown) => toID(one) === toID(other);
