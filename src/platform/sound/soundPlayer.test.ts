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
};
jest.mock('expo-audio', () => ({createAudioPlayer: () => mockPlayer, setAudioModeAsync: async () => {}}));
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
});
