import {expect, type Page, type Server, test} from './application';
import {button, openSignInByEmail, passSplash, submitSignIn, waitForText} from './steps';

const next = (page: Page) => button(page, 'Continue').last().click();
const serverProblem = 'Server problem, please try again later';

const submitEmail = async (page: Page, email: string) => {
  await page.getByRole('textbox', {name: 'E-mail'}).last().fill(email);
  await next(page);
};
const codeField = (page: Page) => page.getByRole('textbox', {name: 'Verification code'});
const submitCode = async (page: Page, code: string) => {
  await codeField(page).fill(code);
  await next(page);
};
const submitMailedCode = async (page: Page, server: Server) => {
  await expect(codeField(page)).toBeVisible();
  const mail = (await server.read('mail')) as {code: string}[];
  await submitCode(page, mail.at(-1)?.code ?? '');
};
const submitPassword = async (page: Page, password: string, confirmation = password) => {
  await page.getByRole('textbox', {name: 'Choose a safe password'}).fill(password);
  await page.getByRole('textbox', {name: 'Confirm password'}).fill(confirmation);
  await next(page);
};

test('a forgotten password is replaced, and the new one signs in', async ({page, server}) => {
  /** Each step first meets a server that doesn't answer. */
  const submitInSilence = async (route: string, submit: () => Promise<void>) => {
    await server.control('silence', {route: `vt7PasswordCall/${route}`});
    await submit();
    await waitForText(page, serverProblem);
    await server.control('silence', {route: `vt7PasswordCall/${route}`, times: 0});
  };
  await openSignInByEmail(page);
  await button(page, 'Forgot password?').click();

  await submitEmail(page, 'nobody@example.com');
  await expect(page.getByText('This email address does not exist')).toBeVisible();
  await submitInSilence('vt7RequestPasswordRouteWithRecaptcha', () => submitEmail(page, 'yusuf@example.com'));
  await submitEmail(page, 'yusuf@example.com');

  await submitCode(page, 'wrong!');
  await expect(page.getByRole('alert')).toHaveText('Wrong code');
  await submitInSilence('vt7CheckPasswordCodeRoute', () => submitMailedCode(page, server));
  await submitMailedCode(page, server);

  await submitPassword(page, 'salaam456', 'salaam465');
  await expect(page.getByRole('alert')).toHaveText('Passwords do not match');
  await submitInSilence('vt7UpdatePasswordNewPublicRoute', () => submitPassword(page, 'salaam456'));
  await submitPassword(page, 'salaam456');
  await expect(page.getByText('Password changed')).toBeVisible();
  await button(page, 'OK').click();

  await button(page, 'Yes').click();
  await button(page, 'Login by email').click();
  await submitSignIn(page, 'yusuf@example.com', 'salaam456');
  await passSplash(page, page.getByRole('tab').first());
});

test('a banned member learns of the ban when the code is checked', async ({page, server}) => {
  await openSignInByEmail(page);
  await button(page, 'Forgot password?').click();
  await submitEmail(page, 'faisal@example.com');
  await submitMailedCode(page, server);
  await expect(page.getByText(/^Your account is blocked for .*3 days/)).toBeVisible();
});
