import type {CrashReporter} from './crashReporter';

/** In the browser, the developer reads the reports. */
export const crashReporter: CrashReporter = {
  setUserID: userID => console.debug('Crash reports carry the user id', userID),
  setAttributes: attributes => console.debug('Crash reports carry', attributes),
  recordError: (message, name) => console.warn(`[${name}]`, message),
};
