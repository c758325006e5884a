import type {KeepAwake} from './keepAwake';

/** A browser gives the lock up whenever the page is hidden, and refuses it to a page that isn't in front. */
export const keepAwake: KeepAwake = async () => {
  const lock = async () => {
    if (document.visibilityState === 'visible') await navigator.wakeLock?.request('screen').catch(() => {});
  };
  document.addEventListener('visibilitychange', lock);
  await lock();
};
