import {act, render} from '@testing-library/react';
import {createLocalMessageFromServerResponse} from '../messaging/conversation/MessageRecord';
import {getUserInboxNewStore} from '../messaging/inbox/InboxNewStore';
import {TapShield} from '../shell/frame/TapShield';
import {getNavigationStore} from '../shell/navigation/Navigation';
import {connectApplication} from './connect';

const request = (userID: number) => {
  const message = createLocalMessageFromServerResponse({
    message_id: userID,
    conversation_id: userID,
    sender_id: userID,
    type: 'text',
    message: 'a',
  });
  return {conversation: {conversationID: userID, userID, created_on: userID}, messages: [message]} as const;
};

test('where the next request takes the place of one, taps within half a second reach nobody', () => {
  jest.useFakeTimers();
  connectApplication();
  getNavigationStore().setCurrentPage('inboxNew');
  getUserInboxNewStore().setInboxNewEntries([request(5), request(6)]);
  const {container} = render(<TapShield />);
  const isUpAfter = (time: number) => {
    act(() => void jest.advanceTimersByTime(time));
    return container.childElementCount > 0;
  };
  expect(isUpAfter(1000)).toBe(false);
  act(() => getUserInboxNewStore().setInboxNewEntries([request(5)]));
  expect([isUpAfter(0), isUpAfter(500), isUpAfter(200)]).toEqual([true, true, false]);
  jest.useRealTimers();
});
