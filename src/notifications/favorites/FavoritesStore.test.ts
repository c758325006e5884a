import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {type FavoriteEntry, getFavoritesStore} from './FavoritesStore';

const favorite = (favoriteID: number) => ({favoriteID, favoriteID_UUID: `uuid-${favoriteID}`, date: favoriteID});
const idsOf = (entries: FavoriteEntry[]) => entries.map(({favoriteID}) => favoriteID);

beforeEach(() => {
  getMMKVStorageStore().clear();
  forgetMember();
});

test.each([
  ['others', {status: 'OK', data: [favorite(2), favorite(3)]}, [2, 3]],
  ['none', {status: 'OK', data: []}, []],
  ['none, as an error', {status: 'ERROR', errorCode: 'NO_MORE_FAVORITES'}, []],
  ['no answer', {}, [1, 2]],
  ['a garbled answer', {status: 'OK', data: [null]}, [1, 2]],
])('kept favorites 1 and 2 after the server had %s', async (_case, reply, expected) => {
  MMKVStorageAdapter.cacheCallSetFavoritesArray([favorite(1), favorite(2)]);
  jest.spyOn(PrivateAPIAdapter, 'getFavorites').mockResolvedValue(reply as never);
  await getFavoritesStore().initFavorites();
  expect(idsOf(getFavoritesStore().favoriteIDs)).toEqual(expected);
  expect(idsOf(MMKVStorageAdapter.cacheCallGetFavoritesArray<FavoriteEntry>())).toEqual(expected);
});

test('a refresh with a garbled answer ends, and loses nothing', async () => {
  MMKVStorageAdapter.cacheCallSetFavoritesArray([favorite(1)]);
  jest.spyOn(PrivateAPIAdapter, 'getFavorites').mockResolvedValue({status: 'OK', data: [null]} as never);
  await getFavoritesStore()
    .initFavorites()
    .catch(() => {});
  await getFavoritesStore()
    .onRefresh()
    .catch(() => {});
  expect([idsOf(getFavoritesStore().favoriteIDs), getFavoritesStore().isLoading]).toEqual([[1], false]);
});

test('two refreshes at once without an answer lose nothing', async () => {
  MMKVStorageAdapter.cacheCallSetFavoritesArray([favorite(1)]);
  jest.spyOn(PrivateAPIAdapter, 'getFavorites').mockResolvedValue({});
  const favorites = getFavoritesStore();
  await favorites.initFavorites();
  await Promise.all([favorites.onRefresh(), favorites.onRefresh()]);
  expect([idsOf(favorites.favoriteIDs), idsOf(MMKVStorageAdapter.cacheCallGetFavoritesArray<FavoriteEntry>())]).toEqual([[1], [1]]);
});

test('what is chosen and taken back while the server answers stays so', async () => {
  MMKVStorageAdapter.cacheCallSetFavoritesArray([favorite(1), favorite(2)]);
  jest.spyOn(PrivateAPIAdapter, 'addFavorite').mockResolvedValue({status: 'OK'});
  jest.spyOn(PrivateAPIAdapter, 'removeFavorite').mockResolvedValue({status: 'OK'});
  jest.spyOn(PrivateAPIAdapter, 'getFavorites').mockImplementation(async () => {
    await getFavoritesStore().addFavorite({favoriteId: 4});
    await getFavoritesStore().removeFavorite(2);
    return {status: 'OK', data: [favorite(2), favorite(3)]} as never;
  });
  await getFavoritesStore().initFavorites();
  expect(idsOf(getFavoritesStore().favoriteIDs)).toEqual([4, 3]);
});
