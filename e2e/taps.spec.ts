import {expect, test} from './application';
import {answer, goOn, people, question, register} from './questionnaire';
import {button, openApplication, openPage, startAs} from './steps';
import {tapAgain} from './touches';

test('a second tap on the flag picks no country; a step back closes the list', async ({page}) => {
  await openApplication(page);
  await button(page, 'I swear to Allah').click();
  await button(page, 'Yes').click();
  await button(page, 'Login by SMS').click();
  const flag = page.getByRole('button', {name: /^Choose from the list/});
  const country = (await flag.getAttribute('aria-label')) ?? '';
  const search = page.getByRole('textbox', {name: 'Search'});
  await tapAgain(page, flag);
  await expect(search).toBeVisible();
  await page.goBack();
  await expect(search).toBeHidden();
  await expect(flag).toHaveAccessibleName(country);
});

test('a second tap on a preference chooses nothing in its list, and two quick steps back lead out', async ({page, server}) => {
  await startAs(page, server, 1001);
  await openPage(page, 'searchPreferencesAndHideMeFrom');
  await tapAgain(page, page.getByRole('button', {name: /^Nationality/}));
  await expect(page.getByRole('heading', {name: 'Nationality'})).toBeVisible();
  await tapAgain(page, page.getByRole('button', {name: 'Back'}).last(), 450);
  await expect(page.getByRole('tab', {name: 'Matches'})).toBeVisible();
});

test('a second tap on the menu leaves it open; two quick steps back lead two questions back', async ({page}) => {
  await register(page, people.man);
  const first = (await question(page).textContent()) ?? '';
  await tapAgain(page, button(page, 'Settings'));
  await expect(button(page, 'Help')).toBeVisible();
  await button(page, 'Back').tap();
  for (let answers = 0; answers < 2; answers++) {
    await answer(page, people.man);
    await goOn(page, people.man);
  }
  await tapAgain(page, button(page, 'Back'), 450);
  await expect(question(page)).toHaveText(first);
});

test('whoever taps every half second is heard by the question before a search', async ({page, server}) => {
  await startAs(page, server, 1001);
  await button(page, 'Refresh').tap();
  for (let tap = 0; tap < 3 && (await button(page, 'Continue').count()); tap++) {
    await page.waitForTimeout(500);
    await button(page, 'Continue').tap({force: true});
  }
  await expect(button(page, 'Continue')).toBeHidden({timeout: 300});
  expect(((await server.read('log')) as {route: string}[]).map(({route}) => route)).toContain('vt7SearchCall/refreshMatches');
});
