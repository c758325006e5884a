import {makeAutoObservable} from 'mobx';
import {LONGEST_RECORDING} from '../../config/constants';
import {CommonHelpers} from '../../core/CommonHelpers';
import {delay} from '../../core/delay';
import {listenToApplicationState} from '../../platform/system/appState';
import {getAppState} from '../../shell/AppState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {checkVerified} from '../input/verification';
import {VoiceAudioHelper} from '../voice/VoiceAudioHelper';
import {getPanResponderStore} from './PanResponderStore';

export type OnDoneRecording = (fileName: string, seconds: number) => void;
type Press = {onDoneRecording: OnDoneRecording};

const SECOND = 1000;
/** Whole seconds. Anything shorter was a slip of the finger. */
const SHORTEST = 2;
/** Between the start of a gesture that goes back and its end. */
const LONGEST_GESTURE = SECOND;

const mayRecord = async () => {
  const isAllowed = await getPermissionStore().hasPermission('MICROPHONE', false, 'VOICE');
  // After a refusal, the return from the system's question is still to come.
  getAppState().setShouldBlockAppState(!isAllowed);
  return isAllowed;
};

/** One recording, for as long as the button is held. */
export class VoiceRecorderModel {
  isRecording = false;
  /** Whole seconds. */
  recordingTime = 0;
  /** Each press has its own mark: permissions and the recorder answer late. */
  private press: Press | undefined;
  private endListening: (() => void) | undefined;
  /** There is one recorder: a press waits until it has started, and perhaps ended again, for the one before. */
  private turn = Promise.resolve();

  constructor() {
    makeAutoObservable<VoiceRecorderModel, 'press' | 'endListening' | 'turn'>(
      this,
      {press: false, endListening: false, turn: false},
      {autoBind: true},
    );
  }

  async recordVoiceMessage(onDoneRecording: OnDoneRecording) {
    // The finger of the press before was taken away, and nobody has closed the panel yet.
    if (this.isRecording) void this.stop(false);
    const press = {onDoneRecording};
    this.press = press;
    const button = getPanResponderStore();
    button.resetMovement();
    void button.handleVoiceRecorderPanResponderStatus();
    if (!checkVerified() || !(await mayRecord())) return;
    this.turn = this.turn.then(() => this.start(press));
    await this.turn;
  }

  private async start(press: Press) {
    if (this.press !== press) return;
    try {
      await VoiceAudioHelper.record();
    } catch (error) {
      console.warn('The recorder did not start', error);
      return;
    }
    // The button was let go while the recorder started.
    if (this.press !== press) await VoiceAudioHelper.stopRecording();
    else this.count(press);
  }

  /** The end of a press. What was slid away or hardly begun is dropped. */
  async finish(kind: 'DELETE' | 'DELETE_OR_SEND') {
    if (!this.press) return;
    const button = getPanResponderStore();
    const isSent = kind === 'DELETE_OR_SEND' && !button.isInDeleteZone && this.recordingTime >= SHORTEST;
    await this.stop(isSent);
  }

  /** The finger was taken away. Whoever goes back closes the panel next, which may send; after a prompt nobody chose to. */
  async lose() {
    const {press, isRecording} = this;
    if (!press) return;
    getPanResponderStore().setGestureEnabled(false);
    if (isRecording) await delay(LONGEST_GESTURE, 'LOST_RECORDING');
    if (this.press === press) await this.finish('DELETE');
  }

  private count(press: Press) {
    this.isRecording = true;
    const startedAt = Date.now();
    const timer = setInterval(() => {
      const elapsed = Date.now() - startedAt;
      this.setRecordingTime(Math.floor(Math.min(elapsed, LONGEST_RECORDING) / SECOND));
      if (elapsed >= LONGEST_RECORDING && this.press === press) void this.stop(true);
    }, SECOND);
    // A recording would go on by itself when the member comes back.
    const endStateListening = listenToApplicationState(state => {
      if (state !== 'active') void this.finish('DELETE');
    });
    this.endListening = () => {
      clearInterval(timer);
      endStateListening();
    };
  }

  private setRecordingTime(seconds: number) {
    this.recordingTime = seconds;
  }

  private async stop(isSent: boolean) {
    const {press, recordingTime, isRecording} = this;
    this.press = undefined;
    getPanResponderStore().play(isSent ? 'ON_SEND_ANIMATION' : 'DELETE_ANIMATION');
    if (!isRecording) return;
    this.endListening?.();
    this.isRecording = false;
    this.recordingTime = 0;
    const fileName = CommonHelpers.getAudioPath();
    const isKept = await VoiceAudioHelper.stopRecording(isSent ? fileName : undefined).catch(() => false);
    if (isKept) press?.onDoneRecording(fileName, recordingTime);
  }
}

let store: VoiceRecorderModel | undefined;
export const getVoiceRecorderStore = () => (store ??= new VoiceRecorderModel());
