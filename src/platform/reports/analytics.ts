import {getAnalytics, getAppInstanceId, logEvent, setUserId, setUserProperty} from '@react-native-firebase/analytics';

export type Analytics = {
  logEvent: (name: string) => Promise<void>;
  setUserProperty: (name: string, value: string) => Promise<void>;
  setUserId: (id: string) => Promise<void>;
  /** Null while the service has not given this installation an id. */
  getAppInstanceId: () => Promise<string | null>;
};

export const analytics: Analytics = {
  logEvent: async name => logEvent(getAnalytics(), name, {}),
  setUserProperty: async (name, value) => setUserProperty(getAnalytics(), name, value),
  setUserId: async id => setUserId(getAnalytics(), id),
  getAppInstanceId: () => getAppInstanceId(getAnalytics()),
};
