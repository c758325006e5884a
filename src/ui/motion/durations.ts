/** One full turn, in milliseconds. */
export const DOWNLOADING_AJAX_SPINNER_DURATION = 1000;
export const DOWNLOADING_VOICE_SPINNER_DURATION = 1000;

/** One leg of the shake: how long, in milliseconds, and how far, in layout pixels. */
export const ERROR_SHAKE_ANIMATION_DURATION = 100;
export const ERROR_SHAKE_ANIMATION_DIMENSION = 7;
