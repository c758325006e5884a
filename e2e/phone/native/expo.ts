import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';
import {expoFetch} from './expoFetch';
import {fileSystem} from './fileSystem';
import {files} from './files';
import {recorder} from './recorder';

/** Expo's smaller packages. */
export const expo = (application: Application, phone: Phone): NativeModules => {
  const manifest = {extra: {settings: phone.settings}};
  return {
    EXDevLauncher: null,
    ExpoGo: null,
    ExpoUpdates: null,
    // ConstantsModule.kt gives a text, EXConstantsService.m an object.
    ExponentConstants: {manifest: phone.isAndroid ? JSON.stringify(manifest) : manifest, executionEnvironment: 'bare'},
    ExpoAudio: recorder(application, phone),
    ExpoBadgeModule: {setBadgeCountAsync: async () => true},
    ExpoFetchModule: expoFetch(application, phone),
    ExpoKeepAwake: {activate: async () => true},
    ExpoLocalization: {getLocales: () => [{languageTag: phone.language}]},
    ExpoNotificationPresenter: {dismissAllNotificationsAsync: async () => {}},
    ExpoScreenCapture: {allowScreenCapture: async () => {}, preventScreenCapture: async () => {}},
    FileSystem: files(application, phone),
    ExponentFileSystem: fileSystem(application, phone),
  };
};
