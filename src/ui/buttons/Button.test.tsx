import {fireEvent, render, screen} from '@testing-library/react';
import {Button, type ButtonProps} from './Button';

const enabled = {isEnabled: true};

test.each<[string, ButtonProps, number]>([
  ['enabled', {type: 'PRIMARY', ...enabled}, 1],
  ['without isEnabled', {type: 'PRIMARY'}, 0],
  ['loading', {type: 'PRIMARY', ...enabled, isLoading: true}, 0],
  ['second action, loading', {type: 'SECONDARY', ...enabled, isLoading: true}, 0],
  ['chip, not enabled', {type: 'SELECT'}, 0],
  ['filter row', {type: 'ADVANCED_SELECT'}, 1],
  ['filter row, disabled', {type: 'ADVANCED_SELECT', ADVANCED_SELECT: {state: 'DISABLED'}}, 0],
  ['premium row', {type: 'PREMIUM'}, 1],
  ['Facebook, loading', {type: 'SOCIAL_MEDIA', ...enabled, isLoading: true}, 1],
])('%s', (_case, props, presses) => {
  const onPress = jest.fn();
  render(<Button {...props} text="Go on" onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', {name: /Go on/}));
  expect(onPress).toHaveBeenCalledTimes(presses);
  if (presses) expect(onPress).toHaveBeenCalledWith();
});
