import {expect, type Locator, type Page, test} from './application';
import {button, openApplication, openPage, passSplash, startAs} from './steps';

const wide = [
  {width: 1440, height: 900},
  {width: 1024, height: 768},
  {width: 844, height: 390},
];

const isWholeIn = async (page: Page, name: string) => {
  const {width, height} = page.viewportSize() ?? {width: 0, height: 0};
  const box = await button(page, name).boundingBox();
  return !!box && box.x >= 0 && box.y >= 0 && box.x + box.width <= width && box.y + box.height <= height;
};

for (const size of wide) {
  test(`the pledge can be sworn at ${size.width}×${size.height}`, async ({page}) => {
    await page.setViewportSize(size);
    await openApplication(page);
    expect(await isWholeIn(page, 'I swear to Allah')).toBe(true);
    await button(page, 'I swear to Allah').click();
    await expect(button(page, 'Yes')).toBeInViewport({ratio: 1});
  });
}

test('the application follows a window that changes its size', async ({page}) => {
  await openApplication(page);
  for (const size of [...wide, {width: 768, height: 1024}, {width: 320, height: 568}]) {
    await page.setViewportSize(size);
    await expect.poll(() => isWholeIn(page, 'I swear to Allah')).toBe(true);
  }
  await button(page, 'I swear to Allah').click();
  await passSplash(page, button(page, 'Yes'));
});

/** Comes with the focus of a field, covers the foot of the page, and shows in what the browser says it still shows. */
const addKeyboard = (page: Page, tall: number) =>
  page.addInitScript(tall => {
    const view = window.visualViewport as VisualViewport;
    const board = document.createElement('div');
    const isTyping = () => document.activeElement?.matches('input, textarea');
    Object.defineProperty(view, 'height', {get: () => window.innerHeight - board.clientHeight});
    document.addEventListener('focusin', () => {
      board.style.cssText = `position: fixed; inset: auto 0 0; z-index: 9; height: ${isTyping() ? tall : 0}px`;
      document.body.append(board);
      view.dispatchEvent(new Event('resize'));
    });
  }, tall);

const isInSight = (field: Locator) =>
  field.evaluate(element => {
    const {left, top, bottom} = element.getBoundingClientRect();
    return [top + 1, bottom - 1].every(y => document.elementFromPoint(left + 9, y) === element);
  });

test('on a small phone, no field hides behind the keyboard or the buttons that it lifts', async ({page, server}) => {
  await page.setViewportSize({width: 360, height: 592});
  await addKeyboard(page, 300);
  await startAs(page, server, 1001);
  for (const [name, count] of Object.entries({forgotReset: 2, verifyEmail: 3, contactUs: 1, deactivate: 1, phoneAuthentication: 1})) {
    await openPage(page, name);
    const fields = page.getByRole('textbox').filter({visible: true});
    await expect(fields).toHaveCount(count);
    for (const field of await fields.all()) {
      await field.focus();
      await expect.poll(() => isInSight(field), `a field of ${name}`).toBe(true);
    }
  }
});
