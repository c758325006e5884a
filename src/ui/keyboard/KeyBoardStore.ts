import {makeAutoObservable} from 'mobx';
import {type KeyboardEvent, Platform} from 'react-native';
import {customKeyboardHeightInUnits} from '../../config/constants';
import {systemKeyboard} from '../../platform/view/systemKeyboard';
import {getTheme} from '../theme/Vt7Theme';
import {getConversationContainerStore} from './ConversationContainerStore';

export type KeyBoardName = '' | 'sticker' | 'voice';

/** How far the keyboard reaches into the page. iOS also counts the strip beneath the page, Android leaves its own bar out. */
const getCoveredHeight = ({endCoordinates}: KeyboardEvent) =>
  Math.max(endCoordinates.height - (Platform.OS === 'ios' ? getTheme().bottomInset : 0), 0);

/** Heights are in layout pixels. A panel is what a chat shows in the keyboard's place. */
export class KeyBoardModel {
  keyBoardheight = 0;
  customizedKeyboardHeight = customKeyboardHeightInUnits;
  isCustomizedKeyboardOpen = false;
  keyBoardName: KeyBoardName = '';
  /** What stands at the foot of a page is lifted by it, until the system says that the keyboard has gone. */
  keyBoardExtraBottom = 0;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
    // iOS tells beforehand: the page then moves along with the keyboard.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    systemKeyboard.addListener(`keyboard${when}Show`, event => this.moveAlong(event, getCoveredHeight(event)));
    systemKeyboard.addListener(`keyboard${when}Hide`, event => this.moveAlong(event, 0));
  }

  get isKeyboardOpen() {
    return this.keyBoardExtraBottom > 0;
  }

  setKeyboardHeight(height: number) {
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
    this.keyBoardheight = 0;
  }

  dismissKeyboard() {
    systemKeyboard.dismiss();
  }

  closeCustomKeyboard(conversationContainerKey: string) {
    const container = getConversationContainerStore(conversationContainerKey);
    container.setBottomOffsetZoneInput(0);
    container.setConversationHeight(0);
    this.hideKeyboard();
    this.setIsCustomizedKeyboardOpen(false);
  }

  onKeyboardOpenInConversation({e, conversationContainerKey}: {e: KeyboardEvent; conversationContainerKey: string}) {
    const container = getConversationContainerStore(conversationContainerKey);
    const height = getCoveredHeight(e);
    container.setBottomOffsetZoneInput(0);
    this.setIsCustomizedKeyboardOpen(false);
    container.setConversationHeight(height);
    this.setKeyboardHeight(height);
  }

  /** The keyboard also goes when a panel takes its place; the chat then keeps the panel's room. */
  onKeyboardCloseInConversation(conversationContainerKey: string) {
    this.hideKeyboard();
    if (!this.isCustomizedKeyboardOpen) this.closeCustomKeyboard(conversationContainerKey);
  }

  private moveAlong(event: KeyboardEvent, height: number) {
    systemKeyboard.scheduleLayoutAnimation(event);
    this.keyBoardExtraBottom = height;
  }
}

let store: KeyBoardModel | undefined;
export const getKeyBoardStore = () => (store ??= new KeyBoardModel());
