import {allowScreenCaptureAsync, preventScreenCaptureAsync} from 'expo-screen-capture';
import {Platform} from 'react-native';

/** While secure, Android neither captures nor records the window. The other systems know no such window. */
export type SetWindowSecure = (isSecure: boolean) => Promise<void>;

export const setWindowSecure: SetWindowSecure = async isSecure => {
  if (Platform.OS !== 'android') return;
  await (isSecure ? preventScreenCaptureAsync() : allowScreenCaptureAsync());
};
