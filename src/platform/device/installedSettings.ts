import Constants from 'expo-constants';
import {type BuildSettings, readBuildSettings} from '../../config/buildSettings';

/** The settings with which this application was built. */
export const getInstalledSettings = (): BuildSettings => readBuildSettings(Constants.expoConfig?.extra?.settings ?? {});
