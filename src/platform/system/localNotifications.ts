import {dismissAllNotificationsAsync, setBadgeCountAsync} from 'expo-notifications';

export type LocalNotifications = {
  /** Removes all that the system still shows of this application's notifications. */
  removeDelivered: () => Promise<void>;
  setBadge: (count: number) => Promise<void>;
};

export const localNotifications: LocalNotifications = {
  removeDelivered: () => dismissAllNotificationsAsync(),
  setBadge: async count => {
    await setBadgeCountAsync(count);
  },
};
