import {ActivityAction, startActivityAsync} from 'expo-intent-launcher';
import {Alert, Linking, Platform} from 'react-native';

export type SystemSettings = {
  openApplicationPage: () => Promise<void>;
  openLocationServices: () => Promise<void>;
  openDateAndTime: () => Promise<void>;
  /** A question in the system's own look. Resolves to whether the member agreed. */
  ask: (question: {title: string; message: string; cancel: string; agree: string}) => Promise<boolean>;
};

export const systemSettings: SystemSettings = {
  openApplicationPage: () => Linking.openSettings(),
  openLocationServices: async () => {
    await Linking.openURL('App-Prefs:LOCATION_SERVICES:');
  },
  openDateAndTime: async () => {
    if (Platform.OS === 'ios') await Linking.openURL('App-Prefs:root=General&path=DATE_AND_TIME');
    else await startActivityAsync(ActivityAction.DATE_SETTINGS);
  },
  ask: ({title, message, cancel, agree}) =>
    new Promise(resolve =>
      Alert.alert(
        title,
        message,
        [
          {text: cancel, onPress: () => resolve(false)},
          {text: agree, onPress: () => resolve(true)},
        ],
        {onDismiss: () => resolve(false)},
      ),
    ),
};
