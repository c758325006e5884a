import 'tsx/cjs';
import type {ExpoConfig} from 'expo/config';
import {version} from './package.json';
import {withNativeProjects} from './scripts/nativeProjects';
import {readBuildSettings} from './src/config/buildSettings';
import {languageCodes} from './src/config/languages';
import {getPermissionReasons} from './src/i18n/permissionReasons';
import {fontFamilies} from './src/ui/theme/fonts';

const settings = readBuildSettings(process.env);

/** 8.4.6 is 80406: the stores want a number that grows, and the update check compares it with the version's first number. */
const versionCode = version.split('.').reduce((code, part) => code * 100 + Number(part), 0);

const isDevelopment = settings.RELEASE_MODE === 'development';

const translations = Object.values(languageCodes).filter(code => code !== 'en');
const reasons = getPermissionReasons('en');
const placeReason = reasons.NSLocationWhenInUseUsageDescription;

const config: ExpoConfig = {
  name: 'Halvira',
  slug: 'vontera',
  scheme: 'halvira',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  locales: Object.fromEntries(translations.map(code => [code, {ios: getPermissionReasons(code)}])),
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: settings.IOS_BUNDLE_ID,
    supportsTablet: true,
    // Without it an iPad turns the application all the same.
    requireFullScreen: true,
    usesAppleSignIn: true,
    googleServicesFile: settings.GOOGLE_SERVICES_IOS,
    buildNumber: String(versionCode),
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: ['itms-apps'],
      NSCameraUsageDescription: reasons.NSCameraUsageDescription,
    },
  },
  android: {
    package: settings.ANDROID_PACKAGE,
    googleServicesFile: settings.GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: {foregroundImage: './assets/app/icon-sign.png', backgroundImage: './assets/app/icon-ground.png'},
    versionCode,
    permissions: ['android.permission.CAMERA'],
    // Libraries ask for these. Choosing and saving pictures needs none of them, and no advertisement is shown.
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
      ...(isDevelopment ? [] : ['android.permission.SYSTEM_ALERT_WINDOW']),
    ],
  },
  web: {bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png'},
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          // Built with Xcode 27, an application without scenes ends at its start.
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBDatabase', 'RNFBAuth', 'RNFBMessaging', 'RNFBCrashlytics', 'RNFBAnalytics'],
        },
      },
    ],
    ['expo-splash-screen', {image: './assets/app/icon-sign.png', imageWidth: 288, backgroundColor: '#583ECC'}],
    ['expo-font', {fonts: Object.values(fontFamilies).map(family => `./assets/fonts/${family}.ttf`)}],
    '@react-native-firebase/app',
    '@react-native-firebase/auth',
    '@react-native-firebase/crashlytics',
    // Before Firebase's messages, whose manifest gives way to a colour set here only in this order.
    ['expo-notifications', {icon: './assets/app/notification.png', enableBackgroundRemoteNotifications: true}],
    '@react-native-firebase/messaging',
    'expo-apple-authentication',
    ['expo-audio', {microphonePermission: reasons.NSMicrophoneUsageDescription, enableBackgroundPlayback: false}],
    [
      'expo-location',
      {
        locationWhenInUsePermission: placeReason,
        // Never asked for, but Apple looks for a reason wherever a library could ask.
        locationAlwaysAndWhenInUsePermission: placeReason,
        locationAlwaysPermission: placeReason,
        motionUsagePermission: 'This helps to find out sooner where you are.',
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: reasons.NSPhotoLibraryUsageDescription,
        savePhotosPermission: reasons.NSPhotoLibraryAddUsageDescription,
        // The picture sheet has a link for it.
        preventAutomaticLimitedAccessAlert: true,
      },
    ],
    [
      'react-native-permissions',
      {iosPermissions: ['AppTrackingTransparency', 'Camera', 'LocationWhenInUse', 'Microphone', 'Notifications', 'PhotoLibrary']},
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: settings.FACEBOOK_APP_ID,
        clientToken: settings.FACEBOOK_CLIENT_TOKEN,
        displayName: 'Halvira',
        scheme: `fb${settings.FACEBOOK_APP_ID}`,
        // Without it Android refuses every request. What Facebook would collect by itself stays off.
        isAutoInitEnabled: true,
        iosUserTrackingPermission: reasons.NSUserTrackingUsageDescription,
      },
    ],
    ['react-native-google-mobile-ads', {androidAppId: settings.ADMOB_APP_ID_ANDROID, iosAppId: settings.ADMOB_APP_ID_IOS}],
  ],
  // There is no router. Unless told of another folder, Expo names src/app as its root at every start.
  extra: {settings, router: {root: 'app'}},
};

export default withNativeProjects(config);
