import {clearDelay, delay} from './delay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a wait that is ended early resolves at once and says so', async () => {
  const wait = delay(1000, 'TYPING');
  clearDelay('TYPING');
  await expect(wait).resolves.toBe(false);
});
