import {act, fireEvent, render, screen} from '@testing-library/react';
import {NotificationAlertBanner} from './NotificationAlertBanner';
import {getNotificationAlertStore} from './NotificationAlertStore';

test('a banner takes no tap before it can have been noticed', () => {
  jest.useFakeTimers();
  render(<NotificationAlertBanner />);
  const onTapped = jest.fn();
  const show = (message: string) =>
    act(() =>
      getNotificationAlertStore().showAlert({
        title: '',
        message,
        titleNumberOfLines: 1,
        messageNumberOfLines: 5,
        alertType: 'success',
        avatar: '',
        onTapped: () => onTapped(message),
      }),
    );
  const tapAfter = (time: number) => {
    act(() => void jest.advanceTimersByTime(time));
    fireEvent.click(screen.getByRole('button'));
  };
  show('first');
  tapAfter(300);
  show('second');
  tapAfter(500);
  expect(onTapped).not.toHaveBeenCalled();
  tapAfter(200);
  expect(onTapped.mock.calls).toEqual([['second']]);
  jest.useRealTimers();
});
