import type {DeviceLocation} from './location';

export const deviceLocation: DeviceLocation = {
  requestLocationServices: async () => 'geolocation' in navigator,
  getCurrentPosition: ({timeout, maximumAge}) =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(({coords}) => resolve(coords), reject, {enableHighAccuracy: true, timeout, maximumAge}),
    ),
};
