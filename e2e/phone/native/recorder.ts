import {randomUUID} from 'node:crypto';
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {pathToFileURL} from 'node:url';
import type {Application} from '../Application';
import {SharedObject} from '../expoRuntime';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';

const BYTES_A_SECOND = 4000;

/** expo-audio's microphone: AudioModule.kt with AudioRecorder.kt, and AudioModule.swift with AudioRecorder.swift. */
export const recorder = ({refusal}: Application, phone: Phone): NativeModule => {
  const {isAndroid, folders} = phone;
  let mayRecord = isAndroid;
  const checkPermission = () => {
    if (phone.permissions.get(isAndroid ? 'RECORD_AUDIO' : 'MICROPHONE') !== 'granted')
      throw refusal('ERR_AUDIO_PERMISSIONS', 'Missing audio recording permissions.');
  };

  class AudioRecorder extends SharedObject {
    private path = '';
    private since = 0;

    get uri() {
      return this.path && pathToFileURL(this.path).href;
    }
    async prepareToRecordAsync({extension}: {extension: string}) {
      checkPermission();
      const folder = join(folders.caches, 'Audio');
      mkdirSync(folder, {recursive: true});
      this.path = join(folder, `recording-${randomUUID()}${extension}`);
    }
    record() {
      checkPermission();
      if (!mayRecord) throw refusal('ERR_RECORDING_DISABLED', 'Recording not allowed on iOS. Enable with AudioModule.setAudioModeAsync');
      this.since = Date.now();
    }
    async stop() {
      checkPermission();
      const seconds = this.since ? (Date.now() - this.since) / 1000 : 0;
      this.since = 0;
      if (seconds) writeFileSync(this.path, new Uint8Array(Math.round(seconds * BYTES_A_SECOND)).fill(1));
    }
  }

  return {
    AudioRecorder,
    // Their JavaScript halves are put on while the package loads.
    AudioPlayer: class extends SharedObject {
      replace() {}
      setPlaybackRate() {}
    },
    setIsAudioActiveAsync: async () => {},
    setAudioModeAsync: async ({allowsRecording}: {allowsRecording: boolean}) => {
      mayRecord = isAndroid || allowsRecording;
    },
  };
};
