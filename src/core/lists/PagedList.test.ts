import type {APIResponse} from '../api/APIPost';
import {session} from '../session';
import {PagedList} from './PagedList';

type Entry = {id: number; text: string};

const FIRST_PAGE = 5;

/** A server that holds some entries and gives them out as the real one does. */
const makeList = (kept: number[] = [], hidden: number[] = [], isAnswered?: true) => {
  const server = {ids: [] as number[], broken: [] as number[], isSilent: false};
  const requests: number[][] = [];
  const store: {kept: Entry[] | null} = {kept: kept.map(id => ({id, text: 'kept'}))};
  const list = new PagedList<Entry>({
    getKey: ({id}) => id,
    getMark: ({id}) => id,
    request: async (_userID, limit, offset, newest, oldest) => {
      requests.push([limit, offset, newest, oldest]);
      if (server.isSilent) return {} as APIResponse;
      const isFirst = offset === 0 || newest === 0;
      const left = server.ids.filter(id => isFirst || id > newest || id < oldest).sort((one, other) => other - one);
      if (left.length === 0) return {status: 'ERROR', errorCode: 'NO_MORE'} as APIResponse;
      return {
        status: 'OK',
        data: {rows: left.slice(0, limit).map(id => (server.broken.includes(id) ? null : {id})), hasMore: left.length > limit},
      } as APIResponse;
    },
    rowsName: 'rows',
    readRow: ({id}) => ({id: id as number, text: 'new'}),
    endError: 'NO_MORE',
    firstPage: FIRST_PAGE,
    furtherPage: FIRST_PAGE,
    keepsPlaces: isAnswered,
    isShown: ({id}) => !hidden.includes(id),
    meet: () => {},
    merge: (_held, entry) => entry,
    read: () => store.kept,
    write: entries => {
      store.kept = [...entries];
    },
    remove: () => {
      store.kept = null;
    },
  });
  const getShown = () => list.orderedEntries.map(({id}) => id);
  return {list, server, requests, store, getShown};
};

const range = (from: number, to: number) => Array.from({length: from - to + 1}, (_, index) => from - index);

test('a list grows at its end, also past entries that are not shown', async () => {
  const {list, server, getShown} = makeList([], [12, 11, 10]);
  server.ids = range(12, 1);
  await list.mountComponent();
  expect(getShown()).toEqual([9, 8]);
  expect(list.shouldHideFooter).toBe(false);
  await list.onEndReached();
  await list.onEndReached();
  expect(getShown()).toEqual(range(9, 1));
  expect(list.shouldHideFooter).toBe(true);
});

test.each([undefined, true] as const)(
  'a list that was read to its end offers no more when it is opened again (answered: %s)',
  async isAnswered => {
    const {list, server, getShown} = makeList([], [], isAnswered);
    server.ids = range(12, 1);
    await list.mountComponent();
    while (!list.shouldHideFooter) await list.onEndReached();
    await list.mountComponent();
    expect([getShown(), list.shouldHideFooter]).toEqual([range(12, 1), true]);
    server.ids = range(23, 1);
    await list.mountComponent();
    while (!list.shouldHideFooter) await list.onEndReached();
    expect(getShown()).toEqual(range(23, 1));
  },
);

test.each([
  ['one', [12, ...range(10, 1)], 1],
  ['more than are first asked for', range(14, 1), 2],
])('what came since is added without a gap: %s', async (_case, ids, calls) => {
  const {list, server, requests, getShown} = makeList(range(10, 6));
  server.ids = ids;
  await list.refreshNewest();
  expect(getShown()).toEqual(ids.filter(id => id > 5));
  expect(requests).toHaveLength(calls);
});

test.each([
  ['mountComponent', []],
  ['refreshNewest', []],
  ['mountComponent', [21]],
  ['refreshNewest', [21]],
] as const)('after a long absence, %s leaves no entry out of reach (broken rows: %p)', async (load, broken) => {
  const {list, server, getShown} = makeList(range(10, 6));
  server.ids = range(23, 1);
  server.broken = [...broken];
  await list[load]();
  while (!list.shouldHideFooter) await list.onEndReached();
  expect(getShown()).toEqual(range(23, 1).filter(id => !server.broken.includes(id)));
});

test.each([[[12]], [[10, 9]], [[8]]])('the broken rows %p take no others along, nor the way to older ones', async broken => {
  const {list, server, getShown} = makeList();
  server.ids = range(12, 1);
  server.broken = broken;
  await list.mountComponent();
  expect(getShown()).toEqual(range(12, 8).filter(id => !broken.includes(id)));
  await list.mountComponent();
  while (!list.shouldHideFooter) await list.onEndReached();
  expect(getShown()).toEqual(range(12, 1).filter(id => !broken.includes(id)));
});

test('a page of broken rows alone takes nothing away', async () => {
  const {list, server, getShown} = makeList([2, 1]);
  server.ids = range(7, 1);
  server.broken = range(7, 3);
  await list.mountComponent();
  expect(getShown()).toEqual([2, 1]);
});

test('a refresh without an answer gives back what was there, on the phone too', async () => {
  const {list, server, store, getShown} = makeList(range(10, 6));
  server.ids = range(10, 6);
  await list.mountComponent();
  server.isSilent = true;
  const refresh = list.onRefresh();
  expect(getShown()).toEqual([]);
  await refresh;
  expect(getShown()).toEqual(range(10, 6));
  expect(store.kept).toHaveLength(5);

  server.isSilent = false;
  server.ids = [];
  await list.onRefresh();
  expect([getShown(), store.kept, list.isReady]).toEqual([[], null, true]);
});

test('two refreshes at once without an answer lose nothing', async () => {
  const {list, server, getShown} = makeList([2, 1]);
  list.fetchFromCache();
  server.isSilent = true;
  await Promise.all([list.onRefresh(), list.onRefresh()]);
  expect(getShown()).toEqual([2, 1]);
});

test('one entry of the phone’s own hides none of the server’s', async () => {
  const {list, server, getShown} = makeList();
  list.put({id: 20, text: 'sent'});
  server.ids = range(4, 1);
  await list.mountComponent();
  expect(getShown()).toEqual([20, ...range(4, 1)]);
});

test('what comes during a refresh without an answer stays beside what was there', async () => {
  const {list, server, store, getShown} = makeList([2, 1]);
  list.fetchFromCache();
  server.isSilent = true;
  const refresh = list.onRefresh();
  list.put({id: 3, text: 'pushed'});
  await refresh;
  expect([getShown(), store.kept?.length]).toEqual([[3, 2, 1], 3]);
});

test('what comes beside a page full of new entries stays', async () => {
  const {list, server, getShown} = makeList([2, 1]);
  list.fetchFromCache();
  server.ids = range(14, 9);
  const refresh = list.refreshNewest();
  list.put({id: 15, text: 'pushed'});
  await refresh;
  expect(getShown()).toEqual([15, ...range(14, 10)]);
});

test('a refresh during which the member signs out keeps nothing for the next one', async () => {
  const {list, store} = makeList([2, 1]);
  list.fetchFromCache();
  const refresh = list.onRefresh();
  session.end();
  store.kept = null;
  await refresh;
  expect(store.kept).toBeNull();
});
