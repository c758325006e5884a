import type {KeyboardEvent} from 'react-native';
import {getKeyBoardStore} from './KeyBoardStore';

/** What keeps the form above the keyboard. */
export const rememberKeyboard = (event?: KeyboardEvent) => getKeyBoardStore().setKeyboardHeight(event?.endCoordinates?.height ?? 0);
