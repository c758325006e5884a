const isArabic = (text: string) => /\p{Script=Arabic}/u.test(/\p{L}/u.exec(text)?.[0] ?? '');

/** The first letter decides which way a text runs. A name in other letters than the sentence after it must not. */
export const keepReadingDirection = (text: string) => {
  const afterName = text.includes(' : ') ? ' : ' : ' ';
  const sentence = text.slice(text.indexOf(afterName) + 1);
  if (!/\p{L}/u.test(sentence) || isArabic(text) === isArabic(sentence)) return text;
  return `${isArabic(sentence) ? '\u200F' : '\u200E'}${text}`;
};
