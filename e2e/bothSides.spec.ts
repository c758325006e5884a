import {expect, type Page, type Server, test} from './application';
import {button, openPage, startAs, uuidOf} from './steps';

const YUSUF = 1001;
const AISHA = 1004;
const HANA = 1012;
const UM_KHALED = '4a1a11ca-0000-4000-8000-000000000001';

test.describe.configure({timeout: 240_000});

type Chat = {page: string; params: (peerID: number) => object; sendRoute: string};

const ofTwo: Chat = {
  page: 'conversation',
  params: peerID => ({userID: peerID, userUUID: uuidOf(peerID), conversationID: -1}),
  sendRoute: 'vt7NewMessageCall/vt7SendMessageRoute',
};
const ofThree: Chat = {
  page: 'halviras102',
  params: peerID => ({halviraUUID: UM_KHALED, peerUUID: uuidOf(peerID), peerID}),
  sendRoute: 'halviras/sendOneOTwoMsg',
};

const field = (page: Page) => page.getByRole('textbox', {name: 'Write your message'});

const write = async (page: Page, ...texts: string[]) => {
  for (const text of texts) {
    await field(page).fill(text);
    await button(page, 'Send').click();
  }
};

/** What was written during the test, as it stands on the screen. */
const read = (page: Page) => page.getByText(/^[A-Z]\d$/).allTextContents();

/** The next requests of that kind fare like this, one after the other. */
const breakSending = (page: Page, {sendRoute}: Chat, fates: ('slow' | 'lost' | 'unheard')[]) =>
  page.route(`**/vt7/${sendRoute}`, async call => {
    const fate = fates.shift();
    if (fate === 'slow') await new Promise(resolve => setTimeout(resolve, 1500));
    if (fate === 'unheard') await call.fetch();
    await (fate === 'lost' || fate === 'unheard' ? call.abort() : call.continue());
  });

/** Returns how to lose the next push messages for good: the browser would only keep them back while it is offline. */
const holdPushes = async (page: Page) => {
  let toLose = 0;
  await page.routeWebSocket(/\/push$/, socket => {
    socket.connectToServer().onMessage(message => {
      if (toLose > 0) toLose--;
      else socket.send(message);
    });
  });
  return (count: number) => {
    toLose = count;
  };
};

const hasArrived = async (server: Server, message: string) => JSON.stringify(await server.read('log')).includes(`"message":"${message}"`);

const open = async (page: Page, server: Server, userID: number, peerID: number, chat: Chat) => {
  await startAs(page, server, userID);
  await openPage(page, chat.page, chat.params(peerID));
  await expect(field(page)).toBeVisible();
};

for (const [name, chat, peerID] of [
  ['two', ofTwo, AISHA],
  ['three', ofThree, HANA],
] as const) {
  test(`in a chat of ${name}, both see the same in the same order, whatever happens to their connections`, async ({
    browser,
    page,
    server,
  }) => {
    const her = await (await browser.newContext()).newPage();
    const losePushes = await holdPushes(her);
    await open(page, server, YUSUF, peerID, chat);
    await open(her, server, peerID, YUSUF, chat);
    const matchmaker = (message: string) =>
      chat === ofThree ? server.control('matchmaker', {userID: YUSUF, act: 'write', peerID, message}) : undefined;

    // The first of his is slow, the answer to the second is lost; she writes at the same time, and her first try breaks.
    await breakSending(page, chat, ['slow', 'unheard']);
    await breakSending(her, chat, ['lost']);
    await Promise.all([write(page, 'Y1', 'Y2', 'Y3'), write(her, 'A1', 'A2'), matchmaker('M1')]);
    await expect.poll(async () => (await read(her)).length, {timeout: 30_000}).toBe(chat === ofThree ? 6 : 5);

    // She is offline, he goes on.
    await her.context().setOffline(true);
    losePushes(chat === ofThree ? 3 : 2);
    await write(page, 'Y4', 'Y5');
    await matchmaker('M2');
    await expect.poll(() => hasArrived(server, 'Y5')).toBe(true);
    await her.context().setOffline(false);
    await expect(her.getByText('Y5', {exact: true})).toBeVisible();
    await write(her, 'A3');
    await write(page, 'Y6');

    await expect(page.getByText('A3', {exact: true})).toBeVisible();
    await expect(her.getByText('Y6', {exact: true})).toBeVisible();
    const texts = await read(page);
    expect(await read(her)).toEqual(texts);
    expect(texts.filter(text => text.startsWith('Y')).reverse()).toEqual(['Y1', 'Y2', 'Y3', 'Y4', 'Y5', 'Y6']);
    expect(texts.filter(text => text.startsWith('A')).reverse()).toEqual(['A1', 'A2', 'A3']);
    expect(texts).toHaveLength(chat === ofThree ? 11 : 9);
  });
}
