import type {DeviceLocales} from './deviceLocales';

export const deviceLocales: DeviceLocales = {
  hasUserDefaults: false,
  readUserDefault: () => undefined,
  getPreferredTags: () => [...navigator.languages],
  getCurrentLocale: async () => navigator.language,
};
