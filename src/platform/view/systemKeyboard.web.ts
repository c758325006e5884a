import {Keyboard, type KeyboardEvent} from 'react-native';
import type {SystemKeyboard} from './systemKeyboard';

/** A phone's browser leaves the page as it is and shows less of it. */
const getHeight = () => {
  const {height, scale} = window.visualViewport ?? {height: window.innerHeight, scale: 1};
  return Math.round(window.innerHeight - height * scale);
};

export const systemKeyboard: SystemKeyboard = {
  addListener: (name, listener) => {
    let before = getHeight();
    const onResize = () => {
      const height = getHeight();
      const isNews = height !== before;
      before = height;
      if (isNews && name === (height > 0 ? 'keyboardDidShow' : 'keyboardDidHide')) listener({endCoordinates: {height}} as KeyboardEvent);
    };
    window.visualViewport?.addEventListener('resize', onResize);
    return {remove: () => window.visualViewport?.removeEventListener('resize', onResize)} as ReturnType<SystemKeyboard['addListener']>;
  },
  dismiss: () => Keyboard.dismiss(),
  scheduleLayoutAnimation: () => {},
};
