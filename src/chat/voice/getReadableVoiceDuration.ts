/** "2:05" for 125 seconds. */
export const getReadableVoiceDuration = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
