import {viewersLimit} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {toText} from '../../core/checks';
import {toID} from '../../core/ids';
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

export const getViewerStore = memberStore(
  () =>
    new PagedList<ViewerEntry>({
      getKey: ({userID}) => userID,
      getMark: ({last_viewed_on_for_sorting}) => Number(last_viewed_on_for_sorting),
      request: PrivateAPIAdapter.getViewersUserIDWithHasMore,
      rowsName: 'users',
      readRow: ({user_id, user_id_UUID, last_viewed_on, view_count}) => {
        const time = Number(last_viewed_on) || 0;
        return {
          userID: toID(user_id),
          userUUID: toText(user_id_UUID),
          lastViewedOn: time,
          viewCount: Number(view_count) || 1,
          last_viewed_on_for_sorting: time,
        };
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
