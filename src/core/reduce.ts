/** Reads nested data that may lack any step: what is missing gives the default. A null is a value and stays. */
export const reduce = <T, D = T>(read: () => T, fallback: D): Exclude<T, undefined> | D => {
  try {
    const value = read();
    return value === undefined ? fallback : (value as Exclude<T, undefined>);
  } catch {
    return fallback;
  }
};
