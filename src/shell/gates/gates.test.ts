import {Subject} from 'rxjs';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {application} from '../../core/application';
import * as remoteSwitches from '../../core/realtime/remoteSwitches';
import * as connectivity from '../../platform/device/connectivity';
import {inAppUpdate} from '../../platform/system/inAppUpdate';
import {getGlobalStore} from '../GlobalStore';
import {AppUnderMaintenanceStore, getAppUnderMaintenanceStore} from './AppUnderMaintenanceStore';
import {NoConnectionStore} from './NoConnectionStore';
import {UpdateVersionStore} from './UpdateVersionStore';

let restart: jest.SpyInstance;
beforeEach(() => {
  restart = jest.spyOn(getGlobalStore(), 'restartApp').mockResolvedValue();
});

const answer = (reply: object | undefined) => jest.spyOn(PublicAPIAdapter, 'checkActionVersionWithUserID').mockResolvedValue(reply);

test('maintenance announced from outside covers the application, and its end restarts it', () => {
  const announcement = new Subject<boolean>();
  jest.spyOn(remoteSwitches, 'isAppUnderMaintenance$$').mockReturnValue(announcement);
  const store = new AppUnderMaintenanceStore();
  void store.setUpListenner();
  announcement.next(false);
  expect([store.isUnderMaintenance, restart.mock.calls.length]).toEqual([false, 0]);
  announcement.next(true);
  expect(store.isUnderMaintenance).toBe(true);
  announcement.next(false);
  expect(restart).toHaveBeenCalledTimes(1);
});

test.each([
  ['over', {status: 'OK', data: {}}, false, 1],
  ['not over', {status: 'OK', data: {isUnderMaintenance: true}}, false, 0],
  ['not over, which a number says', {status: 'OK', data: {isUnderMaintenance: 1}}, false, 0],
  ['over for the server only', {status: 'OK', data: {}}, true, 0],
  ['unknown', undefined, false, 0],
])('"Try again" while maintenance is %s', async (_case, reply, isAnnounced, restarts) => {
  answer(reply);
  const store = new AppUnderMaintenanceStore();
  store.setIsUnderMaintenanceMysql(true);
  store.setIsUnderMaintenanceFirebase(isAnnounced);
  await store.tryAgain();
  expect(restart).toHaveBeenCalledTimes(restarts);
});

test('the version check raises gates and never lowers one', async () => {
  const store = new UpdateVersionStore();
  answer({status: 'OK', data: {needUpdate: true, isUnderMaintenance: true}});
  expect(await store.handleAppVersionFromMysql()).toBe(true);
  answer(undefined);
  expect(await store.handleAppVersionFromMysql()).toBe(false);
  expect([store.shouldShowForceUpdate, getAppUnderMaintenanceStore().isUnderMaintenance]).toEqual([true, true]);

  const ask = jest.spyOn(inAppUpdate, 'isNewerInStore');
  await store.checkNewUpdateExistsNatively();
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  ['before the application has loaded restarts it', false, 1, 0],
  ['afterwards lifts the gate and brings what came meanwhile', true, 0, 1],
])('a connection that returns %s', async (_case, isLoaded, restarts, catchUps) => {
  const catchUp = jest.spyOn(application, 'catchUp').mockResolvedValue();
  let report: (isConnected: boolean) => void = () => {};
  jest.spyOn(connectivity, 'listenToConnectivity').mockImplementation(onReport => {
    report = onReport;
    return () => {};
  });
  getGlobalStore().isAppLoaded = isLoaded;
  const store = new NoConnectionStore();
  store.subscribeToConnectionStatus();
  report(true);
  report(false);
  expect(store.hasInternetConnection).toBe(false);
  report(true);
  expect([store.hasInternetConnection, restart.mock.calls.length, catchUp.mock.calls.length]).toEqual([true, restarts, catchUps]);
});
