import type {Links} from './links';

/** A browser reaches the Android store by its web page. */
const toWebAddress = (url: string) => url.replace(/^market:\/\//, 'https://play.google.com/store/apps/');

const isOpenable = (url: string) => /^(https?|mailto|tel):/i.test(toWebAddress(url));

export const links: Links = {
  canOpen: async url => isOpenable(url),
  open: async url => {
    const page = isOpenable(url) ? window.open(toWebAddress(url), '_blank') : null;
    if (!page) throw new Error('The browser did not open the page');
    page.opener = null;
  },
};
