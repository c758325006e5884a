/** Parts of the list's height, upwards. */
const steps: Record<string, number> = {ArrowUp: 0.06, ArrowDown: -0.06, PageUp: 0.9, PageDown: -0.9, Home: 1e6, End: -1e6};

/** The list is drawn upside down, which turns round the wheel and the finger, but not the keys. */
export const invertedKeys: typeof import('./invertedKeys').invertedKeys = {
  tabIndex: 0,
  onKeyDown: (event: {key: string; currentTarget: HTMLElement; preventDefault: () => void}) => {
    const step = steps[event.key];
    const list = event.currentTarget.firstElementChild;
    if (!step || !list) return;
    event.preventDefault();
    list.scrollBy(0, step * list.clientHeight);
  },
};
