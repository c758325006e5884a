import {Platform} from 'react-native';
import SpInAppUpdates, {IAUUpdateKind} from 'sp-react-native-in-app-updates';

export type InAppUpdate = {
  isNewerInStore: (currentVersion: string) => Promise<boolean>;
  /** Android downloads while the member goes on; iOS shows the message, which can be put off. */
  offer: (message: string) => Promise<void>;
};

export const inAppUpdate: InAppUpdate = {
  isNewerInStore: async curVersion => (await new SpInAppUpdates(false).checkNeedsUpdate({curVersion})).shouldUpdate === true,
  offer: message =>
    new SpInAppUpdates(false).startUpdate(Platform.OS === 'ios' ? {forceUpgrade: false, message} : {updateType: IAUUpdateKind.FLEXIBLE}),
};
