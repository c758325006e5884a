import {getCrashlytics, recordError, setAttributes, setUserId} from '@react-native-firebase/crashlytics';

export type CrashReporter = {
  setUserID: (userID: string) => void;
  setAttributes: (attributes: Record<string, string>) => void;
  /** One failure that the application survived. */
  recordError: (message: string, name: string) => void;
};

export const crashReporter: CrashReporter = {
  setUserID: userID => void setUserId(getCrashlytics(), userID),
  setAttributes: attributes => void setAttributes(getCrashlytics(), attributes),
  recordError: (message, name) => recordError(getCrashlytics(), new Error(message), name),
};
