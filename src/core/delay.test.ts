import {clearDelay, delay} from './delay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('clearing after the own wait leaves the others of that name waiting', async () => {
  const results: string[] = [];
  const wait = async (id: string, milliseconds: number) => {
    const isWhole = await delay(milliseconds, 'SHARED');
    clearDelay('SHARED');
    results.push(`${id} ${isWhole}`);
  };
  wait('short', 100);
  wait('long', 300);
  await jest.advanceTimersByTimeAsync(299);
  expect(results).toEqual(['short true']);
  await jest.advanceTimersByTimeAsync(1);
  expect(results).toEqual(['short true', 'long true']);
});

test('a wait that is ended early resolves at once and says so', async () => {
  const wait = delay(1000, 'TYPING');
  clearDelay('TYPING');
  await expect(wait).resolves.toBe(false);
});
