import {expect, type Page, test} from './application';
import {button, openSignInByEmail, passSplash, signIn, submitSignIn, waitForText} from './steps';

const failed = 'There was an error. Please try again later';
const firstPage = (page: Page) => button(page, 'I swear to Allah');

const openSettings = async (page: Page) => {
  await signIn(page, 'yusuf@example.com');
  await button(page, 'My Profile').click();
  await button(page, 'Settings').click();
};

const signOut = async (page: Page) => {
  await button(page, 'Sign out').click();
  await button(page, 'Yes').click();
  await passSplash(page, firstPage(page));
};

test('a member signs out in the settings and comes back by phone code', async ({page, server}) => {
  await openSettings(page);
  const notLinked = {result: {uuid: 'NOT_LINKED', isSignedOut: 0}};
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute', data: notLinked});
  await signOut(page);

  await firstPage(page).click();
  await button(page, 'Yes').click();
  await button(page, 'Login by SMS').click();
  await page.getByRole('textbox', {name: 'Enter your phone number and click on send'}).fill('+1 555 000 1001');
  await button(page, 'Send').click();
  await page.clock.runFor(1000);
  await page.getByRole('textbox', {name: 'Enter the code'}).fill('123456');
  await button(page, 'Send').click();
  await passSplash(page, page.getByRole('tab').first());
});

test('whoever signs out while the server is silent stays signed out', async ({page, server}) => {
  await openSettings(page);
  await server.control('silence', {route: 'vt7PersonalCall/vt7UpdateUserLogoutRoute'});
  await signOut(page);
  await page.reload();
  await passSplash(page, firstPage(page));
});

test('an alert stays as the server knows it', async ({page, server}) => {
  const route = 'vt7PersonalCall/vt7UpdateSettingsRoute';
  const visitors = page.getByRole('switch', {name: 'Profile visitors'});
  await openSettings(page);
  await expect(visitors).toBeChecked();
  await server.answer({route, errorNumber: 1003, times: 1});
  await visitors.click();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await expect(visitors).toBeChecked();

  await visitors.click();
  await expect(visitors).not.toBeChecked();
  await page.getByRole('switch', {name: 'Dark mode'}).click();
  await page.reload();
  await passSplash(page, button(page, 'My Profile'));
  await button(page, 'My Profile').click();
  await button(page, 'Settings').click();
  await expect(visitors).not.toBeChecked();
  await expect(page.getByRole('switch', {name: 'Dark mode'})).toBeChecked();
  const behind = await page
    .locator('#root :has([role=switch])')
    .evaluateAll(all => all.map(each => getComputedStyle(each).backgroundColor));
  expect(behind.filter(color => /^rgb\(2\d\d, 2\d\d, 2\d\d\)/.test(color))).toEqual([]);
});

test('a member hides the account, deletes the chats and finds the way to leave for good', async ({page, server}) => {
  const route = 'vt7NewPersonalCall/vt7HideProfile';
  await openSettings(page);
  await button(page, 'Delete account').click();
  await expect(page.getByText('Why are you deleting your account?')).toBeVisible();
  await button(page, 'Back').click();

  for (let time = 0; time < 2; time++) {
    await button(page, 'Delete all chats and messages').click();
    await button(page, 'Yes').click();
  }
  await waitForText(page, 'All conversations are already deleted');
  await button(page, 'OK').click();

  await server.answer({route, errorNumber: 1003, times: 1});
  for (const text of [failed, undefined]) {
    await button(page, 'Hide your account').click();
    await button(page, 'Yes').click();
    if (!text) continue;
    await waitForText(page, text);
    await button(page, 'OK').click();
  }
  await passSplash(page, firstPage(page));
  const members = (await server.read('members')) as {userID: number; status: string}[];
  expect(members.find(({userID}) => userID === 1001)?.status).toBe('hidden');
});

test('a banned member asks for help, after a refusal and a silent server', async ({page, server}) => {
  const route = 'vt7ContactCall/vt7SendContactEmailRouteWithRecaptcha';
  const ban = page.getByText('Your account is banned for violating our terms');
  const send = async () => {
    await page.getByRole('textbox', {name: 'E-mail'}).last().fill('tariq@example.com');
    await button(page, 'Send').click();
  };
  await openSignInByEmail(page);
  await submitSignIn(page, 'tariq@example.com');
  await button(page, 'Contact us').click();

  await server.answer({route, errorNumber: 1005, times: 1});
  await send();
  await expect(page.getByText('You entered an incorrect email address')).toBeVisible();
  await server.control('silence', {route});
  await send();
  await waitForText(page, 'An error has occurred');
  await server.control('silence', {route, times: 0});
  await send();
  await expect(page.getByText(/^I sent you an email!/)).toBeVisible();
  expect(await server.read('mail')).toHaveLength(1);

  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await expect(ban).toBeVisible();
});

test('four quick taps on one answer do nothing more than the first', async ({page, server}) => {
  await openSettings(page);
  await button(page, 'Delete all chats and messages').click();
  const {x, y, width, height} = (await button(page, 'Yes').boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await page.waitForTimeout(1000);
  for (let tap = 0; tap < 4; tap++) await page.mouse.click(x + width / 2, y + height / 2, {delay: 10});
  await page.waitForTimeout(1000);
  const log = (await server.read('log')) as {route: string}[];
  expect(log.filter(({route}) => /Hide|Logout/.test(route)).map(({route}) => route)).toEqual([
    'vt7ConversationCall/vt7HideAllConversationsRoute',
  ]);
});
