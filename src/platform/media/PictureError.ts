/** "UNREADABLE": broken, empty, too large or of a kind that this device can't read. "FAILED": anything else. */
export type PictureProblem = 'REFUSED' | 'NO_CAMERA' | 'UNREADABLE' | 'FAILED';

export class PictureError extends Error {
  constructor(
    readonly problem: PictureProblem,
    cause?: unknown,
  ) {
    super([problem, (cause as Error | undefined)?.message].filter(Boolean).join(': '));
  }
}
