import {existsSync, readdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';
import {fileURLToPath} from 'node:url';
import {expect, type Member, type Phone, type Server, test} from './phoneTest';

const YUSUF = 1001;
const AISHA = 1004;
const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

/** Past the tutorial and the oath, to whoever has an account or to whoever wants one. */
const enter = async (member: Member, hasAccount: 'Yes' | 'No') => {
  await member.see('Skip');
  expect(member.canRead('I swear to Allah'), 'The tutorial covers the first page').toBe(false);
  await member.press('Skip');
  await expect.poll(() => member.canRead('I swear to Allah')).toBe(true);
  await member.press('I swear to Allah');
  await member.press(hasAccount);
};

const signIn = async (member: Member, email: string) => {
  await member.press('Login by email');
  await member.type('E-mail', email);
  await member.type('Password', 'salaam123');
  await member.press('Continue');
  await member.see('Inbox');
};

const startAs = async (phone: Phone, member: Member, userID: number) => {
  await phone.server.control('signInAs', {userID});
  await phone.start();
  await member.see('Inbox');
};

/** Aisha's. Her card in the feed bears the same name, so the list of chats has to be there first. */
const openChat = async (member: Member) => {
  await member.press('Inbox');
  await member.see('It is beautiful.');
  await member.press('Aisha');
  await member.see('Write your message');
};

type Call = {route: string; userID?: number};
const findCalls = async (server: Server, route: string) =>
  ((await server.read('log')) as Call[]).filter(call => call.route.endsWith(route));

test('a first start leads through the first step of the registration', async ({phone, member}) => {
  await phone.start();
  await enter(member, 'No');
  await member.type('Your name', 'Newcomer');
  await member.press('Register');
  await member.press('A man');
  await member.press('Continue');
  await member.lose('Are you a man or a woman?');
});

test('a member signs in, looks at the feed and sends a text, a picture and a voice note', async ({phone, member, server}) => {
  await phone.start();
  await enter(member, 'Yes');
  await signIn(member, 'yusuf@example.com');
  await openChat(member);
  await member.type('Write your message', 'Salam from a phone');
  await member.press('Send');
  await member.see('Salam from a phone');
  await member.press('Photo gallery');
  await expect.poll(() => findCalls(server, 'SendAttachmentRoute')).toHaveLength(1);
  // The picker's own file isn't needed any more.
  await expect.poll(() => readdirSync(phone.folders.pictures)).toEqual([]);
  await member.press('A voice message');
  // The button lets itself be seen before it can be held.
  await wait(2000);
  await member.hold('Release to send, swipe left to delete', 3500);
  await expect.poll(() => findCalls(server, 'SendAttachmentRoute')).toHaveLength(2);
  await member.see('Play the voice message');
});

const write = (server: Server, from: number, to: number, text: string) =>
  server.control('as', {
    userID: from,
    route: 'vt7NewMessageCall/vt7SendMessageRoute',
    body: {peerID: uuidOf(to), type: 'text', message: text},
  });

/** Until the server knows where to send this member's push messages. */
const untilReachable = (server: Server, userID: number) =>
  expect.poll(async () => (await findCalls(server, 'UpdatePersonalDataOnAppInitRoute')).some(call => call.userID === userID)).toBe(true);

test('the tap on a message opens its conversation: from the background, and after the application was ended', async ({
  phone,
  member,
  server,
}) => {
  await startAs(phone, member, YUSUF);
  await untilReachable(server, YUSUF);
  await phone.leave();
  await write(server, AISHA, YUSUF, 'Are you there?');
  await expect.poll(() => phone.notifications).toHaveLength(1);
  await phone.openNotification();
  await member.see('Are you there?');
  await member.see('Write your message');

  await phone.stop();
  await write(server, AISHA, YUSUF, 'And now?');
  await expect.poll(() => phone.notifications).toHaveLength(1);
  await phone.openNotification();
  await member.see('And now?');
  await member.see('Write your message');
});

const readPresence = async (server: Server, userID: number) =>
  (await server.read('realtime')).presenceUUID?.testing?.presenceUUID?.[uuidOf(userID)]?.status;

test('a lost connection says so until it is back, also at a start', async ({phone, member, server}) => {
  await startAs(phone, member, YUSUF);
  await expect.poll(() => readPresence(server, YUSUF)).toBe('online');
  phone.setConnected(false);
  await member.see('Lost Connection');
  await expect.poll(() => readPresence(server, YUSUF)).toBeUndefined();
  phone.setConnected(true);
  await member.lose('Lost Connection');
  await expect.poll(() => readPresence(server, YUSUF)).toBe('online');

  await phone.stop();
  phone.setConnected(false);
  await phone.start();
  await member.see('Lost Connection');
  phone.setConnected(true);
  await member.see('Inbox');
});

test('whoever refuses the microphone sends no voice note, and hears how to allow it', async ({phone, member, server}) => {
  await startAs(phone, member, YUSUF);
  await openChat(member);
  await member.press('A voice message');
  await wait(2000);
  phone.answers = ['blocked'];
  await member.hold('Release to send, swipe left to delete', 3500);
  await expect.poll(() => phone.dialogs).toEqual(['Authorization to access phone settings']);
  expect(await findCalls(server, 'SendAttachmentRoute')).toEqual([]);
});

test('a second start, after an update too, shows the picture that was sent', async ({phone, member}) => {
  await startAs(phone, member, YUSUF);
  await openChat(member);
  const isShown = () => existsSync(fileURLToPath(member.getPicture('Picture') ?? 'file:///missing'));
  await member.press('Photo gallery');
  await expect.poll(isShown).toBe(true);
  await phone.stop();
  phone.update();
  await phone.start();
  await openChat(member);
  await expect.poll(isShown).toBe(true);
});

test('after whoever hid the account is signed out, the phone is another member’s', async ({phone, member, server}) => {
  await phone.start();
  await enter(member, 'Yes');
  await signIn(member, 'yusuf@example.com');
  await member.press('My Profile');
  await member.press('Settings');
  const notLinked = {result: {uuid: 'NOT_LINKED', isSignedOut: 0}};
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute', data: notLinked});
  await member.press('Hide your account');
  await member.press('Yes');
  await enter(member, 'Yes');
  await signIn(member, 'aisha@example.com');
  await member.press('My Profile');
  await member.see('Aisha');
  await untilReachable(server, AISHA);
  await phone.leave();
  await server.control('event', {userID: YUSUF, name: 'APPROVE_PICTURE', code: 'For Yusuf:'});
  await server.control('event', {userID: AISHA, name: 'APPROVE_PICTURE', code: 'For Aisha:'});
  await expect.poll(() => phone.notifications.map(({data}) => data.message)).toEqual([expect.stringContaining('For Aisha:')]);
});

test.describe('with the button that only an iPhone has', () => {
  test.skip(({platform}) => platform === 'android');

  test('a sign-out that the server does not hear is told at the next start, and leaves nothing behind', async ({phone, member, server}) => {
    const route = 'vt7PersonalCall/vt7UpdateUserLogoutRoute';
    await startAs(phone, member, YUSUF);
    writeFileSync(join(phone.folders.documents, 'picture_of_aisha.png'), 'clear');
    const {token} = phone.push;
    await server.control('fail', {route, times: 3});
    for (const name of ['My Profile', 'Settings', 'Sign out', 'Yes']) await member.press(name);
    // Three times in vain, and once more at the next start.
    await expect.poll(() => findCalls(server, route)).toHaveLength(4);
    expect(readdirSync(phone.folders.documents)).toEqual([]);
    expect(phone.push.token).not.toBe(token);
  });
});

test.describe('on Android', () => {
  test.skip(({platform}) => platform === 'ios', 'iOS ends everything');

  test('whoever closes the application and opens it again finds a fresh start', async ({phone, member}) => {
    await startAs(phone, member, YUSUF);
    const before = phone.application;
    await phone.reopen();
    await member.see('Inbox');
    expect(before.hasEnded).toBe(true);
  });
});
