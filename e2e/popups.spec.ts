import {expect, type Locator, type Page, test} from './application';
import type {Core} from './corePage';
import {button, passSplash} from './steps';

declare const core: Core;

test.use({appFolder: 'dist/test-core'});

const start = async (page: Page, firstControl: Locator) => {
  await page.evaluate(() => core.startApplication());
  await passSplash(page, firstControl);
};

const popUp = (page: Page, name: string | RegExp) => page.getByRole('dialog', {name});

/** Here its answer is told by the error that it opens. */
const askToRefreshMatches = (page: Page) =>
  page.evaluate(() =>
    core.getModalStore().openPopUp({
      modalType: 'ASK_AGAIN_MODAL',
      isClosable: true,
      ASK_AGAIN_MODAL_OPTIONS: {
        title: 'POP_UP_DONT_LOSE_PREVIOUS_MATCHES_TITLE',
        acceptText: 'POP_UP_BUTTON_CONTINUE',
        rejectText: 'POP_UP_BUTTON_BACK_TO_MATCHES',
        acceptAction: () => core.openErrorPopUp(),
        showDontShowAgainButton: true,
        modalImage: 'ATTENTION',
      },
    }),
  );

for (const {locale, userID, ...text} of [
  {
    locale: 'en-GB',
    userID: 1001,
    pledge: 'I swear to Allah',
    hasAccount: 'Yes',
    leave: 'Do you want to close the app?',
    ok: 'OK',
    refresh: /^You'll lose your existing matches/,
    dontShow: "Don't show me this again",
    goOn: 'Continue',
    goBack: 'Back to Matches',
    error: /^Sorry/,
  },
  {
    locale: 'ar-SA',
    userID: 1002,
    pledge: 'أقسم بالله',
    hasAccount: 'نعم',
    leave: 'إغلاق التطبيق؟',
    ok: 'موافق',
    refresh: /^ستفقدين ترشيحاتك الحالية/,
    dontShow: 'عدم إظهار هذه الرسالة مجدداً',
    goOn: 'متابعة',
    goBack: 'العودة إلى الترشيحات',
    error: /^عذراً/,
  },
]) {
  test.describe(locale, () => {
    test.use({locale});

    test('the newest popup shows first, then the one beneath it, which a tap beside it closes', async ({page}) => {
      await page.clock.install();
      await page.goto('/');
      await start(page, button(page, text.pledge));
      await button(page, text.pledge).click();
      const beneath = await button(page, text.hasAccount).boundingBox();
      await page.goBack();
      await expect(popUp(page, text.leave)).toBeVisible();

      await page.evaluate(() => core.openErrorPopUp());
      await expect(popUp(page, text.error)).toBeVisible();
      await expect(popUp(page, text.leave)).toBeHidden();
      await button(page, text.ok).click();
      await expect(popUp(page, text.leave)).toBeVisible();
      await page.clock.runFor(1000);

      // Beside the card, where the page beneath has its button.
      if (beneath) await page.touchscreen.tap(beneath.x + 6, beneath.y + beneath.height / 2);
      await expect(page.getByRole('dialog')).toBeHidden();
      await expect(button(page, text.hasAccount)).toBeVisible();
    });

    test('a question is asked until "don\'t show again" is ticked and agreed to', async ({page, server}) => {
      await server.control('signInAs', {userID});
      await page.clock.install();
      await page.goto('/');
      await start(page, page.getByRole('tab').first());
      const tick = page.getByRole('checkbox', {name: text.dontShow});
      const answers = [
        {isTicked: true, answer: text.goBack},
        {isTicked: false, answer: text.goOn},
        {isTicked: true, answer: text.goOn},
      ];
      for (const {isTicked, answer} of answers) {
        await askToRefreshMatches(page);
        await expect(popUp(page, text.refresh)).toBeVisible();
        await expect(tick).not.toBeChecked();
        if (isTicked) await tick.click();
        await button(page, answer).click();
        await expect(popUp(page, text.refresh)).toBeHidden();
        if (answer === text.goOn) await popUp(page, text.error).getByRole('button').click();
        await expect(page.getByRole('dialog')).toBeHidden();
      }

      await page.reload();
      await start(page, page.getByRole('tab').first());
      await askToRefreshMatches(page);
      await expect(popUp(page, text.error)).toBeVisible();
      await popUp(page, text.error).getByRole('button').click();
      await expect(page.getByRole('dialog')).toBeHidden();
    });
  });
}
