import {iconPaths} from '../src/ui/icons/iconPaths';
import {expect, type Page, type Server, test} from './application';
import {button, openPage, passSplash, waitForText} from './steps';

const YUSUF = 1001;
const AISHA = 1004;
const SEND = 'vt7NewMessageCall/vt7SendMessageRoute';

const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

/** A member's application, with the conversation open. */
const openChat = async (page: Page, server: Server, userID: number, peerID: number) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
  await openPage(page, 'conversation', {userID: peerID, userUUID: uuidOf(peerID), conversationID: -1});
  await expect(field(page)).toBeVisible();
};

const field = (page: Page) => page.getByRole('textbox', {name: 'Write your message'});

/** The double tick beside a message. */
const sent = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).locator('xpath=following-sibling::*').locator(`path[d="${iconPaths.DOUBLE_CHECK_LEFT}"]`);

const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await button(page, 'Send').click();
};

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
  await expect(field(page)).toHaveValue('One Two Three');
  await expect(page.getByText('Two', {exact: true})).toBeHidden();
});

test('a text that arrived counts as sent, though the answer was lost', async ({page, server}) => {
  await openChat(page, server, YUSUF, AISHA);
  await server.control('lose', {route: SEND});
  await write(page, 'Did you get this?');
  await expect(sent(page, 'Did you get this?')).toBeVisible();
  await expect(page.getByText(failed)).toBeHidden();
  await expect(field(page)).toHaveValue('');
});
