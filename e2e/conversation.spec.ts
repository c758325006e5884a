import {iconPaths} from '../src/ui/icons/iconPaths';
import {expect, type Page, type Server, test} from './application';
import {button, openPage, passSplash, waitForText} from './steps';

const YUSUF = 1001;
const AISHA = 1004;
const ZEYNEP = 1006;
const BILAL = 1011;
const SEND = 'vt7NewMessageCall/vt7SendMessageRoute';
const ATTACH = 'vt7NewMessageCall/vt7SendAttachmentRoute';

const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

const start = async (page: Page, server: Server, userID: number, app_language = 'ENG') => {
  await server.control('member', {userID, profile: {app_language}});
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
};

const openPeer = (page: Page, name: 'conversation' | 'profile', peerID: number) =>
  openPage(page, name, {userID: peerID, userUUID: uuidOf(peerID), conversationID: -1});

/** A member's application, with the conversation open. */
const openChat = async (page: Page, server: Server, userID: number, peerID: number, language?: string) => {
  await start(page, server, userID, language);
  await openPeer(page, 'conversation', peerID);
  await expect(field(page)).toBeVisible();
};

const field = (page: Page) => page.getByRole('textbox', {name: /^(Write your message|رسالتك هنا)$/});

/** The double tick beside a message. */
const sent = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).locator('xpath=following-sibling::*').locator(`path[d="${iconPaths.DOUBLE_CHECK_LEFT}"]`);

const seen = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).locator('xpath=following-sibling::*').locator('path[fill="#2CD0C6"]');

const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await button(page, 'Send').click();
};

test('from a salam on a profile to an answered message, each member seeing what the other does', async ({browser, page, server}) => {
  test.slow();
  await start(page, server, BILAL);
  const zeynep = await (await browser.newContext()).newPage();
  await openChat(zeynep, server, ZEYNEP, BILAL);

  await openPeer(page, 'profile', ZEYNEP);
  await button(page, 'Salam').click();
  const salam = zeynep.getByText(/Bilal.* sends his salam/);
  await expect(salam).toBeVisible();

  await button(page, 'Chat').click();
  await expect(field(page)).toBeVisible();
  await expect(async () => {
    await field(zeynep).pressSequentially('W');
    await expect(page.getByTestId('typing')).toBeVisible({timeout: 2000});
  }).toPass();
  await write(zeynep, 'Wa alaykum salam Bilal');
  await expect(field(zeynep)).toBeFocused();
  await expect(page.getByText('Wa alaykum salam Bilal')).toBeVisible();
  await expect(seen(zeynep, 'Wa alaykum salam Bilal')).toBeVisible();
});

test('a picture and a voice note reach the peer, who looks at one and plays the other', async ({browser, context, page, server}) => {
  test.slow();
  await context.grantPermissions(['microphone']);
  await openChat(page, server, YUSUF, AISHA);
  const aisha = await (await browser.newContext({permissions: ['microphone']})).newPage();
  await openChat(aisha, server, AISHA, YUSUF);

  const choosePicture = async () => {
    const chosen = page.waitForEvent('filechooser');
    await button(page, 'Photo gallery').click();
    await (await chosen).setFiles('dev-server/portraits/1001-1.webp');
    await expect(button(page, 'Choose')).toBeVisible();
  };
  await choosePicture();
  await page.goBack();
  await expect(button(page, 'Choose')).toBeHidden();
  await choosePicture();
  await server.answer({route: ATTACH, errorNumber: 1003, times: 1});
  await button(page, 'Choose').click();
  await button(page, 'Try again').click();
  await expect(button(page, 'Picture')).toBeVisible();
  await aisha.getByRole('button', {name: /^Only download photos/}).click();
  await button(aisha, 'Picture').click();
  await expect(aisha.getByRole('dialog').getByText('Yusuf')).toBeVisible();
  await aisha.getByRole('dialog').getByRole('button', {name: 'Back'}).click();

  await button(page, 'A voice message').click();
  const record = button(page, 'Release to send, swipe left to delete');
  await expect(async () => {
    await record.hover();
    await page.mouse.down();
    await expect(page.getByText('0:03')).toBeVisible({timeout: 6000});
  }).toPass();
  await page.mouse.up();
  await expect(button(page, 'Play the voice message')).toBeVisible();
  await aisha.getByRole('button', {name: /Only download voice notes/}).click();
  await button(aisha, 'Play the voice message').click();
  await expect(button(aisha, 'Pause the voice message')).toBeVisible();
});

const failed = 'There was an error. Please try again later';

for (const [name, control, fault] of [
  ['before the server hears of it', 'fail', {}],
  ['by an error page', 'answer', {html: '<h1>Bad gateway</h1>', httpStatus: 502}],
  ['by a broken server', 'answer', {errorNumber: 1003}],
] as const) {
  test(`a text whose way is cut ${name} is back in the field, and the member is told`, async ({page, server}) => {
    await openChat(page, server, YUSUF, AISHA);
    await server.control(control, {route: SEND, ...fault});
    await write(page, 'On my way');
    await waitForText(page, failed);
    await button(page, 'OK').click();
    await expect(field(page)).toHaveValue('On my way');
    await expect(page.getByText('On my way', {exact: true})).toHaveCount(1);

    await server.control(control, {route: SEND, times: 0});
    await button(page, 'Send').click();
    await expect(field(page)).toHaveValue('');
    await expect(page.getByText('On my way', {exact: true})).toBeVisible();
  });
}

test('texts that a silent server swallows come back in their order, before what was typed since', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA);
  await server.control('silence', {route: SEND});
  await write(page, 'One');
  await write(page, 'Two');
  await expect(page.getByText('Two', {exact: true})).toBeVisible();
  await field(page).fill('Three');
  await waitForText(page, failed);
  await button(page, 'OK').click();
  // The second one went out some seconds after the first.
  await page.clock.fastForward(5000);
  await expect(field(page)).toHaveValue('One Two Three');
  await expect(page.getByText('Two', {exact: true})).toBeHidden();
});

test('what was on its way when the application closed is in the field again, or can be sent again', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA);
  await server.control('silence', {route: '*'});
  await write(page, 'On my way');
  const chosen = page.waitForEvent('filechooser');
  await button(page, 'Photo gallery').click();
  await (await chosen).setFiles('dev-server/portraits/1001-1.webp');
  await button(page, 'Choose').click();
  await expect(button(page, 'Picture')).toBeVisible();

  await server.control('silence', {route: '*', times: 0});
  await page.reload();
  await passSplash(page, page.getByRole('tab').first());
  await openPeer(page, 'conversation', AISHA);
  await button(page, 'Try again').click();
  await expect(field(page)).toHaveValue('On my way');
  await expect(button(page, 'Picture')).toBeVisible();
});

test('a text that arrived counts as sent, once, though the answer was lost and the member taps twice', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA);
  const text = `Did you get this? https://example.com/${'long'.repeat(20)}`;
  // The server could only break the connection, over which a browser may send again by itself.
  await page.route(`**/vt7/${SEND}`, async call => {
    await call.fetch();
    await call.abort();
  });
  await field(page).fill(text);
  await button(page, 'Send').dblclick();
  await expect(sent(page, text)).toBeVisible();
  await expect(page.getByText(failed)).toBeHidden();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('Release to send, swipe left to delete')).toBeHidden();
  expect((await server.read('log')).filter(({route}: {route: string}) => route === SEND)).toHaveLength(1);
  const right = await page.getByText(text, {exact: true}).evaluate(words => words.getBoundingClientRect().right);
  expect(right, 'an address has no blanks to break at').toBeLessThan(390);
});

test('older messages come page by page, and the newest are there again while the server is silent', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA);
  const first = page.getByText('Who taught you to sew?');
  const newest = page.getByText('So, Saturday?');
  await expect(newest).toBeInViewport();
  await expect(first).toBeHidden();
  await newest.click();
  await page.keyboard.press('Home');
  await button(page, 'Load previous messages').click();
  // Those that were in view stay there.
  await expect(button(page, 'Load previous messages')).toBeHidden();
  await page.getByText('My mother is a strict judge').click();
  await page.keyboard.press('Home');
  await expect(first).toBeInViewport();

  await server.control('silence', {route: 'vt7MessageCall/vt7GetMessagesNewRouteWithLoadMore'});
  await page.reload();
  await passSplash(page, page.getByRole('tab').first());
  await openPeer(page, 'conversation', AISHA);
  await expect(newest).toBeInViewport();
});

test('in Arabic, a block takes the input away while the conversation is open', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA, 'AR');
  await server.control('as', {userID: AISHA, route: 'vt7BlockCall/vt7AddBlockRoute', body: {peerID: YUSUF}});
  await expect(page.getByText('هذه المستخدمة حظرتك')).toBeVisible();
  await expect(page.getByRole('textbox')).toBeHidden();
  await server.control('as', {userID: AISHA, route: 'vt7BlockCall/vt7RemoveBlockRoute', body: {peerID: YUSUF}});
  await expect(field(page)).toBeVisible();
});
