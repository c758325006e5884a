const sameLetters: Record<string, string> = {ة: 'ه', ى: 'ي', ی: 'ي', ک: 'ك', ı: 'i', ـ: ''};

/** For searching: without case, accents and the forms of a letter that members type for each other, so that "cote" finds "Côte". */
export const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[ةىیکıـ]/g, letter => sameLetters[letter] ?? letter);
