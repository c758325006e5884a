import {Platform} from 'react-native';
import {AccessToken, GraphRequest, GraphRequestManager, LoginManager, Settings} from 'react-native-fbsdk-next';
import {permissions as systemPermissions} from '../system/permissions';

export type FacebookToken = {userID: string; accessToken: string};
export type FacebookConsent = {isCancelled?: boolean; declinedPermissions?: string[]};
type FacebookProfile = {email?: string; picture?: {data?: {url?: string; is_silhouette?: boolean}}};

export type FacebookSession = {
  /** Shows Facebook's own window. */
  logIn: (permissions: string[]) => Promise<FacebookConsent>;
  /** Reads the given fields of whoever is logged in. */
  getProfile: (fields: string) => Promise<FacebookProfile>;
  /** Undefined while nobody is logged in. */
  getToken: () => Promise<FacebookToken | undefined>;
  logOut: () => Promise<void>;
};

/** Android would wait without end. iOS always waits that long. */
const LONGEST_REQUEST = 60_000;

/** On iOS Facebook gives a token that opens nothing unless the member has allowed tracking. The system asks only once. */
const askForTracking = async () => {
  if (Platform.OS !== 'ios') return;
  const status = await systemPermissions.requestAppTracking();
  await Settings.setAdvertiserTrackingEnabled(status === 'granted');
};

export const facebookSession: FacebookSession = {
  logIn: async permissions => {
    await askForTracking().catch(() => {});
    const {isCancelled, declinedPermissions} = await LoginManager.logInWithPermissions(permissions);
    return {isCancelled, declinedPermissions};
  },
  getProfile: fields =>
    new Promise((resolve, reject) => {
      const request = new GraphRequest('/me', {parameters: {fields: {string: fields}}}, (error, profile) =>
        error ? reject(error) : resolve(profile as FacebookProfile),
      );
      new GraphRequestManager().addRequest(request).start(LONGEST_REQUEST);
    }),
  getToken: async () => {
    const token = await AccessToken.getCurrentAccessToken();
    return token ? {userID: token.userID, accessToken: token.accessToken} : undefined;
  },
  logOut: async () => LoginManager.logOut(),
};
