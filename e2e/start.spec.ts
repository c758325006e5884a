import type {Locator} from '@playwright/test';
import {expect, type Page, type Server, test} from './application';
import {button, openApplication, passSplash, signIn, waitForText} from './steps';

const pledge = (page: Page) => button(page, 'I swear to Allah');
const homeTab = (page: Page) => page.getByRole('tab', {name: 'Matches'});
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});
const question = (page: Page) => page.getByText('Do you want to close the app?');

for (const [locale, slogan, pledgeText, language] of [
  ['en-GB', '#1 Marriage App for Muslims', 'I swear to Allah', 'English'],
  ['ar-SA', 'التطبيق الأول لزواج المسلمين', 'أقسم بالله', 'العربية'],
] as const) {
  test.describe(locale, () => {
    test.use({locale});

    test('the first start shows the splash, then the welcome page, in the language of the device', async ({page}) => {
      await page.clock.install();
      await page.goto('/');
      await expect(page.getByText(slogan)).toBeVisible();
      await passSplash(page, button(page, pledgeText));
      await expect(page.getByText(slogan)).toBeHidden();
      await expect(button(page, language)).toBeVisible();
    });
  });
}

/** A server that takes every call and answers none, until it does. */
const startWithSilentServer = async (page: Page, server: Server, target: Locator) => {
  const splash = page.getByText('#1 Marriage App');
  await server.control('silence', {route: '*'});
  await page.goto('/');
  await expect(splash).toBeVisible();
  await page.evaluate(() => Object.assign(window, {isFirstLoad: true}));
  for (let turn = 0; turn < 5; turn++) await page.clock.runFor(20_000);
  await expect(page.getByText('Your internet connection is lost')).toBeVisible();

  await server.control('silence', {route: '*', times: 0});
  for (let turn = 0; turn < 5; turn++) await page.clock.runFor(20_000);
  await passSplash(page, target);
  expect(await page.evaluate(() => 'isFirstLoad' in window)).toBe(true);
};

test('a visitor gets in once a silent server answers', async ({page, server}) => {
  await page.clock.install();
  await startWithSilentServer(page, server, pledge(page));
});

test('a member gets in once a silent server answers', async ({page, server}) => {
  await signIn(page, 'yusuf@example.com');
  await startWithSilentServer(page, server, homeTab(page));
});

test('a linked phone that meets only error pages is signed in once the outage ends', async ({page, server}) => {
  await server.control('signInAs', {userID: 1001});
  await server.answer({route: '*', httpStatus: 502, html: '<html>Bad Gateway</html>'});
  await page.clock.install();
  await page.goto('/');
  await waitForText(page, 'Your internet connection is lost');
  await server.answer({route: '*', times: 0});
  await passSplash(page, homeTab(page));
});

test("the browser's back button takes a visitor back page by page, then asks before it leaves", async ({page}) => {
  await openApplication(page);
  await pledge(page).click();
  await button(page, 'Yes').click();
  await expect(button(page, 'Login by email')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Yes')).toBeVisible();
  await page.goBack();
  await expect(question(page)).toBeVisible();
  await page.goBack();
  await expect(question(page)).toBeHidden();
  await expect(button(page, 'Yes')).toBeVisible();
});

test('back leads a member from a tab to the home tab, then asks before it leaves', async ({page}) => {
  await signIn(page, 'yusuf@example.com');
  await page.getByRole('tab', {name: 'Favorites'}).click();
  await expect(heading(page, 'Favorites')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Matches')).toBeVisible();
  await page.goBack();
  await expect(question(page)).toBeVisible();
});

test('a profile link opens for a member only, and back leads from it to the home tab', async ({page, server}) => {
  const [, {userID, uuid}] = await server.read('members');
  const link = `halvira://app/profile/${userID}/${uuid}`;
  const profile = heading(page, 'Profile');
  const goBackTwice = async () => {
    await page.goBack();
    await expect(profile).toBeHidden();
    await expect(heading(page, 'Matches')).toBeVisible();
    await page.goBack();
    await expect(question(page)).toBeVisible();
  };

  await page.clock.install();
  await page.goto(`/#link=${link}`);
  await passSplash(page, pledge(page));
  await expect(profile).toBeHidden();

  await server.control('signInAs', {userID: 1001});
  await page.goto('about:blank');
  await page.goto(`/#link=${link}`);
  await passSplash(page, profile);
  await goBackTwice();

  await page.goBack();
  await page.evaluate(address => window.postMessage({link: address}, '*'), link);
  await expect(profile).toBeVisible();
  await goBackTwice();
});

test('a server that falls silent during the start holds a member for seconds only', async ({page, server}) => {
  await server.control('member', {userID: 1001, verifiedBy: []});
  await signIn(page, 'yusuf@example.com');
  const routes = [
    'vt7UserCall/vt7GetPersonalFullDataRoute',
    'appInit/vt7GetI18nListsRoute',
    'vt7VerificationCall/vt7VerificationStatusRoute',
  ];
  for (const route of routes) await server.control('silence', {route});
  await page.reload();
  await expect(page.getByText('#1 Marriage App')).toBeVisible();
  for (let turn = 0; turn < 4; turn++) await page.clock.runFor(5000);
  await homeTab(page).click({trial: true, timeout: 1000});
});
