import 'tsx/cjs';
import type {ExpoConfig} from 'expo/config';
import {withAppDelegate, withMainActivity} from 'expo/config-plugins';
import {version} from './package.json';
import {readBuildSettings} from './src/config/buildSettings';
import {fontFamilies} from './src/ui/theme/fonts';

const settings = readBuildSettings(process.env);

/** The native projects start the component of this name; their template says "main". */
const withRegistryName = (config: ExpoConfig) => {
  const put = (file: {contents: string}, place: string, text: string) => {
    if (!file.contents.includes(place)) throw new Error(`The native template no longer holds ${place}`);
    file.contents = file.contents.replace(place, text);
  };
  const android = withMainActivity(config, project => {
    put(project.modResults, '"main"', '"VonteraApp"');
    return project;
  });
  return withAppDelegate(android, project => {
    const start = 'ExpoReactNativeFactoryProvider {';
    put(project.modResults, start, `${start}\n  let reactNativeFactoryModuleName = "VonteraApp"`);
    return project;
  });
};

const photoReason = 'Choose a picture for your profile, or one to send.';

const config: ExpoConfig = {
  name: 'Halvira',
  slug: 'vontera',
  scheme: 'halvira',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: settings.IOS_BUNDLE_ID,
    supportsTablet: true,
    usesAppleSignIn: true,
    googleServicesFile: settings.GOOGLE_SERVICES_IOS,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: ['itms-apps'],
      NSCameraUsageDescription: 'Take a picture for your profile, or one to send.',
    },
  },
  android: {
    package: settings.ANDROID_PACKAGE,
    googleServicesFile: settings.GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: {foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#ffffff'},
    softwareKeyboardLayoutMode: 'pan',
    permissions: ['android.permission.CAMERA'],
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
    ['expo-splash-screen', {image: './assets/app/icon-foreground.png', imageWidth: 180, backgroundColor: '#ffffff'}],
    ['expo-font', {fonts: Object.values(fontFamilies).map(family => `./assets/fonts/${family}.ttf`)}],
    '@react-native-firebase/app',
    '@react-native-firebase/auth',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/messaging',
    'expo-apple-authentication',
    'expo-notifications',
    ['expo-audio', {microphonePermission: 'Record a voice note.'}],
    ['expo-location', {locationWhenInUsePermission: 'Show you people who live near you.'}],
    [
      'expo-media-library',
      {
        photosPermission: photoReason,
        savePhotosPermission: 'Keep a picture from a conversation.',
        // The picture sheet has a link for it.
        preventAutomaticLimitedAccessAlert: true,
      },
    ],
    [
      'react-native-permissions',
      {iosPermissions: ['AppTrackingTransparency', 'Camera', 'LocationWhenInUse', 'Microphone', 'PhotoLibrary']},
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: settings.FACEBOOK_APP_ID,
        clientToken: settings.FACEBOOK_CLIENT_TOKEN,
        displayName: 'Halvira',
        scheme: `fb${settings.FACEBOOK_APP_ID}`,
        iosUserTrackingPermission: 'Tell us which of our announcements led you here.',
      },
    ],
    ['react-native-google-mobile-ads', {androidAppId: settings.ADMOB_APP_ID_ANDROID, iosAppId: settings.ADMOB_APP_ID_IOS}],
  ],
  extra: {settings},
};

export default withRegistryName(config);
