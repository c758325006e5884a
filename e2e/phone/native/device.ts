import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

/** What the phone tells of itself and of its connection. */
export const device = (application: Application, phone: Phone): NativeModules => {
  const {isAndroid} = phone;
  /** InternetReachability is JavaScript's; ConnectivityReceiver.java and RNCNetInfo.mm leave the rest to it. */
  const connection = () => ({
    type: phone.isConnected ? 'wifi' : 'none',
    isConnected: phone.isConnected,
    ...(isAndroid && {isInternetReachable: phone.isConnected}),
    details: phone.isConnected ? {isConnectionExpensive: false} : null,
  });
  const tellConnection = () => application.emit('netInfo.networkStatusDidChange', connection());
  application.system.on('online', tellConnection).on('offline', tellConnection);
  return {
    RNCNetInfo: {configure() {}, getCurrentState: async () => connection()},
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
