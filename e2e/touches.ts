import type {Locator, Page} from './application';

export type Point = {x: number; y: number};

const between = (from: Point, to: Point, part: number) => ({x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part});

/** Each finger goes straight from its first point to its second, and all leave the screen together. */
export const touch = async (page: Page, ...fingers: [Point, Point][]) => {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: part === undefined ? [] : fingers.map(([from, to], id) => ({...between(from, to, part), id})),
    });
  await send('touchStart', 0);
  for (let step = 1; step <= 10; step++) {
    await send('touchMove', step / 10);
    await page.waitForTimeout(16);
  }
  await send('touchEnd');
  await session.detach();
};

/** Real taps at one place, whatever is there by the next. The page's clock keeps their distance, however busy the machine. */
export const tapAgain = async (page: Page, target: Locator, pause = 400) => {
  await target.click({trial: true});
  const {x, y, width, height} = (await target.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  // A list slides in by the browser's own clock.
  await page.waitForTimeout(pause);
  await page.clock.runFor(pause);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.resume();
};
