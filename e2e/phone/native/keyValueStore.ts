import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

/** react-native-mmkv (HybridMMKV.cpp) by way of react-native-nitro-modules. */
export const keyValueStore = ({engine}: Application, {stored}: Phone): NativeModules => {
  const open = ({id}: {id: string}) => {
    const values = stored.get(id) ?? new Map<string, string>();
    stored.set(id, values);
    return {
      id,
      set: (key: string, value: string) => void values.set(key, value),
      getString: (key: string) => values.get(key),
      remove: (key: string) => values.delete(key),
      clearAll: () => values.clear(),
      checkContentChanged() {},
    };
  };
  const objects: Record<string, object> = {
    MMKVFactory: {defaultMMKVInstanceId: 'mmkv.default', initializeMMKV() {}, createMMKV: open},
    MMKVPlatformContext: {getBaseDirectory: () => '/data', getAppGroupDirectory: () => undefined},
  };
  return {
    NitroModules: {
      install: () => {
        engine.realm.NitroModulesProxy = {
          createHybridObject: (name: string) => objects[name],
          hasHybridObject: (name: string) => name in objects,
        };
      },
    },
  };
};
