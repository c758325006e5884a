import {commonPopupTexts, commonTexts} from '../src/i18n/texts/commonTexts';
import {searchTexts} from '../src/i18n/texts/searchTexts';
import {expect, type Page, type Server, test} from './application';
import {button, passSplash, waitForText, writeAs} from './steps';

const REFRESH = 'vt7SearchCall/refreshMatches';
const SAVE = 'vt7SearchCall/updateSearchPreferences';
const HIDE = 'hideMeFrom/hideMeFrom';
const failed = 'There was an error. Please try again later';

const restart = async (page: Page) => {
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
};

const start = async (page: Page, server: Server, userID = 1001) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await restart(page);
};

const countCalls = async (server: Server, route: string) =>
  ((await server.read('log')) as {route: string}[]).filter(entry => entry.route === route).length;

const card = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`\\d+ , ${name}`)});

const search = async (page: Page) => {
  await button(page, 'Refresh').click();
  await button(page, 'Continue').click();
};

/** A row of the criteria, by its title. */
const row = (page: Page, title: string) => page.getByRole('button', {name: new RegExp(`^${title.replace(/[()]/g, '\\$&')}`)});

test('the feed comes from the server once, and from the phone when nothing answers', async ({page, server}) => {
  test.slow();
  await start(page, server);
  await expect(card(page, 'Maryam')).toBeVisible();
  await expect(page.getByText('Set your preferences now!')).toBeVisible();
  await server.control('silence', {route: 'vt7UserCall/vt7GetPeerFullDataRoute'});
  await restart(page);
  await expect(card(page, 'Maryam')).toBeVisible();
  expect(await countCalls(server, REFRESH)).toBe(1);
});

test('nobody stands in the feed before their name is known', async ({page, server}) => {
  test.slow();
  await server.control('silence', {route: 'vt7UserCall/vt7GetPeerFullDataRoute'});
  await start(page, server);
  await expect(page.getByText('Favorite the matches you like')).toBeVisible();
  await expect(button(page, 'Salam')).toHaveCount(0);
});

test('a search that finds nobody asks what to change; the next one finds people', async ({page, server}) => {
  test.slow();
  await start(page, server);
  await server.control('as', {
    userID: 1001,
    route: SAVE,
    body: {preferences: {minAge: 77, maxAge: 78, countriesCode: ['FR']}},
  });
  await search(page);
  await expect(page.getByText('There are no matching results')).toBeVisible();
  await expect(card(page, 'Maryam')).toBeAttached();
  await button(page, 'Edit preferences').click();
  await expect(row(page, 'Age')).toContainText('77 - 78 years');
  await button(page, 'Back').last().click();
  await button(page, 'My preferences').click();
  await button(page, 'Clear all').click();
  await button(page, 'Save').click();
  await button(page, 'Yes').click();

  await server.control('fail', {route: REFRESH});
  await search(page);
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(page.getByText(failed)).toBeVisible({timeout: 100});
  }).toPass();
  await button(page, 'OK').click();
  await expect(card(page, 'Maryam')).toBeVisible();
  await server.control('fail', {route: REFRESH, times: 0});

  await server.control('as', {userID: 1001, route: SAVE, body: {preferences: {nationalitiesCode: ['TN']}}});
  await search(page);
  await expect(card(page, 'Samira')).toBeVisible();
  await expect(card(page, 'Maryam')).toHaveCount(0);
});

const texts = {...commonTexts, ...commonPopupTexts, ...searchTexts};

/** Everything a member can search by but the place: options by number, ranges by key. */
const lists = [
  'FILTER_NATIONALITY_TITLE',
  'FILTER_MARITAL_STATUS_TITLE',
  'FILTER_EDUCATION_LEVEL_TITLE',
  'FILTER_WORK_LEVEL_TITLE',
  'FILTER_RELIGION_TITLE',
  'FILTER_LANGUAGE_TITLE',
  'FILTER_MARRIAGE_TYPE_TITLE',
  'FILTER_MARRIAGE_READINESS_TITLE',
  'FILTER_SKIN_COLOR_TITLE',
  'FILTER_PRAYER_FREQUENCY_TITLE',
  'FILTER_SMOKING',
  'FILTER_DRINKING',
  'FILTER_TRIBE',
  'FILTER_PROFILE_PICTURE',
] as const;
const ranges = ['FILTER_AGE_TITLE', 'FILTER_WEIGHT_TITLE', 'FILTER_HEIGHT_TITLE'] as const;

for (const {userID, language, saved} of [
  {userID: 1001, language: 'ENG', saved: {minAge: 19, maxAge: 78, minHeight: 121, income: []}},
  {userID: 1002, language: 'AR', saved: {minAge: 19, maxAge: 78, minHeight: 121, income: ['1']}},
] as const) {
  test(`each chooser and slider counts and is there again after a restart, in ${language}`, async ({page, server}) => {
    test.slow();
    const say = (key: keyof typeof texts) => texts[key].general[language];
    const openPreferences = () =>
      page
        .getByRole('button', {name: say('MY_PREFERENCES')})
        .first()
        .click();
    const save = () => button(page, say('SAVE')).last().click();
    await start(page, server, userID);
    await openPreferences();
    const shown: Record<string, string> = {};
    for (const title of userID === 1002 ? [...lists, 'FILTER_INCOME_TITLE' as const] : lists) {
      await row(page, say(title)).click();
      const option = page.getByRole('checkbox').first();
      shown[title] = (await option.textContent()) ?? '';
      await option.click();
      await expect(option).toBeChecked();
      await save();
    }
    for (const title of ranges) {
      await row(page, say(title)).click();
      await page.getByRole('slider', {name: say('AT_LEAST')}).press(language === 'AR' ? 'ArrowLeft' : 'ArrowRight');
      await save();
    }
    await save();
    await button(page, say('POP_UP_YES')).click();
    await expect(button(page, say('REFRESH'))).toBeVisible();
    const {result} = await server.control('as', {userID, route: 'vt7SearchCall/getPreviousSearchData'});
    expect(result).toMatchObject(saved);

    await restart(page);
    await openPreferences();
    for (const [title, answer] of Object.entries(shown)) await expect(row(page, say(title as keyof typeof texts))).toContainText(answer);
    await expect(button(page, say('SAVE'))).toBeDisabled();
  });
}

test('preferences that could not be saved stay, and are saved the next time', async ({page, server}) => {
  await start(page, server);
  await button(page, 'My preferences').click();
  await row(page, 'Religion').click();
  await page.getByRole('checkbox', {name: 'Muslim Sunni'}).click();
  await button(page, 'Back').last().click();
  await server.control('silence', {route: SAVE, times: 1});
  await button(page, 'Save').click();
  await button(page, 'Yes').click();
  // Nobody has to wait, nor to decide anything, before leaving.
  await button(page, 'Back').last().click();
  await waitForText(page, failed);
  await button(page, 'OK').click();
  await button(page, 'My preferences').click();
  await expect(row(page, 'Religion')).toContainText('Muslim Sunni');

  await button(page, 'Back').last().click();
  await expect(page.getByText("You didn't save your preferences")).toBeVisible();
  await button(page, 'Save').last().click();
  await expect(button(page, 'Refresh')).toBeVisible();
  const {result} = await server.control('as', {userID: 1001, route: 'vt7SearchCall/getPreviousSearchData'});
  expect(result.religion).toEqual(['muslim_sunnite']);
});

test('a city takes the place of the countries', async ({page, server}) => {
  await start(page, server);
  await button(page, 'My preferences').click();
  await row(page, 'Location').click();
  await page.getByRole('textbox').fill('egypt');
  await button(page, 'Save').click();
  await expect(row(page, 'Location')).toContainText('Egypt');
  await row(page, 'City').click();
  await page.getByRole('textbox').fill('riy');
  await page.clock.runFor(700);
  await page.getByRole('radio', {name: 'Riyadh'}).click();
  await button(page, 'Save').click();
  await expect(row(page, 'City')).toContainText('Riyadh');
  await expect(row(page, 'Location')).toContainText('Not available when city is selected');
});

test('whoever hides from a country is not found there, until they show themselves again', async ({page, server}) => {
  const isFound = async () => {
    const {users} = await server.control('as', {userID: 1002, route: REFRESH});
    return users.some(({userID}: {userID: number}) => userID === 1001);
  };
  await start(page, server);
  expect(await isFound()).toBe(true);
  await button(page, 'My preferences').click();
  await page.getByRole('tab', {name: 'Hide me!'}).click();
  await row(page, 'Nationality').click();
  await page.getByRole('textbox').fill('Egyp');
  await page.getByRole('checkbox', {name: 'Egypt'}).click();
  await button(page, 'Save').click();
  await button(page, 'Back').click();
  await button(page.getByRole('dialog'), 'Save').click();
  await expect(page.getByText('Matches who you have already matched with will continue to see you')).toBeVisible();
  await button(page, 'OK').click();
  expect(await isFound()).toBe(false);

  await button(page, 'My preferences').click();
  await page.getByRole('tab', {name: 'Hide me!'}).click();
  await expect(row(page, 'Nationality')).toContainText('Egypt');
  await button(page, 'Clear all').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Hide me feature is no longer active')).toBeVisible();
  expect(await isFound()).toBe(true);
});

test('whoever leaves Hide me through a banner is asked the next time; a late answer closes no page that was opened again', async ({
  page,
  server,
}) => {
  const openHideMe = async () => {
    await button(page, 'My preferences').click();
    await page.getByRole('tab', {name: 'Hide me!'}).click();
  };
  const pressBanner = async (text: string) => {
    const banner = page.getByRole('button', {name: text}).last();
    await expect(banner).toBeVisible();
    await page.clock.runFor(1000);
    await banner.click();
  };
  await start(page, server);
  await openHideMe();
  await row(page, 'Religion').click();
  await page.getByRole('checkbox', {name: 'Muslim Sunni'}).click();
  await button(page, 'Save').click();
  await server.control('event', {userID: 1001, name: 'FAVORITE', aboutID: 1002});
  await pressBanner('Maryam added you to the favorites');
  await button(page, 'Back').last().click();

  await openHideMe();
  await button(page, 'Back').last().click();
  await server.control('delay', {route: HIDE, ms: 5000});
  await button(page.getByRole('dialog'), 'Save').click();
  await writeAs(server, 1002, 1001, 'Salam');
  await pressBanner('Salam');
  await expect(page.getByRole('textbox')).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(page.getByText('Matches who you have already matched with will continue to see you')).toBeVisible();
  await expect(row(page, 'Religion')).toBeVisible();
});

const cards = [
  ['preferences', 'CC_SET_PREF', 'My preferences', 'Profile picture'],
  ['hide_my_profile', 'CC_HIDE_ME', 'Hide me!', 'Hide your profile from the criteria you select:'],
  ['verification', 'CC_OWN_DESC_TWO', 'Edit description', 'Verify'],
  ['inbox_new', 'CC_REPLY_MESSAGES', 'Inbox', 'Requests'],
  ['description', 'CC_OWN_DESC_TWO', 'Edit description', 'Add your description'],
  ['peer_description', 'CC_PEER_DESC_TWO', 'Edit description', 'Add a description'],
  ['upload', 'CC_ADD_PICTURE_TWO', 'Upload picture', 'Gallery'],
];

for (const [actionLink, cardKey, name = '', opened = ''] of cards) {
  test(`the button of the card "${actionLink}" opens its page`, async ({page, server}) => {
    const users = [{userID: 1002, userUUID: '5a1aa300-0000-4000-8000-000000001002', type: 'USER'}];
    await server.answer({route: REFRESH, data: {users, customCards: [{cardKey, type: 'CTA', actionLink}]}});
    await server.control('member', {userID: 1005, profile: {app_language: 'ENG'}});
    await start(page, server, 1005);
    await page.getByRole('button', {name}).first().click();
    await expect(page.getByText(opened).last()).toBeVisible();
  });
}
