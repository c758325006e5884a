import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';
import {SCREEN} from '../ViewTree';

const constants = (value: object) => ({getConstants: () => value});

const ignored = (names: string) => Object.fromEntries(names.split(' ').map(name => [name, () => {}]));

/** React Native's own modules. */
export const framework = ({engine}: Application, phone: Phone): NativeModules => {
  const {isAndroid, language, version} = phone;
  const screen = {...SCREEN, scale: 3, fontScale: 1};
  const pixels = {width: 3 * SCREEN.width, height: 3 * SCREEN.height, scale: 3, fontScale: 1, densityDpi: 480};
  /** Animations jump to their end: there is nothing to be seen of them. */
  const animated = {
    ...ignored('createAnimatedNode connectAnimatedNodes disconnectAnimatedNodes dropAnimatedNode setAnimatedNodeValue'),
    ...ignored('connectAnimatedNodeToView disconnectAnimatedNodeFromView restoreDefaultValues addAnimatedEventToView'),
    ...ignored('removeAnimatedEventFromView startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue stopAnimation'),
    ...ignored('startOperationBatch finishOperationBatch getValue'),
    startAnimatingNode: (_id: number, _node: number, {toValue}: {toValue: number}, done: (end: object) => void) =>
      setTimeout(engine.guard(() => done({finished: true, value: toValue}))),
  };
  const reactNativeVersion = {major: 0, minor: 86, patch: 3, prerelease: null};
  return {
    PlatformConstants: constants(
      isAndroid
        ? {Version: version, Release: '15', Model: 'Phone', Brand: 'Phone', Manufacturer: 'Phone', uiMode: 'normal', reactNativeVersion}
        : {osVersion: `${version}.2`, systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion},
    ),
    DeviceInfo: constants({
      Dimensions: isAndroid ? {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels} : {window: screen, screen},
    }),
    SourceCode: constants({scriptURL: 'file:///assets/index.bundle'}),
    I18nManager: constants({isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: language}),
    NativeMicrotasksCxx: {queueMicrotask: (work: () => void) => queueMicrotask(engine.guard(work))},
    // Null: the default of each.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, {has: () => true, get: () => () => null}),
    NativePerformanceCxx: null,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    Appearance: {getColorScheme: () => 'light'},
    AppState: {
      ...constants({initialAppState: phone.state}),
      getCurrentAppState: (done: (state: object) => void) => setImmediate(() => done({app_state: phone.state})),
    },
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      measure: (_view: unknown, done: (...frame: number[]) => void) => done(0, 0, SCREEN.width, 48, 0, 0),
    },
    SettingsManager: constants({settings: {AppleLocale: language.replace('-', '_'), AppleLanguages: [language]}}),
    HeadlessJsTaskSupport: ignored('notifyTaskFinished'),
    SoundManager: ignored('playTouchSound'),
    StatusBarManager: {...constants({HEIGHT: 24}), ...ignored('setStyle')},
    RNGestureHandlerModule: {install: () => true},
    BlobModule: ignored('createFromParts'),
  };
};
