// No imports here: app.config.ts reads this file while the application is built.

/** Where the development server listens, unless the setting SERVER_ADDRESS says otherwise. */
const server = 'http://localhost:3000';
/** Phones refuse a realtime database whose address holds a path. */
const realtime = `${server}?ns=`;

/** What a build is told through the environment, with the values that development uses. */
const developmentSettings = {
  /** "development", "staging", "prodTesting" or "production" */
  RELEASE_MODE: 'development',
  /** Named in crash reports. */
  ORGANIZATION: 'Vontera development',

  API_URL: `${server}/vt7/`,
  PICTURE_CENTER_URL: `${server}/media/pictures/`,
  IMAGE_ATTACHMENT_URL: `${server}/media/images`,
  VOICE_ATTACHMENT_URL: `${server}/media/voices`,
  SPECIAL_DESIGN_URL: `${server}/media/special_event/`,
  COUNTRY_URL: `${server}/countries.json`,

  REALTIME_DEFAULT_URL: `${realtime}default`,
  REALTIME_ADDITIONAL_DATA_URL: `${realtime}additionalData`,
  REALTIME_PRESENCE_URL: `${realtime}presenceUUID`,
  REALTIME_TYPING_URL: `${realtime}typingUUID`,
  REALTIME_LAST_LOGIN_URL: `${realtime}lastLoginUUID`,
  REALTIME_TYPING_HALVIRAS_URL: `${realtime}typingHalvirasUUID`,

  /** The key of each location service is appended to its address. For members, both must be reached by HTTPS. */
  IP_GEOLOCATION_URL: `${server}/ipgeo?apiKey=`,
  IP_GEOLOCATION_KEY: '0123456789abcdef0123456789abcdef',
  APIIP_LOCATION_URL: `${server}/apiip?accessKey=`,
  APIIP_LOCATION_KEY: '00000000-0000-4000-8000-000000000000',

  CLIENT_KEY: 'development-key1',
  /** 16 characters that may never change once members use the application: phones would lose what they hold. */
  STORE_KEY: 'development-key2',
  RECAPTCHA_SITE_KEY: 'development-recaptcha-site-key-000000000',
  RECAPTCHA_DOMAIN_URL: server,

  /** Where the service's own staff has its mail; members write from an address of their own. */
  SERVICE_MAIL_DOMAIN: 'halvira.example',
  /** Where women apply who want to work as matchmakers. */
  HALVIRAS_MAIL: 'halviras@halvira.example',

  /** The reader's language is added as "lan". */
  PRIVACY_POLICY_URL: `${server}/pages/privacy`,
  TERMS_URL: `${server}/pages/terms`,
  HALVIRAS_TERMS_URL: `${server}/pages/halviras-terms`,
  TUTORIAL_HALVIRAS_FEMALE_URL: `${server}/pages/tutorial-female`,
  TUTORIAL_HALVIRAS_MALE_URL: `${server}/pages/tutorial-male`,

  ANDROID_PACKAGE: 'app.vontera.development',
  IOS_BUNDLE_ID: 'app.vontera.development',
  APP_STORE_ID: '0000000000',
  GOOGLE_SERVICES_ANDROID: './assets/services/google-services.json',
  GOOGLE_SERVICES_IOS: './assets/services/GoogleService-Info.plist',
  FACEBOOK_APP_ID: '000000000000000',
  FACEBOOK_CLIENT_TOKEN: 'development',
  ADMOB_APP_ID_ANDROID: 'ca-app-pub-3940256099942544~3347511713',
  ADMOB_APP_ID_IOS: 'ca-app-pub-3940256099942544~1458002511',
};

/** No advertisement is shown, so a build may leave these at Google's published test units. */
const testUnits = {
  REWARDED_AD_ANDROID: 'ca-app-pub-3940256099942544/5224354917',
  REWARDED_AD_ANDROID_2: 'ca-app-pub-3940256099942544/5224354917',
  REWARDED_AD_ANDROID_3: 'ca-app-pub-3940256099942544/5224354917',
  REWARDED_AD_IOS: 'ca-app-pub-3940256099942544/1712485313',
  REWARDED_AD_IOS_2: 'ca-app-pub-3940256099942544/1712485313',
  REWARDED_AD_IOS_3: 'ca-app-pub-3940256099942544/1712485313',
  INTERSTITIAL_AD_ANDROID: 'ca-app-pub-3940256099942544/1033173712',
  INTERSTITIAL_AD_IOS: 'ca-app-pub-3940256099942544/4411468910',
};

/** A number whose text message the phone sign-in takes as read, and the code in it. Builds for members go without. */
const testPhone = {TEST_PHONE_NUMBER: '+15550001030', TEST_PHONE_CODE: '123456'};

export type BuildSettings = typeof developmentSettings & typeof testUnits & typeof testPhone;

/** Every build but one for development must bring all its settings along. */
export function readBuildSettings(environment: Record<string, string | undefined>): BuildSettings {
  const defaults: Record<string, string> = {...developmentSettings, ...testUnits, ...testPhone};
  const address = environment.SERVER_ADDRESS?.replace(/\/$/, '');
  if (address !== undefined) for (const name in defaults) defaults[name] = defaults[name]?.replace(server, address) ?? '';
  const given = Object.fromEntries(Object.keys(defaults).flatMap(name => (environment[name] ? [[name, environment[name]]] : [])));
  const isDevelopment = (given.RELEASE_MODE ?? 'development') === 'development';
  const missing = Object.keys(developmentSettings).filter(name => !given[name]);
  if (!isDevelopment && missing.length) throw new Error(`This build lacks the settings ${missing.join(', ')}`);
  const isForMembers = given.RELEASE_MODE === 'production' || given.RELEASE_MODE === 'prodTesting';
  return {...defaults, ...given, ...(isForMembers && {TEST_PHONE_NUMBER: '', TEST_PHONE_CODE: ''})} as BuildSettings;
}
