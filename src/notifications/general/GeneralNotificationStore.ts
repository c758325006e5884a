import {notificationLimit} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isPositiveNumber} from '../../core/checks';
import {PagedList} from '../../core/lists/PagedList';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {type GeneralNotificationRecord, type GeneralNotificationRow, getParsedNotificationObject} from './GeneralNotificationRecord';

export type GeneralNotificationEntry = {notification: GeneralNotificationRecord};

const toEntry = (row: GeneralNotificationRow): GeneralNotificationEntry => ({notification: getParsedNotificationObject(row)});

export const getGeneralNotificationStore = memberStore(
  () =>
    new PagedList<GeneralNotificationEntry>({
      getKey: ({notification}) => notification.notificationID,
      getMark: ({notification}) => notification.notificationID,
      getTime: ({notification}) => notification.createdOn,
      request: PrivateAPIAdapter.getNotificationsWithoutUserDataWithHasMore,
      readPage: data => {
        const {notifications, hasMore = false} = (data ?? {}) as {notifications?: GeneralNotificationRow[]; hasMore?: boolean};
        return Array.isArray(notifications) ? {entries: notifications.map(toEntry), hasMore} : undefined;
      },
      endError: 'NO_MORE_NOTIFICATIONS',
      firstPage: notificationLimit,
      furtherPage: notificationLimit,
      isShown: ({notification: {type, actionID}}) => type !== 'user_favorite' || getPeerStore(actionID).isPeerActive,
      meet: ({notification: {actionID, actionID_UUID}}) => {
        if (isPositiveNumber(actionID)) getPeerStore(actionID).setUUID(actionID_UUID);
      },
      merge: held => held,
      read: () => MMKVStorageAdapter.cacheCallGetNotificationsArray<GeneralNotificationEntry>(),
      write: MMKVStorageAdapter.cacheCallSetNotificationsArray,
      remove: MMKVStorageAdapter.cacheCallDeleteNotificationsArray,
    }),
);

/** Only the newest one-time code still works. */
export const getLatestCode = () =>
  getGeneralNotificationStore().orderedEntries.find(({notification}) => notification.type === 'otp_not')?.notification.actionData ?? '';
