import {AccessToken, GraphRequest, GraphRequestManager, LoginManager} from 'react-native-fbsdk-next';

export type FacebookToken = {userID: string; accessToken: string};
export type FacebookConsent = {isCancelled?: boolean; declinedPermissions?: string[]};
export type FacebookProfile = {email?: string; picture?: {data?: {url?: string; is_silhouette?: boolean}}};

export type FacebookSession = {
  /** Shows Facebook's own window. */
  logIn: (permissions: string[]) => Promise<FacebookConsent>;
  /** Reads the given fields of whoever is logged in. */
  getProfile: (fields: string) => Promise<FacebookProfile>;
  /** Undefined while nobody is logged in. */
  getToken: () => Promise<FacebookToken | undefined>;
  logOut: () => Promise<void>;
};

export const facebookSession: FacebookSession = {
  logIn: async permissions => {
    const {isCancelled, declinedPermissions} = await LoginManager.logInWithPermissions(permissions);
    return {isCancelled, declinedPermissions};
  },
  getProfile: fields =>
    new Promise((resolve, reject) => {
      const request = new GraphRequest('/me', {parameters: {fields: {string: fields}}}, (error, profile) =>
        error ? reject(error) : resolve(profile as FacebookProfile),
      );
      new GraphRequestManager().addRequest(request).start();
    }),
  getToken: async () => {
    const token = await AccessToken.getCurrentAccessToken();
    return token ? {userID: token.userID, accessToken: token.accessToken} : undefined;
  },
  logOut: async () => LoginManager.logOut(),
};
