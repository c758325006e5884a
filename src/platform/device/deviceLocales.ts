import {getLocales} from 'expo-localization';
import {Platform, Settings} from 'react-native';

export type DeviceLocales = {
  /** True where the choice of language stands in the user defaults below, not in the list of locales. */
  hasUserDefaults: boolean;
  readUserDefault: (name: 'AppleLocale' | 'AppleLanguages') => unknown;
  /** The language tags that the owner prefers, in order. */
  getPreferredTags: () => string[];
  getCurrentLocale: () => Promise<string>;
};

export const deviceLocales: DeviceLocales = {
  hasUserDefaults: Platform.OS === 'ios',
  readUserDefault: name => Settings.get(name),
  getPreferredTags: () => getLocales().map(({languageTag}) => languageTag),
  getCurrentLocale: async () => Intl.DateTimeFormat().resolvedOptions().locale,
};
