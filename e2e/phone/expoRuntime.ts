import {randomUUID} from 'node:crypto';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private heard = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.heard.get(name) ?? new Set();
    this.heard.set(name, listeners.add(listener));
    return {remove: () => listeners.delete(listener)};
  }
  removeListener(name: string, listener: Listener) {
    this.heard.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.heard.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of this.heard.get(name) ?? []) listener(...values);
  }
  listenerCount(name: string) {
    return this.heard.get(name)?.size ?? 0;
  }
}

class NativeModule extends EventEmitter {}

/** An object whose other half lives in native code until it is released. */
export class SharedObject extends EventEmitter {
  release() {}
}

class SharedRef extends SharedObject {}

/** What expo-modules-core puts into the engine before the application runs: JSIUtils.cpp and EXJSIInstaller.mm. */
export const expoRuntime = (modules: object) => ({EventEmitter, NativeModule, SharedObject, SharedRef, modules, uuidv4: randomUUID});
