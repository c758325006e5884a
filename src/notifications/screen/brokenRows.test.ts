import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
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

test.each([32, 25])('after a long absence, visitor %i without a time bars the way to no others', async broken => {
  forgetMember();
  let count = 10;
  jest.spyOn(PrivateAPIAdapter, 'getViewersUserIDWithHasMore').mockImplementation(async (_userID, limit, offset, newest, oldest) => {
    const ids = Array.from({length: count}, (_, index) => count - index).filter(id => offset === 0 || id > newest || id < oldest);
    const users = ids.slice(0, limit).map(id => ({user_id: id, last_viewed_on: id === broken ? null : id}));
    return {status: 'OK', data: {users, hasMore: ids.length > limit}} as never;
  });
  const list = getViewerStore();
  await list.mountComponent();
  count = 32;
  await list.mountComponent();
  while (!list.shouldHideFooter) await list.onEndReached();
  expect(list.orderedEntries).toHaveLength(32);
});
