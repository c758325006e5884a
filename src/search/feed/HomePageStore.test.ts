import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getFeedKey} from './FeedList';
import {getHomePageStore, HomePage, isTMatchesData} from './HomePageStore';
import {refreshMatches} from './refreshMatches';

const members = (count: number) =>
  Array.from({length: count}, (_, index) => ({userID: index + 1, userUUID: `uuid-${index + 1}`, type: 'USER'}));
const cards = (count: number) => Array.from({length: count}, (_, index) => ({cardKey: `card${index + 1}`}));
const read = (store: HomePage) => store.mainPageFeeds.map(entry => (isTMatchesData(entry) ? entry.userID : entry.cardKey)).join(' ');

beforeEach(() => {
  getMMKVStorageStore().clear();
  getModalStore().resetPopUpsInCaseBlocked();
  jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockResolvedValue(undefined);
});

test.each([
  [1, 6, 'card1 1 2 3 4 5 6'],
  [3, 5, 'card1 1 2 3 4 card2 5 card3'],
  [2, 0, 'card1 card2'],
  [0, 9, '1 2 3 4 5 6 7 8 9'],
])('%i cards and %i members make one feed', (cardCount, memberCount, expected) => {
  const store = new HomePage();
  store.setFeed(members(memberCount), cards(cardCount));
  expect(read(store)).toBe(expected);
});

test('each row has a key of its own, though the server names a member and a card twice', () => {
  const store = new HomePage();
  store.setFeed([...members(2), ...members(1)], [...cards(1), ...cards(1)]);
  expect(read(store)).toBe('card1 1 2 card1');
  expect(new Set(store.mainPageFeeds.map(getFeedKey)).size).toBe(4);
});

test('a member who is no longer active leaves, and the others close up', () => {
  const store = new HomePage();
  store.setFeed(members(6), cards(2));
  getPeerStore(2).setPeerStatus('deactivated');
  expect(read(store)).toBe('card1 1 3 4 5 card2 6');
  getPeerStore(2).setPeerStatus('active');
});

test('a member who came back is in the feed again', async () => {
  const store = getHomePageStore();
  getPeerStore(2).setPeerProfile(getUserProfileData({username: 'Maryam', status: 'hidden'}));
  const profile = {username: 'Maryam', status: 'active'};
  jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockResolvedValue({status: 'OK', data: {profile}} as never);
  jest.spyOn(PrivateAPIAdapter, 'refreshMatches').mockResolvedValue({status: 'OK', data: {users: members(2)}} as never);
  await refreshMatches();
  expect(read(store)).toBe('1 2');
});

test('the saved feed shows without a call, less what can no longer be read', async () => {
  const search = jest.spyOn(PrivateAPIAdapter, 'refreshMatches').mockResolvedValue(undefined);
  MMKVStorageAdapter.cacheCallSetMainSearchUserIDs([{userID: 1, userUUID: 'a'}, {userUUID: 'b'}, {userID: 3, userUUID: ''}]);
  const store = new HomePage();
  await store.initMainPage();
  expect([store.mainPageUserIDs, search.mock.calls.length]).toEqual([[{userID: 1, userUUID: 'a', type: 'refreshMatches'}], 0]);
});

test('a first search without an answer covers the pages for 12 seconds only', async () => {
  jest.useFakeTimers();
  jest.spyOn(PrivateAPIAdapter, 'refreshMatches').mockReturnValue(new Promise(() => {}));
  void new HomePage().initMainPage();
  await jest.advanceTimersByTimeAsync(11_000);
  expect(getGlobalStore().isAppLoading).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(getGlobalStore().isAppLoading).toBe(false);
  jest.useRealTimers();
});

test('a slow search has nothing to say once the next one has begun', async () => {
  const store = getHomePageStore();
  store.setFeed(members(3), []);
  const answers: (() => void)[] = [];
  jest
    .spyOn(PrivateAPIAdapter, 'refreshMatches')
    .mockImplementation(() => new Promise(resolve => answers.push(() => resolve({status: 'OK', data: {users: members(1)}} as never))));
  const searches = [refreshMatches(), refreshMatches()];
  const scroll = jest.fn();
  store.setHomePageListRef({scrollToOffset: scroll} as never);
  answers[1]?.();
  await searches[1];
  store.setFeed(members(5), []);
  answers[0]?.();
  await searches[0];
  expect([read(store), scroll.mock.calls.length, store.isSearching]).toEqual(['1 2 3 4 5', 1, false]);
  store.setHomePageListRef(null);
});

const ANSWER = {status: 'OK', data: {users: [...members(2), {userID: '3', userUUID: 'c', type: ''}], customCards: cards(1)}};
const kept = 'card1 1 2 3';

test.each([
  ['finds members', ANSWER, 'card1 1 2', ''],
  ['finds nobody', {status: 'OK', data: {users: []}}, kept, 'NO_SEARCH_RESULT'],
  ['finds only entries without an id', {status: 'OK', data: {users: [{userUUID: 'a'}]}}, kept, 'NO_SEARCH_RESULT'],
  ['is refused', {status: 'ERROR', errorCode: 'NO_MATCHES'}, kept, 'NO_SEARCH_RESULT'],
  ['meets a broken server', {status: 'ERROR', errorCode: 'SERVER_ENCOUNTERED_ERROR'}, kept, 'POP_UP_TRY_AGAIN_LATER'],
  ['comes too often, which was said before', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, kept, ''],
  ['has a garbled answer', {status: 'OK', data: '?'}, kept, 'POP_UP_TRY_AGAIN_LATER'],
  ['has no answer', {}, kept, 'POP_UP_TRY_AGAIN_LATER'],
])('a search that %s', async (_case, reply, feed, told) => {
  const store = getHomePageStore();
  store.setFeed(members(3), cards(1));
  jest.spyOn(PrivateAPIAdapter, 'refreshMatches').mockResolvedValue(reply as never);
  await refreshMatches();
  const {modalTitle, modalSubtitle, modalToShow} = getModalStore();
  const shown = modalToShow.modalKey && (modalSubtitle || modalTitle);
  expect([read(store), shown, getGlobalStore().isAppLoading]).toEqual([feed, told, false]);
  expect(MMKVStorageAdapter.cacheCallGetMainSearchUserIDs()).toEqual(store.mainPageUserIDs);
});
