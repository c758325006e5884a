import {Platform} from 'react-native';
import SpInAppUpdates, {IAUUpdateKind} from 'sp-react-native-in-app-updates';

export type InAppUpdate = {
  isNewerInStore: (currentVersion: string) => Promise<boolean>;
  /** Android downloads while the member goes on, and asks in its own words; iOS shows these, and can be put off. */
  offer: (texts: {title: string; message: string; agree: string; cancel: string}) => Promise<void>;
};

export const inAppUpdate: InAppUpdate = {
  isNewerInStore: async curVersion => (await new SpInAppUpdates(false).checkNeedsUpdate({curVersion})).shouldUpdate === true,
  offer: ({title, message, agree, cancel}) =>
    new SpInAppUpdates(false).startUpdate(
      Platform.OS === 'ios'
        ? {forceUpgrade: false, title, message, buttonUpgradeText: agree, buttonCancelText: cancel}
        : {updateType: IAUUpdateKind.FLEXIBLE},
    ),
};
