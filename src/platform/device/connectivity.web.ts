import type {ListenToConnectivity} from './connectivity';

export const listenToConnectivity: ListenToConnectivity = onReport => {
  const report = () => onReport(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
};
