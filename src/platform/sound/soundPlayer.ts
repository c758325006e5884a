import {type AudioPlayer, type AudioStatus, createAudioPlayer} from 'expo-audio';
import {giveSoundBack, setAudioMode, takeSound} from './audioMode';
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

const remove = (player: AudioPlayer) => {
  // Android lets the music of other applications go on when a sound stops, not when its player goes.
  player.pause();
  player.remove();
  player.release();
};

const open = async (path: string, seconds: number) => {
  await setAudioMode(false);
  const address = await getSoundAddress(path);
  // Without the option, iOS closes the session shortly after a pause, under a recording that may have begun.
  const player = createAudioPlayer({uri: address}, {keepAudioSessionActive: true});
  try {
    await untilLoaded(player);
    // Earlier, this can end the application on iOS.
    if (seconds > 0) await player.seekTo(seconds, 0, 0);
    return player;
  } catch (error) {
    remove(player);
    throw error;
  }
};

const load: SoundPlayer['load'] = async (path, seconds, listener) => {
  const user = {};
  takeSound(user);
  const player = await open(path, seconds).catch(error => {
    giveSoundBack(user);
    throw error;
  });
  let wasPlaying = false;
  let isAtEnd = false;
  const follow = ({playing, didJustFinish, currentTime}: AudioStatus) => {
    // iOS may tell of the last stop before the end or after it.
    if (isAtEnd || (playing === wasPlaying && !didJustFinish)) return;
    isAtEnd = didJustFinish;
    wasPlaying = playing && !didJustFinish;
    listener(wasPlaying, didJustFinish ? 0 : currentTime);
    if (didJustFinish) giveSoundBack(user);
  };
  const subscription = player.addListener(STATUS, follow);
  return {
    play: async () => {
      takeSound(user);
      if (isAtEnd) {
        // Only browsers start again by themselves, and without the pause Android starts while it seeks.
        player.pause();
        await player.seekTo(0);
        isAtEnd = false;
      }
      player.play();
    },
    // After a pause by the system, as for a call, the sound goes on: only the member's own gives it back.
    pause: () => {
      player.pause();
      giveSoundBack(user);
    },
    release: () => {
      subscription.remove();
      if (wasPlaying) listener(false, player.currentTime);
      remove(player);
      giveSoundBack(user);
    },
  };
};

export const soundPlayer: SoundPlayer = {load};
