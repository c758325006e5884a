import {addEventListener, configure} from '@react-native-community/netinfo';

/** Reports the present state when it is known, then each change. Returns the way to stop. */
export type ListenToConnectivity = (onReport: (isConnected: boolean) => void) => () => void;

// Otherwise an iPhone asks an address outside every minute whether the internet works, and nobody reads the answer.
configure({reachabilityShouldRun: () => false});

export const listenToConnectivity: ListenToConnectivity = onReport =>
  addEventListener(({type, isConnected}) => {
    // Neither null nor an unknown type is a report: the system hasn't found out yet.
    if (isConnected !== null && type !== 'unknown') onReport(isConnected);
  });
