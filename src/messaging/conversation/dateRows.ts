import {createDateEntry, type MessageRecord} from './MessageRecord';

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
