import {getPage} from './pageTable';

const enter = async (name: string) => {
  await getPage(name)?.onEnter?.();
};

const leave = async (name: string) => {
  await getPage(name)?.onLeave?.();
};

const warn = (error: unknown) => {
  if (__DEV__) console.warn('page transition', error);
};

/** Neither step is waited for; the one of the page left begins first. */
export const postPageTransition = (page: string, previousPage: string) => {
  leave(previousPage).catch(warn);
  enter(page).catch(warn);
};
