import {expect, type Page, test} from './application';
import {button, openApplication, openPage, passSplash, signIn, waitForText} from './steps';

const facebook = 'Login with Facebook';
const apple = 'Sign in with Apple';
const failed = 'There was an error. Please try again later';
const noAccount = 'There is no account linked to this login method!';

/** Answers in the window that stands in the provider's place: see src/platform/signIn/askDeveloper.web.ts. */
const answer = async (page: Page, ending: string, account?: string) => {
  if (account) await page.getByRole('textbox', {name: 'Account'}).fill(account);
  await button(page, ending).click();
};

test('a sign-in by Facebook or Apple that comes to nothing says why', async ({page, server}) => {
  const closePopUp = async (text: string) => {
    await waitForText(page, text);
    await page.keyboard.press('Escape');
    await expect(page.getByText(text)).toBeHidden();
  };
  await openApplication(page);
  await button(page, 'I swear to Allah').click();
  await button(page, 'Yes').click();

  for (const [way, ending, account, text] of [
    [facebook, 'Cancel', undefined, "The registration wasn't completed"],
    [facebook, 'Continue without e-mail', undefined, 'verify that you have an email address'],
    [facebook, 'Let the session expire', undefined, "The registration wasn't completed"],
    [facebook, 'Fail', undefined, "I didn't get the required permissions"],
    [facebook, 'Continue', 'facebook-0', noAccount],
    [apple, 'Credential revoked', undefined, 'An error occurred when entering via Apple'],
    [apple, 'Token refused', undefined, 'something wrong with your account'],
    [apple, 'Continue', 'apple-0', noAccount],
  ] as const) {
    await button(page, way).click();
    await answer(page, ending, account);
    await closePopUp(text);
  }
  await button(page, apple).click();
  await answer(page, 'Cancel');
  await expect(page.getByRole('dialog')).toBeHidden();

  for (const [way, route] of [
    [facebook, 'vt7LoginByFacebookRoute'],
    [apple, 'vt7CheckAppleUserStatusRoute'],
    [apple, 'vt7LoginByAppleRoute'],
  ] as const) {
    await server.control('silence', {route: `vt7AuthCall/${route}`});
    await button(page, way).click();
    await answer(page, 'Continue');
    await closePopUp(failed);
  }
});

for (const [way, account] of [
  [facebook, 'facebook-1001'],
  [apple, 'apple-1001'],
] as const) {
  test(`${way}`, async ({page}) => {
    await openApplication(page);
    await button(page, 'I swear to Allah').click();
    await button(page, 'Yes').click();
    await button(page, way).click();
    await answer(page, 'Continue', account);
    await passSplash(page, page.getByRole('tab').first());
  });
}

for (const provider of ['Facebook', 'Apple']) {
  test(`a member verifies the account by ${provider}`, async ({page, server}) => {
    const account = provider.toLowerCase();
    const start = async (accountID: string) => {
      await button(page, `Continue with ${provider}`).click();
      await answer(page, 'Continue', accountID);
    };
    await server.control('member', {userID: 1001, verifiedBy: []});
    await signIn(page, 'yusuf@example.com');
    await openPage(page, 'verification', {emailOnly: false});

    await start(`${account}-1002`);
    await expect(page.getByText('another account has been activated')).toBeVisible();
    await page.keyboard.press('Escape');
    const route = `vt7VerificationCall/vt7VerifyBy${provider}Route`;
    await server.control('silence', {route});
    await start(`${account}-1001`);
    await waitForText(page, 'Server problem, please try again later');
    await page.keyboard.press('Escape');
    await server.control('silence', {route, times: 0});
    await start(`${account}-1001`);
    await expect(page.getByRole('tab').first()).toBeVisible();

    await openPage(page, 'verification', {emailOnly: false});
    await expect(page.getByText('The account is already activated')).toBeVisible();
  });
}
