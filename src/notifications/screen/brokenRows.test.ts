import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getGeneralNotificationStore} from '../general/GeneralNotificationStore';
import {getMatchStore} from '../reveals/MatchStore';
import {getViewerStore} from '../visitors/ViewerStore';

test.each([
  ['visitors', getViewerStore, 'getViewersUserIDWithHasMore', {user_id: '2', last_viewed_on: 'soon', view_count: null}],
  ['picture requests', getMatchStore, 'getMatchesUserIDWithHasMore', {user_id: 2, requested_on: {}, status: null}],
  [
    'notices',
    getGeneralNotificationStore,
    'getNotificationsWithoutUserDataWithHasMore',
    {notification_id: 2, type: 'approve_picture', title_m_AR: {}, created_on: null},
  ],
] as const)('broken rows leave the other %s', async (_case, getStore, route, row) => {
  const rows = [null, 7, {}, {user_id: null}, {user_id: -1}, {notification_id: 3, type: 'user_favorite'}, row];
  jest.spyOn(PrivateAPIAdapter, route).mockResolvedValue({status: 'OK', data: {users: rows, notifications: rows, hasMore: true}} as never);
  await getStore().mountComponent();
  expect(getStore().orderedEntries).toHaveLength(1);
  expect(JSON.stringify(getStore().orderedEntries)).not.toMatch(/null|{}/);
});
