import {makeAutoObservable, observableRef} from 'mobx';
import {conversationTextInputHeight} from '../../config/constants';
import {delay} from '../../core/delay';
import {getKeyBoardStore} from './KeyBoardStore';

type MessageListView = {scrollToOffset: (target: {offset: number; animated: boolean}) => void};

/** The lower edge of one chat page. Offsets are in layout pixels, the input bar's height in rows. */
export class ConversationContainerStore {
  flatlistReference: MessageListView | null | undefined = undefined;
  textInputConversationHeight = conversationTextInputHeight;
  bottomOffsetZoneInput = 0;
  conversationHeight = 0;

  constructor() {
    makeAutoObservable(this, {flatlistReference: observableRef}, {autoBind: true});
  }

  /** How far the input bar is lifted. */
  get keyboardOffset() {
    const keyboard = getKeyBoardStore();
    return keyboard.isCustomizedKeyboardOpen ? this.bottomOffsetZoneInput : keyboard.keyBoardExtraBottom;
  }

  setTextInputConversationHeight(rows: number) {
    this.textInputConversationHeight = rows;
  }

  setConversationHeight(height: number) {
    this.conversationHeight = height;
    void this.scrollToBottom();
  }

  setBottomOffsetZoneInput(offset: number) {
    this.bottomOffsetZoneInput = offset;
  }

  setFlatlistReference(list: MessageListView | null | undefined) {
    this.flatlistReference = list;
  }

  /** The list is upside down: its start is the newest message. */
  async scrollToBottom(wait = 100) {
    const list = this.flatlistReference;
    await delay(wait, 'SCROLL_TO_BOTTOM_DELAY');
    list?.scrollToOffset({offset: 0, animated: true});
  }

  closeKeyboardOnPopup() {
    this.setConversationHeight(0);
    this.setBottomOffsetZoneInput(0);
    getKeyBoardStore().setIsCustomizedKeyboardOpen(false);
  }

  async resetKeyboardPropertiesOnEnter() {
    this.setConversationHeight(0);
    getKeyBoardStore().resetHeight();
  }
}

const stores = new Map<string, ConversationContainerStore>();

export const getConversationContainerStore = (key: string) => {
  const store = stores.get(key) ?? new ConversationContainerStore();
  stores.set(key, store);
  return store;
};
