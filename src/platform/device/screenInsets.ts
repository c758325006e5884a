import {Dimensions, StatusBar} from 'react-native';
import DeviceInfo from 'react-native-device-info';
import {initialWindowMetrics} from 'react-native-safe-area-context';

export type InsetEdge = 'top' | 'bottom' | 'left' | 'right';

export type ScreenInsets = {
  /** What the device reports for one edge when the application starts; undefined when it can't be read. */
  getStaticInset: (edge: InsetEdge) => number | undefined;
  getStatusBarHeight: () => number;
  /** What the application has of the screen, in layout pixels and with the system's bars: less than all of it beside another one. */
  getWindowSize: () => {width: number; height: number};
  /** Tells when that size changes. Gives the way to stop listening. */
  onResize: (listener: () => void) => () => void;
  isTablet: () => boolean;
};

export const screenInsets: ScreenInsets = {
  getStaticInset: edge => initialWindowMetrics?.insets[edge],
  getStatusBarHeight: () => StatusBar.currentHeight ?? 0,
  getWindowSize: () => Dimensions.get('window'),
  onResize: listener => {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
  isTablet: () => DeviceInfo.isTablet(),
};
