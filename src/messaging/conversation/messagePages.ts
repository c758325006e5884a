import {getAttachment} from '../../chat/message/getAttachment';
import type {ServerMessage} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {checkAttachmentDownloaded} from '../../core/localFiles';
import {createLocalMessageFromServerResponse, type MessageRecord} from './MessageRecord';
import {getVoiceDuration} from './messageBodies';

const toRecord = async (message: ServerMessage) => {
  const record = createLocalMessageFromServerResponse(message);
  if (record.type !== 'picture' && record.type !== 'voice') return record;
  const isHere = await checkAttachmentDownloaded(getAttachment(record.message)).catch(() => false);
  return record.with({
    isDownloaded: isHere ? 1 : 0,
    voiceDuration: record.type === 'voice' ? getVoiceDuration(record.message) : 0,
  });
};

/** The newest page, or the one before the messages held. Whatever isn't a page or the end of them is no answer. */
export const fetchPage = async (peerID: number, held: readonly MessageRecord[]) => {
  const lowest = held.at(-1)?.messageID ?? 0;
  const highest = held[0]?.messageID ?? 0;
  const reply = await PrivateAPIAdapter.getMessagesNewRouteWithLoadMore(peerID, held.length, lowest, highest);
  if (reply?.errorCode === 'NO_MORE_MESSAGES') return {isAnswered: true, hasMore: false};
  const {messages, hasMore = false} = reply?.data ?? {};
  if (reply?.status !== 'OK' || !Array.isArray(messages)) return {isAnswered: false, hasMore: false};
  return {isAnswered: true, hasMore, messages: await Promise.all(messages.map(toRecord))};
};
