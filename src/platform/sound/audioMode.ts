import {setAudioModeAsync, setIsAudioActiveAsync} from 'expo-audio';
import {Platform} from 'react-native';

/** A player that has just stopped still counts as playing; taken away from it now, the sound would go on at the next return. */
const UNTIL_SILENT = 200;

let giving: ReturnType<typeof setTimeout> | undefined;

/** Another sound follows: the music of other applications waits on. */
export const keepSound = () => clearTimeout(giving);

/** The music of other applications goes on. Android sees to that by itself, and there the same call would forbid the next sound. */
export const giveSoundBack = () => {
  keepSound();
  if (Platform.OS === 'ios') giving = setTimeout(() => setIsAudioActiveAsync(false).catch(() => {}), UNTIL_SILENT);
};

/** Each field has to be given: a missing one falls back to its default, and a muted iPhone then stays silent. */
export const setAudioMode = (allowsRecording: boolean) => {
  keepSound();
  return setAudioModeAsync({
    allowsRecording,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldPlayInBackground: false,
    allowsBackgroundRecording: false,
    shouldRouteThroughEarpiece: false,
  });
};
