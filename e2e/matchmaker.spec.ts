import {expect, type Page, type Server, test} from './application';
import {button, openPage, passSplash, waitForText} from './steps';

const YUSUF = 1001;
const MARYAM = 1002;
const HANA = 1012;
const AISHA = 1004;
const UM_KHALED = '4a1a11ca-0000-4000-8000-000000000001';

test.use({
  permissions: ['microphone'],
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

type Call = {route: string; body: object};

const getCalls = async (server: Server, route: string): Promise<Call[]> =>
  (await server.read('log')).filter((call: Call) => call.route === route);

test.describe.configure({timeout: 120_000});

const start = async (page: Page, server: Server, userID: number) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
  // From then on push messages find the device.
  await expect.poll(async () => (await getCalls(server, 'appInit/vt7UpdatePersonalDataOnAppInitRoute')).length).toBeGreaterThan(0);
};

const act = (server: Server, userID: number, name: string, more: object = {}) => server.control('matchmaker', {userID, act: name, ...more});

const field = (page: Page) => page.getByRole('textbox', {name: 'Write your message'});

const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await button(page, 'Send').click();
  await expect(page.getByText(text, {exact: true})).toBeVisible();
};

const hire = async (page: Page) => {
  await page.getByRole('tab', {name: 'Halviras'}).click();
  await button(page, 'Hire me!').click();
};

test('a member hires the service, answers it, and goes on with the matchmaker who takes over', async ({page, server}) => {
  await start(page, server, YUSUF);
  await hire(page);
  await button(page, "I'm interested!").click();
  await expect(page.getByText('Conditions accepted!')).toBeVisible();
  await button(page, 'Regular').click();
  await expect(page.getByText('matchmakers@example.com')).toBeVisible();
  await expect(field(page)).toBeHidden();

  await act(server, YUSUF, 'assign');
  await expect(page.getByText('Salam, I am Um Khaled.')).toBeVisible();
  await write(page, 'Salam! I teach physics.');
  await act(server, YUSUF, 'write', {message: 'And what do you do on Fridays?'});
  await expect(page.getByText('And what do you do on Fridays?')).toBeVisible();
  expect((await getCalls(server, 'halviras/sendOneOOneCMsg')).map(({body}) => body)).toMatchObject([{halviraUUID: UM_KHALED}]);

  // She leaves; the member deletes the conversation and hires again: nothing old is left.
  await act(server, YUSUF, 'leave');
  await button(page, 'Delete conversation').click();
  await expect(button(page, 'Hire me!')).toBeVisible();
  await button(page, 'Hire me!').click();
  await expect(button(page, "I'm interested!")).toBeVisible();
  await expect(page.getByText('Salam! I teach physics.')).toBeHidden();
});

test('a matchmaker who takes over while her page is beneath another has a field on the return', async ({page, server}) => {
  await start(page, server, YUSUF);
  await hire(page);
  await expect(button(page, "I'm interested!")).toBeVisible();
  await openPage(page, 'halviras101M', {halviraUUID: UM_KHALED});
  await expect(page.getByText('Salam Yusuf')).toBeVisible();
  await act(server, YUSUF, 'assign');
  await expect(page.getByText(/Um Khaled : Salam/)).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(page.getByText('Salam, I am Um Khaled.', {exact: false}).last()).toBeVisible();
  await expect(field(page)).toBeVisible();
});

test('proposals are answered; who may not write to the matchmaker has no field', async ({page, server}) => {
  await start(page, server, YUSUF);
  await openPage(page, 'halviras101M', {halviraUUID: UM_KHALED});
  await button(page, "I'm interested!").click();
  await expect(page.getByText('Matching proposal accepted')).toBeVisible();

  await act(server, YUSUF, 'propose', {peerID: HANA});
  await expect(page.getByText('I have found Hana for you.')).toBeVisible();
  await button(page, 'No thanks').click();
  await button(page, 'Skip').click();
  await expect(page.getByText('Matching proposal rejected')).toBeVisible();

  await act(server, YUSUF, 'forbid');
  await expect(field(page)).toBeHidden();
  await act(server, YUSUF, 'allow');
  await expect(field(page)).toBeVisible();
});

test('three talk: typing, a picture, a voice note; then the match leaves', async ({page, server}) => {
  await start(page, server, YUSUF);
  await act(server, YUSUF, 'introduce', {peerID: AISHA});
  await page.getByText('Um Khaled : I would like you to meet Aisha').click();
  await expect(page.getByText('is waiting! The conversation will begin')).toBeVisible();
  await write(page, 'Salam, all of you');

  await field(page).fill('And');
  await expect.poll(async () => JSON.stringify(await server.read('realtime'))).toContain('"isTyping":true');
  await field(page).fill('');

  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Photo gallery').click();
  await (await chooser).setFiles('dev-server/portraits/1004-1.webp');
  await button(page, 'Choose').click();
  await expect(button(page, 'Picture')).toBeVisible();

  // So soon after "Send" it would count as a second tap there.
  await page.clock.runFor(500);
  await button(page, 'A voice message').click();
  await button(page, 'Release to send, swipe left to delete').hover();
  // The button rests while it comes.
  await page.waitForTimeout(1500);
  await page.mouse.down();
  await expect(page.getByText('0:02', {exact: true})).toBeVisible();
  await page.mouse.up();
  await expect(button(page, 'Play the voice message')).toBeVisible({timeout: 20_000});
  await expect
    .poll(async () => (await getCalls(server, 'halviras/sendOneOTwoMediaMsg')).map(({body}) => body))
    .toMatchObject([{type: 'picture'}, {type: 'voice'}]);

  await act(server, YUSUF, 'leave', {peerID: AISHA});
  await expect(page.getByText('left the conversation')).toBeVisible();
  await button(page, 'Delete conversation').click();
  await expect(page.getByText('left the conversation')).toBeHidden();
});

const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {value: value ? 'hidden' : 'visible', configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);

test('a message comes in sight, in the background, by a tap and at a start', async ({page, server}) => {
  await start(page, server, YUSUF);
  const send = (message: string, mode?: string) => act(server, YUSUF, 'write', {kind: '101M', message, mode});
  const back = () => button(page, 'Back').click();

  await send('In sight');
  await page.getByText('Um Khaled : In sight').click();
  await expect(page.getByText('In sight', {exact: true})).toBeVisible();

  await setHidden(page, true);
  await send('Behind another page', 'background');
  await setHidden(page, false);
  await expect(page.getByText('Behind another page', {exact: true})).toBeVisible();
  await back();

  await setHidden(page, true);
  await send('Nobody hears of this one', 'lost');
  await send('Tapped', 'tray');
  await setHidden(page, false);
  await expect(page.getByText('Tapped', {exact: true})).toBeVisible();
  await expect(page.getByText('Nobody hears of this one')).toBeVisible();

  await send('While it was closed', 'coldStart');
  await page.reload();
  await expect(page.getByText('While it was closed', {exact: true})).toBeVisible({timeout: 60_000});
});

test('a silent server: the member learns that nothing happened, and the next try works', async ({page, server}) => {
  await start(page, server, YUSUF);
  await server.control('silence', {route: 'halviras/hireAHalvira'});
  await hire(page);
  await waitForText(page, 'There was an error. Please try again later');
  await button(page, 'OK').click();
  await server.control('silence', {route: 'halviras/hireAHalvira', times: 0});

  await server.control('fail', {route: 'halviras/getOneOOneCMessages'});
  await button(page, 'Hire me!').click();
  await waitForText(page, 'There was an error. Please try again later');
  await button(page, 'OK').click();
  await server.control('fail', {route: 'halviras/getOneOOneCMessages', times: 0});
  await button(page, 'Back').click();
  await button(page, 'Hire me!').click();
  await expect(button(page, "I'm interested!")).toBeVisible();

  await server.control('fail', {route: 'halviras/respondToOneOOneCAutomatedMessage'});
  await button(page, "I'm interested!").click();
  await waitForText(page, 'There was an error. Please try again later');
  await button(page, 'OK').click();
  await expect(page.getByText('Conditions accepted!')).toBeHidden();
  await expect(button(page, "I'm interested!")).toBeEnabled();
});

test('the same in Arabic', async ({page, server}) => {
  await start(page, server, MARYAM);
  await page.getByRole('tab', {name: 'الخاطبات'}).click();
  await button(page, 'استعيني بي!').click();
  await button(page, 'أنا مهتمة!').click();
  await button(page, 'مسيار').click();
  await act(server, MARYAM, 'assign');
  await expect(page.getByText('السلام عليكم، أنا أم خالد.')).toBeVisible();
  await page.getByRole('textbox').fill('وعليكم السلام');
  await button(page, 'إرسال').click();
  await expect(page.getByText('وعليكم السلام', {exact: true})).toBeVisible();
});
