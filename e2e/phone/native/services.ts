import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';

/** Services that have nothing to say in a journey. */
export const services = ({refusal}: Application): NativeModules => {
  const links = {getInitialURL: async () => null};
  return {
    FBAppEventsLogger: {getConstants: () => ({}), logEvent() {}, setUserID() {}},
    IntentAndroid: links,
    LinkingManager: links,
    SpInAppUpdates: {
      getConstants: () => ({}),
      // SpReactNativeInAppUpdatesModule.java, for an application that didn't come from Google Play.
      checkNeedsUpdate: async () => {
        throw refusal('Exception', 'Install Error(-10): The app is not owned by any user on this device.');
      },
    },
  };
};
