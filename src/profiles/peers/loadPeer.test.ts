import {act, renderHook} from '@testing-library/react';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {session} from '../../core/session';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getAlbumStore} from '../album/AlbumStore';
import {useAlbum} from '../album/useAlbum';
import {checkConsents} from './consentingPeers';
import {getPeerStore, PeerStore} from './PeerStore';
import {getProfileStore} from './ProfileStore';
import {saveUserInAsync} from './savedPeers';

let lastID = 100;
const newPeer = () => {
  const peer = getPeerStore(++lastID);
  peer.setUUID(`uuid-${lastID}`);
  return peer;
};
const answer = (reply: unknown) => jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockResolvedValue(reply as never);
const whole = (profile: object) => ({status: 'OK', data: {profile, quizQuestions: [], quizAnswers: []}});

beforeEach(() => {
  getMMKVStorageStore().clear();
  session.setLanguage('ENG');
});

test('the name, the picture and the card of a peer share one call, and later ones need none', async () => {
  const ask = answer(whole({username: 'Maryam', app_language: 'ENG', match_status: 'none'}));
  const peer = newPeer();
  expect(await Promise.all([peer.getPeerUsername(), peer.getPeerMatchStatus(), peer.getPeerIfDoesntExist(false)])).toEqual([
    'Maryam',
    'none',
    undefined,
  ]);
  await peer.getMiniPeerProfile();
  expect(ask).toHaveBeenCalledTimes(1);
});

test.each([
  ['no answer', undefined, 'NO_ANSWER', undefined],
  ['too many calls', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, 'NO_ANSWER', undefined],
  ['a refusal', {status: 'ERROR', errorCode: 'PEER_BLOCKED_USER_ON_VIEW_PROFILE'}, 'PEER_BLOCKED_USER_ON_VIEW_PROFILE', 'same'],
  ['"OK" without a profile', {status: 'OK', data: {}}, 'ERROR', 'same'],
  ['a hidden profile', whole({gender: null}), 'PEER_IS_DEACTIVATED', 'same'],
  ["somebody else's profile", whole({user_id: 5, username: 'Other'}), 'ERROR', 'same'],
])('a visit that ends in %s', async (_case, reply, code, codeWhenKnown) => {
  answer(reply);
  const tell = jest.spyOn(getProfileStore(), 'handleVisitProfileErrorFromServer').mockImplementation();
  const peer = newPeer();
  await peer.getFullPeerProfile(true);
  expect(tell).not.toHaveBeenCalled();
  await peer.getFullPeerProfile(false);
  expect(tell).toHaveBeenLastCalledWith(code, peer.peerID, peer.peerProfile.basic_info.uuid);
  expect(peer.peerUsername).toBe('');

  tell.mockClear();
  peer.setPeerProfile(getUserProfileData({username: 'Maryam'}));
  await peer.getFullPeerProfile(false);
  expect(tell).toHaveBeenCalledTimes(codeWhenKnown ? 1 : 0);
  expect(peer.peerUsername).toBe('Maryam');
});

test('what this run knows is newer than the copy on the phone, and what changed meanwhile newer than the answer', async () => {
  const peer = newPeer();
  saveUserInAsync(peer.peerID, getUserProfileData({username: 'Maryam', is_liked: 0}));
  peer.setPeerProfile(getUserProfileData({username: 'Maryam', match_status: 'none'}));
  peer.updateIsPeerProfileLiked();
  answer(undefined);
  await peer.getFullPeerProfile(true);
  expect(peer.peerProfile.is_liked).toBe(1);

  answer(whole({username: 'Maryam', match_status: 'none'}));
  const load = peer.getFullPeerProfile(true);
  peer.updateLocalStatus('user_request');
  peer.setIsUserBlocked(true);
  await load;
  expect(peer.matchStatus).toBe('user_request');
  expect(peer.getIsUserBlocked).toBe(true);
  await peer.getFullPeerProfile(true);
  expect(peer.getIsUserBlocked).toBe(false);
});

test.each([
  ['the peer blocked the member', {status: 'ERROR', errorCode: 'PEER_BLOCKED_USER_ON_VIEW_PROFILE'}],
  ['the member blocked the peer', {status: 'ERROR', errorCode: 'USER_BLOCKED_PEER_ON_VIEW_PROFILE'}],
  ['the peer left', {status: 'ERROR', errorCode: 'PEER_IS_DEACTIVATED'}],
  ['the peer hides', whole({gender: null, status: 'hidden'})],
])('a refusal because %s veils the pictures everywhere', async (_case, reply) => {
  answer(whole({username: 'Maryam', match_status: 'relation_accept'}));
  const peer = newPeer();
  const album = getAlbumStore({userUUID: peer.peerProfile.basic_info.uuid});
  await album.setAlbumRelation(peer.peerID);
  expect(album.isClear).toBe(true);
  answer(reply);
  await peer.getFullPeerProfile(true);
  expect(album.isClear).toBe(false);
});

test('whoever returns asks again about those whose clear pictures are drawn, and about others once they are', async () => {
  forgetMember();
  session.setLanguage('ENG');
  jest.spyOn(PrivateAPIAdapter, 'getPeerAlbum').mockResolvedValue({status: 'OK', data: {pictures: []}} as never);
  const known = {username: 'Maryam', app_language: 'ENG'};
  const draw = async ({peerID, peerProfile}: PeerStore) => {
    const {uuid} = peerProfile.basic_info;
    const {unmount} = renderHook(() => useAlbum(peerID, uuid));
    await act(async () => {});
    return {unmount, album: getAlbumStore({userUUID: uuid})};
  };
  answer(whole({...known, match_status: 'none'}));
  await draw(newPeer());
  answer(whole({...known, match_status: 'relation_accept'}));
  const gone = newPeer();
  const earlier = await draw(gone);
  earlier.unmount();
  const {album} = await draw(newPeer());
  expect([earlier.album.isClear, album.isClear]).toEqual([true, true]);

  const ask = answer(whole({...known, match_status: 'relation_accept', blocked: {is_user_blocked: true}}));
  ask.mockClear();
  await act(async () => checkConsents());
  expect([ask.mock.calls.length, album.isClear]).toEqual([1, false]);
  await draw(gone);
  expect([ask.mock.calls.length, earlier.album.isClear]).toEqual([2, false]);
});

test.each([
  ['had blocked the member', {status: 'ERROR', errorCode: 'PEER_BLOCKED_USER_ON_VIEW_PROFILE'}, {blocked: {is_user_blocked: true}}],
  ['was hidden', whole({gender: null, status: 'hidden'}), {status: 'hidden'}],
])('one who %s is asked about again at the next press and the next return', async (_case, refusal, state) => {
  const known = {username: 'Maryam', app_language: 'ENG', match_status: 'none'};
  const open = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const peer = newPeer();
  const {uuid} = peer.peerProfile.basic_info;
  const refuse = async () => {
    answer(refusal);
    await peer.getFullPeerProfile(true);
    answer(whole({...known, ...state}));
    await getProfileStore().handleVisitProfile(peer.peerID, uuid);
    expect([peer.isOutOfReach, open.mock.calls.length]).toEqual([true, 0]);
  };
  await refuse();
  answer(whole(known));
  await getProfileStore().handleVisitProfile(peer.peerID, uuid);
  expect(open).toHaveBeenCalledTimes(1);

  open.mockClear();
  await refuse();
  answer(whole(known));
  checkConsents();
  await peer.getMiniPeerProfile();
  expect(peer.isOutOfReach).toBe(false);
});

test('a press on one who is away covers the application for a moment only', async () => {
  jest.useFakeTimers();
  jest.spyOn(PrivateAPIAdapter, 'getPeerFullData').mockReturnValue(new Promise(() => {}));
  const peer = newPeer();
  peer.setPeerStatus('hidden');
  void getProfileStore().handleVisitProfile(peer.peerID, peer.peerProfile.basic_info.uuid);
  expect(getGlobalStore().isAppLoading).toBe(true);
  await jest.advanceTimersByTimeAsync(2000);
  expect(getGlobalStore().isAppLoading).toBe(false);
  jest.useRealTimers();
});

test('the hundredth peer on the phone sends the first ten away', () => {
  const profile = new PeerStore(1).peerProfile;
  for (let peerID = 1; peerID <= 100; peerID++) saveUserInAsync(peerID, profile);
  saveUserInAsync(50, profile);
  const kept = MMKVStorageAdapter.cacheCallGetPeerProfileLimit() ?? [];
  expect([kept.length, kept[0], kept.at(-1)]).toEqual([90, 11, 100]);
  expect([10, 11, 100].map(peerID => MMKVStorageAdapter.cacheCallGetPeerProfile(peerID) !== null)).toEqual([false, true, true]);
});
