import {expect, type Page, test} from './application';
import {button, openApplication, openPage, openSignInByEmail, passSplash, signIn, waitForText} from './steps';

// The browser's phone sign-in gives every number the code 123456: see src/platform/signIn/phoneSignIn.web.ts.
const numberField = (page: Page) => page.getByRole('textbox', {name: 'Enter your phone number and click on send'});
const codeField = (page: Page) => page.getByRole('textbox', {name: 'Enter the code'});
const failed = 'There was an error. Please try again later';

const openPhonePage = async (page: Page) => {
  await openApplication(page);
  await button(page, 'I swear to Allah').click();
  await button(page, 'Yes').click();
  await button(page, 'Login by SMS').click();
};

const pickCountry = async (page: Page, search: string, name: string) => {
  await page.getByRole('button', {name: /^Choose from the list/}).click();
  await page.getByRole('textbox', {name: 'Search'}).fill(search);
  await page.getByRole('button', {name}).click();
};

const sendNumber = async (page: Page, number: string) => {
  await numberField(page).fill(number);
  await button(page, 'Send').click();
};

test('a member signs in by phone, with the number and the code in Arabic digits', async ({page}) => {
  await openPhonePage(page);
  await pickCountry(page, 'united st', 'United States');
  await sendNumber(page, '٥٥٥ ٠٠٠ ١٠٠١');
  await page.clock.runFor(1000);

  await codeField(page).fill('654321');
  await button(page, 'Send').click();
  await expect(page.getByText('Wrong code')).toBeVisible();
  await page.getByRole('textbox').fill('١٢٣٤٥٦');
  await button(page, 'Send').click();
  await passSplash(page, page.getByRole('tab').first());
});

test('a phone sign-in that is refused or gets no answer says so', async ({page, server}) => {
  await openPhonePage(page);
  await pickCountry(page, '+1', 'Canada');
  await sendNumber(page, '5550009999');
  await expect(page.getByText('There is no account linked to this login method!')).toBeVisible();
  await page.keyboard.press('Escape');

  for (const fault of ['fail', 'silence']) {
    await sendNumber(page, '+1 555 000 1001');
    await page.clock.runFor(1000);
    await server.control(fault, {route: 'vt7AuthCall/vt7LoginBySMSRoute'});
    await codeField(page).fill('123456');
    await button(page, 'Send').click();
    await waitForText(page, failed);
    await page.keyboard.press('Escape');
    await expect(page.getByText(failed)).toBeHidden();
  }
  // The code is spent: the member asks for another.
  await expect(numberField(page)).toBeVisible();
});

test('a member verifies the account by e-mail', async ({page, server}) => {
  const address = page.getByRole('textbox', {name: 'E-mail'});
  const submit = async (email: string) => {
    await address.fill(email);
    await page.getByRole('textbox', {name: 'Password', exact: true}).fill('salaam321');
    await page.getByRole('textbox', {name: 'Retype password'}).fill('salaam321');
    await button(page, 'Next').click();
  };
  await server.control('member', {userID: 1001, verifiedBy: []});
  await signIn(page, 'yusuf@example.com');
  await openPage(page, 'verification', {emailOnly: false});
  await page.clock.runFor(1000);
  await button(page, 'Continue with email').click();

  await submit('maryam@example.com');
  await expect(page.getByText('Email already exists')).toBeVisible();
  await server.control('silence', {route: 'vt7VerificationCall/vt7SendEmailWithVerificationCodeRoute', times: 1});
  await submit('yusuf.new@example.com');
  await waitForText(page, 'Server problem, please try again later');
  await submit('yusuf.new@example.com');

  const code = page.getByRole('textbox', {name: 'Code'});
  await code.fill('ABC');
  await button(page, 'Send').click();
  await expect(page.getByText('Wrong code')).toBeVisible();
  const mail = (await server.read('mail')) as {to: string; code: string}[];
  await code.fill(mail.find(({to}) => to === 'yusuf.new@example.com')?.code ?? '');
  await button(page, 'Send').click();
  await expect(page.getByRole('tab').first()).toBeVisible();

  await openPage(page, 'verification', {emailOnly: false});
  await expect(page.getByText('The account is already activated')).toBeVisible();
});

test('the phone reads the code by itself', async ({page}) => {
  await openPhonePage(page);
  await sendNumber(page, '+15550001030');
  await passSplash(page, page.getByRole('tab').first());
});

test('a public form is sent once a person has been proven', async ({page, server}) => {
  const switchedOn = [{platform: 'android', name: 'recaptchaType', url: 'ON'}];
  await server.answer({route: 'vt7AppCall/vt7GetDynamicLinksRoute', data: {result: switchedOn}});
  await openSignInByEmail(page);
  await button(page, 'Forgot password?').click();
  await page.getByRole('textbox', {name: 'E-mail'}).fill('yusuf@example.com');

  for (const ending of ['Let it expire', 'Let it fail', 'Cancel']) {
    await button(page, 'Continue').click();
    await page.getByRole('dialog').getByRole('button', {name: ending}).click();
    await expect(page.getByText('Oops! the verification was unsuccessful.')).toBeVisible();
    await button(page, 'OK').click();
  }
  expect(await server.read('mail')).toEqual([]);

  await button(page, 'Continue').click();
  await button(page, 'I am a person').click();
  await expect(page.getByText(/^A verification code has been sent to your email/)).toBeVisible();
  expect(await server.read('mail')).toHaveLength(1);
});
