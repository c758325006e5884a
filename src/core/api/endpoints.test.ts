import {session} from '../session';
import * as client from './APIPost';
import {PrivateAPIAdapter} from './PrivateAPIAdapter';
import {PublicAPIAdapter} from './PublicAPIAdapter';

const page = {limit: 10, offset: 0, latestID: 0, oldestID: 0};

test.each([
  ['a UUID travels as a user id', () => PublicAPIAdapter.loginByUUID({uuid: 'a', deviceID: 'b'}), {param: {userID: 'a', deviceID: 'b'}}],
  [
    'the reset token replaces the own one',
    () => PublicAPIAdapter.updatePassword(5, 'reset', 'new', 'code'),
    {customToken: 'reset', shouldRetry: true, param: {userID: 5, password: 'new', forgetCheckCode: 'code'}},
  ],
  [
    'the ban check asks for the time',
    () => PublicAPIAdapter.checkDeviceBanned('a'),
    {withTime: true, shouldByPassChecks: true, shouldRetry: false},
  ],
  ['an empty list of messages', () => PrivateAPIAdapter.setMessagesSeen(5, []), {param: {peerID: 5, messages: [0]}}],
  ['conversations go as texts', () => PrivateAPIAdapter.deleteConversations([5]), {param: {conversations: ['5']}}],
  [
    'a page of a list',
    () => PrivateAPIAdapter.getViewersUserIDWithHasMore(5, 10, 0, 0, 0),
    {type: 'PRIVATE', shouldRetry: true, param: {userID: 5, ...page}},
  ],
  [
    'flags go as numbers',
    () => PrivateAPIAdapter.getPeerFullData({peerUUID: 'a', withQuestions: true, withCheck: false, isSilent: false}),
    {param: {peerID: 'a', withQuestions: 1, withCheck: 0, isSilent: 0}},
  ],
  [
    'a peer without a UUID',
    () => PrivateAPIAdapter.getPeerFullData({peerUUID: '', withQuestions: true, withCheck: false, isSilent: false}),
    undefined,
  ],
  ['a login nobody made', () => PrivateAPIAdapter.updateUserLogin(), undefined],
])('%s', async (_case, call, request) => {
  expect(session.userID).toBe(0);
  const post = jest.spyOn(client, 'APIPost').mockResolvedValue({status: 'OK'});
  await call();
  expect(post.mock.calls.map(([sent]) => sent)).toEqual(request ? [expect.objectContaining(request)] : []);
});

test.each([
  [undefined, undefined, null],
  [{status: 'ERROR'}, null, null],
  [{}, undefined, undefined],
  [{status: 'OK', data: {a: 1}}, {a: 1}, {a: 1}],
])('what the questionnaire makes of the reply %j', async (reply, states, member) => {
  jest.spyOn(client, 'APIPost').mockResolvedValue(reply);
  expect(await PublicAPIAdapter.initializeQuizStates({countryCode: 'SA'})).toEqual(states);
  expect(await PrivateAPIAdapter.saveUserQuizData({} as never)).toEqual(member);
});
