import type {IncomingLinks} from './incomingLinks';

/** A page opened at #link=ADDRESS was started by that link. It is taken off the address: a reload is a new start. */
const takeLink = () => {
  const link = window.location.hash.match(/^#link=(.+)$/)?.[1];
  if (!link) return null;
  window.history.replaceState(window.history.state, '', window.location.pathname + window.location.search);
  try {
    return decodeURIComponent(link);
  } catch {
    return null;
  }
};

// Before anything else adds to the page's history.
const initialLink = takeLink();

export const incomingLinks: IncomingLinks = {
  getInitial: async () => initialLink,
  /** While the page is open, a link is a message {link} that the page posts to itself. */
  listen: onLink => {
    const onMessage = ({origin, data}: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === 'string') onLink(data.link);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  },
};
