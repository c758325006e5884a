import {BackHandler} from 'react-native';

export type BackButton = {
  /** Returns the way to stop. The handler answers whether it dealt with the press. */
  listen: (onPress: () => boolean) => () => void;
  leaveApplication: () => void;
};

export const backButton: BackButton = {
  listen: onPress => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => subscription.remove();
  },
  leaveApplication: () => BackHandler.exitApp(),
};
