import type {Application} from './Application';
import {device} from './native/device';
import {dialogs} from './native/dialogs';
import {expo} from './native/expo';
import {firebase} from './native/firebase';
import {framework} from './native/framework';
import {keyValueStore} from './native/keyValueStore';
import {permissions} from './native/permissions';
import {picturePicker} from './native/picturePicker';
import {services} from './native/services';
import type {Phone} from './Phone';

export type NativeModule = Record<string, unknown>;
/** By the names under which the application asks for them. Null: this phone has none. */
export type NativeModules = Record<string, NativeModule | null>;

/** Asked of every module, by the framework or by a promise that tries to unpack it. */
const common: NativeModule = {then: undefined, toJSON: undefined, addListener() {}, removeListeners() {}};

/** A function that nobody has written can be found, but whoever calls it breaks the journey. */
export const complete = ({errors}: Application, name: string, functions: NativeModule) =>
  new Proxy(functions, {
    get: (_target, key) => {
      if (key in functions || typeof key === 'symbol') return functions[key as string];
      if (key in common) return common[key];
      return () => errors.add(`Nobody has written ${name}.${key}, see e2e/phone/native`);
    },
  });

export const nativeModules = (application: Application, phone: Phone) => {
  const parts = [framework, device, dialogs, expo, firebase, keyValueStore, permissions, picturePicker, services];
  const written: NativeModules = Object.assign({}, ...parts.map(write => write(application, phone)));
  const found = new Map<string, NativeModule | null>();
  return (name: string) => {
    if (!found.has(name)) found.set(name, written[name] === null ? null : complete(application, name, written[name] ?? {}));
    return found.get(name);
  };
};
