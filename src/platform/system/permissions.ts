import {Platform} from 'react-native';
import {
  checkMultiple,
  openPhotoPicker,
  PERMISSIONS,
  type Permission,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';

export type PermissionName = 'STORAGE' | 'CAMERA' | 'MICROPHONE' | 'LOCATION';
/** "denied" can still be asked for; "blocked" only the system settings can change. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  check: (name: PermissionName) => Promise<PermissionStatus>;
  request: (name: PermissionName) => Promise<PermissionStatus>;
  requestNotifications: () => Promise<PermissionStatus>;
  requestAppTracking: () => Promise<PermissionStatus>;
  /** iOS only: lets the member add photos to those that the application may see. */
  openLimitedLibrary: () => Promise<void>;
};

const onAndroid: Record<PermissionName, Permission[]> = {
  STORAGE: [PERMISSIONS.ANDROID.READ_EXTERNAL_STORAGE],
  CAMERA: [PERMISSIONS.ANDROID.CAMERA],
  MICROPHONE: [PERMISSIONS.ANDROID.RECORD_AUDIO],
  // One question about both: the member may allow the approximate position alone.
  LOCATION: [PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION],
};

const onIOS: Record<PermissionName, Permission[]> = {
  STORAGE: [PERMISSIONS.IOS.PHOTO_LIBRARY],
  CAMERA: [PERMISSIONS.IOS.CAMERA],
  MICROPHONE: [PERMISSIONS.IOS.MICROPHONE],
  LOCATION: [PERMISSIONS.IOS.LOCATION_WHEN_IN_USE],
};

const native = (name: PermissionName) => (Platform.OS === 'ios' ? onIOS : onAndroid)[name];

const fromBestToWorst: PermissionStatus[] = ['granted', 'limited', 'denied', 'blocked'];

/** Any of them is enough. */
const getBest = (answers: Record<string, PermissionStatus>) =>
  fromBestToWorst.find(status => Object.values(answers).includes(status)) ?? 'unavailable';

export const permissions: Permissions = {
  check: async name => getBest(await checkMultiple(native(name))),
  request: async name => getBest(await requestMultiple(native(name))),
  requestNotifications: async () => (await requestNotifications(['alert', 'sound', 'criticalAlert'])).status,
  requestAppTracking: () => request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY),
  openLimitedLibrary: () => openPhotoPicker(),
};
