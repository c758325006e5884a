import {readdirSync, readFileSync} from 'node:fs';
import {expect, type Page, type Server, test} from './application';
import {button, openPage, passSplash, waitForText} from './steps';

const YUSUF = 1001;
const MARYAM = 1002;
const FULL = 'vt7UserCall/vt7GetPeerFullDataRoute';
const ALBUM = 'vt7PictureCall/vt7GetPeerAlbumRoute';

const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

const start = async (page: Page, server: Server, userID: number) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
};

const openProfile = (page: Page, userID: number) => openPage(page, 'profile', {userID, userUUID: uuidOf(userID)});

const portraits = 'dev-server/portraits';
const fileByContent = new Map(readdirSync(portraits).map(name => [readFileSync(`${portraits}/${name}`, 'latin1'), name]));

/** The files of the server whose copies are drawn. */
const shownPictures = async (page: Page) => {
  const contents = await page.evaluate(() => {
    const copies = new Set(Array.from(document.images, ({src}) => src).filter(src => src.startsWith('blob:')));
    return Promise.all([...copies].map(async copy => Array.from(new Uint8Array(await (await fetch(copy)).arrayBuffer()))));
  });
  return contents.map(bytes => fileByContent.get(Buffer.from(bytes).toString('latin1')));
};

/** Asked for at any moment, even if never drawn. */
const watchDownloads = (page: Page) => {
  const files: string[] = [];
  page.on('request', request => {
    const [, file] = /\/([^/]+\.webp)$/.exec(request.url()) ?? [];
    if (file) files.push(file);
  });
  return files;
};

const CLEAR = '1002-2.webp';
const BLURRED = `blurred-${CLEAR}`;

for (const [answer, route, drawn] of [
  ['agrees', 'vt7RelationCall/vt7AcceptRelationRoute', CLEAR],
  ['declines', 'vt7RelationCall/vt7RejectRelationRoute', BLURRED],
] as const) {
  test(`pictures stay veiled until their owner ${answer}; the open page changes by itself`, async ({page, server}) => {
    const downloads = watchDownloads(page);
    await start(page, server, YUSUF);
    await page.getByText('Maryam', {exact: true}).first().click();
    await expect(page.getByText('More about me')).toBeVisible();
    await expect.poll(() => shownPictures(page)).toContain(BLURRED);

    // The whole album is veiled as well.
    await button(page, 'Photos').click();
    await expect(async () => {
      await page.clock.runFor(1000);
      expect(await shownPictures(page)).toContain('blurred-1002-1.webp');
    }).toPass();
    await page.getByRole('dialog', {name: 'Photos'}).getByRole('button', {name: 'Back'}).click();

    await button(page, 'Reveal').click();
    await expect
      .poll(async () => (await server.read('log')).some((entry: {route: string}) => entry.route.endsWith('RequestRelationRoute')))
      .toBe(true);
    await expect(button(page, 'Reveal')).toBeDisabled();
    expect(downloads.filter(file => file.startsWith('1002'))).toEqual([]);

    await server.control('as', {userID: MARYAM, route, body: {peerID: YUSUF}});
    await expect.poll(() => shownPictures(page)).toContain(drawn);
    expect(downloads.filter(file => file.startsWith('1002')).length > 0).toBe(drawn === CLEAR);
  });
}

test('a member costs one profile and one album; going back to the list costs nothing', async ({page, server}) => {
  await start(page, server, YUSUF);
  const calls = async (route: string) =>
    (await server.read('log'))
      .filter((entry: {route: string}) => entry.route === route)
      .map(({body}: {body: {peerID: string; withQuestions?: number}}) => `${body.peerID.slice(-4)}${body.withQuestions ? ' whole' : ''}`);
  await expect.poll(() => shownPictures(page)).toContain(BLURRED);
  await page.getByText('Maryam', {exact: true}).first().click();
  await expect(page.getByText('More about me')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.clock.runFor(3000);

  const profiles = await calls(FULL);
  expect(profiles.filter((each: string) => each.startsWith('1002'))).toEqual(['1002', '1002 whole']);
  expect(new Set(profiles).size).toBe(profiles.length);
  const albums = await calls(ALBUM);
  expect(new Set(albums).size).toBe(albums.length);
});

/** What a visit to each member comes to. */
const visits: [who: string, userID: number, told: string][] = [
  ['whom the member blocked', 1018, 'Unblock this user first to visit their profile'],
  ['who blocked the member', 1030, 'You are unable to visit this profile because the user has blocked you'],
  ['who is hidden', 1020, 'This user is not available at the moment'],
  ['who left', 1016, 'This user is not available at the moment'],
];
for (const [who, userID, told] of visits) {
  test(`the profile of one ${who} closes and says why`, async ({page, server}) => {
    await start(page, server, YUSUF);
    await openProfile(page, userID);
    await expect(page.getByText(told)).toBeVisible();
    await expect(page.getByText('More about me')).toHaveCount(0);
  });
}

test('a refusal closes the album over the profile and veils the pictures in the lists', async ({page, server}) => {
  await server.control('as', {userID: YUSUF, route: 'vt7RelationCall/vt7RequestRelationRoute', body: {peerID: MARYAM}});
  await server.control('as', {userID: MARYAM, route: 'vt7RelationCall/vt7AcceptRelationRoute', body: {peerID: YUSUF}});
  await start(page, server, YUSUF);
  await page.getByText('Maryam', {exact: true}).first().click();
  await expect.poll(() => shownPictures(page)).toContain(CLEAR);
  await button(page, 'Back').click();
  await server.answer({route: FULL, errorCode: 'PEER_BLOCKED_USER_ON_VIEW_PROFILE', ms: 3000, times: 1});
  await page.getByText('Maryam', {exact: true}).first().click();
  await button(page, 'Photos').click();
  await expect(page.getByRole('dialog', {name: 'Photos'})).toBeVisible();
  await expect(page.getByText('the user has blocked you')).toBeVisible();
  await expect(page.getByRole('dialog', {name: 'Photos'})).toHaveCount(0);
  await expect.poll(() => shownPictures(page)).toContain(BLURRED);
  expect(await shownPictures(page)).not.toContain(CLEAR);
});

test('one who left while the member was away shows no face on the return', async ({page, server}) => {
  await server.control('as', {userID: YUSUF, route: 'vt7RelationCall/vt7RequestRelationRoute', body: {peerID: MARYAM}});
  await server.control('as', {userID: MARYAM, route: 'vt7RelationCall/vt7AcceptRelationRoute', body: {peerID: YUSUF}});
  await start(page, server, YUSUF);
  await expect.poll(() => shownPictures(page)).toContain(CLEAR);
  const setVisibility = (state: string) =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', {configurable: true, value});
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await setVisibility('hidden');
  await server.control('member', {userID: MARYAM, profile: {status: 'deactivated'}});
  await setVisibility('visible');
  await expect.poll(() => shownPictures(page)).not.toContain(CLEAR);
});

test('lifting a block opens the profile', async ({page, server}) => {
  await start(page, server, YUSUF);
  await openProfile(page, 1018);
  await button(page, 'Unblock').click();
  await expect(page.getByText('More about me')).toBeVisible();
});

test('whoever blocks a member in the chat finds the page before their profile on the way back, without a question', async ({
  page,
  server,
}) => {
  await start(page, server, YUSUF);
  await page.getByText('Maryam', {exact: true}).first().click();
  await button(page, 'Chat').first().click();
  await button(page, 'Report').click();
  await button(page, 'Block').click();
  await expect(page.getByText('You blocked this user')).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByText('Unblock this user first to visit their profile')).toHaveCount(0);
});

test('one who is banned can be read about, not written to', async ({page, server}) => {
  await start(page, server, YUSUF);
  await server.control('member', {userID: MARYAM, profile: {status: 'banned'}});
  await openProfile(page, MARYAM);
  await expect(page.getByText('More about me')).toBeVisible();
  for (const name of ['Chat', 'Salam', 'Favorite', 'Reveal']) await expect(button(page, name)).toBeDisabled();
  expect(await shownPictures(page)).not.toContain(BLURRED);
});

test('a favorite who left is marked as such, and can only be taken off the list', async ({page, server}) => {
  const AISHA = 1004;
  await server.control('member', {userID: AISHA, profile: {status: 'deactivated'}});
  await start(page, server, YUSUF);
  await page.getByRole('tab', {name: 'Favorites'}).click();
  await expect(page.getByText('Deactivated user')).toBeVisible();
  await page.getByText('Aisha', {exact: true}).last().click();
  await expect(page.getByText('More about me')).toHaveCount(0);
  const star = button(page, 'Favorite').and(page.locator('[aria-pressed=true]')).first();
  await star.click();
  await expect(page.getByText('Deactivated user')).toHaveCount(0);
});

test('without an answer a known profile stays, and an unknown one says that something went wrong', async ({page, server}) => {
  await start(page, server, MARYAM);
  await page.getByText('Yusuf', {exact: true}).first().click();
  await expect(page.getByText('المزيد عني')).toBeVisible();
  await button(page, 'رجوع').click();
  await server.control('silence', {route: FULL});
  await page.getByText('Yusuf', {exact: true}).first().click();
  await expect(page.getByText('المزيد عني')).toBeVisible();
  for (let tries = 0; tries < 12; tries++) await page.clock.fastForward(10_000);
  await expect(page.getByText('المزيد عني')).toBeVisible();
  await button(page, 'رجوع').click();

  await openProfile(page, 1029);
  await button(page, 'رجوع').click();
  await expect(page.getByRole('tab').first()).toBeVisible();
  await openProfile(page, 1029);
  await waitForText(page, 'عذراً');
  await expect(page.getByText('المزيد عني')).toHaveCount(0);
});

test('a salam goes out once; a favorite that the server refuses is none', async ({page, server}) => {
  await start(page, server, YUSUF);
  await openProfile(page, MARYAM);
  await button(page, 'Salam').click();
  await expect(button(page, 'Salam')).toBeDisabled();
  await page.clock.runFor(3000);
  await expect(button(page, 'Salam')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(page, 'Salam')).toBeDisabled();

  const star = button(page, 'Favorite');
  const route = 'vt7FavoritesCall/vt7AddFavoriteRoute';
  await server.answer({route, errorNumber: 1003, times: 1});
  const refused = page.waitForResponse(reply => reply.url().endsWith(route));
  await star.click();
  await refused;
  await expect(star).toBeEnabled();
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
});
