import {expect, type Locator, type Page, test} from './application';
import type {Core} from './corePage';
import {button} from './steps';
import {touch} from './touches';

declare const core: Core;

test.use({appFolder: 'dist/test-core'});

const openKit = async (page: Page, section: string, language: 'ENG' | 'AR' = 'ENG') => {
  await page.goto(`/?kit=${section}`);
  await page.evaluate(() => core.showKit());
  await button(page, language).click();
};

const middleOf = async (target: Locator) => {
  const box = await target.boundingBox();
  if (!box) throw new Error('Not on the page');
  return {x: box.x + box.width / 2, y: box.y + box.height / 2};
};

for (const {language, least, most, up} of [
  {language: 'ENG', least: 'At least', most: 'At most', up: 1},
  {language: 'AR', least: 'على الأقل', most: 'على الأكثر', up: -1},
] as const) {
  test(`a range is set by finger, mouse and keys (${language})`, async ({page}) => {
    await page.setViewportSize({width: 390, height: 600});
    await openKit(page, 'sliders', language);
    const handles = (at: number) =>
      [page.getByRole('slider', {name: least}).nth(at), page.getByRole('slider', {name: most}).nth(at)] as const;
    const expectValues = async (at: number, lower: number, upper: number) => {
      await expect(handles(at)[0]).toHaveAttribute('aria-valuenow', String(lower));
      await expect(handles(at)[1]).toHaveAttribute('aria-valuenow', String(upper));
    };
    const drag = async (from: {x: number; y: number}, distance: number) => {
      await page.mouse.move(from.x, from.y);
      await page.mouse.down();
      await page.mouse.move(from.x + distance, from.y, {steps: 10});
      await page.mouse.up();
    };
    const [lower, upper] = handles(0);
    const year = ((await middleOf(upper)).x - (await middleOf(lower)).x) / 60;
    expect(Math.sign(year)).toBe(up);

    await upper.click();
    await expectValues(0, 18, 78);
    await drag(await middleOf(upper), -20 * year);
    await expectValues(0, 18, 58);
    // Past the other handle and past the end.
    const start = await middleOf(lower);
    await touch(page, [start, {...start, x: start.x + 58 * year}]);
    await expectValues(0, 58, 58);
    await drag(await middleOf(lower), 40 * year);
    await expectValues(0, 58, 78);

    await lower.focus();
    await page.keyboard.press('ArrowUp');
    await page.keyboard.press(up > 0 ? 'ArrowRight' : 'ArrowLeft');
    await page.keyboard.press('PageDown');
    await expectValues(0, 50, 78);
    await page.keyboard.press('End');
    await expectValues(0, 78, 78);

    // A swipe up over the slider moves the page, and no handle.
    const before = await middleOf(lower);
    await touch(page, [before, {x: before.x - 20, y: before.y - 200}]);
    await expect.poll(async () => (await middleOf(lower)).y).toBeLessThan(before.y - 50);
    await expectValues(0, 78, 78);
  });
}

test('a list is searched whatever the accents, and holds as many picks as it may', async ({page}) => {
  await openKit(page, 'choosers', 'AR');
  const [field, one] = [page.getByRole('textbox').first(), page.getByRole('textbox').nth(1)];
  await page.getByRole('checkbox').nth(3).hover();
  await page.mouse.wheel(0, 3000);
  await field.fill('الامارا');
  await expect(page.getByRole('checkbox').first()).toHaveText('الإمارات العربية المتحدة');
  await expect(page.getByRole('checkbox').first()).toBeInViewport();
  await page.getByRole('checkbox').first().click();
  await expect(page.getByRole('checkbox').first()).toBeChecked();
  await expect(page.getByText('Many countries: AE')).toBeVisible();

  await button(page, 'ENG').click();
  await one.fill('cote');
  await page.getByRole('checkbox', {name: /^C.te d.Ivoire|^Ivory/}).click();
  await expect(page.getByText('One country: CI')).toBeVisible();
  await one.fill('per');
  await page.getByRole('checkbox', {name: 'Peru'}).click();
  await expect(page.getByText('One country: PE')).toBeVisible();
});

test('an album turns its pages until a picture is zoomed', async ({page}) => {
  await openKit(page, 'album');
  const shown = (text: string) => expect(page.getByText(text)).toBeVisible();
  const swipe = (distance: number) =>
    touch(page, [
      {x: 195 - distance / 2, y: 300},
      {x: 195 + distance / 2, y: 300},
    ]);
  await swipe(-250);
  await shown('Picture 2 of 3');
  const spread = (finger: number) => ({x: 195 + finger * 100, y: 300 + finger * 60});
  await touch(page, [{x: 185, y: 295}, spread(-1)], [{x: 205, y: 305}, spread(1)]);
  await swipe(-250);
  await page.waitForTimeout(500);
  await shown('Picture 2 of 3');

  // Without the zoomed picture the pages turn again.
  await button(page, 'Delete the shown picture').click();
  await shown('Picture 2 of 2');
  await swipe(250);
  await shown('Picture 1 of 2');
  await page.mouse.click(200, 300);
  await page.keyboard.press('ArrowRight');
  await shown('Picture 2 of 2');
});

/** Red on the left, blue on the right, twice as wide as high. */
const wide = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200"><path fill="red" d="M0 0h200v200H0z"/><path fill="blue" d="M200 0h200v200H200z"/></svg>`;

test('a picture is cut where the member moved it; backing out and broken files are told apart', async ({page}) => {
  await openKit(page, 'album');
  const choose = async (name: string, content?: string, mimeType = 'image/svg+xml') => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, name).click();
    await (await chooser).setFiles(content === undefined ? [] : [{name: 'picture', mimeType, buffer: Buffer.from(content)}]);
  };
  const dialog = page.getByRole('dialog', {name: 'Cut the picture'});

  for (const [name, width, height] of [
    ['Picture for a profile', 500, 500],
    ['Picture for a chat', 300, 400],
  ] as const) {
    await choose(name, wide);
    await dialog.getByRole('group').hover();
    await page.mouse.wheel(2000, 0);
    await expect.poll(() => dialog.getByRole('group').evaluate(area => area.scrollLeft + area.clientWidth === area.scrollWidth)).toBe(true);
    await dialog.getByRole('button', {name: 'Choose'}).click();
    await expect(page.getByText('; chosen')).toBeVisible();
    // The album shows what now stands first, and says so.
    await expect(page.getByText('Picture 1 of')).toBeVisible();
    await expect(page.locator('img[src^="data:image/jpeg"]').first()).toBeInViewport({ratio: 0.9});
    const cut = await page.evaluate(async () => {
      const picture = new Image();
      picture.src = document.querySelector<HTMLImageElement>('img[src^="data:image/jpeg"]')?.src ?? '';
      await picture.decode();
      const canvas = Object.assign(document.createElement('canvas'), {width: picture.width, height: picture.height});
      const context = canvas.getContext('2d');
      context?.drawImage(picture, 0, 0);
      const [red = 0, , blue = 0] = context?.getImageData(2, 2, 1, 1).data ?? [];
      return {width: picture.width, height: picture.height, isBlue: blue > 200 && red < 50};
    });
    expect(cut).toEqual({width, height, isBlue: true});

    await choose(name);
    await expect(page.getByText('; backed out')).toBeVisible();
  }
  await choose('Picture for a profile', 'no picture at all', 'image/jpeg');
  await expect(page.getByText('; UNREADABLE')).toBeVisible();
  await choose('Picture for a profile', wide);
  await dialog.waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByText('; backed out')).toBeVisible();
  await page.evaluate(() => Object.assign(navigator.mediaDevices, {enumerateDevices: async () => []}));
  await button(page, 'Camera').click();
  await expect(page.getByText('; NO_CAMERA')).toBeVisible();
});
