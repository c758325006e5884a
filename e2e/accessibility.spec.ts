import {expect, type Page, test} from './application';
import {button, openApplication, openSignInByEmail} from './steps';

/** Fails where the focus has left the page for the browser's own controls. */
const focused = (page: Page) => page.locator(':focus').ariaSnapshot({timeout: 2000});

const pressOn = async (page: Page, name: string, key: string) => {
  await expect(async () => {
    await page.keyboard.press('Tab');
    expect(await focused(page)).toContain(`button "${name}"`);
  }).toPass({intervals: [10]});
  await page.keyboard.press(key);
};

const expectNames = async (page: Page) => {
  const controls = (await page.locator('body').ariaSnapshot()).match(/^ *- (button|textbox|link|tab|checkbox|radio)\b.*$/gm) ?? [];
  expect(controls).not.toEqual([]);
  expect(controls.filter(control => !control.includes('"'))).toEqual([]);
};

test('the keyboard alone leads to the e-mail form, in reading order and past controls with names', async ({page}) => {
  await openApplication(page);
  await expectNames(page);
  await pressOn(page, 'I swear to Allah', 'Enter');
  await pressOn(page, 'Yes', 'Space');
  await pressOn(page, 'Login by email', 'Enter');
  await expect(page.getByRole('textbox', {name: 'E-mail'})).toBeVisible();
  await expectNames(page);

  await page.getByRole('textbox', {name: 'E-mail'}).focus();
  const reached: string[] = [];
  for (let step = 0; step < 5; step++) {
    await page.keyboard.press('Tab');
    reached.push(await focused(page));
  }
  expect(reached).toEqual(['Password', 'Show password', 'Forgot password?', 'Continue', 'Cancel'].map(expect.stringContaining));
});

test('a finger that lands above or below a line of text presses it', async ({page}) => {
  await openSignInByEmail(page);
  for (const y of [-12, 28]) {
    await button(page, 'Forgot password?').click({position: {x: 9, y}});
    await expect(page.getByText('Reset password', {exact: true})).toBeVisible();
    await button(page, 'Cancel').last().click();
  }
});
