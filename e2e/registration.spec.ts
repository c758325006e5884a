import {questionnaire} from '../dev-server/seed/questions';
import {expect, type Page, type Server, test} from './application';
import {answer, answerUntil, askForAccount, describe, goOn, people, question, register, restart} from './questionnaire';
import {button, waitForText} from './steps';
import {tapAgain} from './touches';

const QUESTIONS = 'vt7UserQuizCall/initializeNewQuiz';
const REGISTER = 'vt7VersionSevenAuthCall/vt7RegisterRouteWithRecaptcha';
const SAVE = 'vt7UserQuizCall/vt7SaveUserQuizDataRoute';

/** One question of each kind, in another order than usual. */
const short = [0, 3, 1, 4, 2, 8, 24, 25].map((order, place) => ({...questionnaire[order], order: place, level: place}));
const askLittle = (server: Server) => server.answer({route: QUESTIONS, data: {...short}});

const isAtPictures = (page: Page, later: string) => async () => (await button(page, later).count()) > 0;
const countAccounts = async (server: Server, name: string) =>
  (await server.read('members')).filter(({username}: {username: string}) => username === name).length;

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
  expect(await countAccounts(server, person.name)).toBe(1);
});

test.describe('in Arabic', () => {
  test.use({locale: 'ar-SA'});

  test('a woman becomes a member though the application restarts after every step and her picture is refused', async ({page, server}) => {
    test.setTimeout(180_000);
    const person = people.woman;
    await askLittle(server);
    await register(page, person);
    const isReached = isAtPictures(page, person.later);
    while (!(await isReached())) {
      await answer(page, person);
      await goOn(page, person);
      // A sample of how others see a picture lies over that step.
      await restart(page, (await isReached()) ? button(page, person.next) : undefined);
    }
    await button(page, person.next).click();
    await button(page, person.later).click();
    await describe(page, person);
    await restart(page);

    const asked = (await question(page).textContent()) ?? '';
    await button(page, person.back).click();
    await expect(question(page)).not.toHaveText(asked);
    await button(page, person.next).click();
    const chooser = page.waitForEvent('filechooser');
    await tapAgain(page, button(page, 'إضافة صورة').first());
    await button(page, 'معرض الصور').click();
    await (await chooser).setFiles('dev-server/portraits/1003-1.webp');
    await page.getByRole('dialog', {name: 'قص الصورة'}).getByRole('button', {name: 'اختيار'}).click();
    await goOn(page, person);
    await server.answer({route: 'vt7PictureCall/vt7AddPictureRoute', errorNumber: 1003});
    await button(page, person.next).click();
    await page.getByRole('dialog').getByText('تعذّر').waitFor();
    await expect(page.getByRole('tab', {name: person.home})).toBeVisible();
  });
});

test('what was never answered can be sent again, and makes one account', async ({page, server}) => {
  const person = people.man;
  await askLittle(server);
  const loseAnswer = (route: string) =>
    page.route(
      `**/vt7/${route}`,
      async call => {
        await call.fetch();
        await call.abort();
      },
      {times: 1},
    );
  await loseAnswer(REGISTER);
  await askForAccount(page, person);
  await page.getByRole('dialog').getByRole('button', {name: 'OK'}).click();
  await button(page, person.register).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await answerUntil(page, person, isAtPictures(page, 'Later'));
  await button(page, 'Continue').click();
  await button(page, 'Later').click();
  await describe(page, person);

  await server.control('silence', {route: SAVE});
  await button(page, 'Continue').click();
  await waitForText(page, 'An error occurred');
  await page.getByRole('dialog').getByRole('button', {name: 'OK'}).click();
  await server.control('silence', {route: SAVE, times: 0});
  await button(page, 'Continue').click();
  await expect(page.getByRole('tab', {name: 'Matches'})).toBeVisible();
  expect(await countAccounts(server, person.name)).toBe(1);
});
