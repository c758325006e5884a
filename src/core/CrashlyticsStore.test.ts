import {crashReporter} from '../platform/reports/crashReporter';
import {getCrashlyticsStore} from './CrashlyticsStore';

const circular: {self?: object} = {};
circular.self = circular;

test.each([
  ['no data', new Error('boom'), {}, {message: 'boom'}],
  ['no message', {status: 'ERROR'}, {}, {}],
  [
    'ids and names of errors',
    new Error('boom'),
    {userID: 7, peerUUID: 'a', errorCode: 'X', countryCode: 'SA'},
    {message: 'boom', userID: 7, peerUUID: 'a', errorCode: 'X', countryCode: 'SA'},
  ],
  [
    'private fields under longer names',
    new Error('boom'),
    {customToken: 'x', apple_email: 'x', peerDescription: 'x', code: 1},
    {message: 'boom'},
  ],
  ["a member's own text", new Error('boom'), {message: 'private', type: 'text'}, {message: 'boom', type: 'text'}],
  [
    'secrets at any depth',
    new Error('boom'),
    {param: [{deviceID: 'x', access_token: 'x', location: {latitude: 1}, platform: 'ios'}], body: '{"password":"x","userID":1}'},
    {message: 'boom', param: [{platform: 'ios'}], body: '{"userID":1}'},
  ],
  ['a record that contains itself', new Error('boom'), circular, {message: 'boom'}],
])('a report with %s', async (_case, error, data, recorded) => {
  const record = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
  getCrashlyticsStore().logError(error, 'CONTEXT', data);
  await new Promise(resolve => setTimeout(resolve));
  expect(record.mock.calls).toEqual([[JSON.stringify(recorded), 'CONTEXT']]);
});
