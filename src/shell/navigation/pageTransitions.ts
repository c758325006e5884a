import {AppUtilities} from '../../core/AppUtilities';
import {getPage} from './pageTable';

const enter = async (name: string) => {
  const page = getPage(name);
  if (page?.isPrivate) AppUtilities.disableScreenshot();
  await page?.onEnter?.();
};

const leave = async (name: string) => {
  const page = getPage(name);
  if (page?.isPrivate) AppUtilities.enableScreenshot();
  await page?.onLeave?.();
};

const warn = (error: unknown) => {
  if (__DEV__) console.warn('page transition', error);
};

/** Neither step is waited for; the one of the page left begins first. */
export const postPageTransition = (page: string, previousPage: string) => {
  leave(previousPage).catch(warn);
  enter(page).catch(warn);
};
