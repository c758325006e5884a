import {EMPTY_RECORDING_BYTES} from '../../config/constants';
import {write} from '../storage/files.web';
import type {Recorder} from './recorder';

type Recording = {recorder: MediaRecorder; sound: Promise<Blob>};

let running: Recording | undefined;

const release = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

const record = (stream: MediaStream): Recording => {
  const started = new MediaRecorder(stream, {audioBitsPerSecond: 32000});
  // The whole sound comes at once, also when the microphone is pulled out.
  const sound = new Promise<Blob>(resolve => {
    started.ondataavailable = ({data}) => resolve(data);
  });
  started.start();
  return {recorder: started, sound};
};

export const recorder: Recorder = {
  start: async () => {
    await recorder.stop();
    const stream = await navigator.mediaDevices.getUserMedia({audio: true});
    try {
      running = record(stream);
    } catch (error) {
      release(stream);
      throw error;
    }
  },
  stop: async path => {
    const ended = running;
    running = undefined;
    if (!ended) return false;
    try {
      if (ended.recorder.state !== 'inactive') ended.recorder.stop();
      const sound = await ended.sound;
      if (!path || sound.size < EMPTY_RECORDING_BYTES) return false;
      await write(path, sound);
      return true;
    } finally {
      release(ended.recorder.stream);
    }
  },
};
