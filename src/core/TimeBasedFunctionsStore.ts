import dayjs from 'dayjs';

/** A day keeps its clock time when the clocks change; the other two last three of their kind. */
const periods = {DAYS: [1, 'day'], HOURS: [3, 'hour'], MINUTES: [3, 'minute']} as const;

export class TimeBasedFunctionsModel {
  /** Says whether it is time to ask the server again, and if so moves the next time on. */
  checkIfShouldCallFunction(
    readNextTime: () => number | null | undefined,
    writeNextTime: (time: number) => void,
    period: keyof typeof periods,
  ): 'SHOULD_CALL_FROM_SERVER' | 'SHOULD_CALL_FROM_ASYNC' {
    const next = readNextTime();
    const now = Date.now();
    if (next && next >= now) return 'SHOULD_CALL_FROM_ASYNC';
    const [count, unit] = periods[period];
    writeNextTime(dayjs(now).add(count, unit).valueOf());
    return 'SHOULD_CALL_FROM_SERVER';
  }
}

let store: TimeBasedFunctionsModel | undefined;
export const getTimeBasedFunctionsStore = () => (store ??= new TimeBasedFunctionsModel());
