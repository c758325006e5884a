import {expect, test} from './application';
import {button, openApplication, openSignInByEmail, passSplash, signIn, submitSignIn} from './steps';

test('a member signs in and is still signed in after a reload', async ({page}) => {
  await signIn(page, 'yusuf@example.com');
  await page.reload();
  await passSplash(page, page.getByRole('tab').first());
});

test('a full phone keeps nobody from signing in', async ({page}) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('No space left');
    };
  });
  await signIn(page, 'yusuf@example.com');
});

test('a refused sign-in says why and can be tried again', async ({page, server}) => {
  const route = 'vt7AuthCall/vt7LoginByEmailRoute';
  const wrong = page.getByText('There is an error with your username or password');
  const failed = page.getByText('Server problem, please try again later');
  await openSignInByEmail(page);

  await submitSignIn(page, 'yusuf', 'salaam123');
  await expect(wrong).toBeVisible();
  await expect(button(page, 'Continue')).toBeEnabled();
  await page.getByRole('textbox', {name: 'E-mail'}).fill('yusuf@example.com');
  await expect(wrong).toBeHidden();
  await submitSignIn(page, 'yusuf@example.com', 'salaam124');
  await expect(wrong).toBeVisible();

  for (const fault of ['fail', 'silence']) {
    await server.control(fault, {route});
    await submitSignIn(page, 'yusuf@example.com');
    await expect(async () => {
      await page.clock.runFor(10_000);
      await expect(failed).toBeVisible({timeout: 100});
    }).toPass();
    await server.control(fault, {route, times: 0});
  }

  await submitSignIn(page, 'yusuf@example.com');
  await passSplash(page, page.getByRole('tab').first());
});

for (const [kind, email, text] of [
  ['banned', 'tariq@example.com', 'Your account is banned for violating our terms'],
  ['banned for three days', 'faisal@example.com', /Your account is blocked for .?3 days/],
  ['under investigation', 'zayd@example.com', /Your account has been reported multiple times/],
] as const) {
  test(`a member who is ${kind} can only write to the service`, async ({page}) => {
    await openSignInByEmail(page);
    await submitSignIn(page, email);
    await expect(page.getByText(text)).toBeVisible();
    await button(page, 'Contact us').click();
    await expect(page.getByText(text)).toBeHidden();
    await button(page, 'Back').click();
    await expect(page.getByText(text)).toBeVisible();
  });
}

test('a banned device gets no further than the ban', async ({page, server}) => {
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckDeviceBannedRoute', errorNumber: 1000});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, button(page, 'Contact us'));
  await expect(page.getByText('Your account is banned for violating our terms')).toBeVisible();
});

test('a device that is linked to an account signs in by itself', async ({page, server}) => {
  await server.control('signInAs', {userID: 1001});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
});

test('whoever signed out comes back without a form, and gets no second account', async ({page, server}) => {
  await server.control('signInAs', {userID: 1001});
  const [{uuid}] = await server.read('members');
  const data = {result: {uuid, isSignedOut: 1}};
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute', data});
  await openApplication(page);
  await button(page, 'I swear to Allah').click();
  await button(page, 'No').click();
  await expect(page.getByText('You already have an account linked to this device')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Yes').click();
  await passSplash(page, page.getByRole('tab').first());
});
