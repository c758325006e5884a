import type {InsetEdge, ScreenInsets} from './screenInsets';

const TABLET_SHORT_SIDE = 600;

const readInset = (edge: InsetEdge) => {
  const probe = document.createElement('div');
  probe.style.cssText = `position:fixed;visibility:hidden;padding-${edge}:env(safe-area-inset-${edge}, 0px)`;
  document.body.append(probe);
  const inset = Number.parseFloat(getComputedStyle(probe).getPropertyValue(`padding-${edge}`));
  probe.remove();
  return Number.isFinite(inset) ? inset : undefined;
};

export const screenInsets: ScreenInsets = {
  getStaticInset: readInset,
  getStatusBarHeight: () => 0,
  getWindowSize: () => ({width: window.innerWidth, height: window.innerHeight}),
  onResize: listener => {
    window.addEventListener('resize', listener);
    return () => window.removeEventListener('resize', listener);
  },
  isTablet: () => Math.min(window.innerWidth, window.innerHeight) >= TABLET_SHORT_SIDE,
};
