import {AudioModule, AudioQuality, type AudioRecorder, IOSOutputFormat, type RecordingOptions} from 'expo-audio';
import {getInfoAsync} from 'expo-file-system/legacy';
import {Platform} from 'react-native';
import {EMPTY_RECORDING_BYTES} from '../../config/constants';
import {files} from '../storage/files';
import {giveSoundBack, setAudioMode, takeSound} from './audioMode';

/** One recording at a time. */
export type Recorder = {
  /** Rejects when the microphone can't be used. */
  start: () => Promise<void>;
  /** Frees the microphone. Resolves to whether the path now holds a recording; without a path it is thrown away. */
  stop: (path?: string) => Promise<boolean>;
};

const options = {
  extension: '.aac',
  sampleRate: 22050,
  numberOfChannels: 1,
  // More can make iOS refuse.
  bitRate: 32000,
  android: {outputFormat: 'aac_adts', audioEncoder: 'aac'},
  ios: {outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW},
  web: {},
} satisfies RecordingOptions;

const toPath = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));

let running: AudioRecorder | undefined;

const keep = async (uri: string | null, path?: string) => {
  if (!uri) return false;
  const info = await getInfoAsync(uri);
  const isKept = path !== undefined && info.exists && info.size >= EMPTY_RECORDING_BYTES;
  if (isKept) await files.move(toPath(uri), path);
  else await files.remove(toPath(uri));
  return isKept;
};

const end = async (ended: AudioRecorder, path?: string) => {
  try {
    // A call may have ended it already; what was said until then is there.
    await ended.stop().catch(() => {});
    return await keep(ended.uri, path);
  } finally {
    ended.release();
    // Otherwise iOS may play through the quiet loudspeaker.
    await setAudioMode(false).catch(() => {});
    giveSoundBack(recorder);
  }
};

let ending: Promise<boolean> | undefined;

export const recorder: Recorder = {
  start: async () => {
    // The end of one recording would also end the next on iOS.
    await Promise.allSettled([recorder.stop(), ending]);
    takeSound(recorder);
    try {
      await setAudioMode(true);
      running = new AudioModule.AudioRecorder({...options, ...(Platform.OS === 'ios' ? options.ios : options.android)});
      // Without its own options, iOS would write over the recording before.
      await running.prepareToRecordAsync(options);
      running.record();
    } catch (error) {
      await recorder.stop().catch(() => {});
      giveSoundBack(recorder);
      throw error;
    }
  },
  stop: async path => {
    if (!running) return false;
    ending = end(running, path);
    running = undefined;
    return ending;
  },
};
