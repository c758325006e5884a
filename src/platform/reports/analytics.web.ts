import type {Analytics} from './analytics';

const INSTANCE_KEY = 'analyticsInstance';

/** Writes to the browser's console, where a developer can follow what would be reported. */
export const analytics: Analytics = {
  logEvent: async name => console.debug('analytics event', name),
  setUserProperty: async (name, value) => console.debug('analytics property', name, value),
  setUserId: async id => console.debug('analytics user', id),
  getAppInstanceId: async () => {
    const id = localStorage.getItem(INSTANCE_KEY) ?? Math.random().toString(16).slice(2);
    localStorage.setItem(INSTANCE_KEY, id);
    return id;
  },
};
