import {AccessToken, LoginManager} from 'react-native-fbsdk-next';

export type FacebookToken = {userID: string; accessToken: string};

export type FacebookSession = {
  /** Undefined while nobody is logged in. */
  getToken: () => Promise<FacebookToken | undefined>;
  logOut: () => Promise<void>;
};

export const facebookSession: FacebookSession = {
  getToken: async () => {
    const token = await AccessToken.getCurrentAccessToken();
    return token ? {userID: token.userID, accessToken: token.accessToken} : undefined;
  },
  logOut: async () => LoginManager.logOut(),
};
