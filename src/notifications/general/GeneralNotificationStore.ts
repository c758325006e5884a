import {notificationLimit} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isPositiveNumber} from '../../core/checks';
import {PagedList} from '../../core/lists/PagedList';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {type GeneralNotificationRecord, getParsedNotificationObject} from './GeneralNotificationRecord';

export type GeneralNotificationEntry = {notification: GeneralNotificationRecord};

export const getGeneralNotificationStore = memberStore(
  () =>
    new PagedList<GeneralNotificationEntry>({
      getKey: ({notification}) => notification.notificationID,
      getMark: ({notification}) => notification.notificationID,
      getTime: ({notification}) => notification.createdOn,
      request: PrivateAPIAdapter.getNotificationsWithoutUserDataWithHasMore,
      rowsName: 'notifications',
      readRow: row => ({notification: getParsedNotificationObject(row)}),
      endError: 'NO_MORE_NOTIFICATIONS',
      firstPage: notificationLimit,
      furtherPage: notificationLimit,
      isShown: ({notification: {type, actionID}}) =>
        type !== 'user_favorite' || (isPositiveNumber(actionID) && getPeerStore(actionID).isPeerActive),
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
