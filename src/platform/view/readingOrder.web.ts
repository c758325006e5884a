const MOST_CHILDREN = 12;
const mark = {dataSet: {row: ''}};

let hasRules = false;
const writeRules = () => {
  hasRules = true;
  const orders = Array.from({length: MOST_CHILDREN}, (_, index) => `[data-row]>:nth-child(${index + 1}){reading-order:${-index}}`);
  const textContent = `[data-row]{reading-flow:source-order}[data-row]>*{reading-order:${-MOST_CHILDREN}}${orders.join('')}`;
  document.head.append(Object.assign(document.createElement('style'), {textContent}));
};

/** A browser reads, and its Tab key goes, in the order written: such a row has to be taken backwards. */
export const getRowMark: typeof import('./readingOrder').getRowMark = () => {
  if (!hasRules) writeRules();
  return mark;
};

/** For sorting controls as the Tab key reaches them. */
export const compareReading = (one: Element, other: Element) => {
  let shared = one.parentElement;
  while (shared && !shared.contains(other)) shared = shared.parentElement;
  const isWrittenFirst = Boolean(one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING);
  const isBackwards = shared?.dataset.row !== undefined;
  return isWrittenFirst === isBackwards ? 1 : -1;
};
