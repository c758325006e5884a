import {createDateEntry, type MessageRecord} from './MessageRecord';

/** Newest first. Where two have one id, the first given stays. */
export const mergeMessages = (...lists: (readonly MessageRecord[])[]): MessageRecord[] => {
  const byID = new Map<number, MessageRecord>();
  for (const message of lists.flat()) if (!byID.has(message.messageID)) byID.set(message.messageID, message);
  return [...byID.values()].sort((one, other) => other.messageID - one.messageID);
};

/** A row above the first message of each day but the oldest, whose day the head of the list shows. */
export const addDateRows = (newestFirst: readonly MessageRecord[]): MessageRecord[] => {
  const rows: MessageRecord[] = [];
  let dayStart = Number.POSITIVE_INFINITY;
  let latest = 0;
  for (const message of newestFirst) {
    const {createdOn, messageID} = message;
    if (createdOn > 0 && createdOn < dayStart) {
      if (latest > 0) rows.push(createDateEntry(messageID + 0.5, latest));
      dayStart = new Date(createdOn).setHours(0, 0, 0, 0);
      latest = createdOn;
    }
    rows.push(message);
  }
  return rows;
};
