import {setAudioModeAsync, setIsAudioActiveAsync} from 'expo-audio';
import {Platform} from 'react-native';

/** A player that has just stopped still counts as playing; taken away from it now, the sound would go on at the next return. */
const UNTIL_SILENT = 200;

/** The sounds and recordings that are on, or on their way. */
const users = new Set<object>();
let giving: ReturnType<typeof setTimeout> | undefined;

/** The music of other applications waits until every user has given the sound back. */
export const takeSound = (user: object) => {
  clearTimeout(giving);
  users.add(user);
};

/** The music of other applications goes on. Android sees to that by itself, and there the same call would forbid the next sound. */
export const giveSoundBack = (user: object) => {
  users.delete(user);
  clearTimeout(giving);
  if (Platform.OS === 'ios' && users.size === 0) giving = setTimeout(() => setIsAudioActiveAsync(false).catch(() => {}), UNTIL_SILENT);
};

/**
 * Each field has to be given: a missing one falls back to its default, and a muted iPhone then stays silent.
 * Android needs none of them, and the same call would bring a screen reader from the member's headphones to the loudspeaker.
 */
export const setAudioMode = async (allowsRecording: boolean) => {
  if (Platform.OS !== 'ios') return;
  await setAudioModeAsync({
    allowsRecording,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldPlayInBackground: false,
    allowsBackgroundRecording: false,
    shouldRouteThroughEarpiece: false,
  });
};
