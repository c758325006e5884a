import {makeAutoObservable} from 'mobx';
import {DELAY_FOR_VOICE_ANIMATION, TIME_TO_ENABLE_PAN_RESPONDER} from '../../config/constants';
import {delay} from '../../core/delay';

export type RecordButtonAnimation = 'NONE' | 'ON_OPEN_CONVERSATION' | 'DELETE_ANIMATION' | 'ON_SEND_ANIMATION';

const restAfter: Record<RecordButtonAnimation, number> = {
  NONE: 0,
  ON_OPEN_CONVERSATION: DELAY_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_ON_OPEN_CONVERSATION,
  DELETE_ANIMATION: DELAY_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_DELETE_ANIMATION,
  ON_SEND_ANIMATION: DELAY_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_ON_SEND_ANIMATION,
};

/** Layout pixels. Deleting is to the left in every language, as the panel says. */
const SLID_AWAY = -20;
const NEAR_THE_EDGE = 100;
const QUICK = 0.5;

/** The record button: where the finger is, and which animation plays. */
export class PanResponderModel {
  dx = 0;
  /** From the left edge of the screen. */
  moveX = 200;
  /** Layout pixels in a millisecond. */
  vx = 0;
  gestureEnabled = true;
  animationType: RecordButtonAnimation = 'NONE';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isInDeleteZone() {
    return this.dx < SLID_AWAY || this.moveX < NEAR_THE_EDGE;
  }

  /** Doesn't wait for the release. */
  get isThrownAway() {
    return this.moveX < NEAR_THE_EDGE || (this.vx > QUICK && this.dx < SLID_AWAY);
  }

  setPanResponderPrevMovement(dx: number, moveX: number, vx: number) {
    this.dx = dx;
    this.moveX = moveX;
    this.vx = Math.abs(vx);
  }

  /** A press without a move is judged by nothing that came before it. */
  resetMovement() {
    this.setPanResponderPrevMovement(0, 200, 0);
  }

  setGestureEnabled(value: boolean) {
    this.gestureEnabled = value;
  }

  /** Ignores presses for a while. */
  async handleVoiceRecorderPanResponderStatus() {
    if (!this.gestureEnabled) return;
    this.setGestureEnabled(false);
    await delay(TIME_TO_ENABLE_PAN_RESPONDER, 'GESTURE_STATUS');
    this.setGestureEnabled(true);
  }

  play(type: RecordButtonAnimation) {
    this.animationType = type;
    if (type !== 'ON_SEND_ANIMATION') this.gestureEnabled = false;
  }

  /** The button takes presses again soon after its animation has run. */
  async animationCallback() {
    const {animationType} = this;
    if (animationType === 'NONE') return;
    await delay(restAfter[animationType], animationType);
    if (this.animationType === animationType) this.rest();
  }

  private rest() {
    this.animationType = 'NONE';
    this.gestureEnabled = true;
    this.resetMovement();
  }
}

let store: PanResponderModel | undefined;
export const getPanResponderStore = () => (store ??= new PanResponderModel());
