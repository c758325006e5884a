import {expect, type Locator, type Page, type Server, test} from './application';
import {button, passSplash, startAs, waitForText, writeAs} from './steps';
import {touch} from './touches';

const YUSUF = 1001;
const AISHA = 1004;
const failed = 'There was an error. Please try again later';
const HIDE = 'vt7ConversationCall/vt7HideConversationRoute';
const PAGE = 'vt7ConversationsCall/vt7GetInboxSidedConversationsWithoutUserDataWithHasMoreRoute';

const tab = (page: Page, name: string) => page.getByRole('tab', {name: new RegExp(`^${name}`)});
/** The conversation's line in the list of chats. */
const row = (page: Page, name: string) => page.getByRole('button').filter({has: page.getByText(name, {exact: true})});
const field = (page: Page) => page.getByRole('textbox', {name: 'Write your message'});

const hold = async (page: Page, target: Locator) => {
  await target.hover();
  await page.mouse.down();
  await page.clock.runFor(1000);
  await page.mouse.up();
};

/** Waits until the application asks for nothing more. Returns what it has asked for since the log was that long. */
const readCalls = async (page: Page, server: Server, since = 0) => {
  let calls: {route: string}[] = [];
  await expect(async () => {
    const before = calls.length;
    await page.clock.runFor(1000);
    calls = await server.read('log');
    expect(calls.length).toBe(before);
  }).toPass({intervals: [500]});
  return calls.slice(since).map(({route}) => route);
};

test('two members see in their inboxes what the other does', async ({page, server, browser, baseURL}) => {
  test.slow();
  const aisha = await (await browser.newContext({baseURL, locale: 'en-GB', viewport: {width: 390, height: 844}})).newPage();
  await startAs(page, server, YUSUF);
  await startAs(aisha, server, AISHA);
  await tab(page, 'Inbox').click();
  await tab(aisha, 'Inbox').click();

  await row(page, 'Aisha').click();
  await field(page).fill('Saturday it is.');
  await expect(row(aisha, 'Yusuf')).toContainText('So, Saturday?');
  await button(page, 'Send').click();
  await expect(row(aisha, 'Yusuf')).toContainText('Saturday it is.');
  await expect(row(aisha, 'Yusuf')).toContainText('1');

  await page.goBack();
  await expect(row(page, 'Aisha')).toContainText('Saturday it is.');
  await expect(tab(page, 'Chats')).toHaveText('Chats1');
  await row(aisha, 'Yusuf').click();
  await field(aisha).pressSequentially('My brother');
  await expect(row(page, 'Aisha')).not.toContainText('Saturday it is.');
  await button(aisha, 'Send').click();
  await expect(row(page, 'Aisha')).toContainText('My brother');
  await expect(tab(page, 'Chats')).toHaveText('Chats2');
});

test('further chats come page by page, and a failed page takes nothing away', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await expect(row(page, 'Aisha')).toBeVisible();
  await server.answer({route: PAGE, errorNumber: 1003});
  const more = button(page, 'Load more');
  await more.click();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await expect(row(page, 'Aisha')).toBeVisible();
  await server.answer({route: PAGE, times: 0});
  await more.click();
  await expect(more).toBeHidden();
  await expect(row(page, 'Lina').or(row(page, 'Deactivated user')).first()).toBeVisible();
});

test('a refresh asks again for the names that did not come', async ({page, server}) => {
  const route = 'vt7UserCall/vt7GetPeerFullDataRoute';
  await server.control('fail', {route});
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await expect(page.getByText('So, Saturday?')).toBeVisible();
  await readCalls(page, server);
  await server.control('fail', {route, times: 0});
  await touch(page, [
    {x: 195, y: 160},
    {x: 195, y: 600},
  ]);
  await expect(row(page, 'Aisha')).toBeVisible();
});

test('chosen chats are deleted after a question; what the server keeps stays', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await hold(page, row(page, 'Hana'));
  await row(page, 'Noura').click();
  await server.answer({route: HIDE, errorNumber: 1003});
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await expect(row(page, 'Hana')).toBeVisible();

  await server.answer({route: HIDE, times: 0});
  await hold(page, row(page, 'Hana'));
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await expect(row(page, 'Hana')).toBeHidden();
  await page.reload();
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await expect(row(page, 'Noura')).toBeVisible();
  await expect(row(page, 'Hana')).toBeHidden();
});

test('a chat that was being deleted when the application closed is gone', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await hold(page, row(page, 'Hana'));
  const isDeleted = new Promise<void>(resolve => {
    void page.route(`**/vt7/${HIDE}`, async call => {
      await call.fetch();
      resolve();
    });
  });
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await isDeleted;
  await page.reload();
  await passSplash(page, tab(page, 'Inbox'));
  await tab(page, 'Inbox').click();
  await expect(row(page, 'Noura')).toBeVisible();
  await expect(row(page, 'Hana')).toBeHidden();
});

test('whoever writes again after the chat was deleted stands among the chats only', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await hold(page, row(page, 'Hana'));
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await expect(row(page, 'Hana')).toBeHidden();
  await writeAs(server, 1012, YUSUF, 'Are you there?');
  await expect(row(page, 'Hana')).toContainText('Are you there?');
  await expect(tab(page, 'Requests')).toHaveText('Requests2');
  await page.reload();
  await passSplash(page, tab(page, 'Inbox'));
  await tab(page, 'Inbox').click();
  await expect(row(page, 'Hana')).toContainText('Are you there?');
  await expect(tab(page, 'Requests')).toHaveText('Requests2');
});

test('requests are skipped, deleted and answered card by card', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await tab(page, 'Requests').click();
  await expect(page.getByText(/Messages from .*Siti/)).toBeVisible();
  await button(page, 'Skip').click();
  await expect(page.getByText(/Messages from .*Fatou/)).toBeVisible();

  await page.clock.runFor(1000);
  await server.answer({route: HIDE, errorNumber: 1003});
  await button(page, 'Delete').click();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await expect(tab(page, 'Requests')).toHaveText('Requests2');
  await server.answer({route: HIDE, times: 0});
  await page.clock.runFor(1000);
  // The second tap of a hasty member isn't for the next card.
  await button(page, 'Delete').dblclick({delay: 50});
  await page.clock.runFor(1000);
  await expect(tab(page, 'Requests')).toHaveText('Requests1');

  await button(page, 'Salam').click();
  await expect(page.getByText('No new messages')).toBeVisible();
  await tab(page, 'Chats').click();
  await expect(row(page, 'Siti').or(row(page, 'Fatou'))).toBeVisible();
});

test('a member blocks, unblocks and reports from the conversation', async ({page, server}) => {
  const act = async (name: string) => {
    await button(page, 'Report').click();
    await page.getByRole('button', {name, exact: true}).last().click();
  };
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await row(page, 'Hana').click();
  await expect(field(page)).toBeVisible();
  await server.control('fail', {route: 'vt7BlockCall/vt7AddBlockRoute'});
  await act('Block');
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await server.control('fail', {route: 'vt7BlockCall/vt7AddBlockRoute', times: 0});
  await act('Block');
  await expect(field(page)).toBeHidden();
  await act('Unblock');
  await expect(field(page)).toBeVisible();

  await act('Report');
  const submit = button(page, 'Submit report');
  await submit.click();
  await expect(page.getByText('Please choose at least one reason')).toBeVisible();
  await button(page, 'Other reasons').click();
  await submit.click();
  await page.getByRole('textbox').fill('Asks me for money, again and again');
  await submit.click();
  await expect(page.getByText('Your report')).toBeVisible();
  await button(page, 'OK').click();
  await act('Report');
  await expect(page.getByText('You have already reported this user')).toBeVisible();
});

test('a list that got no answer says so instead of being empty, and can be tried again', async ({page, server}) => {
  const lists = [
    ['Matches', 'vt7SearchCall/refreshMatches', /Maryam/],
    ['Favorites', 'vt7FavoritesCall/vt7GetFavoriteRoute', /Aisha/],
    ['Inbox', PAGE, /Aisha/],
    ['Requests', 'vt7ConversationsCall/vt7GetInboxNewConversationsWithoutUserDataRoute', /Skip/],
  ] as const;
  for (const [, route] of lists) await server.control('fail', {route});
  await server.control('signInAs', {userID: YUSUF});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, button(page, 'OK'));
  await button(page, 'OK').click();
  for (const [name, route, content] of lists) {
    await test.step(name, async () => {
      await tab(page, name).click();
      await expect(page.getByText('Server problem, please try again later').last()).toBeVisible();
      // Opening it has asked once more.
      await readCalls(page, server);
      await server.control('fail', {route, times: 0});
      await button(page, 'Try again').last().click();
      await expect(page.getByText(content).filter({visible: true}).first()).toBeVisible();
      await expect(button(page, 'Try again')).toBeHidden();
    });
  }
});

test('a long inbox asks only for the chats in sight, and for each of them once', async ({page, server}) => {
  test.slow();
  const size = 312;
  await server.control('longInbox', {userID: YUSUF, size});
  await server.answer({route: PAGE, data: await server.control('as', {userID: YUSUF, route: PAGE, body: {limit: size}})});
  await startAs(page, server, YUSUF);
  await tab(page, 'Inbox').click();
  await expect(page.getByText(`Message ${size}`)).toBeVisible();
  await readCalls(page, server);

  // The phone knows these members now.
  await page.reload();
  await passSplash(page, tab(page, 'Inbox'));
  const atStart = await readCalls(page, server);
  await tab(page, 'Inbox').click();
  await expect(page.getByText(`Message ${size}`)).toBeVisible();
  const opening = await readCalls(page, server, atStart.length);
  expect(opening.length).toBeLessThan(30);

  await writeAs(server, 2001, YUSUF, 'From far down');
  await expect(page.getByText('From far down', {exact: true}).last()).toBeVisible();
  const told = await readCalls(page, server, atStart.length + opening.length);
  expect(told.length).toBeLessThan(10);
});
