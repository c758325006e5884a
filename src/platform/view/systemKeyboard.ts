import {Keyboard} from 'react-native';

export type SystemKeyboard = Pick<typeof Keyboard, 'addListener' | 'dismiss' | 'scheduleLayoutAnimation'>;

export const systemKeyboard: SystemKeyboard = Keyboard;
