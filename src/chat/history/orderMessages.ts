import type {ChatMessage} from '../message/ChatMessage';

/** Neither on its way nor failed. */
export const isOnServer = ({status}: ChatMessage) => status !== 'loading' && status !== 'error';

const hasServerID = (message: ChatMessage) => isOnServer(message) && message.messageID > 0;

/**
 * Newest first, by the server's ids: clocks differ. What has none, because it isn't sent, stands where it was written.
 * Where two have one id, the first given stays.
 */
export const orderMessages = <M extends ChatMessage>(messages: readonly M[]) => {
  const byID = new Map<number, M>();
  for (const message of messages) if (!byID.has(message.messageID)) byID.set(message.messageID, message);
  const ordered: M[] = [];
  const unsent: M[] = [];
  for (const message of byID.values()) (hasServerID(message) ? ordered : unsent).push(message);
  ordered.sort((one, other) => other.messageID - one.messageID);
  for (const message of unsent.sort((one, other) => one.createdOn - other.createdOn)) {
    const older = ordered.findIndex(({createdOn}) => createdOn <= message.createdOn);
    ordered.splice(older < 0 ? ordered.length : older, 0, message);
  }
  return ordered;
};
