import {makeAutoObservable} from 'mobx';
import {Keyboard, type KeyboardEvent} from 'react-native';
import {customKeyboardHeightInUnits} from '../../config/constants';
import {screenInsets} from '../../platform/device/screenInsets';
import {getTheme} from '../theme/Vt7Theme';
import {getConversationContainerStore} from './ConversationContainerStore';

export type KeyBoardName = '' | 'sticker' | 'voice';

const SCREEN_ROWS = 192;

/** How far the keyboard reaches into the rows that pages are laid out on. A browser has no keyboard to measure. */
const measureCoveredRows = () => {
  const keyboardTop = Keyboard.metrics?.()?.screenY;
  if (keyboardTop === undefined) return 0;
  return SCREEN_ROWS * getTheme().getAppUnits.unitY - (keyboardTop - screenInsets.getStatusBarHeight());
};

/** Heights are in layout pixels. A panel is what a chat shows in the keyboard's place. */
export class KeyBoardModel {
  keyBoardheight = 0;
  customizedKeyboardHeight = customKeyboardHeightInUnits;
  isCustomizedKeyboardOpen = false;
  keyBoardName: KeyBoardName = '';
  androidKeyBoardExtraBottom = 0;
  iosKeyBoardExtraBottom = getTheme().bottomInset;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isKeyboardOpen() {
    return this.keyBoardheight > 0;
  }

  setKeyboardHeight(height: number) {
    this.androidKeyBoardExtraBottom = measureCoveredRows();
    this.keyBoardheight = height;
    this.customizedKeyboardHeight = height;
  }

  setCustomizedKeyboardHeight(height: number) {
    this.customizedKeyboardHeight = height;
  }

  setIsCustomizedKeyboardOpen(isOpen: boolean) {
    this.isCustomizedKeyboardOpen = isOpen;
  }

  setKeyboardName(name: KeyBoardName) {
    this.keyBoardName = name;
  }

  hideKeyboard() {
    this.resetHeight();
    this.dismissKeyboard();
  }

  resetHeight() {
    this.androidKeyBoardExtraBottom = 0;
    this.keyBoardheight = 0;
  }

  dismissKeyboard() {
    Keyboard.dismiss();
  }

  closeCustomKeyboard(conversationContainerKey: string) {
    const container = getConversationContainerStore(conversationContainerKey);
    container.setBottomOffsetZoneInput(0);
    container.setBottomOffsetTextInput(0);
    container.setConversationHeight(0);
    this.hideKeyboard();
    this.setIsCustomizedKeyboardOpen(false);
  }

  onKeyboardOpenInConversation({e, conversationContainerKey}: {e: KeyboardEvent; conversationContainerKey: string}) {
    const container = getConversationContainerStore(conversationContainerKey);
    const height = e.endCoordinates.height - getTheme().bottomInset;
    container.setBottomOffsetZoneInput(0);
    this.setIsCustomizedKeyboardOpen(false);
    container.setConversationHeight(height);
    this.setKeyboardHeight(height);
    container.setBottomOffsetTextInput(height);
  }

  /** The keyboard also goes when a panel takes its place; the chat then keeps the panel's room. */
  onKeyboardCloseInConversation(conversationContainerKey: string) {
    this.hideKeyboard();
    if (!this.isCustomizedKeyboardOpen) this.closeCustomKeyboard(conversationContainerKey);
  }
}

let store: KeyBoardModel | undefined;
export const getKeyBoardStore = () => (store ??= new KeyBoardModel());
