const hasLetters = (text: string) => /\p{L}/u.test(text);
const isArabic = (text: string) => /\p{Script=Arabic}/u.test(/\p{L}/u.exec(text)?.[0] ?? '');

/** The first letter decides which way a text runs, also that of a name in other letters than the rest. This makes it run as told. */
export const setReadingDirection = (text: string, isRightToLeft: boolean) =>
  !hasLetters(text) || isArabic(text) === isRightToLeft ? text : `${isRightToLeft ? '\u200F' : '\u200E'}${text}`;

/** For a text that begins with a name: it runs as the sentence after the name does. */
export const followSentence = (text: string, sentence: string) =>
  hasLetters(sentence) ? setReadingDirection(text, isArabic(sentence)) : text;

export const keepReadingDirection = (text: string) => {
  const afterName = text.includes(' : ') ? ' : ' : ' ';
  return followSentence(text, text.slice(text.indexOf(afterName) + 1));
};
