import {EventEmitter} from 'node:events';
import {readFileSync} from 'node:fs';
import {inspect} from 'node:util';
import vm from 'node:vm';
import {Engine} from './Engine';
import {expoRuntime} from './expoRuntime';
import {complete, nativeModules} from './nativeModules';
import type {Phone, Platform} from './Phone';
import {ViewTree} from './ViewTree';

type Emitter = {emit: (name: string, ...values: unknown[]) => void};

const BUILT = 'dist/test-phone';
const scripts = new Map<string, vm.Script>();

/** The JavaScript of the phone build, see scripts/buildForTests.mjs. */
const loadBundle = (platform: Platform) => {
  const {fileMetadata} = JSON.parse(readFileSync(`${BUILT}/metadata.json`, 'utf8'));
  const path = `${BUILT}/${fileMetadata[platform].bundle}`;
  const script = scripts.get(path) ?? new vm.Script(readFileSync(path, 'utf8'), {filename: path});
  scripts.set(path, script);
  return script;
};

/** One run of the application on a phone. */
export class Application {
  /** What would have been a red screen or the application's end. */
  readonly errors = new Set<string>();
  /** What the phone tells the native modules. */
  readonly system = new EventEmitter();
  readonly engine = new Engine(error => this.errors.add(inspect(error)));
  readonly tree = new ViewTree(this.engine);
  isShown = false;
  hasEnded = false;
  private window = 1;
  private callable = new Map<string, () => unknown>();

  constructor(phone: Phone) {
    const {realm} = this.engine;
    const findModule = nativeModules(this, phone);
    const proxy = new Proxy({}, {get: (_target, name) => (typeof name === 'symbol' ? undefined : findModule(name))});
    Object.assign(realm, {
      __turboModuleProxy: findModule,
      nativeModuleProxy: proxy,
      expo: complete(this, 'expo', {...expoRuntime(proxy), reloadAppAsync: async () => phone.reload()}),
      RN$registerCallableModule: (name: string, get: () => unknown) => this.callable.set(name, get),
      // Views whose looks the framework doesn't describe itself: react-native/ReactCommon/.../UIManagerBinding and the view managers.
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({RNSScreen: {}}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    });
    this.engine.run(loadBundle(phone.platform));
  }

  show() {
    this.isShown = true;
    const registry = this.engine.realm.RN$AppRegistry as {runApplication: (name: string, options: object) => void};
    this.window += 10;
    this.engine.guard(() => registry.runApplication('VonteraApp', {rootTag: this.window, initialProps: {}}))();
  }

  /** Android's ReactDelegate: the JavaScript stays when the window goes. */
  closeWindow() {
    this.engine.guard(() => (this.engine.realm.RN$stopSurface as (root: number) => void)(this.window))();
    this.tree.remove(this.window);
  }

  /** What a native module tells whoever listens. */
  emit(name: string, value?: unknown) {
    const emitter = this.callable.get('RCTDeviceEventEmitter')?.() as Emitter | undefined;
    this.engine.guard(() => emitter?.emit(name, value))();
  }

  end() {
    this.hasEnded = true;
    this.engine.end();
    this.system.emit('offline');
  }

  /** Android's HeadlessJsTaskService. */
  startTask(name: string, data: object) {
    const registry = this.callable.get('AppRegistry')?.() as {startHeadlessTask: (id: number, name: string, data: object) => void};
    this.engine.guard(() => registry.startHeadlessTask(1, name, data))();
  }

  /** The error with which a native function refuses. */
  refusal = (code: string, message: string) => Object.assign(new this.engine.realm.Error(message), {code});
}
