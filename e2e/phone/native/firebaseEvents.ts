import type {Application} from '../Application';

/** What nobody listens to yet waits: ReactNativeFirebaseEventEmitter.java and RNFBRCTEventEmitter.m. */
export const firebaseEvents = (application: Application) => {
  const listeners = new Map<string, number>();
  let waiting: [string, object][] = [];
  let isReady = false;
  const flush = () =>
    setImmediate(() => {
      const isHeard = ([name]: [string, object]) => isReady && (listeners.get(name) ?? 0) > 0;
      const due = waiting.filter(isHeard);
      waiting = waiting.filter(event => !isHeard(event));
      for (const [name, body] of due) application.emit(`rnfb_${name}`, body);
    });
  const count = (name: string, change: number) => listeners.set(name, Math.max(0, (listeners.get(name) ?? 0) + change));
  return {
    send: (name: string, body: object) => {
      waiting.push([name, body]);
      flush();
    },
    module: {
      eventsNotifyReady: (value: boolean) => {
        isReady = value;
        flush();
      },
      eventsAddListener: (name: string) => {
        count(name, 1);
        flush();
      },
      eventsRemoveListener: (name: string, all: boolean) => count(name, all ? Number.NEGATIVE_INFINITY : -1),
    },
  };
};

export type SendEvent = ReturnType<typeof firebaseEvents>['send'];
