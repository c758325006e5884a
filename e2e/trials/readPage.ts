/** What can be read, from top to bottom, buttons in brackets, then the switches; nothing while the application loads. Runs in the page. */
export const readPage = () => {
  if (!document.getElementById('root')?.childElementCount) return undefined;
  const isOnTop = (element: Element, {left, top, width, height}: DOMRect) => {
    const x = left + width / 2;
    const y = top + height / 2;
    if (!width || !height || x < 0 || y < 0 || x > innerWidth || y > innerHeight) return false;
    const topmost = document.elementFromPoint(x, y);
    return topmost !== null && (topmost.contains(element) || element.contains(topmost));
  };
  const isSolid = (element: Element | null): boolean =>
    !element || (Number(getComputedStyle(element).opacity) > 0.2 && isSolid(element.parentElement));

  const texts: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode.textContent?.replace(/\s+/g, ' ').trim();
    const element = walker.currentNode.parentElement;
    if (!text || !element || element.closest('style, script, noscript')) continue;
    const range = document.createRange();
    range.selectNodeContents(walker.currentNode);
    if (!isOnTop(element, range.getBoundingClientRect()) || !isSolid(element)) continue;
    texts.push(element.closest('button, [role=button]') ? `[${text}]` : text);
  }
  for (const field of Array.from(document.querySelectorAll<HTMLInputElement>('[role=switch]'))) {
    if (isOnTop(field, field.getBoundingClientRect())) texts.push(`${field.ariaLabel}: ${field.checked ? 'on' : 'off'}`);
  }
  return texts;
};
