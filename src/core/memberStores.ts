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

/** The same for stores of which each peer, conversation or other key has its own. Where the key is a record, `getName` tells which are alike. */
export const memberStoreByKey = <Key, Store>(create: (key: Key) => Store, getName: (key: Key) => unknown = key => key) => {
  const stores = new Map<unknown, Store>();
  resets.push(() => stores.clear());
  return (key: Key) => {
    const name = getName(key);
    const store = stores.get(name) ?? create(key);
    stores.set(name, store);
    return store;
  };
};

/** Nothing of one member is left in memory for the next. */
export const forgetMember = () => {
  for (const reset of resets) reset();
  session.end();
};
