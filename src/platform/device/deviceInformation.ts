import DeviceInfo from 'react-native-device-info';

/** "NULL" stands for what the device doesn't tell. */
export type DeviceDescription = Record<
  | 'brand'
  | 'buildNumber'
  | 'bundleId'
  | 'carrier'
  | 'deviceType'
  | 'deviceId'
  | 'deviceName'
  | 'ipAddress'
  | 'macAddress'
  | 'manufacturer'
  | 'readableVersion'
  | 'systemName'
  | 'systemVersion'
  | 'userAgent'
  | 'version',
  string
>;

/** What the device says of itself. All but the last two are synchronous; any but the last may throw. */
export type DeviceInformation = {
  /** Stays the same until the application is removed. */
  getUniqueId: () => string;
  getOSName: () => string;
  getOSVersion: () => string;
  isEmulator: () => Promise<boolean>;
  describe: () => Promise<DeviceDescription>;
};

const tell = async (read: () => string | Promise<string>) => {
  try {
    return (await read()) || 'NULL';
  } catch {
    return 'NULL';
  }
};

export const deviceInformation: DeviceInformation = {
  getUniqueId: () => DeviceInfo.getUniqueIdSync(),
  getOSName: () => DeviceInfo.getSystemName(),
  getOSVersion: () => DeviceInfo.getSystemVersion(),
  isEmulator: () => DeviceInfo.isEmulator(),
  describe: async () => ({
    brand: await tell(DeviceInfo.getBrand),
    buildNumber: await tell(DeviceInfo.getBuildNumber),
    bundleId: await tell(DeviceInfo.getBundleId),
    carrier: await tell(DeviceInfo.getCarrier),
    deviceType: await tell(DeviceInfo.getDeviceType),
    deviceId: await tell(DeviceInfo.getDeviceId),
    deviceName: await tell(DeviceInfo.getDeviceName),
    ipAddress: await tell(DeviceInfo.getIpAddress),
    macAddress: await tell(DeviceInfo.getMacAddress),
    manufacturer: await tell(DeviceInfo.getManufacturer),
    readableVersion: await tell(DeviceInfo.getReadableVersion),
    systemName: await tell(DeviceInfo.getSystemName),
    systemVersion: await tell(DeviceInfo.getSystemVersion),
    userAgent: await tell(DeviceInfo.getUserAgent),
    version: await tell(DeviceInfo.getVersion),
  }),
};
