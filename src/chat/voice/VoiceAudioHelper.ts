import {getAppConfig} from '../../config/AppConfig';
import {delay} from '../../core/delay';
import {checkAttachmentDownloaded, downloadAttachment, getDocumentPath, readFile} from '../../core/localFiles';
import {recorder} from '../../platform/sound/recorder';
import {type Sound, type SoundListener, soundPlayer} from '../../platform/sound/soundPlayer';

/** The voice note that plays, or is on its way to it. There is never a second one. */
let current: {listener: SoundListener; sound?: Sound} | undefined;

const silence = () => {
  const {sound} = current ?? {};
  current = undefined;
  sound?.release();
};

/** Voice notes lie in the documents directory under their own names. Their listener stands for them. */
export const VoiceAudioHelper = {
  /** Rejects when the microphone can't be used. */
  record: async () => {
    silence();
    await recorder.start();
  },

  /** Resolves to whether a recording now lies under the name; without a name it is thrown away. */
  stopRecording: (fileName?: string) => recorder.stop(getDocumentPath(fileName)),

  /** As base64 text, for the server. */
  getVoiceFile: async (fileName: string) => {
    await delay(2000, 'GET_VOICE_FILE');
    const text = await readFile(getDocumentPath(fileName) ?? '');
    if (!text) throw new Error('The recording can not be read');
    return text;
  },

  downloadVoiceFile: (fileName: string) => downloadAttachment(getAppConfig().voiceAttachmentURL, fileName),

  checkVoiceDownloaded: (fileName: string) => checkAttachmentDownloaded(fileName).catch(() => false),

  /** Goes on with a paused note, else starts at that second. Rejects when the file can't be had or played while it is still wanted. */
  play: async (fileName: string, seconds: number, listener: SoundListener) => {
    if (current?.listener === listener) return current.sound?.play();
    silence();
    const path = getDocumentPath(fileName);
    if (!path) throw new Error('The message names no voice note');
    const turn: typeof current = {listener};
    current = turn;
    try {
      const isHere = (await VoiceAudioHelper.checkVoiceDownloaded(fileName)) || (await VoiceAudioHelper.downloadVoiceFile(fileName));
      // Meanwhile the member may have left, or started another note.
      if (current !== turn) return;
      if (!isHere) throw new Error('The voice note can not be fetched');
      const sound = await soundPlayer.load(path, seconds, listener);
      if (current !== turn) return sound.release();
      turn.sound = sound;
      await sound.play();
    } catch (error) {
      if (current !== turn) return;
      silence();
      throw error;
    }
  },

  pause: () => current?.sound?.pause(),

  /** Ends what plays, not what is being recorded. */
  stopAllRecordings: silence,
};
