import {expect, test} from './application';
import {button, openPage, passSplash, signIn, waitForText} from './steps';

const failed = 'There was an error. Please try again later';
const route = 'vt7PersonalCall/vt7SubmitDeleteRequestRoute';

test('a member deletes the account, after a refusal and a silent server', async ({page, server}) => {
  const confirm = async () => {
    await button(page, 'Delete account').click();
    await button(page, 'Yes').click();
  };
  await signIn(page, 'yusuf@example.com');
  await openPage(page, 'deactivate');

  await button(page, 'Delete account').click();
  await expect(page.getByText('An answer is required')).toBeVisible();
  await button(page, 'Other reasons').click();
  await expect(page.getByText('An answer is required')).toBeHidden();
  await button(page, 'Delete account').click();
  await expect(page.getByText('An answer is required')).toBeVisible();
  await page.getByRole('button', {name: /^Enjoying .* 3$/}).click();
  await page.getByRole('textbox', {name: 'Your comments'}).fill('a'.repeat(251));
  await expect(page.getByRole('textbox', {name: 'Your comments'})).toHaveValue('a'.repeat(250));

  await server.answer({route, errorNumber: 1061, times: 1});
  await confirm();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await server.control('silence', {route});
  await confirm();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await server.control('silence', {route, times: 0});

  await confirm();
  await passSplash(page, button(page, 'I swear to Allah'));
  const members = (await server.read('members')) as {userID: number; status: string}[];
  expect(members.find(({userID}) => userID === 1001)?.status).toBe('deactivated');
});
