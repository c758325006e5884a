import type {IncomingLinks} from './incomingLinks';

export const incomingLinks: IncomingLinks = {
  /** A page opened at #link=ADDRESS was started by that link. Read once: a reload is a new start. */
  getInitial: async () => {
    const link = window.location.hash.match(/^#link=(.+)$/)?.[1];
    if (!link) return null;
    window.history.replaceState(window.history.state, '', window.location.pathname + window.location.search);
    return decodeURIComponent(link);
  },
  /** While the page is open, a link is a message {link} that the page posts to itself. */
  listen: onLink => {
    const onMessage = ({origin, data}: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === 'string') onLink(data.link);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  },
};
