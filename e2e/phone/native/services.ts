import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';

/** Services that have nothing to say in a journey. */
export const services = ({refusal}: Application): NativeModules => {
  const links = {getInitialURL: async () => null};
  return {
    FBAccessToken: {getCurrentAccessToken: (done: (token: null) => void) => done(null)},
    FBAppEventsLogger: {getConstants: () => ({}), logEvent() {}, setUserID() {}},
    RNAppModule: {eventsNotifyReady() {}, eventsAddListener() {}},
    // ReactNativeGoogleMobileAdsConsentModule.kt and RNGoogleMobileAdsConsentModule.mm, without a way to Google.
    RNGoogleMobileAdsConsentModule: {
      requestInfoUpdate: async () => {
        throw refusal('consent-update-failed', 'Error making request.');
      },
    },
    IntentAndroid: links,
    LinkingManager: links,
    SpInAppUpdates: {
      // SpReactNativeInAppUpdatesModule.java, for an application that didn't come from Google Play.
      checkNeedsUpdate: async () => {
        throw refusal('Exception', 'Install Error(-10): The app is not owned by any user on this device.');
      },
    },
  };
};
