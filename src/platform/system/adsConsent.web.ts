import {askDeveloper} from '../signIn/askDeveloper.web';
import type {AdsConsentPlatform} from './adsConsent';

const checkConnection = () => {
  if (!navigator.onLine) throw new Error('The consent platform could not be reached.');
};

/** The platform has no forms for a browser: the developer is the one who is asked. */
export const adsConsent: AdsConsentPlatform = {
  requestInfoUpdate: async isProduction => {
    checkConnection();
    return {isConsentFormAvailable: !isProduction};
  },
  showPrivacyOptionsForm: async () => {
    checkConnection();
    await askDeveloper('Ads consent', undefined, ['Consent', 'Do not consent']);
  },
};
