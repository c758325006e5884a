import {StatusBar} from 'react-native';

/** The system picks the colour for its own theme, which can be the colour of the member's ground. A browser has no such bar. */
export const setStatusBarText = (colour: 'light' | 'dark') => StatusBar.setBarStyle(`${colour}-content`);
