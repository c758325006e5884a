import {runInAction} from 'mobx';
import {customKeyboardHeightInUnits, micKeyboardHeightInUnits} from '../../config/constants';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getTheme} from '../../ui/theme/Vt7Theme';

const rows = {sticker: customKeyboardHeightInUnits, voice: micKeyboardHeightInUnits};

/** Shows a panel in the keyboard's place. */
export const openChatPanel = (name: keyof typeof rows, conversationContainerKey: string) =>
  runInAction(() => {
    const keyboard = getKeyBoardStore();
    const container = getConversationContainerStore(conversationContainerKey);
    const height = rows[name] * getTheme().getAppUnits.unitY;
    keyboard.hideKeyboard();
    // Before the keyboard tells that it has gone: the chat then keeps the panel's room.
    keyboard.setIsCustomizedKeyboardOpen(true);
    keyboard.setCustomizedKeyboardHeight(height);
    keyboard.setKeyboardName(name);
    container.setBottomOffsetZoneInput(height);
    container.setConversationHeight(height);
  });
