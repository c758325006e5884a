import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalModel';
import * as leaving from '../signOut';
import {Deactivate} from './DeactivateStore';

test.each([
  ['accepted', async () => ({status: 'OK'}), 1],
  ['late: the account is inactive', async () => ({status: 'ERROR', errorCode: 'USER_NOT_ACTIVE'}), 1],
  ['refused', async () => ({status: 'ERROR', errorCode: 'INVALID_DELETE_REASON'}), 0],
  ['held back by a gate', async () => undefined, 0],
  ['interrupted', () => Promise.reject(new Error('broken')), 0],
])('a deactivation that is %s', async (_case, answer, restarts) => {
  getModalStore().resetPopUpsInCaseBlocked();
  const app = getGlobalStore();
  const order: string[] = [];
  jest.spyOn(leaving, 'signOut').mockImplementation(async () => void order.push('sign out'));
  jest.spyOn(PrivateAPIAdapter, 'deactivateAccount').mockImplementation(async (...answers) => {
    order.push(answers.join());
    return answer();
  });
  const restart = jest.spyOn(leaving, 'restartAndRemoveAccessApp').mockResolvedValue();
  const store = new Deactivate();
  store.setReason(5);
  store.setEvaluation(2);
  await store.signOutAndDeactivate();

  expect([order, restart.mock.calls.length]).toEqual([['sign out', '5,2,'], restarts]);
  expect([getModalStore().modalsOpened.size, app.isAppLoading]).toEqual(restarts ? [0, true] : [1, false]);
  app.closeLoading();
});
