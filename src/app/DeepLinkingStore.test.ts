import {session} from '../core/session';
import {incomingLinks} from '../platform/system/incomingLinks';
import * as restart from '../platform/system/restart';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {connectApplication} from './connect';
import {DeepLinkingStore, getDeepLinkingStore, parseProfileLink} from './DeepLinkingStore';

connectApplication();

test.each([
  ['halvira://app/profile/123/abc-1', {userID: 123, userUUID: 'abc-1'}],
  ['halvira://app/profile/0/abc', undefined],
  ['halvira://app/profile/123', undefined],
  ['halvira://app/profile/12x/abc', undefined],
  ['halvira://app/profile/123/a%2Fb', undefined],
  ['halvira://app/profile/123/abc/more', undefined],
  ['https://app/profile/123/abc', undefined],
])('%s', (address, expected) => {
  expect(parseProfileLink(address)).toEqual(expected);
});

test('the newest link waits for the pages of a member, and is dropped for anybody else', async () => {
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const store = new DeepLinkingStore();
  await store.navigate('halvira://app/profile/9/a');
  session.setAccessToken('token');
  store.openProfileLink();
  store.dropProfileLink();
  await store.navigate('halvira://app/profile/1/a');
  store.dropProfileLink();
  store.openProfileLink();
  store.dropProfileLink();
  await store.navigate('halvira://app/profile/2/b');
  await store.navigate('halvira://app/profile/3/c');
  expect(toPage).not.toHaveBeenCalled();
  store.openProfileLink();
  void getAlbumStoreState().openAlbum(3, 'c');
  await store.navigate('halvira://app/profile/4/d');
  // Else the album would cover the page.
  expect(getAlbumStoreState().isAlbumOpened).toBe(false);
  expect(toPage.mock.calls).toEqual([
    ['profile', {userID: 3, userUUID: 'c'}],
    ['profile', {userID: 4, userUUID: 'd'}],
  ]);
});

test('a restart forgets the link that started the application only once it has been opened', async () => {
  jest.useFakeTimers();
  jest.spyOn(restart, 'restartApplication').mockResolvedValue();
  jest.spyOn(incomingLinks, 'getInitial').mockResolvedValue('halvira://app/profile/5/e');
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  session.setAccessToken('token');
  const restartApp = async () => {
    void getGlobalStore().restartApp();
    await jest.advanceTimersByTimeAsync(3000);
  };
  const openAfterStart = async () => {
    await getDeepLinkingStore().startDeepLinking();
    getDeepLinkingStore().openProfileLink();
    return toPage.mock.calls.length;
  };
  await restartApp();
  expect(await openAfterStart()).toBe(1);
  await restartApp();
  expect(await openAfterStart()).toBe(1);
  jest.useRealTimers();
});

test('a link that is opened while the application starts takes the place of the one that started it', async () => {
  jest.spyOn(incomingLinks, 'getInitial').mockResolvedValue('halvira://app/profile/5/e');
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const store = new DeepLinkingStore();
  store.handleOpenURL({url: 'halvira://app/profile/6/f'});
  session.setAccessToken('token');
  await store.startDeepLinking();
  store.openProfileLink();
  expect(toPage.mock.calls).toEqual([['profile', {userID: 6, userUUID: 'f'}]]);
});
