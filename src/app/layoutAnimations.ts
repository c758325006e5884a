import {Platform, UIManager} from 'react-native';

/** Android 12 draws screens wrongly while changes of their layout are animated. */
export const turnOffBrokenLayoutAnimations = () => {
  if (Platform.OS === 'android' && Platform.Version === 31) UIManager.setLayoutAnimationEnabledExperimental?.(false);
};
