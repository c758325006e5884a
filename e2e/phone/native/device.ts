import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

/** What the phone tells of itself and of its connection. */
export const device = (application: Application, phone: Phone): NativeModules => {
  const {isAndroid} = phone;
  // ConnectivityReceiver.java: until the system has had its turn, Android tells of an unknown state. RNCConnectionStateWatcher.m looks first.
  let isKnown = !isAndroid;
  const connection = () => {
    const isConnected = isKnown && phone.isConnected;
    const type = isConnected ? 'wifi' : 'none';
    return {type: isKnown ? type : 'unknown', isConnected, ...(isAndroid && {isInternetReachable: isConnected}), details: null};
  };
  const tellConnection = () => {
    isKnown = true;
    application.emit('netInfo.networkStatusDidChange', connection());
  };
  application.system.on('online', tellConnection).on('offline', tellConnection);
  return {
    RNCNetInfo: {
      configure() {},
      getCurrentState: async () => {
        if (!isKnown) setTimeout(tellConnection, 50);
        return connection();
      },
    },
    // RNDeviceModule.java and RNDeviceInfo.m
    RNDeviceInfo: {
      getUniqueIdSync: () => phone.id,
      isEmulator: async () => false,
      hasGms: async () => true,
      ...Object.fromEntries(
        ['Carrier', 'DeviceName', 'IpAddress', 'MacAddress', 'SystemManufacturer', 'UserAgent'].map(name => [
          `get${name}`,
          async () => name,
        ]),
      ),
      bundleId: 'app.vontera.development',
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {insets: {top: 24, right: 0, bottom: 24, left: 0}, frame: {x: 0, y: 0, width: 390, height: 844}},
      }),
    },
  };
};
