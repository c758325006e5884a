import {type AudioPlayer, type AudioStatus, createAudioPlayer} from 'expo-audio';
import {setAudioMode} from './audioMode';
import {getSoundAddress} from './soundAddress';

/** Called whenever the sound starts or stops, also by a call or the system. At its end it stands at 0 again. */
export type SoundListener = (isPlaying: boolean, seconds: number) => void;

export type Sound = {
  /** Goes on where it stands. */
  play: () => Promise<void>;
  pause: () => void;
  /** Silences it for good. */
  release: () => void;
};

type SoundPlayer = {
  /** A silent sound that stands at that second. Rejects when the file can't be played. */
  load: (path: string, seconds: number, listener: SoundListener) => Promise<Sound>;
};

const STATUS = 'playbackStatusUpdate';

const untilLoaded = (player: AudioPlayer) =>
  new Promise<void>((resolve, reject) => {
    const settle = (isLoaded: boolean, error?: string | null) => {
      if (!isLoaded && !error) return;
      subscription.remove();
      if (error) reject(new Error(error));
      else resolve();
    };
    const subscription = player.addListener(STATUS, ({isLoaded, error}) => settle(isLoaded, error));
    settle(player.isLoaded);
  });

const load: SoundPlayer['load'] = async (path, seconds, listener) => {
  await setAudioMode(false);
  const address = await getSoundAddress(path);
  // Without the option, iOS closes the session shortly after a pause, under a recording that may have begun.
  const player = createAudioPlayer({uri: address}, {keepAudioSessionActive: true});
  let wasPlaying = false;
  let isAtEnd = false;
  const follow = ({playing, didJustFinish, currentTime}: AudioStatus) => {
    if (didJustFinish) isAtEnd = true;
    const isPlaying = playing && !didJustFinish;
    if (isPlaying === wasPlaying) return;
    wasPlaying = isPlaying;
    listener(isPlaying, didJustFinish ? 0 : currentTime);
  };
  const release = () => {
    player.remove();
    player.release();
  };
  try {
    await untilLoaded(player);
    // Earlier, this can end the application on iOS.
    if (seconds > 0) await player.seekTo(seconds, 0, 0);
  } catch (error) {
    release();
    throw error;
  }
  const subscription = player.addListener(STATUS, follow);
  return {
    play: async () => {
      if (isAtEnd) {
        isAtEnd = false;
        // Only browsers start again by themselves, and without the pause Android starts while it seeks.
        player.pause();
        await player.seekTo(0);
      }
      player.play();
    },
    pause: () => player.pause(),
    release: () => {
      subscription.remove();
      if (wasPlaying) listener(false, player.currentTime);
      release();
    },
  };
};

export const soundPlayer: SoundPlayer = {load};
