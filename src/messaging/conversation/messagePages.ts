import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {createLocalMessageFromServerResponse, type MessageRecord} from './MessageRecord';

/** The newest page, or the one before the messages held. Whatever isn't a page or the end of them is no answer. */
export const fetchPage = async (peerID: number, held: readonly MessageRecord[]) => {
  const lowest = held.at(-1)?.messageID ?? 0;
  const highest = held[0]?.messageID ?? 0;
  const reply = await PrivateAPIAdapter.getMessagesNewRouteWithLoadMore(peerID, held.length, lowest, highest);
  // The latter where nobody has written yet.
  if (reply?.errorCode === 'NO_MORE_MESSAGES' || reply?.errorCode === 'NO_CONVERSATION_EXISTS') return {isAnswered: true, hasMore: false};
  const {messages, hasMore = false} = reply?.data ?? {};
  if (reply?.status !== 'OK' || !Array.isArray(messages)) return {isAnswered: false, hasMore: false};
  return {isAnswered: true, hasMore, messages: messages.map(createLocalMessageFromServerResponse)};
};
