import {addEventListener} from '@react-native-community/netinfo';

/** Reports the present state when it is known, then each change. Returns the way to stop. */
export type ListenToConnectivity = (onReport: (isConnected: boolean) => void) => () => void;

export const listenToConnectivity: ListenToConnectivity = onReport =>
  addEventListener(({isConnected}) => {
    // Null stands for a state that the system hasn't found out yet.
    if (isConnected !== null) onReport(isConnected);
  });
