import {expect, type Page, test} from './application';
import {button, openApplication, passSplash} from './steps';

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
