import {Platform} from 'react-native';
import type {Recorder} from './recorder';

const mockLog: string[] = [];
jest.mock('expo-audio', () => ({
  IOSOutputFormat: {},
  AudioQuality: {},
  setAudioModeAsync: async ({allowsRecording}: {allowsRecording: boolean}) => {
    mockLog.push(allowsRecording ? 'microphone on' : 'microphone off');
  },
  setIsAudioActiveAsync: async () => {},
  AudioModule: {
    AudioRecorder: class {
      uri = null;
      prepareToRecordAsync = async () => {};
      record = () => mockLog.push('record');
      stop = () => new Promise(resolve => setTimeout(resolve, 20));
      release = () => {};
    },
  },
}));

// The name without its ending is the browser's twin here.
const {recorder} = require('./recorder.ts') as {recorder: Recorder};

test.each([
  ['ios', ['microphone on', 'record', 'microphone off', 'microphone on', 'record']],
  // There, the mode of the sound is the phone's: a screen reader would leave the headphones.
  ['android', ['record', 'record']],
] as const)('on %s, a recording begins after the one before has ended: an iPhone would end both', async (system, log) => {
  jest.replaceProperty(Platform, 'OS', system);
  mockLog.length = 0;
  await recorder.start();
  const end = recorder.stop();
  await recorder.start();
  await end;
  expect(mockLog).toEqual(log);
  await recorder.stop();
});
