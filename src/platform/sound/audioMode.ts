import {setAudioModeAsync} from 'expo-audio';

/** Each field has to be given: a missing one falls back to its default, and a muted iPhone then stays silent. */
export const setAudioMode = (allowsRecording: boolean) =>
  setAudioModeAsync({
    allowsRecording,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldPlayInBackground: false,
    allowsBackgroundRecording: false,
    shouldRouteThroughEarpiece: false,
  });
