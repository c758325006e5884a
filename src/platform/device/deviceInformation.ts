import DeviceInfo from 'react-native-device-info';

/** What the device says of itself. All but the last are synchronous; any of them may throw. */
export type DeviceInformation = {
  /** Stays the same until the application is removed. */
  getUniqueId: () => string;
  getOSName: () => string;
  getOSVersion: () => string;
  isEmulator: () => Promise<boolean>;
};

export const deviceInformation: DeviceInformation = {
  getUniqueId: () => DeviceInfo.getUniqueIdSync(),
  getOSName: () => DeviceInfo.getSystemName(),
  getOSVersion: () => DeviceInfo.getSystemVersion(),
  isEmulator: () => DeviceInfo.isEmulator(),
};
