import {getAppConfig} from '../../config/AppConfig';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getPeerStore} from '../peers/PeerStore';
import {AlbumStore} from './AlbumStore';
import * as pictureFiles from './pictureFiles';

const PEER = 7;
const picture = (id: number, more = {}) => ({
  id,
  pic_resized: `${id}.webp`,
  pic_blurred: `blurred-${id}.webp`,
  accepted: 'Y',
  status: 'active',
  date_uploaded: id,
  ...more,
});
const answerAlbum = (reply: unknown) => jest.spyOn(PrivateAPIAdapter, 'getPeerAlbum').mockResolvedValue(reply as never);
const addresses = (album: AlbumStore) => album.userImages.map(({imageURL}) => imageURL);

beforeEach(() => {
  getMMKVStorageStore().clear();
  getPeerStore(PEER).setUUID('peer');
  getPeerStore(PEER).updateLocalStatus('');
});

test('clear pictures show only while their owner agrees, also those that this phone keeps', async () => {
  answerAlbum({status: 'OK', data: {pictures: [picture(1), picture(2), picture(3, {accepted: 'P'})]}});
  const album = new AlbumStore('peer');
  await album.getUserImages(PEER);
  const veiled = ['blurred-2.webp', 'blurred-1.webp'];
  expect(addresses(album)).toEqual(veiled);
  getPeerStore(PEER).updateLocalStatus('relation_accept');
  expect(addresses(album)).toEqual(['2.webp', '1.webp']);
  album.fullPictureImageAlbum.set('2.webp', 'file://clear');
  for (const status of ['peer_reject', 'user_request', 'none', '']) {
    getPeerStore(PEER).updateLocalStatus(status);
    expect(addresses(album)).toEqual(veiled);
    expect(album.getPictureOnPhone(addresses(album)[0] ?? '')).toBeUndefined();
  }
});

test('a banner shows no picture that its owner has deleted', async () => {
  answerAlbum({status: 'OK', data: {pictures: [picture(1), picture(2, {status: 'inactive'})]}});
  const find = jest.spyOn(pictureFiles, 'checkAndDownloadImage').mockResolvedValue('ERROR');
  await new AlbumStore('peer').getLastImageByUserID(PEER);
  expect(find).toHaveBeenCalledWith('blurred-1.webp');
});

test.each([{is_user_blocked: true}, {is_peer_blocked: true}])('a block %j veils pictures that were shown, until it ends', async block => {
  answerAlbum({status: 'OK', data: {pictures: [picture(1)]}});
  getPeerStore(PEER).updateLocalStatus('relation_accept');
  const album = new AlbumStore('peer');
  await album.getUserImages(PEER);
  getPeerStore(PEER).setIsUserOrPeerBlocked(block);
  expect(addresses(album)).toEqual(['blurred-1.webp']);
  getPeerStore(PEER).setIsUserOrPeerBlocked({});
  expect(addresses(album)).toEqual(['1.webp']);
});

test("one peer's consent does not open another's album", async () => {
  answerAlbum({status: 'OK', data: {pictures: [picture(1)]}});
  getPeerStore(PEER).updateLocalStatus('relation_accept');
  const album = new AlbumStore('somebody else');
  await album.getUserImages(PEER);
  expect(addresses(album)).toEqual(['blurred-1.webp']);
});

test.each([
  ['no answer', undefined, 1],
  ['a refusal', {status: 'ERROR'}, 1],
  ['an answer without a list', {status: 'OK', data: {}}, 1],
  ['an empty album', {status: 'OK', data: {pictures: []}}, 0],
])('after %s the album holds %j → %i pictures, here and on the phone', async (_case, reply, count) => {
  answerAlbum({status: 'OK', data: {pictures: [picture(1)]}});
  const album = new AlbumStore('peer');
  await album.getUserImages(PEER);
  answerAlbum(reply);
  await album.getUserAlbumFromServer(PEER);
  expect(album.userImages).toHaveLength(count);
  expect(album.imagesReady).toBe(true);
  expect(MMKVStorageAdapter.cacheCallGetUserAlbums(PEER)).toHaveLength(count);
});

test('an album is asked for once, however often and from wherever it is shown', async () => {
  const ask = answerAlbum({status: 'OK', data: {pictures: []}});
  const album = new AlbumStore('peer');
  await Promise.all([album.getUserImages(PEER), album.getUserImages(PEER)]);
  await album.getUserImages(PEER);
  await new AlbumStore('peer').getUserImages(PEER);
  expect(ask).toHaveBeenCalledTimes(1);
});

test.each([
  ['nothing', [], 2],
  ['a picture', [picture(1)], 1],
])('an album with %s is asked for again after ten minutes: %j → %i calls', async (_case, pictures, calls) => {
  jest.replaceProperty(getAppConfig(), 'isProduction', true);
  const ask = answerAlbum({status: 'OK', data: {pictures}});
  await new AlbumStore('peer').getUserImages(PEER);
  const later = Date.now() + 600_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await new AlbumStore('peer').getUserImages(PEER);
  expect(ask).toHaveBeenCalledTimes(calls);
});

test.each([
  ['OK', 0, 0],
  ['ERROR', 1, 1],
])('a deletion answered by %s', async (status, left, popups) => {
  session.setMember({userID: 1, uuid: 'own', gender: 'm'});
  const ask = jest.spyOn(PrivateAPIAdapter, 'getPersonalAlbum').mockResolvedValue({status: 'OK', data: {pictures: [picture(5)]}} as never);
  let finish = (_reply: object) => {};
  jest.spyOn(PrivateAPIAdapter, 'deletePicture').mockReturnValue(new Promise(resolve => (finish = resolve)) as never);
  const tell = jest.spyOn(getModalStore(), 'openPopUp').mockImplementation();
  const album = new AlbumStore('own');
  await album.getUserAlbumFromServer(1);
  const deletion = album.deleteImage(1, 5);
  // The answer to an earlier question still has the picture.
  await album.getUserAlbumFromServer(1);
  expect(album.userImages).toHaveLength(0);
  finish({status});
  await deletion;
  const restarted = new AlbumStore('own');
  ask.mockResolvedValueOnce(undefined);
  await restarted.getUserImages(1);
  expect([album.userImages.length, restarted.userImages.length]).toEqual([left, left]);
  await album.getUserAlbumFromServer(1);
  expect(album.userImages).toHaveLength(left);
  expect(tell).toHaveBeenCalledTimes(popups);
});

test('a picture whose deletion never reached the server comes back with the first answer after a restart', async () => {
  session.setMember({userID: 1, uuid: 'own', gender: 'm'});
  jest.spyOn(PrivateAPIAdapter, 'getPersonalAlbum').mockResolvedValue({status: 'OK', data: {pictures: [picture(5)]}} as never);
  jest.spyOn(PrivateAPIAdapter, 'deletePicture').mockReturnValue(new Promise(() => {}));
  const album = new AlbumStore('own');
  await album.getUserImages(1);
  void album.deleteImage(1, 5);
  await album.getUserImages(1);
  expect(album.userImages).toHaveLength(0);
  const restarted = new AlbumStore('own');
  await restarted.getUserImages(1);
  await restarted.getUserAlbumFromServer(1);
  expect(restarted.userImages).toHaveLength(1);
});
