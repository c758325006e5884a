import vm from 'node:vm';

/** The global object of the application. What its code checks with `instanceof` must be made with these classes. */
export type Realm = {
  Error: ErrorConstructor;
  Promise: PromiseConstructor;
  Uint8Array: Uint8ArrayConstructor;
  [name: string]: unknown;
};
type Timer = NodeJS.Timeout | number;
type Work = (...values: never[]) => unknown;

/** The JavaScript engine of a phone, for one run of the application. */
export class Engine {
  private context = vm.createContext();
  readonly realm: Realm;
  private timers = new Set<Timer>();
  private hasEnded = false;

  /** `report` hears of what would be a red screen or the application's end. */
  constructor(private report: (error: unknown) => void) {
    this.realm = vm.runInContext('globalThis', this.context);
    const {guard} = this;
    const start = (timer: Timer) => {
      this.timers.add(timer);
      return timer;
    };
    const stop = (timer?: Timer) => {
      clearTimeout(timer);
      if (timer) this.timers.delete(timer);
    };
    Object.assign(this.realm, {
      setTimeout: (work: Work, ms: number, ...values: never[]) => start(setTimeout(guard(work), ms, ...values)),
      setInterval: (work: Work, ms: number, ...values: never[]) => start(setInterval(guard(work), ms, ...values)),
      clearTimeout: stop,
      clearInterval: stop,
      requestAnimationFrame: (work: (time: number) => void) =>
        start(
          setTimeout(
            guard(() => work(performance.now())),
            16,
          ),
        ),
      cancelAnimationFrame: stop,
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook: (text: string) => process.env.LOG && console.log(text),
      TextEncoder,
      TextDecoder,
      // Without it the framework brings a Promise of its own, which an async function doesn't give.
      HermesInternal: {hasPromise: () => true},
      // With it Reanimated stays in this runtime: there is no second one for animations.
      jest: {},
      RN$Bridgeless: true,
      RN$useAlwaysAvailableJSErrorHandling: true,
      RN$handleException: (error: unknown) => {
        this.report(error);
        return true;
      },
    });
  }

  /** What the system calls in the application: nothing once that has ended, and nobody else catches its errors. */
  guard =
    <Values extends unknown[]>(work: (...values: Values) => unknown) =>
    (...values: Values) => {
      if (this.hasEnded) return undefined;
      try {
        return work(...values);
      } catch (error) {
        return this.report(error);
      }
    };

  run(script: vm.Script) {
    this.guard(() => script.runInContext(this.context))();
  }

  end() {
    this.hasEnded = true;
    for (const timer of this.timers) clearTimeout(timer);
  }
}
