import type {PermissionName, PermissionStatus, Permissions} from './permissions';

const inBrowser = {CAMERA: 'camera', MICROPHONE: 'microphone', LOCATION: 'geolocation'} as const;
const meaning: Record<string, PermissionStatus> = {granted: 'granted', denied: 'blocked', prompt: 'denied', default: 'denied'};

const check = async (name: PermissionName): Promise<PermissionStatus> => {
  // Files are chosen one by one in a dialog of the browser's own.
  if (name === 'STORAGE') return 'granted';
  try {
    const {state} = await navigator.permissions.query({name: inBrowser[name] as globalThis.PermissionName});
    return meaning[state] ?? 'unavailable';
  } catch {
    return 'unavailable';
  }
};

const ask: Record<Exclude<PermissionName, 'STORAGE'>, () => Promise<unknown>> = {
  CAMERA: () => openAndStop({video: true}),
  MICROPHONE: () => openAndStop({audio: true}),
  LOCATION: () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
};

const openAndStop = async (what: MediaStreamConstraints) => {
  const stream = await navigator.mediaDevices.getUserMedia(what);
  for (const track of stream.getTracks()) track.stop();
};

export const permissions: Permissions = {
  check,
  request: async name => {
    // The only way to ask is to use the thing; the answer is then read as usual.
    if (name !== 'STORAGE') await ask[name]().catch(() => {});
    return check(name);
  },
  requestNotifications: async () =>
    'Notification' in window ? (meaning[await Notification.requestPermission()] ?? 'unavailable') : 'unavailable',
  requestAppTracking: async () => 'unavailable',
  openLimitedLibrary: () => Promise.reject(new Error('A browser has no photo library')),
};
