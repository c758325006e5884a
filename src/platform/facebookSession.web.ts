import type {FacebookSession, FacebookToken} from './facebookSession';

/** The browser's login window leaves its token here. */
export const FACEBOOK_TOKEN_KEY = 'facebook-token';

export const facebookSession: FacebookSession = {
  getToken: async () => {
    const stored = localStorage.getItem(FACEBOOK_TOKEN_KEY);
    return stored ? (JSON.parse(stored) as FacebookToken) : undefined;
  },
  logOut: async () => localStorage.removeItem(FACEBOOK_TOKEN_KEY),
};
