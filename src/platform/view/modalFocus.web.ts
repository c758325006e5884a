import type {HoldFocus} from './modalFocus';
import {compareReading} from './readingOrder.web';

const FOCUSABLE = 'a[href], button:not([disabled]), input:not([disabled]), textarea, iframe, [tabindex="0"]:not([aria-disabled="true"])';

export const holdFocus: HoldFocus = (view, onEscape) => {
  const cover = view as unknown as HTMLElement;
  const previous = document.activeElement;

  /** From the last control on to the first, and back, so that the page beneath stays out of reach. */
  const turnRound = (event: KeyboardEvent) => {
    const controls = Array.from(cover.querySelectorAll<HTMLElement>(FOCUSABLE)).sort(compareReading);
    const [edge, next] = event.shiftKey ? [controls[0], controls.at(-1)] : [controls.at(-1), controls[0]];
    const isAtEdge = document.activeElement === edge || (event.shiftKey && document.activeElement === cover);
    if (edge && !isAtEdge) return;
    event.preventDefault();
    next?.focus();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Tab') turnRound(event);
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onEscape();
  };

  // The ring would frame the whole screen.
  cover.style.outline = 'none';
  cover.addEventListener('keydown', onKeyDown);
  // A field in it may have the focus already.
  if (!cover.contains(previous)) cover.focus({preventScroll: true});
  return () => {
    cover.removeEventListener('keydown', onKeyDown);
    if (previous instanceof HTMLElement && previous.isConnected) previous.focus({preventScroll: true});
  };
};
