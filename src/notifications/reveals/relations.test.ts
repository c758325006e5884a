import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getMatchStore} from './MatchStore';
import {acceptRelation, matchRequestPressed, rejectRelation} from './relations';

let peerID = 300;
const tell = () => jest.spyOn(getModalStore(), 'openPopUp').mockImplementation();

beforeEach(() => {
  getMMKVStorageStore().clear();
  forgetMember();
  session.setMember({userID: 1, uuid: 'own', gender: 'm'});
  getPeerStore(++peerID).setUUID(`uuid-${peerID}`);
});

test.each([
  ['accepts', {status: 'OK'}, 'user_request', 'pe', 0],
  ['refuses', {status: 'ERROR', errorCode: 'USER_NOT_VERIFIED'}, 'none', undefined, 1],
  ['is out of reach', {}, 'none', undefined, 1],
])('a request to see pictures that the server %s', async (_case, reply, status, listed, popups) => {
  const popup = tell();
  jest.spyOn(PrivateAPIAdapter, 'requestRelation').mockResolvedValue(reply);
  const request = matchRequestPressed(peerID);
  expect(getPeerStore(peerID).matchStatus).toBe('user_request');
  await request;
  expect(getPeerStore(peerID).matchStatus).toBe(status);
  expect(getMatchStore().find(peerID)?.matchStatus).toBe(listed);
  expect(popup).toHaveBeenCalledTimes(popups);
});

test('two quick answers send one; what the server refuses changes nothing', async () => {
  const popup = tell();
  const request = {userID: peerID, userUUID: `uuid-${peerID}`, matchStatus: 'pe', matchDate: 1, requestorID: peerID};
  getMatchStore().put(request);
  getPeerStore(peerID).updateLocalStatus('peer_request');
  const reject = jest.spyOn(PrivateAPIAdapter, 'rejectRelation').mockResolvedValue({status: 'ERROR'});
  await rejectRelation(peerID);
  expect([getMatchStore().find(peerID), getPeerStore(peerID).matchStatus]).toEqual([request, 'peer_request']);
  expect(popup).toHaveBeenCalledTimes(1);

  const accept = jest.spyOn(PrivateAPIAdapter, 'acceptRelation').mockResolvedValue({status: 'OK'});
  const reload = jest.spyOn(PrivateAPIAdapter, 'getPeerAlbum').mockResolvedValue({status: 'OK', data: {pictures: []}});
  await Promise.all([acceptRelation(peerID, request.userUUID), rejectRelation(peerID)]);
  expect([accept, reject, reload].map(call => call.mock.calls.length)).toEqual([1, 1, 1]);
  expect(getMatchStore().find(peerID)?.matchStatus).toBe('ac');
  expect(getAlbumStore({userUUID: request.userUUID}).isClear).toBe(true);
});

test('while an answer is on its way the phone keeps no list that still asks', async () => {
  tell();
  getMatchStore().put({userID: peerID, userUUID: `uuid-${peerID}`, matchStatus: 'pe', matchDate: 1, requestorID: peerID});
  const kept = () => MMKVStorageAdapter.cacheCallGetMatchesArray()?.length ?? 0;
  const counts = [kept()];
  jest.spyOn(PrivateAPIAdapter, 'rejectRelation').mockImplementation(async () => {
    counts.push(kept());
    return {status: 'ERROR'};
  });
  await rejectRelation(peerID);
  expect([...counts, kept()].map(Boolean)).toEqual([true, false, true]);
});

test('an answer that had arrived before counts', async () => {
  const popup = tell();
  getMatchStore().put({userID: peerID, userUUID: `uuid-${peerID}`, matchStatus: 'pe', matchDate: 1, requestorID: peerID});
  jest.spyOn(PrivateAPIAdapter, 'rejectRelation').mockResolvedValue({status: 'ERROR', errorCode: 'NO_PENDING_RELATION'});
  const peer = getPeerStore(peerID);
  jest.spyOn(peer, 'getFullPeerProfile').mockImplementation(async () => peer.updateLocalStatus('user_reject'));
  await rejectRelation(peerID);
  expect([getMatchStore().find(peerID)?.matchStatus, popup.mock.calls.length]).toEqual(['de', 0]);
});

test('a consent among many new requests shows the pictures', async () => {
  const row = (user_id: number) => ({user_id, user_id_UUID: `uuid-${user_id}`, status: 'ac', requested_on: 5, requestor_id: 1});
  const users = Array.from({length: 10}, (_, index) => row(peerID + index));
  jest.spyOn(PrivateAPIAdapter, 'getMatchesUserIDWithHasMore').mockResolvedValue({status: 'OK', data: {users}} as never);
  getMatchStore().put({userID: peerID, userUUID: `uuid-${peerID}`, matchStatus: 'pe', matchDate: 4, requestorID: 1});
  await getMatchStore().mountComponent();
  expect(getPeerStore(peerID).matchStatus).toBe('relation_accept');
});

const answerWith = (users: object[]) =>
  jest
    .spyOn(PrivateAPIAdapter, 'getMatchesUserIDWithHasMore')
    .mockImplementation((async (_userID: number, _limit: number, offset: number) =>
      offset === 0 ? {status: 'OK', data: {users}} : {status: 'ERROR', errorCode: 'NO_MORE_MATCHES'}) as never);
const toRow = (user_id: number, status: string, requested_on: number) => ({user_id, status, requested_on, requestor_id: user_id});

test('an answered request stays where it is until the list is opened again', async () => {
  answerWith([3, 2, 1].map(place => toRow(peerID + place, 'pe', place)));
  const list = getMatchStore();
  const getShown = () => list.orderedEntries.map(({userID, matchStatus}) => `${userID - peerID} ${matchStatus}`);
  await list.mountComponent();
  jest.spyOn(PrivateAPIAdapter, 'rejectRelation').mockResolvedValue({status: 'OK'});
  await rejectRelation(peerID + 2);
  const shown = getShown();
  // A page that was on its way meanwhile.
  await list.refreshNewest();
  expect([shown, getShown()]).toEqual(Array(2).fill(['3 pe', '2 de', '1 pe']));
  answerWith([]);
  await list.mountComponent();
  expect(getShown()).toEqual(['2 de', '3 pe', '1 pe']);
  // The cards show the server's times then.
  answerWith([toRow(peerID + 3, 'pe', 3), toRow(peerID + 2, 'de', 2), toRow(peerID + 1, 'pe', 1)]);
  await list.mountComponent();
  expect(getShown()).toEqual(['3 pe', '2 de', '1 pe']);
});

test('a late answer moves no card under the finger', async () => {
  jest.useFakeTimers();
  answerWith([2, 1].map(place => toRow(peerID + place, 'pe', place)));
  const list = getMatchStore();
  await list.mountComponent();
  let arrive = (_reply: object) => {};
  jest.spyOn(PrivateAPIAdapter, 'getMatchesUserIDWithHasMore').mockReturnValue(
    new Promise(resolve => {
      arrive = resolve;
    }),
  );
  const opening = list.mountComponent();
  await jest.advanceTimersByTimeAsync(2000);
  arrive({status: 'OK', data: {users: [toRow(peerID + 1, 'ac', 3)]}});
  await opening;
  expect(list.orderedEntries.map(({userID, matchStatus}) => [userID - peerID, matchStatus])).toEqual([
    [2, 'pe'],
    [1, 'ac'],
  ]);
  jest.useRealTimers();
});

test('a consent that came while the application was closed shows when the list is opened', async () => {
  answerWith([toRow(peerID, 'ac', 4)]);
  getMatchStore().put({userID: peerID, userUUID: `uuid-${peerID}`, matchStatus: 'pe', matchDate: 5, requestorID: 1});
  await getMatchStore().mountComponent();
  expect(getMatchStore().find(peerID)?.matchStatus).toBe('ac');
});
