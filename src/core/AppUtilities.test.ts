import {AppUtilities} from './AppUtilities';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const noConnection = new TypeError('Network request failed');
const refusal = {status: 'ERROR', errorNumber: 1047};

test.each([
  ['one run that succeeds', 0, [{status: 'OK'}], {status: 'OK', operationStatus: 'SUCCESS'}, 0],
  ['one run without connection', 0, [noConnection], {operationStatus: 'ERROR'}, 0],
  ['a success at the third try', 3, [noConnection, refusal, {status: 'OK'}], {status: 'OK'}, 1000],
  ['a refusal each time', 2, [noConnection, refusal], refusal, 1000],
  ['no connection at all', 3, [noConnection, noConnection, noConnection], {}, 1500],
])('retry: %s', async (_case, tries, outcomes: object[], result, waited) => {
  const start = Date.now();
  const operation = jest.fn(async () => {
    const outcome = outcomes[operation.mock.calls.length - 1] as {status?: string};
    if (outcome.status !== 'OK') throw outcome;
    return outcome;
  });
  // Another loop's wait under the same name must not shorten this one's.
  void AppUtilities.retry(async () => Promise.reject(noConnection), 9, 130).catch(() => {});
  const outcome = AppUtilities.retry(operation, tries, 500).then(
    value => [value, Date.now() - start],
    error => [error, Date.now() - start],
  );
  await jest.advanceTimersByTimeAsync(3000);
  expect(await outcome).toEqual([result, waited]);
  expect(operation).toHaveBeenCalledTimes(outcomes.length);
});
