import {application} from '../application';
import {session} from '../session';
import {APIPost, type APIRequest, getRequest} from './APIPost';

const request: APIRequest = {
  url: 'ping/checkTime',
  param: {a: 1},
  withTime: false,
  type: 'PUBLIC',
  shouldRetry: false,
  shouldByPassChecks: false,
  customUserID: -1,
  customToken: '',
};

const answer = (status: number, body: string, date = 'Thu, 01 Jan 2026 00:00:00 GMT') => ({
  status,
  headers: {get: (name: string) => (name === 'Date' ? date : null)},
  json: async () => JSON.parse(body),
});
const noConnection = new TypeError('Network request failed');

const send = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = send.mockReset();
});
afterEach(() => jest.useRealTimers());

const settle = async <T>(call: Promise<T>) => {
  await jest.advanceTimersByTimeAsync(200_000);
  return call;
};

test.each([
  ['an answer', {}, [answer(200, '{"status":"OK"}')], {status: 'OK', operationStatus: 'SUCCESS'}],
  [
    'an answer with empty fields, which count as left out but where they tell something',
    {shouldRetry: true},
    [answer(200, '{"status":"OK","data":{"rows":[{"name":null,"gender":null}]}}')],
    {status: 'OK', data: {rows: [{gender: null}]}},
  ],
  ['no connection', {}, [noConnection], {operationStatus: 'ERROR'}],
  ['no connection three times', {shouldRetry: true}, [noConnection, noConnection, noConnection], {}],
  ['an HTML page, then an answer', {shouldRetry: true}, [answer(500, '<html>'), answer(500, '{"status":"OK"}')], {status: 'OK'}],
  [
    'a refusal, which is not repeated',
    {shouldRetry: true},
    [answer(500, '{"status":"ERROR","errorNumber":1035}')],
    {status: 'ERROR', errorNumber: 1035, errorCode: 'NO_CONVERSATION_EXISTS'},
  ],
  [
    'a refusal of what a broken try has done',
    {shouldRetry: true, refusalWhenDone: 'NO_CONVERSATION_EXISTS'},
    [noConnection, answer(500, '{"status":"ERROR","errorNumber":1035}')],
    {status: 'OK'},
  ],
  ['the time', {withTime: true, shouldRetry: true}, [answer(200, '{"status":"OK"}')], {status: 'OK', serverTime: 1767225600000}],
  ['no readable time', {withTime: true, shouldRetry: true}, [answer(200, '{"status":"OK"}', '')], {status: 'OK'}],
])('a call that gets %s', async (_case, settings, answers, result) => {
  for (const each of answers) {
    if (each instanceof Error) send.mockRejectedValueOnce(each);
    else send.mockResolvedValueOnce(each);
  }
  expect(await settle(APIPost({...request, ...settings}))).toEqual(result);
  expect(send).toHaveBeenCalledTimes(answers.length);
});

test('too many calls are answered once, with a popup', async () => {
  const open = jest.spyOn(application, 'tellTooManyCalls');
  send.mockResolvedValue(answer(429, '<html>'));
  const reply = await settle(APIPost({...request, shouldRetry: true, type: 'PRIVATE'}));
  expect(reply).toEqual({status: 'ERROR', errorNumber: 429, errorCode: 'TRY_AGAIN_LATER'});
  expect(send).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
});

test.each<[string, () => Promise<unknown>]>([
  ['stays silent', () => new Promise(() => {})],
  ['sends half an answer', async () => ({...answer(200, ''), json: () => new Promise(() => {})})],
])('a server that %s ends the call, which is not sent again', async (_case, reply) => {
  send.mockImplementation(reply);
  expect(await settle(APIPost({...request, shouldRetry: true}))).toEqual({operationStatus: 'ERROR'});
  expect(send).toHaveBeenCalledTimes(1);
});

test('an answer to an earlier session is dropped', async () => {
  send.mockImplementation(async () => {
    session.end();
    return answer(200, '{"status":"OK","data":{"username":"of the former member"}}');
  });
  expect(await settle(APIPost(request))).toEqual({});
});

test('maintenance holds back all calls but those that bypass it', async () => {
  jest.spyOn(application, 'isClosed').mockReturnValue(true);
  send.mockResolvedValue(answer(200, '{"status":"OK"}'));
  expect(await settle(APIPost(request))).toBeUndefined();
  expect(send).not.toHaveBeenCalled();
  expect(await settle(APIPost({...request, shouldByPassChecks: true}))).toMatchObject({status: 'OK'});
});

test('the headers name the member, or who the call says', async () => {
  session.setAccessToken('own');
  send.mockResolvedValue(answer(200, '{"status":"OK"}'));
  await settle(APIPost(request));
  await settle(APIPost({...request, customUserID: 7, customToken: 'reset'}));
  const sent = send.mock.calls.map(([, {headers}]) => [
    headers['x-vt7-id'],
    headers['vt7-tessil-id'],
    headers['x-vt7-token'],
    headers['vt7-tessil-token'],
  ]);
  expect(sent).toEqual([
    ['0', '0', 'own', 'own'],
    ['7', '7', 'reset', 'reset'],
  ]);
  expect(Object.keys(send.mock.calls[0][1].headers)).toHaveLength(14);
});

test('a document of another service is asked for three times', async () => {
  send.mockRejectedValue(noConnection);
  const failure = getRequest('https://example.com').catch(error => error);
  expect(await settle(failure)).toEqual({});
  expect(send).toHaveBeenCalledTimes(3);
});

test('another service that stays silent holds nobody up', async () => {
  send.mockReturnValue(new Promise(() => {}));
  const failure = getRequest('https://example.com').catch(() => 'given up');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await Promise.race([failure, 'waiting'])).toBe('given up');
});
