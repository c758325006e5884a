import {getGlobalStore} from '../GlobalStore';
import {getSplachScreenStore} from './SplachScreenStore';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The second start overlaps the waits of the first, and ends without the slide.
test.each([
  ['quickly', 2, [94, 12000]],
  ['again, slowly', 20, [94, 12000]],
])('the splash of a start that loads %s ends four seconds later', async (_case, seconds, stretch) => {
  const splash = getSplachScreenStore();
  getGlobalStore().setAppLoaded(false);
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  expect([splash.toValue * 100, splash.duration, splash.showSplachScreen]).toEqual([...stretch, true]);

  getGlobalStore().setAppLoaded(true);
  await jest.advanceTimersByTimeAsync(3900);
  expect([splash.toValue, splash.showExitingSplachScreen]).toEqual([1, false]);
  await jest.advanceTimersByTimeAsync(200);
  expect([splash.showExitingSplachScreen, splash.showSplachScreen]).toEqual([true, !splash.splachScreenExited]);
  splash.setSplachScreenExited(true);
  expect(splash.showSplachScreen).toBe(false);
});
