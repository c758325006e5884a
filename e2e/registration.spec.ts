import {expect, type Page, test} from './application';
import {answerUntil, describe, goOn, people, question, register} from './questionnaire';
import {button} from './steps';

const isAtPictures = (page: Page, later: string) => async () => (await button(page, later).count()) > 0;

test('a man becomes a member, whatever he answers wrongly first; each step back keeps the answer', async ({page, server}) => {
  test.setTimeout(180_000);
  const person = people.man;
  await register(page, person);
  await answerUntil(page, person, async () => (await question(page).textContent()) === 'Where do you live?', true);
  await button(page, 'Back').click();
  await expect(page.getByRole('textbox', {name: 'Age'})).toHaveValue('31');
  await goOn(page, person);
  await answerUntil(page, person, isAtPictures(page, 'Later'), true);
  await button(page, 'Continue').click();
  await button(page, 'Later').click();
  await describe(page, person, true);
  await button(page, 'Continue').click();
  await expect(page.getByRole('tab', {name: 'Matches'})).toBeVisible();
  const members = await server.read('members');
  expect(members.filter(({username}: {username: string}) => username === person.name)).toHaveLength(1);
});
