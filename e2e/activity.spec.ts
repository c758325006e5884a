import {expect, type Page, test} from './application';
import {button, openPage, startAs, waitForText} from './steps';
import {touch} from './touches';

const YUSUF = 1001;
const MARYAM = 1002;
const women = [1004, 1006, 1008, 1010, 1012, 1014, 1016, 1018, 1020, 1022, 1024, 1026, 1028];

const tab = (page: Page, name: string) => page.getByRole('tab', {name}).last();
const pull = (page: Page) =>
  touch(page, [
    {x: 195, y: 300},
    {x: 195, y: 600},
  ]);

const languages = {
  English: {
    userID: YUSUF,
    bell: 'Notifications',
    visitors: 'Visitors',
    reveals: 'Reveals',
    visited: 'viewed your profile',
    more: 'Load more',
    sorry: 'Sorry',
  },
  Arabic: {
    userID: MARYAM,
    bell: 'الإشعارات',
    visitors: 'الزوار',
    reveals: 'طلبات الصور',
    visited: 'زار ملفك الشخصي',
    more: 'عرض المزيد',
    sorry: 'عذراً',
  },
};

const answers = {
  English: {accept: 'Accept', reject: 'Reject', accepted: 'Request accepted', rejected: 'Request rejected'},
  Arabic: {accept: 'قبول', reject: 'رفض', accepted: 'تم قبول الطلب', rejected: 'تم رفض الطلب'},
};

for (const [language, {userID, bell, visitors, reveals, visited, more, sorry}] of Object.entries(languages)) {
  test(`visitors come page by page, and stay when a refresh has no connection: ${language}`, async ({page, server}) => {
    await startAs(page, server, userID);
    await button(page, bell).click();
    await tab(page, visitors).click();
    const cards = page.getByText(visited);
    const newest = cards.first();
    await expect(newest).toBeVisible();
    const shown = await cards.count();
    await expect(button(page, more)).not.toBeInViewport();
    await page.mouse.move(195, 500);
    // Rows are drawn as they come near, so the end moves away.
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(button(page, more)).toBeInViewport({timeout: 500});
    }).toPass();
    await button(page, more).click();
    await expect(button(page, more)).toHaveCount(0);
    await expect.poll(() => cards.count()).toBeGreaterThan(shown);

    await server.control('fail', {route: 'vt7UserCall/vt7GetViewersUserIDWithHasMoreRoute'});
    await expect(async () => {
      await page.mouse.wheel(0, -9000);
      await expect(newest).toBeInViewport({timeout: 500});
    }).toPass();
    await pull(page);
    await expect(newest).toBeHidden();
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(newest).toBeVisible({timeout: 100});
    }).toPass();
    await expect(page.getByRole('dialog').getByText(sorry)).toBeVisible();
  });

  test(`requests to see pictures are answered once: ${language}`, async ({page, server}) => {
    const {accept, reject, accepted, rejected} = answers[language as 'English'];
    await startAs(page, server, userID);
    await button(page, bell).click();
    await tab(page, reveals).click();
    await expect(button(page, accept)).toHaveCount(2);
    await server.control('delay', {route: 'vt7RelationCall/vt7AcceptRelationRoute', ms: 300});
    await button(page, accept).first().dblclick();
    await expect(button(page, accept)).toHaveCount(1);
    await expect(page.getByText(accepted)).toHaveCount(2);
    await button(page, reject).click();
    await expect(button(page, reject)).toHaveCount(0);
    await expect(page.getByText(rejected)).toHaveCount(2);
    const calls = (await server.read('log')).filter(({route}: {route: string}) => route.endsWith('AcceptRelationRoute'));
    expect(calls).toHaveLength(1);
  });
}

test('an answer that the server doesn’t take leaves the request as it was', async ({page, server}) => {
  await startAs(page, server, YUSUF);
  await button(page, 'Notifications').click();
  await tab(page, 'Reveals').click();
  await server.control('fail', {route: 'vt7RelationCall/vt7RejectRelationRoute'});
  await button(page, 'Reject').first().click();
  await waitForText(page, "Unable to obtain user's data");
  await button(page, 'OK').click();
  await expect(button(page, 'Reject')).toHaveCount(2);
});

test('ten favorites at most; a refresh without a connection loses none', async ({page, server}) => {
  for (const favoriteID of women.slice(0, 10))
    await server.control('as', {userID: YUSUF, route: 'vt7FavoritesCall/vt7AddFavoriteRoute', body: {favoriteID}});
  await server.control('as', {userID: YUSUF, route: 'vt7FavoritesCall/vt7RemoveFavoriteRoute', body: {favoriteID: MARYAM}});
  await startAs(page, server, YUSUF);
  await openPage(page, 'profile', {userID: MARYAM, userUUID: '5a1aa300-0000-4000-8000-000000001002'});
  await button(page, 'Favorite').last().click();
  await expect(page.getByText('You can only favorite 10 matches')).toBeVisible();
  await button(page, 'Favorites').last().click();
  await expect(tab(page, 'Favorites')).toHaveAttribute('aria-selected', 'true');

  const favorites = page.getByRole('button', {name: /^Active 27 , Siti/});
  await expect(favorites).toBeVisible();
  // Touches right after a popup don't count.
  await page.clock.runFor(1000);
  await server.control('fail', {route: 'vt7FavoritesCall/vt7GetFavoriteRoute'});
  await pull(page);
  await expect(favorites).toBeHidden();
  await waitForText(page, 'Sorry');
  await expect(favorites).toBeVisible();
});
