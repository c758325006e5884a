import {act, render, screen} from '@testing-library/react';
import {makeAutoObservable, observableShallow} from 'mobx';
import {renderDateTexts} from '../../i18n/time/dateTexts';
import type {ChatLook, ChatMessage} from '../message/ChatMessage';
import {MessageSideSwitch} from '../message/MessageSideSwitch';
import {ChatMessageList} from './ChatMessageList';

const create = (messageID: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  messageID,
  echoID: 0,
  type: 'text',
  message: `Text ${messageID}`,
  status: 'success',
  isSeen: 0,
  isDownloaded: 0,
  voiceDuration: 0,
  createdOn: messageID,
  createdOnText: renderDateTexts(messageID),
  ...more,
});

class Chat {
  messages = [5, 4, 3, 2, 1].map(id => create(id));
  constructor() {
    makeAutoObservable(this, {messages: observableShallow}, {autoBind: true});
  }
  replace(index: number, message: ChatMessage) {
    this.messages[index] = message;
  }
  add(message: ChatMessage) {
    this.messages.unshift(message);
  }
}

const drawn: number[] = [];
const size = {long: {lines: 10}, short: {lines: 2}, media: 90, player: 66, line: 45, undownloaded: 41};
const look = {
  sizes: {received: size, sent: size},
  getSide: ({messageID}) => {
    drawn.push(messageID);
    return 'received';
  },
  getColors: () => ({fill: 'WHITE', text: 'NAVY', time: 'NAVY'}),
} as Partial<ChatLook> as ChatLook;

/** The sender shows on the newest of a run, as in a chat of three. */
const renderRow = (message: ChatMessage, newer?: ChatMessage) => (
  <MessageSideSwitch look={look} message={message} isSenderShown={newer?.status !== message.status} />
);

test('a changed or new message draws its own row again, and a neighbour only where that changes it', () => {
  const chat = new Chat();
  render(
    <ChatMessageList
      conversationContainerKey="test"
      messages={chat.messages}
      renderRow={renderRow}
      standsAt="top"
      keyboardShouldPersistTaps="handled"
    />,
  );
  const watch = (change: () => void) => {
    drawn.length = 0;
    act(change);
    return [...drawn];
  };
  expect(watch(() => chat.replace(2, create(3, {isSeen: 1})))).toEqual([3]);
  expect(watch(() => chat.add(create(6, {message: 'The newest'})))).toEqual([6, 5]);
  expect(watch(() => chat.add(create(7, {status: 'loading'})))).toEqual([7]);
  expect(screen.getByText('The newest')).toBeTruthy();
});

test.each(['constructor', 'toString'])('a message of the type "%s" draws nothing, and the others stay', type => {
  render(
    <>
      {renderRow(create(2, {type}))}
      {renderRow(create(1))}
    </>,
  );
  expect(document.body.textContent).toMatch(/^Text 1/);
});
