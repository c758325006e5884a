import type {InAppUpdate} from './inAppUpdate';

/** A browser always loads the newest version. */
export const inAppUpdate: InAppUpdate = {
  isNewerInStore: async () => false,
  offer: async () => {
    throw new Error('ERROR_INSTALL_NOT_ALLOWED');
  },
};
