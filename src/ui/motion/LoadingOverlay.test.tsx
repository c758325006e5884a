import {act, render} from '@testing-library/react';
import {LoadingOverlay} from './LoadingOverlay';

jest.mock('./LottiePlayer', () => ({
  LottiePlayer: ({containerStyle}: {containerStyle: {bottom: number}}) => <p>{containerStyle.bottom}</p>,
}));

test.each([
  ['what can be read', true, ''],
  ['nothing', false, '0'],
])('over %s, a slow server keeps the tabs for three seconds only', (_case, isOverContent, later) => {
  jest.useFakeTimers();
  const {container} = render(<LoadingOverlay show isOverContent={isOverContent} />);
  expect(Number(container.textContent)).toBeLessThan(0);
  act(() => jest.advanceTimersByTime(3000));
  expect(container.textContent).toBe(later);
  jest.useRealTimers();
});
