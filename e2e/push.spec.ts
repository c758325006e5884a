import {expect, type Page, type Server, test} from './application';
import {button, passSplash, startAs, submitSignIn, uuidOf, writeAs} from './steps';

const YUSUF = 1001;
const MARYAM = 1002;
const HANA = 1012;

/** What the server pushes when Hana writes. The inbox holds her conversation. */
const message = (text: string, more: object = {}) => ({
  pushNotificationType: 'SERVER_TO_CLIENT_NEW_MESSAGE',
  type: 'text',
  message: text,
  messageID: '900001',
  conversationID: '5002',
  senderID: String(HANA),
  senderUUID: uuidOf(HANA),
  sender_user_name: 'Hana',
  recipientID: String(YUSUF),
  ...more,
});

const banner = (page: Page, text: string) => page.getByRole('button', {name: text});
const inboxTab = (page: Page) => page.getByRole('tab', {name: /^Inbox/});
/** Counts the conversations with unread messages. */
const chatsTab = (page: Page) => page.getByRole('tab', {name: /^Chats/});

const openInbox = async (page: Page, server: Server) => {
  await startAs(page, server, YUSUF);
  await inboxTab(page).click();
  await expect(chatsTab(page)).toHaveText('Chats2');
};

const setVisibility = (page: Page, state: 'visible' | 'hidden') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {configurable: true, value});
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('a message that comes in sight drops down, and a tap opens its conversation', async ({page, server}) => {
  await openInbox(page, server);
  await writeAs(server, HANA, YUSUF, 'How is the river?');
  await expect(chatsTab(page)).toHaveText('Chats3');
  await banner(page, 'Hana : How is the river?').click();
  await expect(page.getByRole('textbox', {name: 'Write your message'})).toBeVisible();
  await expect(page.getByText('How is the river?', {exact: true}).last()).toBeVisible();
  await expect(banner(page, 'Hana : How is the river?')).toBeHidden();

  // Whoever reads the conversation needs no banner, and has seen the message.
  await writeAs(server, HANA, YUSUF, 'Still frozen?');
  await expect(page.getByText('Still frozen?', {exact: true}).last()).toBeVisible();
  await expect(page.getByText('Hana : Still frozen?')).toBeHidden();
  await writeAs(server, MARYAM, YUSUF, 'And the mill?');
  await expect(banner(page, 'Maryam : And the mill?')).toBeVisible();
  await page.goBack();
  await expect(chatsTab(page)).toHaveText('Chats2');
});

test('a message is told within seconds while the server is silent', async ({page, server}) => {
  await openInbox(page, server);
  await server.control('silence', {route: '*'});
  await server.control('push', {userID: YUSUF, data: message('Hello?')});
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(banner(page, 'Hana : Hello?')).toBeVisible({timeout: 200});
  }).toPass();
});

test('the banner of a message goes when its conversation opens', async ({page, server}) => {
  await openInbox(page, server);
  await writeAs(server, HANA, YUSUF, 'How is the river?');
  await expect(banner(page, 'Hana : How is the river?')).toBeVisible();
  await page.getByText('How is the river?', {exact: true}).click();
  await expect(page.getByRole('textbox', {name: 'Write your message'})).toBeVisible();
  // Left alone it stays for six seconds.
  await expect(banner(page, 'Hana : How is the river?')).toBeHidden({timeout: 2000});
});

for (const [place, leave] of [
  ['in the background', async () => {}],
  ['while the gallery is open', (page: Page) => Promise.all([page.waitForEvent('filechooser'), button(page, 'Photo gallery').click()])],
] as const) {
  test(`what comes into an open conversation ${place} is seen on the return`, async ({page, server}) => {
    await openInbox(page, server);
    // The feed beneath may show her too.
    await page.getByText('Hana', {exact: true}).last().click();
    await expect(page.getByRole('textbox', {name: 'Write your message'})).toBeVisible();
    await page.clock.runFor(3000);
    await leave(page);
    await setVisibility(page, 'hidden');
    await writeAs(server, HANA, YUSUF, 'Are you there?');
    await expect(page.getByText('Are you there?', {exact: true}).last()).toBeVisible();
    await page.clock.runFor(3000);
    const isSeen = async () => {
      const body = {offset: 0, peerID: YUSUF};
      const {messages} = await server.control('as', {userID: HANA, route: 'vt7MessageCall/vt7GetMessagesNewRouteWithLoadMore', body});
      return messages[0].is_seen;
    };
    expect(await isSeen()).toBe(0);
    await setVisibility(page, 'visible');
    await expect.poll(isSeen).toBe(1);
  });
}

test('a message in the background waits in the inbox without a banner', async ({page, server}) => {
  await openInbox(page, server);
  await setVisibility(page, 'hidden');
  await writeAs(server, HANA, YUSUF, 'Are you there?');
  await expect(chatsTab(page)).toHaveText('Chats3');
  await page.clock.runFor(3000);
  await expect(page.getByText('Hana : Are you there?')).toBeHidden();
});

for (const [kind, data, name] of [
  ['a message', message('And now?'), 'Write your message'],
  [
    'a visit',
    {pushNotificationType: 'SERVER_EVENT', type: 'viewer', typeFromSQS: 'VISIT_PROFILE', senderID: String(HANA), senderUUID: uuidOf(HANA)},
    '',
  ],
] as const) {
  const place = (page: Page) =>
    name ? page.getByRole('textbox', {name}) : page.getByText('Hana', {exact: true}).filter({visible: true}).first();

  test(`${kind} tapped in the tray opens its page once`, async ({page, server}) => {
    await startAs(page, server, YUSUF);
    await setVisibility(page, 'hidden');
    await server.control('push', {userID: YUSUF, mode: 'tray', data});
    await setVisibility(page, 'visible');
    await expect(place(page)).toBeVisible();
    await page.goBack();
    await expect(inboxTab(page)).toBeVisible();
    await page.clock.runFor(3000);
    await expect(inboxTab(page)).toBeVisible();
  });

  test(`${kind} whose tap starts the application opens its page once`, async ({page, server}) => {
    await startAs(page, server, YUSUF);
    await server.control('push', {userID: YUSUF, mode: 'coldStart', data});
    await page.reload();
    await passSplash(page, place(page));
    await page.goBack();
    await expect(inboxTab(page)).toBeVisible();
    await page.reload();
    await passSplash(page, inboxTab(page));
  });
}

test('a push for somebody else, or a broken one, changes nothing', async ({page, server}) => {
  await openInbox(page, server);
  const wrong = [
    message('For Maryam', {recipientID: String(MARYAM)}),
    message('From nobody', {senderID: ''}),
    message('Without an id', {messageID: 'x'}),
    {},
    {pushNotificationType: 'constructor'},
    {pushNotificationType: 'SERVER_EVENT', typeFromSQS: 'toString', type: ''},
  ];
  for (const data of wrong) for (const mode of ['foreground', 'tray']) await server.control('push', {userID: YUSUF, mode, data});
  await page.clock.runFor(3000);
  await expect(chatsTab(page)).toHaveText('Chats2');
  for (const text of ['For Maryam', 'From nobody', 'Without an id']) await expect(page.getByText(text)).toBeHidden();
});

test('a tap that started the application for one member never opens for the next', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  const data = {pushNotificationType: 'SERVER_EVENT', type: 'personal', typeFromSQS: 'ACCOUNT_VERIFIED', senderID: String(YUSUF)};
  await server.control('push', {userID: YUSUF, mode: 'coldStart', data});
  // The phone has forgotten its member, but for its own id.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('VonteraApp:')) localStorage.removeItem(key);
  });
  const notLinked = {result: {uuid: 'NOT_LINKED', isSignedOut: 0}};
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute', data: notLinked});
  await page.reload();
  await passSplash(page, button(page, 'I swear to Allah'));
  await button(page, 'I swear to Allah').click();
  await button(page, 'Yes').click();
  await button(page, 'Login by email').click();
  await submitSignIn(page, 'aisha@example.com');
  await passSplash(page, inboxTab(page));
  await page.clock.runFor(5000);
  await inboxTab(page).click();
});
