import {viewersLimit} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PagedList} from '../../core/lists/PagedList';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';

/** Somebody who looked at the member's profile. */
export type ViewerEntry = {
  userID: number;
  userUUID: string;
  /** The server's time of the latest visit, as a number or its text. */
  lastViewedOn: number | string;
  viewCount: number;
  /** Always the same as `lastViewedOn`. */
  last_viewed_on_for_sorting: number | string;
};

type Row = {user_id?: number; user_id_UUID?: string; last_viewed_on?: number; view_count?: number};

const toEntry = ({user_id = -1, user_id_UUID = '', last_viewed_on = 0, view_count = 1}: Row): ViewerEntry => ({
  userID: user_id,
  userUUID: user_id_UUID,
  lastViewedOn: last_viewed_on,
  viewCount: view_count,
  last_viewed_on_for_sorting: last_viewed_on,
});

export const getViewerStore = memberStore(
  () =>
    new PagedList<ViewerEntry>({
      getKey: ({userID}) => userID,
      getMark: ({last_viewed_on_for_sorting}) => Number(last_viewed_on_for_sorting),
      request: PrivateAPIAdapter.getViewersUserIDWithHasMore,
      readPage: data => {
        const {users, hasMore = false} = (data ?? {}) as {users?: Row[]; hasMore?: boolean};
        return Array.isArray(users) ? {entries: users.map(toEntry), hasMore} : undefined;
      },
      endError: 'NO_MORE_VIEWERS',
      firstPage: viewersLimit,
      furtherPage: viewersLimit,
      isShown: ({userID}) => getPeerStore(userID).isPeerActive,
      meet: ({userID, userUUID}) => getPeerStore(userID).setUUID(userUUID),
      merge: (held, visit) => ({...visit, userUUID: held.userUUID}),
      read: () => MMKVStorageAdapter.cacheCallGetViewersArray<ViewerEntry>(),
      write: MMKVStorageAdapter.cacheCallSetViewersArray,
      remove: MMKVStorageAdapter.cacheCallDeleteViewersArray,
    }),
);
