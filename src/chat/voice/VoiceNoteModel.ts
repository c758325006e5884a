import {makeAutoObservable} from 'mobx';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import type {FindMessage} from '../message/ChatMessage';
import {getAttachment} from '../message/getAttachment';
import {getReadableVoiceDuration} from './getReadableVoiceDuration';
import {VoiceAudioHelper} from './VoiceAudioHelper';

/** One voice message: whether its file is here, and where it stands. */
export class VoiceNoteModel {
  isDownloaded: boolean;
  isDownloading = false;
  isPlaying = false;
  /** Seconds, at the moment it last started or stopped. The next play goes on from there. */
  currentTime = 0;
  readonly voiceDuration: number;
  private readonly fileName: string;
  private changedAt = 0;

  constructor(findMessage: FindMessage) {
    const message = findMessage();
    this.fileName = getAttachment(message?.message);
    this.voiceDuration = message?.voiceDuration ?? 0;
    this.isDownloaded = message?.isDownloaded === 1;
    makeAutoObservable<VoiceNoteModel, 'changedAt'>(this, {changedAt: false, getPosition: false}, {autoBind: true});
    void this.checkVoiceDownloaded();
  }

  get voiceDurationValue() {
    return getReadableVoiceDuration(this.voiceDuration);
  }

  /** Seconds, now. */
  getPosition() {
    const elapsed = this.isPlaying ? (Date.now() - this.changedAt) / 1000 : 0;
    return Math.min(this.currentTime + elapsed, this.voiceDuration);
  }

  setIsDownloaded(value: boolean) {
    this.isDownloaded = value;
  }

  setIsDownloading(value: boolean) {
    this.isDownloading = value;
  }

  async checkVoiceDownloaded() {
    this.setIsDownloaded(await VoiceAudioHelper.checkVoiceDownloaded(this.fileName));
  }

  /** Silences any other note. */
  async playVoice() {
    try {
      await VoiceAudioHelper.play(this.fileName, this.currentTime, this.follow);
    } catch (error) {
      this.follow(false, 0);
      getCrashlyticsStore().logError(error, 'play Voice Note - VoiceNote');
      openErrorPopUp();
    }
  }

  pauseVoice() {
    VoiceAudioHelper.pause();
  }

  async downloadVoice() {
    this.setIsDownloading(true);
    try {
      if (!(await VoiceAudioHelper.checkVoiceDownloaded(this.fileName))) await VoiceAudioHelper.downloadVoiceFile(this.fileName);
      // Playing fetches a file that is still missing.
      this.setIsDownloaded(true);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'download Voice Note - VoiceNote');
    } finally {
      this.setIsDownloading(false);
    }
  }

  private follow(isPlaying: boolean, seconds: number) {
    this.isPlaying = isPlaying;
    this.currentTime = seconds;
    this.changedAt = Date.now();
  }
}
