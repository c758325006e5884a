import * as Location from 'expo-location';
import {Platform} from 'react-native';

export type Position = {latitude: number; longitude: number};

export type DeviceLocation = {
  /** Asks the owner to switch location services on. False when the owner refuses. */
  requestLocationServices: () => Promise<boolean>;
  /** A position at most `maximumAge` ms old. Rejects when there is none within `timeout` ms. */
  getCurrentPosition: (options: {timeout: number; maximumAge: number}) => Promise<Position>;
};

const withinTime = <T>(work: Promise<T>, timeout: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), timeout);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
};

export const deviceLocation: DeviceLocation = {
  requestLocationServices: async () => {
    // iOS has no such prompt: the permission's own dialog leads to the settings.
    if (Platform.OS !== 'android') return true;
    try {
      await Location.enableNetworkProviderAsync();
      return true;
    } catch {
      return false;
    }
  },

  getCurrentPosition: async ({timeout, maximumAge}) => {
    const known = await Location.getLastKnownPositionAsync({maxAge: maximumAge});
    const position = known ?? (await withinTime(Location.getCurrentPositionAsync({accuracy: Location.Accuracy.High}), timeout));
    return position.coords;
  },
};
