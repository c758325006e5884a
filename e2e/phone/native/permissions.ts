import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

/**
 * react-native-permissions: RNPermissionsModuleImpl.kt and RNPermissions.mm with its handlers.
 * Android can't tell a permission that was refused for good from one that nobody asked for; iOS asks once.
 */
export const permissions = (_application: Application, phone: Phone): NativeModules => {
  const {isAndroid} = phone;
  const nameOf = (permission: string) => permission.replace(/^.*\./, '');
  const check = (name: string) => {
    const status = phone.permissions.get(name) ?? 'denied';
    return isAndroid && status === 'blocked' ? 'denied' : status;
  };
  const request = async (name: string) => {
    const known = phone.permissions.get(name);
    if (known === 'granted' || known === 'blocked') return known;
    const answer = await phone.ask(name);
    if (answer === 'denied' && !isAndroid) phone.permissions.set(name, 'blocked');
    return phone.permissions.get(name);
  };
  return {
    RNPermissions: {
      check: async (permission: string) => check(nameOf(permission)),
      request: async (permission: string) => request(nameOf(permission)),
      checkMultiple: async (all: string[]) => Object.fromEntries(all.map(permission => [permission, check(nameOf(permission))])),
      requestMultiple: async (all: string[]) => {
        const answers: Record<string, unknown> = {};
        for (const permission of all) answers[permission] = await request(nameOf(permission));
        return answers;
      },
    },
  };
};
