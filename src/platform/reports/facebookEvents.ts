import {AppEventsLogger} from 'react-native-fbsdk-next';

export type FacebookEvents = {logEvent: (name: string) => void; setUserID: (id: string) => void};

export const facebookEvents: FacebookEvents = {
  logEvent: name => AppEventsLogger.logEvent(name),
  setUserID: id => AppEventsLogger.setUserID(id),
};
