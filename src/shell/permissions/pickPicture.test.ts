import {pickOnce, pickPicture} from './pickPicture';

test('a hasty second press opens no second camera, and one that never answers holds back no later press', async () => {
  jest.useFakeTimers();
  const camera = jest.fn(() => new Promise<undefined>(() => {}));
  const press = () =>
    void pickOnce(async () => {
      // The question for the permission.
      await Promise.resolve();
      await pickPicture('TEST', camera);
    });
  press();
  press();
  await jest.advanceTimersByTimeAsync(500);
  press();
  expect(camera).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  press();
  await jest.advanceTimersByTimeAsync(0);
  expect(camera).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
