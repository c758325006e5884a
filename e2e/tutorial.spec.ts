import {expect, type Page, test} from './application';
import {button, openApplication, passSplash} from './steps';
import {touch} from './touches';

test.use({seesTutorial: true});

const swipe = (page: Page, distance: number) =>
  touch(page, [
    {x: 195, y: 300},
    {x: 195 + distance, y: 300},
  ]);
const title = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});

test('a first start shows what the application is, page by page, and never again', async ({page}) => {
  await openApplication(page, 'Skip');
  await expect(title(page, 'Welcome To Halvira')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(title(page, 'Your Privacy is our main concern')).toBeVisible();
  await swipe(page, 200);
  await expect(title(page, 'Welcome To Halvira')).toBeVisible();
  await swipe(page, 200);
  await expect(title(page, 'Welcome To Halvira')).toBeVisible();
  for (let turn = 0; turn < 3; turn++) await swipe(page, -200);
  await expect(title(page, 'Find your Muslim life partner')).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, 'I swear to Allah').click({trial: true});

  await page.reload();
  await passSplash(page, button(page, 'I swear to Allah'));
});

test.describe('in Arabic', () => {
  test.use({locale: 'ar-SA'});

  test('the pages turn the way one reads; the language can be changed and the rest skipped', async ({page}) => {
    await openApplication(page, 'تخطّي');
    await swipe(page, 200);
    await expect(title(page, 'خصوصيتك أهم ما نحرص عليه')).toBeVisible();
    await button(page, 'العربية').last().click();
    await button(page, 'English').click();
    await expect(title(page, 'Your Privacy is our main concern')).toBeVisible();
    await button(page, 'Skip').click();
    await button(page, 'I swear to Allah').click({trial: true});
  });
});
