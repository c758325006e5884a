import {Platform} from 'react-native';
import {soundPlayer} from './soundPlayer';

type Status = {playing: boolean; didJustFinish: boolean; currentTime: number};

let mockTell: (status: Status) => void = () => {};
const mockPlayer = {
  isLoaded: true,
  addListener: (_name: string, listener: typeof mockTell) => {
    mockTell = listener;
    return {remove: () => {}};
  },
  seekTo: jest.fn(async () => {}),
  play: jest.fn(),
  pause: jest.fn(),
  remove: jest.fn(),
  release: jest.fn(),
};
const mockSetActive = jest.fn(async (_isActive: boolean) => {});
jest.mock('expo-audio', () => ({
  createAudioPlayer: () => mockPlayer,
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: (isActive: boolean) => mockSetActive(isActive),
}));
jest.mock('./soundAddress', () => ({getSoundAddress: async (path: string) => path}));

const end = {playing: false, didJustFinish: true, currentTime: 3};
const stop = {playing: false, didJustFinish: false, currentTime: 3};

test.each([
  ['before its end', [stop, end]],
  ['after its end', [end, stop]],
])('a note whose stop is told %s begins anew', async (_case, statuses) => {
  const listener = jest.fn();
  const sound = await soundPlayer.load('/a', 0, listener);
  await sound.play();
  for (const status of [{...stop, playing: true, currentTime: 0}, ...statuses]) mockTell(status);
  expect(listener).toHaveBeenLastCalledWith(false, 0);
  await sound.play();
  expect(mockPlayer.seekTo).toHaveBeenLastCalledWith(0);
  sound.release();
});

test('a note that is given up while it plays stops first: on Android, other music would stay silent', async () => {
  const sound = await soundPlayer.load('/a', 0, () => {});
  await sound.play();
  mockPlayer.pause.mockClear();
  sound.release();
  const [pause, remove] = [mockPlayer.pause, mockPlayer.remove].map(({mock}) => mock.invocationCallOrder.at(-1) ?? Number.NaN);
  expect(pause).toBeLessThan(remove as number);
});

test('on an iPhone, a note that was given up while it loaded does not silence the one that plays', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.useFakeTimers();
  const [givenUp, heard] = await Promise.all(['/a', '/b'].map(path => soundPlayer.load(path, 0, () => {})));
  await heard?.play();
  givenUp?.release();
  jest.advanceTimersByTime(1000);
  expect(mockSetActive).not.toHaveBeenCalled();
  heard?.pause();
  jest.advanceTimersByTime(1000);
  expect(mockSetActive.mock.calls).toEqual([[false]]);
});
