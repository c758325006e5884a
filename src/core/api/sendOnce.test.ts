import {session} from '../session';
import {sendOnce} from './sendOnce';

const SLOW = 60_000;
type Try = {answer?: string; lasts?: number; look?: {isAnswered: boolean; arrived?: string}; leaves?: boolean};
const missing = {isAnswered: true};

test.each<[string, Try[], object]>([
  ['answered at once', [{answer: 'sent'}], {answer: 'sent'}],
  ['there though the answer was lost', [{look: {isAnswered: true, arrived: 'there'}}], {arrived: 'there'}],
  ['sent again as the server lacks it', [{look: missing}, {answer: 'sent'}], {answer: 'sent'}],
  ['given up after three tries', [{look: missing}, {look: missing}, {look: missing}], {}],
  ['not sent again while nobody knows', [{look: {isAnswered: false}}], {}],
  ['not sent again when it may still be on its way', [{lasts: SLOW, look: missing}], {}],
  ['not sent in the name of the next member', [{look: missing, leaves: true}], {}],
])('a message is %s', async (_case, tries, result) => {
  jest.useFakeTimers();
  let count = 0;
  const send = async () => {
    const {answer, lasts = 0} = tries[count++] ?? {};
    jest.setSystemTime(Date.now() + lasts);
    return answer;
  };
  const look = async () => {
    const {look: found = missing, leaves} = tries[count - 1] ?? {};
    if (leaves) session.end();
    return found;
  };
  const sending = sendOnce(send, look);
  await jest.advanceTimersByTimeAsync(5000);
  expect([await sending, count]).toEqual([result, tries.length]);
  jest.useRealTimers();
});
