import {Platform} from 'react-native';
import {getInstalledSettings} from '../platform/device/installedSettings';

/** One page in every language. Turkish readers get the Arabic one. */
const pageIn = (page: string, language: 'ar' | 'eng' | 'fr') => `${page}${page.includes('?') ? '&' : '?'}lan=${language}`;

const buildRecord = (firebaseEnv: 'testing' | 'staging', isProduction: boolean) => {
  const settings = getInstalledSettings();
  return {
    APIURL: settings.API_URL,
    pictureCenterURL: settings.PICTURE_CENTER_URL,
    imageAttachmentURL: settings.IMAGE_ATTACHMENT_URL,
    voiceAttachmentURL: settings.VOICE_ATTACHMENT_URL,
    specialDesignURL: settings.SPECIAL_DESIGN_URL,
    /** The servers know two platforms; a browser counts as the first. */
    platform: Platform.OS === 'ios' ? 'ios' : 'android',
    firebaseEnv,
    isProduction,
    firebase: {
      databasesUrls: {
        defaultDB: settings.REALTIME_DEFAULT_URL,
        additionalDataDB: settings.REALTIME_ADDITIONAL_DATA_URL,
      },
      databasesUUIDUrls: {
        presenceUUIDDB: settings.REALTIME_PRESENCE_URL,
        typingUUIDDB: settings.REALTIME_TYPING_URL,
        lastLoginUUIDDB: settings.REALTIME_LAST_LOGIN_URL,
        typingHalvirasUUIDDB: settings.REALTIME_TYPING_HALVIRAS_URL,
      },
    },
    ipGeoLocationURL: settings.IP_GEOLOCATION_URL,
    apiipLocationURL: settings.APIIP_LOCATION_URL,
    version: {
      quizVerion: 4,
      appVersion: '8.4.6',
      baseVersion: 8.1,
      builtInVersion: '8_4_6',
      apkBuildNumber: '1',
    },
    rewardedAdIDAndroid: settings.REWARDED_AD_ANDROID,
    rewardedAdIDiOS: settings.REWARDED_AD_IOS,
    interstitialIDAndroid: settings.INTERSTITIAL_AD_ANDROID,
    interstitialIDIOS: settings.INTERSTITIAL_AD_IOS,
    rewardedAdIDAndroid2: settings.REWARDED_AD_ANDROID_2,
    rewardedAdIDiOS2: settings.REWARDED_AD_IOS_2,
    rewardedAdIDAndroid3: settings.REWARDED_AD_ANDROID_3,
    rewardedAdIDiOS3: settings.REWARDED_AD_IOS_3,
    countryURL: settings.COUNTRY_URL,
    iPGK: settings.IP_GEOLOCATION_KEY,
    eDOK: settings.CLIENT_KEY,
    sKLD: settings.STORE_KEY,
    rsk: settings.RECAPTCHA_SITE_KEY,
    durl: settings.RECAPTCHA_DOMAIN_URL,
    apurl: settings.APIIP_LOCATION_KEY,
    serviceMailDomain: settings.SERVICE_MAIL_DOMAIN,
    testPhone: isProduction ? undefined : {phoneNumber: settings.TEST_PHONE_NUMBER, code: settings.TEST_PHONE_CODE},
    website: {
      privacyPolicyURLArabic: pageIn(settings.PRIVACY_POLICY_URL, 'ar'),
      privacyPolicyURLEnglish: pageIn(settings.PRIVACY_POLICY_URL, 'eng'),
      privacyPolicyURLFrench: pageIn(settings.PRIVACY_POLICY_URL, 'fr'),
      privacyPolicyURLTurkish: pageIn(settings.PRIVACY_POLICY_URL, 'ar'),
      appTermsAndConditionsURLArabic: pageIn(settings.TERMS_URL, 'ar'),
      appTermsAndConditionsURLEnglish: pageIn(settings.TERMS_URL, 'eng'),
      appTermsAndConditionsURLFrench: pageIn(settings.TERMS_URL, 'fr'),
      appTermsAndConditionsURLTurkish: pageIn(settings.TERMS_URL, 'ar'),
      tutorialHalvirasFemale: settings.TUTORIAL_HALVIRAS_FEMALE_URL,
      tutorialHalvirasMale: settings.TUTORIAL_HALVIRAS_MALE_URL,
      halvirasTermsAndConditionsURLEnglish: pageIn(settings.HALVIRAS_TERMS_URL, 'eng'),
      halvirasTermsAndConditionsURLArabic: pageIn(settings.HALVIRAS_TERMS_URL, 'ar'),
      halvirasTermsAndConditionsURLFrench: pageIn(settings.HALVIRAS_TERMS_URL, 'fr'),
      halvirasTermsAndConditionsURLTurkish: pageIn(settings.HALVIRAS_TERMS_URL, 'ar'),
    },
  };
};

export type AppConfig = ReturnType<typeof buildRecord>;

/** Addresses and keys come with the build. Production shares the prefix "staging" in its own realtime databases. */
export const environments = {
  development: () => buildRecord('testing', false),
  staging: () => buildRecord('testing', false),
  prodTesting: () => buildRecord('staging', true),
  production: () => buildRecord('staging', true),
};
export type EnvironmentName = keyof typeof environments;
