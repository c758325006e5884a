import {dirname} from 'node:path';
import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';
import {firebaseDatabase} from './firebaseDatabase';
import {firebaseEvents} from './firebaseEvents';
import {firebaseMessaging} from './firebaseMessaging';

const MISTAKE = /is not a (function|constructor)|Cannot read properties/;
const nothing = async () => null;
const options = {appId: 'a', projectId: 'p', apiKey: 'k', databaseURL: 'https://db.invalid', storageBucket: 'b', messagingSenderId: '1'};

/** @react-native-firebase/*. Its wrapper copies the functions that it finds, so one that nobody wrote is "not a function". */
export const firebase = (application: Application, phone: Phone): NativeModules => {
  const events = firebaseEvents(application);
  return {
    RNFBAppModule: {NATIVE_FIREBASE_APPS: [{appConfig: {name: '[DEFAULT]'}, options}], FIREBASE_RAW_JSON: '{}', ...events.module},
    RNFBAnalyticsModule: {logEvent: nothing, setUserId: nothing, setUserProperty: nothing, getAppInstanceId: async () => 'instance'},
    RNFBCrashlyticsModule: {
      setUserId: nothing,
      setAttributes: nothing,
      // A mistake in the code breaks the journey, also where the application went on.
      recordError: async ({message}: {message: string}) => {
        if (MISTAKE.test(message)) application.errors.add(message);
      },
    },
    // ReactNativeFirebaseUtilsModule.java: Context.getExternalFilesDir.
    RNFBUtilsModule: {EXTERNAL_DIRECTORY: dirname(phone.folders.pictures)},
    RNFBMessagingModule: firebaseMessaging(application, phone, events.send),
    ...firebaseDatabase(application, phone, events.send),
  };
};
