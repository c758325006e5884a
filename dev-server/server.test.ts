/** @jest-environment node */
import {once} from 'node:events';
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {WebSocket} from 'ws';
import {errorNumberOf} from './errorNumbers';
import {routeTable} from './routeTable';
import {FIRST_ID, seedMembers} from './seed/members';
import {people} from './seed/people';
import {startServer} from './server';

let server: Awaited<ReturnType<typeof startServer>>;
let address: string;

beforeAll(async () => {
  server = await startServer(0);
  address = `http://127.0.0.1:${server.port}`;
});
beforeEach(() => control('reset'));
afterAll(() => server.close());

const post = (path: string, body: object = {}, headers: Record<string, string> = {}) =>
  fetch(`${address}/${path}`, {method: 'POST', body: JSON.stringify(body), headers});
const control = async (name: string, body: object = {}) => (await post(`control/${name}`, body)).json();
const call = async (route: string, body: object = {}, headers: Record<string, string> = {}) =>
  (await post(`vt7/${route}`, body, headers)).json();

/** Opens a channel; `next` waits for the first message not read yet that fits. */
const open = async (path: string) => {
  const socket = new WebSocket(`${address}/${path}`);
  const received: Record<string, unknown>[] = [];
  socket.on('message', text => received.push(JSON.parse(String(text))));
  await once(socket, 'open');
  const next = async (fits: (message: Record<string, unknown>) => boolean) => {
    for (;;) {
      const index = received.findIndex(fits);
      if (index >= 0) return received.splice(0, index + 1).at(-1);
      await once(socket, 'message');
    }
  };
  let lastID = 0;
  const request = (op: string, at: string, value?: unknown) => {
    const id = ++lastID;
    socket.send(JSON.stringify({id, op, path: at, value}));
    return next(message => message.id === id);
  };
  return {socket, next, request};
};

const PING = 'ping/checkTime';

test('a browser may send both families of headers and read the date, which follows the clock', async () => {
  const preflight = await fetch(`${address}/vt7/${PING}`, {
    method: 'OPTIONS',
    headers: {'Access-Control-Request-Headers': 'x-vt7-id,vt7-tessil-d-id'},
  });
  expect(preflight.headers.get('Access-Control-Allow-Headers')).toBe('x-vt7-id,vt7-tessil-d-id');

  const offset = 48 * 60 * 60 * 1000;
  await control('clock', {offset});
  const reply = await post(`vt7/${PING}`);
  expect(reply.headers.get('Access-Control-Expose-Headers')).toBe('Date');
  expect(Math.abs(Date.parse(reply.headers.get('Date') ?? '') - Date.now() - offset)).toBeLessThan(5000);
});

test('the realtime database merges, deletes, stamps and acts when a device is gone', async () => {
  const [writer, reader] = [await open('realtime'), await open('realtime')];
  const place = 'presence/testing/member';
  const value = async () => (await reader.next(message => message.event === 'value'))?.value;
  await reader.request('listen', place);
  expect(await value()).toBeNull();

  await writer.request('update', place, {isOnline: true, since: {'.sv': 'timestamp'}});
  expect(await value()).toEqual({isOnline: true, since: expect.any(Number)});
  await writer.request('update', place, {since: null, device: 'phone'});
  expect(await value()).toEqual({isOnline: true, device: 'phone'});

  await writer.request('onDisconnectRemove', `${place}/device`);
  await writer.request('onDisconnectUpdate', `${place}/kept`, {isGone: true});
  await writer.request('onDisconnectCancel', `${place}/kept`);
  writer.socket.close();
  expect(await value()).toEqual({isOnline: true});
  await control('realtime', {path: place, value: null});
  expect(await value()).toBeNull();
  reader.socket.close();
});

test('a route can be told to fail, for so many times', async () => {
  await control('answer', {route: PING, errorNumber: 1002, times: 1});
  expect(await call(PING)).toMatchObject({status: 'ERROR', errorNumber: 1002, errorCode: 'USER_ACCOUNT_UNDER_INVESTIGATION'});
  expect(await call(PING)).toMatchObject({status: 'OK'});
  await control('answer', {route: PING, httpStatus: 429, html: '<p>Slow down</p>', times: 1});
  const refused = await post(`vt7/${PING}`);
  expect([refused.status, await refused.text()]).toEqual([429, '<p>Slow down</p>']);
  await control('fail', {route: PING});
  await expect(call(PING)).rejects.toThrow();
  await control('reset');
  expect(await call(PING)).toMatchObject({status: 'OK'});
});

test('private routes want the token of an account that may come in, and the log keeps no secret', async () => {
  const route = 'vt7VerificationCall/vt7VerificationStatusRoute';
  const {data} = await call('vt7AuthCall/vt7LoginByEmailRoute', {email: 'maryam@example.com', password: 'salaam123'});
  const token = data.personal.access_token;
  expect(await call(route, {}, {'x-vt7-id': '1002', 'x-vt7-token': token})).toMatchObject({data: {isUserVerified: true}});
  expect(await call(route, {}, {'x-vt7-id': '1001', 'x-vt7-token': token})).toMatchObject({
    errorNumber: 1017,
    errorCode: 'INVALID_ACCESS_TOKEN',
  });
  expect(await call(route)).toMatchObject({errorNumber: 1017});
  await control('member', {userID: 1002, profile: {status: 'banned'}});
  expect(await call(route, {}, {'vt7-tessil-token': token})).toMatchObject({errorNumber: 1000});

  const log = await (await fetch(`${address}/control/log`)).text();
  expect(log).toContain('maryam@example.com');
  expect(log).not.toMatch(/salaam123|development-5a1a/);
});

test('a message reaches the device of its reader', async () => {
  const phone = await open('push');
  phone.socket.send(JSON.stringify({deviceToken: 'phone'}));
  await control('as', {userID: 1001, route: 'appInit/vt7UpdatePersonalDataOnAppInitRoute', body: {deviceToken: 'phone'}});
  const members: {userID: number; uuid: string}[] = await (await fetch(`${address}/control/members`)).json();
  const peerID = members.find(({userID}) => userID === 1001)?.uuid;
  await control('as', {userID: 1004, route: 'vt7NewMessageCall/vt7SendMessageRoute', body: {peerID, type: 'text', message: 'Salam'}});
  expect(await phone.next(push => 'data' in push)).toMatchObject({
    mode: 'foreground',
    data: {
      pushNotificationType: 'SERVER_TO_CLIENT_NEW_MESSAGE',
      senderID: '1004',
      recipientID: '1001',
      message: 'Salam',
      isNewConversation: '',
    },
  });
  phone.socket.close();
});

test('a chat stays deleted when it is deleted again', async () => {
  const asMember = (route: string, body: object = {}) => control('as', {userID: 1001, route, body});
  const readIDs = async (): Promise<number[]> => {
    const {conversationIDs} = await asMember('vt7ConversationCall/vt7GetAllUserConversationsRoute');
    return conversationIDs.map(({id}: {id: number}) => id);
  };
  const [first = 0, ...others] = await readIDs();
  for (let time = 0; time < 2; time++) {
    await asMember('vt7ConversationCall/vt7HideConversationRoute', {conversations: [String(first)]});
    expect(await readIDs()).toEqual(others);
  }
});

test('no route breaks on an empty body', async () => {
  const token = seedMembers(0)[0]?.accessToken ?? '';
  const broken: string[] = [];
  for (const route of Object.keys(routeTable)) {
    await control('reset');
    const {errorNumber} = await call(route, {}, {'x-vt7-token': token});
    if (errorNumber === errorNumberOf('SERVER_ENCOUNTERED_ERROR')) broken.push(route);
  }
  expect(broken).toEqual([]);
});

test.each([1001, 1002, 1006, 1007, 1023, 1024])('a search by %i finds 5 to 12 people of the other gender', async userID => {
  const {users} = await control('as', {userID, route: 'vt7SearchCall/refreshMatches'});
  expect(users.length).toBeGreaterThanOrEqual(5);
  expect(users.length).toBeLessThanOrEqual(12);
  const genderOf = (id: number) => people[id - FIRST_ID]?.gender;
  const other = genderOf(userID) === 'm' ? 'f' : 'm';
  expect(users.map((user: {userID: number}) => genderOf(user.userID))).toEqual(users.map(() => other));
});

test('every picture is there, clear and blurred, and so is an uploaded one', async () => {
  const load = async (name: string) => {
    const reply = await fetch(`${address}/media/pictures/${name}`);
    return {type: reply.headers.get('Content-Type'), size: (await reply.arrayBuffer()).byteLength};
  };
  const names = seedMembers(0).flatMap(({pictures}) => pictures.map(({file}) => file));
  for (const name of names) {
    const [clear, blurred] = [await load(name), await load(`blurred-${name}`)];
    expect([name, clear.type, blurred.type]).toEqual([name, 'image/webp', 'image/webp']);
    expect(blurred.size).toBeLessThan(3000);
  }

  const picture = readFileSync(join(__dirname, '../assets/app/favicon.png')).toString('base64');
  await control('as', {userID: 1001, route: 'vt7PictureCall/vt7AddPictureRoute', body: {picture}});
  const {pictures} = await control('as', {userID: 1001, route: 'vt7PictureCall/vt7GetPersonalAlbumRoute'});
  const {pic_resized, pic_blurred} = pictures.at(-1);
  expect(await load(pic_resized)).toMatchObject({type: 'image/png'});
  expect(await load(pic_blurred)).toMatchObject({type: 'image/jpeg'});
});
