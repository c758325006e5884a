import type {MessageRecord} from './MessageRecord';

/** Newest first. Where two have one id, the first given stays. */
export const mergeMessages = (...lists: (readonly MessageRecord[])[]): MessageRecord[] => {
  const byID = new Map<number, MessageRecord>();
  for (const message of lists.flat()) if (!byID.has(message.messageID)) byID.set(message.messageID, message);
  return [...byID.values()].sort((one, other) => other.messageID - one.messageID);
};
