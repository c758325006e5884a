import type {LocalNotifications} from './localNotifications';

export const localNotifications: LocalNotifications = {
  removeDelivered: async () => {
    const workers = (await navigator.serviceWorker?.getRegistrations()) ?? [];
    for (const worker of workers) for (const shown of await worker.getNotifications()) shown.close();
  },
  setBadge: async count => {
    await navigator.setAppBadge?.(count);
  },
};
