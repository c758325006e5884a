import {matchesLimit} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {toText} from '../../core/checks';
import {toID} from '../../core/ids';
import {PagedList} from '../../core/lists/PagedList';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';

/** A request to see pictures, between this member and one peer. */
export type RelationEntry = {
  /** The peer's. */
  userID: number;
  userUUID: string;
  /** "pe" pending, "ac" accepted, "de" declined. */
  matchStatus: string;
  /** The server's time of the last change, as a number or its text. */
  matchDate: number | string;
  /** Who asked. */
  requestorID: number;
};

const localStatuses: Record<string, string> = {ac: 'relation_accept', de: 'peer_reject', pe: 'peer_request'};

export const updatePeerLocalStatus = (peerID: number, status: string) =>
  getPeerStore(peerID).updateLocalStatus(localStatuses[status] ?? status);

const FURTHER_PAGE = 20;

export const getMatchStore = memberStore(
  () =>
    new PagedList<RelationEntry>({
      getKey: ({userID}) => userID,
      getMark: ({matchDate}) => Number(matchDate),
      request: PrivateAPIAdapter.getMatchesUserIDWithHasMore,
      rowsName: 'users',
      readRow: ({user_id, user_id_UUID, status, requested_on, requestor_id}) => ({
        userID: toID(user_id),
        userUUID: toText(user_id_UUID),
        matchStatus: toText(status) || 'none',
        matchDate: Number(requested_on) || '',
        requestorID: toID(requestor_id) || -1,
      }),
      endError: 'NO_MORE_MATCHES',
      firstPage: matchesLimit,
      furtherPage: FURTHER_PAGE,
      keepsPlaces: true,
      isShown: ({userID}) => getPeerStore(userID).isPeerActive,
      meet: ({userID, userUUID}) => getPeerStore(userID).setUUID(userUUID),
      merge: (held, {matchStatus, matchDate}) => {
        // The page was on its way when the answer was given.
        if (matchStatus === 'pe' && held.matchStatus !== 'pe' && Number(held.matchDate) > Number(matchDate)) return held;
        updatePeerLocalStatus(held.userID, matchStatus);
        return {...held, matchStatus, matchDate};
      },
      read: () => MMKVStorageAdapter.cacheCallGetMatchesArray<RelationEntry>(),
      write: MMKVStorageAdapter.cacheCallSetMatchesArray,
      remove: MMKVStorageAdapter.cacheCallDeleteMatchesArray,
    }),
);
