import type {OpenKeyValueStore} from './keyValueStore';

/** The browser has nowhere to keep a key, so nothing is encrypted here. */
export const openKeyValueStore: OpenKeyValueStore = ({id}) => {
  const prefix = `${id}:`;
  return {
    set: (key, value) => localStorage.setItem(prefix + key, value),
    getString: key => localStorage.getItem(prefix + key) ?? undefined,
    remove: key => localStorage.removeItem(prefix + key),
    clearAll: () => {
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
    },
  };
};
