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
