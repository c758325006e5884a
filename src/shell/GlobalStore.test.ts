import {getGlobalStore} from './GlobalStore';
import {getNavigationStore} from './navigation/NavigationStore';

test.each([
  ['', true, true],
  ['welcome', true, false],
  ['preSocial', false, true],
  ['main', false, false],
])('on page "%s": public %s, not social %s', (page, isInPublic, isNotSocial) => {
  getNavigationStore().setCurrentPage(page);
  expect([getGlobalStore().isInPublic(), getGlobalStore().isNotSocial()]).toEqual([isInPublic, isNotSocial]);
});

test('a call that ends during a restart uncovers nothing', () => {
  const app = getGlobalStore();
  app.openLoading();
  app.setIsRestarting(true);
  app.closeLoading();
  expect(app.isAppLoading).toBe(true);
  app.setIsRestarting(false);
  app.closeLoading();
  expect(app.isAppLoading).toBe(false);
});
