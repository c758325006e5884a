import DeviceInfo from 'react-native-device-info';

export type IsGooglePlayInstalled = () => Promise<boolean>;

export const isGooglePlayInstalled: IsGooglePlayInstalled = () => DeviceInfo.hasGms();
