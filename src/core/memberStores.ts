import {session} from './session';

const resets: (() => void)[] = [];

/** A getter of one store that lives as long as its member is signed in. */
export const memberStore = <Store>(create: () => Store) => {
  let store: Store | undefined;
  resets.push(() => {
    store = undefined;
  });
  return () => (store ??= create());
};

/** The same for stores of which each peer, conversation or other key has its own. */
export const memberStoreByKey = <Key extends string | number, Store>(create: (key: Key) => Store) => {
  const stores = new Map<Key, Store>();
  resets.push(() => stores.clear());
  return (key: Key) => {
    const store = stores.get(key) ?? create(key);
    stores.set(key, store);
    return store;
  };
};

/** Nothing of one member is left in memory for the next. */
export const forgetMember = () => {
  for (const reset of resets) reset();
  session.end();
};
