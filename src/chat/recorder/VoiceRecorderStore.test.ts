import {recorder} from '../../platform/sound/recorder';
import * as applicationState from '../../platform/system/appState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {setVerification} from '../input/verification';
import {getPanResponderStore} from './PanResponderStore';
import {VoiceRecorderModel} from './VoiceRecorderStore';

const done = jest.fn();
let model: VoiceRecorderModel;
let isRunning: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  done.mockClear();
  isRunning = false;
  setVerification(() => ({isUserVerified: true, redirectToVerificationPage: () => {}}));
  jest.spyOn(getPermissionStore(), 'hasPermission').mockResolvedValue(true);
  jest.spyOn(recorder, 'start').mockImplementation(async () => {
    isRunning = true;
  });
  jest.spyOn(recorder, 'stop').mockImplementation(async path => {
    isRunning = false;
    return path !== undefined;
  });
  model = new VoiceRecorderModel();
});
afterEach(() => jest.useRealTimers());

const hold = async (seconds: number) => {
  void model.recordVoiceMessage(done);
  await jest.advanceTimersByTimeAsync(seconds * 1000);
};

test.each([
  ['after a second', 1, 0, 200, 0],
  ['after two seconds', 2, 0, 200, 1],
  ['a little to the left', 5, -20, 100, 1],
  ['slid away', 5, -21, 300, 0],
  ['at the edge of the screen', 5, 0, 99, 0],
])('a button let go %s', async (_case, seconds, dx, moveX, sent) => {
  await hold(seconds);
  getPanResponderStore().setPanResponderPrevMovement(dx, moveX, 0);
  await model.finish('DELETE_OR_SEND');
  expect(done.mock.calls).toEqual(sent ? [[expect.stringMatching(/^vt7_voice_note_\w{10}_\d+\.aac$/), seconds]] : []);
  expect([isRunning, model.isRecording, model.recordingTime]).toEqual([false, false, 0]);
});

test('the slide before does not delete the next recording', async () => {
  getPanResponderStore().setPanResponderPrevMovement(-200, 50, 1);
  await hold(3);
  await model.finish('DELETE_OR_SEND');
  expect(done).toHaveBeenCalledTimes(1);
});

test('a recording is sent after two minutes, and only once', async () => {
  await hold(125);
  await model.finish('DELETE_OR_SEND');
  expect(done.mock.calls).toEqual([[expect.any(String), 120]]);
});

test('a recording is sent when going back takes the finger and closes the panel, and dropped when only the finger is taken', async () => {
  await hold(4);
  void model.lose();
  await model.finish('DELETE_OR_SEND');
  expect(done.mock.calls).toEqual([[expect.any(String), 4]]);
  await hold(4);
  void model.lose();
  await jest.advanceTimersByTimeAsync(1000);
  expect([isRunning, done.mock.calls.length]).toEqual([false, 1]);
});

test('nothing records for a finger that left while the member was asked, or the recorder started', async () => {
  let answer = (_isAllowed: boolean) => {};
  jest.spyOn(getPermissionStore(), 'hasPermission').mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  await hold(1);
  await model.finish('DELETE_OR_SEND');
  answer(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(recorder.start).not.toHaveBeenCalled();

  jest.spyOn(recorder, 'start').mockImplementation(async () => {
    void model.finish('DELETE_OR_SEND');
    isRunning = true;
  });
  await hold(5);
  expect([isRunning, model.isRecording, done.mock.calls.length]).toEqual([false, false, 0]);
});

test('a quick second press gets a recording of its own', async () => {
  // The finger of the first was taken away, and what it said is dropped.
  await hold(4);
  void model.lose();
  await hold(0.5);
  await model.finish('DELETE_OR_SEND');
  await jest.advanceTimersByTimeAsync(5000);
  expect([isRunning, model.recordingTime, done.mock.calls.length]).toEqual([false, 0, 0]);

  // The first was let go while the recorder started.
  jest.spyOn(recorder, 'start').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 500));
    isRunning = true;
  });
  await hold(0.1);
  await model.finish('DELETE_OR_SEND');
  await hold(4);
  expect(isRunning).toBe(true);
  await model.finish('DELETE_OR_SEND');
  expect(done.mock.calls).toEqual([[expect.any(String), 3]]);
});

test('leaving the application drops the recording; a microphone that refuses leaves nothing behind', async () => {
  let leave = () => {};
  jest.spyOn(applicationState, 'listenToApplicationState').mockImplementation(listener => {
    leave = () => listener('background');
    return () => {};
  });
  await hold(5);
  leave();
  await jest.advanceTimersByTimeAsync(0);
  expect([isRunning, model.isRecording, done.mock.calls.length]).toEqual([false, false, 0]);

  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(recorder, 'start').mockRejectedValue(new Error('NotAllowedError'));
  await hold(5);
  await model.finish('DELETE_OR_SEND');
  expect([model.isRecording, done.mock.calls.length]).toEqual([false, 0]);
});
