import {getGlobalStore} from './GlobalStore';
import {getNavigationStore} from './navigation/Navigation';

test.each([
  ['', true, true],
  ['welcome', true, false],
  ['preSocial', false, true],
  ['main', false, false],
])('on page "%s": public %s, not social %s', (page, isInPublic, isNotSocial) => {
  getNavigationStore().setCurrentPage(page);
  expect([getGlobalStore().isInPublic(), getGlobalStore().isNotSocial()]).toEqual([isInPublic, isNotSocial]);
});
