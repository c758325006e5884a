import {expect, type Page, test} from './application';
import {button, passSplash, startAs, writeAs} from './steps';

const YUSUF = 1001;
const MARYAM = 1002;
const OMAR = 1003;
const AISHA = 1004;

/** Drops down over the pages, so it comes last in the document. */
const banner = (page: Page, text: string) => page.getByRole('button', {name: text}).last();
const tab = (page: Page, name: string) => page.getByRole('tab', {name}).last();

type Arrival = {
  what: string;
  push: object;
  text: string;
  /** Where the tap leads. */
  expectPage: (page: Page) => Promise<void>;
};

const isSelected = (name: string) => (page: Page) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

const arrivals: Arrival[] = [
  {
    what: 'a visit',
    push: {name: 'VISIT_PROFILE', aboutID: AISHA},
    text: 'Aisha visited your profile',
    expectPage: page => expect(page.getByText('More about me').last()).toBeVisible(),
  },
  {what: 'a request', push: {name: 'MATCH_REQUEST', aboutID: 1010}, text: 'asks to see your pictures', expectPage: isSelected('Reveals')},
  {
    what: 'a favorite',
    push: {name: 'FAVORITE', aboutID: 1012},
    text: 'added you to the favorites',
    expectPage: isSelected('Notifications'),
  },
  {
    what: 'an answer',
    push: {name: 'MATCH_ACCEPT', aboutID: 1010},
    text: 'accepted your picture request',
    expectPage: isSelected('Reveals'),
  },
  {
    what: 'a one-time code',
    push: {name: 'USER_OTP', code: '482913'},
    text: '482913 is your one-time code',
    expectPage: page => expect(page.getByText('482913', {exact: true})).toBeVisible(),
  },
  {
    what: 'an approved picture',
    push: {name: 'APPROVE_PICTURE'},
    text: 'Your picture was approved',
    expectPage: page => expect(button(page, 'Add photo').last()).toBeVisible(),
  },
  {
    what: 'a refused description',
    push: {name: 'REJECT_DESCRIPTION'},
    text: 'Your description was not approved',
    expectPage: page => expect(page.getByRole('textbox').last()).toBeVisible(),
  },
  {
    what: 'a new name',
    push: {name: 'CHANGE_USERNAME'},
    text: 'Your user name was changed',
    expectPage: page => expect(button(page, 'Settings').last()).toBeVisible(),
  },
];

test('what happens is told on a banner, whose tap opens its page', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  for (const {what, push, text, expectPage} of arrivals) {
    await test.step(what, async () => {
      await server.control('event', {userID: YUSUF, ...push});
      await banner(page, text).click();
      await expectPage(page);
    });
  }
});

test('a tap in the system’s tray opens the same pages', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  for (const {what, push, expectPage} of arrivals) {
    await test.step(what, async () => {
      await server.control('event', {userID: YUSUF, ...push, mode: 'tray'});
      await expectPage(page);
    });
  }
});

for (const {what, push, expectPage} of arrivals) {
  test(`an application that was closed starts on the page of ${what}, once`, async ({page, server}) => {
    await server.control('event', {userID: YUSUF, ...push, mode: 'coldStart'});
    await server.control('signInAs', {userID: YUSUF});
    await page.clock.install();
    await page.goto('/');
    await expect(async () => {
      await page.clock.runFor(1000);
      await expectPage(page);
    }).toPass();
    await page.reload();
    await passSplash(page, tab(page, 'Matches'));
  });
}

/** As if the member had gone to another window, or had come back. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate(
    state => {
      Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isHidden ? 'hidden' : 'visible',
  );

test('what happens in the background waits behind marks', async ({page, server}) => {
  await server.control('as', {userID: YUSUF, route: 'vt7NotificationsCall/vt7SetAllNotificationsAsSeenRoute'});
  await startAs(page, server, YUSUF);
  const bell = button(page, 'Notifications').last();
  await expect(bell).not.toContainText('!');

  await setHidden(page, true);
  for (const {push} of arrivals) await server.control('event', {userID: YUSUF, ...push});
  await expect(bell).toContainText('!');
  for (const {text} of arrivals) await expect(page.getByRole('button', {name: text})).toHaveCount(0);

  await setHidden(page, false);
  await bell.click();
  await expect(page.getByText('482913', {exact: true})).toBeVisible();
  for (const name of ['Visitors', 'Reveals']) {
    await expect(tab(page, name)).toContainText('!');
    await tab(page, name).click();
    await expect(tab(page, name)).not.toContainText('!');
  }
});

test('a tab that loads at the second try counts as seen', async ({page, server}) => {
  const route = 'vt7NotificationsCall/vt7GetNotificationsWithoutUserDataWithHasMoreRoute';
  await server.control('fail', {route});
  await startAs(page, server, YUSUF);
  await button(page, 'Notifications').last().click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(tab(page, 'Notifications')).toContainText('!');
  await server.control('fail', {route, times: 0});
  await button(page, 'Try again').last().click();
  await expect(tab(page, 'Notifications')).not.toContainText('!');
});

test('a name in other letters doesn’t turn an Arabic message round', async ({page, server}) => {
  await startAs(page, server, MARYAM);
  await writeAs(server, OMAR, MARYAM, 'وعليكم السلام');
  const text = page.getByText('Omar : وعليكم السلام');
  await expect(text).toHaveText(/^\u200F/);
  await text.click();
  await expect(page.getByText('وعليكم السلام', {exact: true}).last()).toBeVisible();
});

test('a message of the service opens its web page, if it is a safe one', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  const tell = (external_url: string) =>
    server.control('push', {
      userID: YUSUF,
      data: {pushNotificationType: 'FIREBASE_CONSOLE_MESSAGE', firebase_title: 'Eid mubarak', firebase_body: 'Sweets inside', external_url},
    });
  await tell('javascript:alert(1)');
  await banner(page, 'Eid mubarak').click();
  await expect(banner(page, 'Eid mubarak')).toHaveCount(0);
  await expect(page.locator('iframe')).toHaveCount(0);

  await tell(`${server.address}/sweets`);
  await banner(page, 'Eid mubarak').click();
  await expect(page.locator('iframe')).toHaveAttribute('src', `${server.address}/sweets`);
});
