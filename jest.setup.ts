import {configure} from 'mobx';

// Without this, spying on a store's operation throws.
configure({safeDescriptors: false});

if (typeof window !== 'undefined') {
  window.matchMedia ??= query =>
    ({
      matches: false,
      media: query,
      addEventListener: () => {},
      removeEventListener: () => {},
      addListener: () => {},
      removeListener: () => {},
    }) as unknown as MediaQueryList;
}

// The simulated browser has no canvas, which the animation player asks for as soon as it loads.
jest.mock('lottie-web/build/player/lottie_light', () => ({
  loadAnimation: () => ({addEventListener: () => {}, goToAndStop: () => {}, destroy: () => {}}),
}));
