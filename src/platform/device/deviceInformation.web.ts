import type {DeviceInformation} from './deviceInformation';

/** Kept beside the application's own store, which signing out clears: a device keeps its id. */
const DEVICE_ID_KEY = 'vontera-device-id';

export const deviceInformation: DeviceInformation = {
  getUniqueId: () => {
    const known = localStorage.getItem(DEVICE_ID_KEY);
    if (known) return known;
    const created = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('');
    localStorage.setItem(DEVICE_ID_KEY, created);
    return created;
  },
  getOSName: () => 'browser',
  getOSVersion: () => navigator.userAgent.match(/(?:Chrome|Firefox|Version)\/([\d.]+)/)?.[1] ?? '',
  isEmulator: async () => false,
  describe: async () => ({
    brand: 'NULL',
    buildNumber: 'NULL',
    bundleId: 'NULL',
    carrier: 'NULL',
    deviceType: 'NULL',
    deviceId: 'NULL',
    deviceName: 'NULL',
    ipAddress: 'NULL',
    macAddress: 'NULL',
    manufacturer: 'NULL',
    readableVersion: 'NULL',
    systemName: 'browser',
    systemVersion: deviceInformation.getOSVersion() || 'NULL',
    userAgent: navigator.userAgent,
    version: 'NULL',
  }),
};
