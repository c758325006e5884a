import {expect, test} from './application';
import {button, openApplication, passSplash} from './steps';

const languages = [
  ['العربية', 'أقسم بالله'],
  ['Français', 'Je le jure par Allah'],
  ['Türkçe', 'Allah adına yemin ederim'],
  ['English', 'I swear to Allah'],
] as const;

test('the open page changes with the language at once and speaks it after a reload', async ({page}) => {
  await openApplication(page);
  let current = 'English';
  for (const [language, pledge] of languages) {
    await button(page, current).click();
    await button(page, language).click();
    await expect(button(page, pledge)).toBeVisible();
    await page.reload();
    await passSplash(page, button(page, pledge));
    current = language;
  }
});
