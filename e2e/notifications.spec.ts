import {expect, type Page, type Server, test} from './application';
import {button, passSplash} from './steps';

const YUSUF = 1001;
const AISHA = 1004;

const start = async (page: Page, server: Server, userID = YUSUF) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
};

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
    what: 'an answer',
    push: {name: 'MATCH_ACCEPT', aboutID: 1010},
    text: 'accepted your picture request',
    expectPage: isSelected('Reveals'),
  },
  {
    what: 'a favorite',
    push: {name: 'FAVORITE', aboutID: 1012},
    text: 'added you to the favorites',
    expectPage: isSelected('Notifications'),
  },
  {
    what: 'a one-time code',
    push: {name: 'USER_OTP', code: '482913'},
    text: '482913 is your one-time code',
    expectPage: page => expect(page.getByText('482913', {exact: true})).toBeVisible(),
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
  await start(page, server);
  for (const {what, push, text, expectPage} of arrivals) {
    await test.step(what, async () => {
      await server.control('event', {userID: YUSUF, ...push});
      await banner(page, text).click();
      await expectPage(page);
    });
  }
});

test('a tap in the system’s tray opens the same pages, without a banner', async ({page, server}) => {
  await start(page, server);
  for (const {what, push, expectPage} of arrivals) {
    await test.step(what, async () => {
      await server.control('event', {userID: YUSUF, ...push, mode: 'tray'});
      await expectPage(page);
    });
  }
});
