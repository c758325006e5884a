import {AdsConsent, AdsConsentDebugGeography} from 'react-native-google-mobile-ads';

export type AdsConsentPlatform = {
  /** Anywhere but in production it answers as for a device in the European Economic Area. */
  requestInfoUpdate: (isProduction: boolean) => Promise<{isConsentFormAvailable?: boolean}>;
  /** Shows the platform's own form. */
  showPrivacyOptionsForm: () => Promise<unknown>;
};

const testDevice = {debugGeography: AdsConsentDebugGeography.EEA, testDeviceIdentifiers: ['TEST-DEVICE-HASHED-ID']};

export const adsConsent: AdsConsentPlatform = {
  requestInfoUpdate: isProduction => AdsConsent.requestInfoUpdate(isProduction ? undefined : testDevice),
  showPrivacyOptionsForm: () => AdsConsent.showPrivacyOptionsForm(),
};
