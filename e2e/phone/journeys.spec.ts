import {setTimeout as wait} from 'node:timers/promises';
import {expect, type Member, type Phone, type Server, test} from './phoneTest';

const YUSUF = 1001;
const AISHA = 1004;
const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

/** Past the tutorial and the oath, to whoever has an account or to whoever wants one. */
const enter = async (phone: Phone, member: Member, hasAccount: 'Yes' | 'No') => {
  await phone.start();
  await member.press('Skip');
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

/** The bodies of the calls that the server answered on this route. */
const calls = async (server: Server, route: string) =>
  (await server.read('log')).filter((entry: {route: string}) => entry.route.endsWith(route)).map((entry: {body: object}) => entry.body);

test('the first start leads to the first step of the registration', async ({phone, member}) => {
  await enter(phone, member, 'No');
  await member.see('Register');
});

test('a member signs in, looks at the feed and sends a text, a picture and a voice note', async ({phone, member, server}) => {
  await enter(phone, member, 'Yes');
  await signIn(member, 'yusuf@example.com');
  await member.press('Inbox');
  await member.press('So, Saturday?');
  await member.type('Write your message', 'Salam from a phone');
  await member.press('Send');
  await member.see('Salam from a phone');
  await member.press('Photo gallery');
  await expect.poll(() => calls(server, 'SendAttachmentRoute')).toHaveLength(1);
  await member.press('A voice message');
  // The button lets itself be seen before it can be held.
  await wait(2000);
  await member.hold('Release to send, swipe left to delete', 3500);
  await expect.poll(() => calls(server, 'SendAttachmentRoute')).toHaveLength(2);
  await member.see('Play the voice message');
});

test('a message comes while the application is away; its tap opens the conversation', async ({phone, member, server}) => {
  await startAs(phone, member, YUSUF);
  await expect.poll(() => calls(server, 'UpdatePersonalDataOnAppInitRoute')).toHaveLength(1);
  phone.setState('background');
  await server.control('as', {
    userID: AISHA,
    route: 'vt7NewMessageCall/vt7SendMessageRoute',
    body: {peerID: uuidOf(YUSUF), type: 'text', message: 'Are you there?'},
  });
  await expect.poll(() => phone.notifications).toHaveLength(1);
  await phone.openNotification();
  await member.see('Are you there?');
});
