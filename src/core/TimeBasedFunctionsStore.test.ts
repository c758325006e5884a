import {getTimeBasedFunctionsStore} from './TimeBasedFunctionsStore';

const at = (time: string) => new Date(`2026-01-01T${time}`).getTime();

test.each([
  ['HOURS', null, '10:00', '13:00'],
  ['HOURS', '13:00', '12:59', undefined],
  ['HOURS', '13:00', '13:00', undefined],
  ['HOURS', '13:00', '13:01', '16:01'],
  ['MINUTES', null, '10:00', '10:03'],
] as const)('%s: next at %s, now %s', (period, next, now, written) => {
  jest.spyOn(Date, 'now').mockReturnValue(at(now));
  const write = jest.fn();
  const decision = getTimeBasedFunctionsStore().checkIfShouldCallFunction(() => next && at(next), write, period);
  expect(decision).toBe(written ? 'SHOULD_CALL_FROM_SERVER' : 'SHOULD_CALL_FROM_ASYNC');
  expect(write.mock.calls).toEqual(written ? [[at(written)]] : []);
});
