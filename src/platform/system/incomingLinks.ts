import {Linking} from 'react-native';

export type IncomingLinks = {
  /** The link that started the application. */
  getInitial: () => Promise<string | null>;
  /** Links that are opened while the application runs. Returns the way to stop. */
  listen: (onLink: (address: string) => void) => () => void;
};

export const incomingLinks: IncomingLinks = {
  getInitial: () => Linking.getInitialURL(),
  listen: onLink => {
    const subscription = Linking.addEventListener('url', event => onLink(event?.url ?? ''));
    return () => subscription.remove();
  },
};
