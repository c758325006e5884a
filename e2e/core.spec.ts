import {expect, type Page, type Server, test} from './application';
import type {Core} from './corePage';

declare const core: Core;

test.use({appFolder: 'dist/test-core'});

/** How each exchange of the route ended, as the server tells. */
const exchanges = async (server: Server, route: string) => {
  const log = (await server.read('log')) as {route: string; status: string}[];
  return log.filter(entry => entry.route === route).map(({status}) => status);
};

const ONCE = 'ping/checkTime';
const REPEATED = 'vt7NewPersonalCall/vt7GetIfRated';
const tooMany = {status: 'ERROR', errorNumber: 429, errorCode: 'TRY_AGAIN_LATER'};
const busy = {html: '<p>Busy</p>', httpStatus: 502};

for (const [answer, fault, repeated, attempts, once, popups] of [
  ['two HTML pages, then a reply', {...busy, times: 2}, {status: 'OK', data: {isRated: false}}, ['answer', 'answer', 'OK'], {}, 0],
  ['nothing but HTML pages', busy, {}, ['answer', 'answer', 'answer'], {operationStatus: 'ERROR'}, 0],
  [
    'a refusal',
    {errorNumber: 1035, errorCode: 'OTHER', httpStatus: 500},
    {status: 'ERROR', errorCode: 'NO_CONVERSATION_EXISTS'},
    ['answer'],
    {status: 'ERROR', errorCode: 'NO_CONVERSATION_EXISTS', operationStatus: 'SUCCESS'},
    0,
  ],
  ['"too many calls"', {httpStatus: 429, html: 'Slow down'}, tooMany, ['answer'], {...tooMany, operationStatus: 'SUCCESS'}, 1],
] as const) {
  test(`a call that gets ${answer}`, async ({page, server}) => {
    await page.goto('/');
    await page.evaluate(() => core.signIn('yusuf@example.com'));
    for (const route of [ONCE, REPEATED]) await server.answer({route, ...fault});
    expect(await page.evaluate(() => core.PrivateAPIAdapter.getIfRated())).toMatchObject(repeated);
    expect(await exchanges(server, REPEATED)).toEqual(attempts);
    expect(await page.evaluate(() => core.PublicAPIAdapter.ping())).toMatchObject(once);
    expect(await exchanges(server, ONCE)).toEqual(['answer']);
    expect(await page.evaluate(() => core.getModalStore().modalsOpened.size)).toBe(popups);
  });
}

test('a call that gets no answer ends after a minute, one with a picture after two', async ({page, server}) => {
  await page.clock.install();
  await page.goto('/');
  await server.control('silence', {route: '*'});
  let isOver = false;
  const calls = page.evaluate(async () => {
    const since = Date.now();
    const timed = async (call: Promise<unknown>) => ({reply: await call, seconds: (Date.now() - since) / 1000});
    const {PrivateAPIAdapter, PublicAPIAdapter} = core;
    return Promise.all(
      [PublicAPIAdapter.ping(), PrivateAPIAdapter.getIfRated(), PrivateAPIAdapter.addPicture('x'.repeat(100_000))].map(timed),
    );
  });
  void calls.finally(() => {
    isOver = true;
  });
  while (!isOver) await page.clock.runFor(500);
  const expected = [
    {reply: {operationStatus: 'ERROR'}, seconds: 60},
    {reply: {operationStatus: 'ERROR'}, seconds: 60},
    {reply: {operationStatus: 'ERROR'}, seconds: 120},
  ];
  for (const [index, {reply, seconds}] of (await calls).entries()) {
    expect(reply).toEqual(expected[index]?.reply);
    expect(Math.abs(seconds - (expected[index]?.seconds ?? 0))).toBeLessThan(5);
  }
});

test('maintenance stops all calls but five at once', async ({page, server}) => {
  const calledRoutes = async () => {
    await page.evaluate(() => core.callEverything());
    const log = (await server.read('log')) as {route: string}[];
    await server.control('reset');
    return log.map(({route}) => route).sort();
  };
  const isUnderMaintenance = () => page.evaluate(() => core.getAppUnderMaintenanceStore().isUnderMaintenance);
  await page.goto('/');
  await page.evaluate(() => core.getAppUnderMaintenanceStore().setUpListenner());
  await server.answer({route: '*'});
  expect(await calledRoutes()).toHaveLength(120);

  await server.answer({route: '*'});
  await server.control('realtime', {
    path: 'additionalData/testing/u_maintenance',
    value: {active: true, platform: 'ALL', versions: '8_4_5,8_4_6'},
  });
  await expect.poll(isUnderMaintenance).toBe(true);
  expect(await calledRoutes()).toEqual([
    'vt7AppCall/vt7GetAppFeaturesRoute',
    'vt7AppCall/vt7GetDynamicLinksRoute',
    'vt7ContactCall/vt7SendContactEmailRouteWithRecaptcha',
    'vt7PersonalCall/vt7CheckActionVersionWithUserIDRoute',
    'vt7VersionSevenAuthCall/vt7CheckDeviceBannedRoute',
  ]);
});

for (const kind of ['conversation', 'matchmaker'] as const) {
  test(`a member sees the peer of a ${kind} type until the peer is gone`, async ({page, browser}) => {
    const open = async (each: Page, email: string) => {
      await each.goto('/');
      return each.evaluate(address => core.signIn(address), email);
    };
    const peerPage = await (await browser.newContext()).newPage();
    const member = await open(page, 'yusuf@example.com');
    const peer = await open(peerPage, 'maryam@example.com');
    const isTyping = await page.evaluateHandle(([name, uuid]) => core.watch(core.streamToBox(core.typing[name].isTyping(uuid), false)), [
      kind,
      peer.uuid,
    ] as const);
    const seesTyping = () => isTyping.evaluate(box => box.get());
    expect(await seesTyping()).toBe(false);

    const ids = {userID: peer.userID, userUUID: peer.uuid, peerID: member.userID, peerUUID: member.uuid};
    await peerPage.evaluate(([name, pair]) => core.typing[name].getStore(pair).setUserTyping(true), [kind, ids] as const);
    await expect.poll(seesTyping).toBe(true);
    await peerPage.close();
    await expect.poll(seesTyping).toBe(false);
  });
}

test('the store reads back after a reload, and damaged values count as missing', async ({page}) => {
  await page.goto('/');
  await page.evaluate(() => {
    const {MMKVStorageAdapter: stored, StorageKeys} = core;
    stored.cacheCallSetLanguage('AR');
    stored.cacheCallSetShouldShowTutorial(false);
    stored.cacheCallSetMessagesArray(7, [{messageID: 1, message: 'سلام 👋'}]);
    stored.cacheCallSetPeerProfileLimit([7, 8]);
    stored.cacheCallSetFavoritesArray([{favoriteID: 7}]);
    stored.cacheCallSetIPLocationData({latitude: 1, longitude: 2, cityName: 'Medina', countryCode: 'SA', countryName: 'Saudi Arabia'});
    for (const key of [StorageKeys.FAVORITES_ARRAY(), StorageKeys.IP_LOCATION_DATA()]) {
      const place = `VonteraApp:${key}`;
      localStorage.setItem(place, localStorage.getItem(place)?.slice(0, -3) ?? '');
    }
  });
  await page.reload();
  const read = await page.evaluate(() => {
    const {MMKVStorageAdapter: stored} = core;
    return [
      stored.cacheCallGetLanguage(),
      stored.cacheCallGetShouldShowTutorial(),
      stored.cacheCallGetMessagesArray(7),
      stored.cacheCallGetPeerProfileLimit(),
      stored.cacheCallGetFavoritesArray(),
      stored.cacheCallGetIPLocationData(),
    ];
  });
  expect(read).toEqual(['AR', false, [{messageID: 1, message: 'سلام 👋'}], [7, 8], [], 'ERROR']);
});
