import {getConversationContainerStore} from './ConversationContainerStore';
import {getKeyBoardStore} from './KeyBoardStore';

const chat = 'peer';
const read = () => {
  const {conversationHeight, keyboardOffset} = getConversationContainerStore(chat);
  return [getKeyBoardStore().keyBoardheight, conversationHeight, keyboardOffset];
};

test('a panel keeps its room when the keyboard makes way for it', () => {
  const keyboard = getKeyBoardStore();
  const container = getConversationContainerStore(chat);
  const shown = {endCoordinates: {height: 300}} as never;
  keyboard.onKeyboardOpenInConversation({e: shown, conversationContainerKey: chat});
  expect(read()).toEqual([300, 300, 0]);

  keyboard.setIsCustomizedKeyboardOpen(true);
  container.setBottomOffsetZoneInput(200);
  container.setConversationHeight(200);
  keyboard.onKeyboardCloseInConversation(chat);
  expect(read()).toEqual([0, 200, 200]);

  keyboard.closeCustomKeyboard(chat);
  expect(read()).toEqual([0, 0, 0]);
});
