const PULSE = 2500;

/** Tells the peer that the member types: for a moment after a change of the text, once at a time. */
export class TypingPulse {
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly write: (isTyping: boolean) => void) {}

  start() {
    if (this.timer) return;
    this.write(true);
    this.timer = setTimeout(() => this.stop(), PULSE);
  }

  stop() {
    if (!this.timer) return;
    clearTimeout(this.timer);
    this.timer = undefined;
    this.write(false);
  }
}
