import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getReportStore, type Reason} from './ReportStore';

const PEER = 7;
const shownTexts = () => [getModalStore().modalTitle, getModalStore().modalSubtitle];

beforeEach(() => {
  forgetMember();
  getModalStore().resetPopUpsInCaseBlocked();
});

test.each<[Reason[], string, boolean]>([
  [[], 'no reason at all', false],
  [['option1'], '', true],
  [['option5'], 'x'.repeat(14), false],
  [['option5'], 'x'.repeat(15), true],
  [['option5'], ' '.repeat(15), false],
  [['option1', 'option1'], '', false],
])('a report with %j and "%s" goes out: %s', async (reasons, description, isSent) => {
  const send = jest.spyOn(PrivateAPIAdapter, 'reportUser').mockResolvedValue({status: 'OK'});
  const report = getReportStore(PEER);
  reasons.forEach(report.setReasons);
  report.setDescription(description);
  await report.submitReport();
  expect(send).toHaveBeenCalledTimes(isSent ? 1 : 0);
  expect(report.isUserHavePendingReport).toBe(isSent);
});

test.each([
  [{status: 'OK'}, true, 'POP_UP_REPORT_SUBMITTED'],
  [{status: 'ERROR', errorCode: 'ALREADY_SUBMITTED_REPORT'}, true, 'POP_UP_PENDING_REPORT_WARNING_TITLE'],
  [{status: 'ERROR', errorCode: 'UNABLE_TO_COMMUNICATE'}, false, 'POP_UP_PEER_IS_DEACTIVATED'],
  [{status: 'ERROR', errorCode: 'UNABLE_TO_COMMUNICATE_DEACTIVATED_USER'}, false, 'UNABLE_TO_COMMUNICATE_DEACTIVATED_USER'],
  [{status: 'ERROR', errorCode: 'INVALID_INPUT'}, false, 'POP_UP_ERROR_TITLE_ALL'],
  [undefined, false, 'POP_UP_ERROR_TITLE_ALL'],
])('after the answer %j a report is pending: %s', async (reply, isPending, title) => {
  jest.spyOn(PrivateAPIAdapter, 'reportUser').mockResolvedValue(reply);
  const report = getReportStore(PEER);
  report.setReasons('option1');
  report.setDescription('He is somebody else');
  await report.submitReport();
  expect([report.isUserHavePendingReport, shownTexts()[0]]).toEqual([isPending, title]);
  expect(report.description).toBe(reply?.status === 'OK' ? '' : 'He is somebody else');
});

test('a failed question about a pending report is asked again, and a late answer changes nothing', async () => {
  MMKVStorageAdapter.cacheCallSetReportStatus(PEER, {reported: 1, messageID: 0});
  const report = getReportStore(PEER);
  const ask = jest.spyOn(PrivateAPIAdapter, 'getReportStatus').mockResolvedValue(undefined);
  await report.getUserHasPendingReport();
  expect(MMKVStorageAdapter.cacheCallGetReportStatus(PEER)).toEqual({reported: 1, messageID: 0});

  jest.spyOn(PrivateAPIAdapter, 'reportUser').mockResolvedValue({status: 'OK'});
  ask.mockImplementation((async () => {
    report.setReasons('option1');
    await report.submitReport();
    return {status: 'OK', data: {reportStatus: {resolved: 'none'}}};
  }) as never);
  await report.getUserHasPendingReport();
  expect([ask.mock.calls.length, report.isUserHavePendingReport]).toEqual([2, true]);
});
