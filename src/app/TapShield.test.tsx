import {act, createEvent, fireEvent, render} from '@testing-library/react';
import {createLocalMessageFromServerResponse} from '../messaging/conversation/MessageRecord';
import {getUserInboxNewStore} from '../messaging/inbox/InboxNewStore';
import {TapShield} from '../shell/frame/TapShield';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {askYesOrNo} from '../shell/popups/notices';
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

const findRoot = () => document.querySelector('body > div > div');
const findShield = () => document.querySelector<HTMLElement>('body > div > div > div');

const renderShield = () => {
  render(<TapShield />);
  return (time: number) => {
    act(() => void jest.advanceTimersByTime(time));
    return findShield() !== null;
  };
};

const tap = (element: Element | null, place = 50) => {
  for (const event of [createEvent.mouseDown(element ?? document.body, {buttons: 1}), createEvent.mouseUp(element ?? document.body)]) {
    Object.defineProperties(event, {pageX: {value: place}, pageY: {value: place}});
    fireEvent(element ?? document.body, event);
  }
};

beforeEach(() => {
  jest.useFakeTimers();
  connectApplication();
});
afterEach(() => jest.useRealTimers());

test('where the next request takes the place of one, taps within half a second reach nobody, unless the member skips', () => {
  getNavigationStore().setCurrentPage('inboxNew');
  getUserInboxNewStore().setInboxNewEntries([request(5), request(6), request(7)]);
  const isUpAfter = renderShield();
  expect(isUpAfter(1000)).toBe(false);
  act(() => getUserInboxNewStore().setInboxNewEntries([request(5), request(6)]));
  expect([isUpAfter(0), isUpAfter(500), isUpAfter(200)]).toEqual([true, true, false]);
  act(() => getUserInboxNewStore().setCurrentEntryIndex(1));
  expect(isUpAfter(0)).toBe(false);
});

test('a page that a tap has opened is deaf at that place, until the taps end or the finger moves', () => {
  const isUpAfter = renderShield();
  expect(isUpAfter(1000)).toBe(false);
  tap(findRoot());
  act(() => getNavigationStore().setCurrentPage('setting'));
  expect(findShield()?.style).toMatchObject({left: '10px', top: '10px', width: '80px', height: '80px'});
  const taps = [200, 200, 200].map(time => {
    const isUp = isUpAfter(time);
    tap(findShield());
    return isUp;
  });
  expect([...taps, isUpAfter(300)]).toEqual([true, true, true, false]);

  tap(findRoot());
  act(() => getNavigationStore().setCurrentPage('conditions'));
  expect(isUpAfter(0)).toBe(true);
  tap(findRoot(), 200);
  expect(isUpAfter(0)).toBe(false);
});

test('a question that costs something hears nobody who taps on every half second, but soon whoever taps elsewhere', () => {
  const isUpAfter = renderShield();
  expect(isUpAfter(1000)).toBe(false);
  tap(findRoot());
  act(() => askYesOrNo({title: 'POP_UP_HIDE_ACCOUNT_MESSAGE', image: 'HALVIRA', kind: 'LONG', onYes: () => {}}));
  const taps = [500, 500, 500].map(time => {
    const isUp = isUpAfter(time);
    tap(findShield());
    return isUp;
  });
  expect(taps).toEqual([true, true, true]);
  expect(isUpAfter(500)).toBe(true);
  tap(findShield(), 200);
  expect(isUpAfter(400)).toBe(false);
});
