import {Linking} from 'react-native';

export type Links = {
  canOpen: (url: string) => Promise<boolean>;
  /** Hands the address to the system. Rejects when nothing takes it. */
  open: (url: string) => Promise<void>;
};

export const links: Links = {
  canOpen: url => Linking.canOpenURL(url),
  open: async url => void (await Linking.openURL(url)),
};
