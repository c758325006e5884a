import type {Recorder} from './recorder';

const mockLog: string[] = [];
jest.mock('expo-audio', () => ({
  IOSOutputFormat: {},
  AudioQuality: {},
  setAudioModeAsync: async ({allowsRecording}: {allowsRecording: boolean}) => {
    mockLog.push(allowsRecording ? 'microphone on' : 'microphone off');
  },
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

test('a recording begins after the one before has ended: an iPhone would end both', async () => {
  await recorder.start();
  const end = recorder.stop();
  await recorder.start();
  await end;
  expect(mockLog).toEqual(['microphone on', 'record', 'microphone off', 'microphone on', 'record']);
});
