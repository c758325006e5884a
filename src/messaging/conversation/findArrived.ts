import {delay} from '../../core/delay';
import type {MessageList} from './MessageList';
import type {MessageRecord} from './MessageRecord';
import {fetchPage} from './messagePages';

/** The member waits for the news of the failure meanwhile. */
const LONGEST_LOOK = 5000;

/** A message that arrived is an own one like it that was not there before and that no other send has claimed. */
export const findArrived = async (list: MessageList, echo: MessageRecord, before: ReadonlySet<number>) => {
  const page = await Promise.race([fetchPage(list.peerID), delay(LONGEST_LOOK, 'FIND_ARRIVED_MESSAGE')]);
  if (typeof page === 'boolean') return {isAnswered: false};
  const claimed = new Set(list.messageEntries.filter(({echoID}) => echoID > 0).map(({messageID}) => messageID));
  const isAttachment = echo.type === 'picture' || echo.type === 'voice';
  const arrived = page.messages?.find(
    ({messageID, senderID, type, message}) =>
      senderID === echo.senderID &&
      type === echo.type &&
      (isAttachment || message === echo.message) &&
      !before.has(messageID) &&
      !claimed.has(messageID),
  );
  return {isAnswered: page.isAnswered, arrived};
};
