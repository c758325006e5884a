import Constants from 'expo-constants';
import {type BuildSettings, readBuildSettings} from '../../config/buildSettings';

/** An address without a host belongs to the server that this page came from. */
export const getInstalledSettings = (): BuildSettings => {
  const settings = readBuildSettings(Constants.expoConfig?.extra?.settings ?? {});
  const entries = Object.entries(settings).map(([name, value]) => [name, value.startsWith('/') ? location.origin + value : value]);
  return Object.fromEntries(entries) as BuildSettings;
};
