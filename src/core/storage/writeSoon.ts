import {getApplicationState, listenToApplicationState} from '../../platform/system/appState';
import {attempt} from '../attempt';

const GATHERED_FOR = 1000;

const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let isListening = false;

export const writeWaiting = () => {
  clearTimeout(timer);
  timer = undefined;
  const writes = [...waiting];
  waiting.clear();
  // A full phone refuses them. The next change writes them again.
  for (const write of writes) void attempt('WRITE_SOON', write);
};

/** One write for all changes of a second. Out of sight the application can end at any moment, so nothing waits then. */
export const writeSoon = (write: () => void) => {
  if (!isListening) listenToApplicationState(state => state !== 'active' && writeWaiting());
  isListening = true;
  waiting.add(write);
  if (getApplicationState() === 'active') timer ??= setTimeout(writeWaiting, GATHERED_FOR);
  else writeWaiting();
};
