import type {MatchmakerMessage} from './MatchmakerMessage';

export const orderByTime = (messages: readonly MatchmakerMessage[]) => [...messages].sort((one, other) => other.createdOn - one.createdOn);

/** By the server's ids. What has none, because it isn't sent, stands where it was written. */
export const orderByID = (messages: readonly MatchmakerMessage[]) => {
  const isSent = ({status}: MatchmakerMessage) => status === 'success';
  const ordered = messages.filter(isSent).sort((one, other) => other.messageID - one.messageID);
  for (const unsent of orderByTime(messages.filter(each => !isSent(each))).reverse()) {
    const before = ordered.findIndex(({createdOn}) => createdOn <= unsent.createdOn);
    ordered.splice(before < 0 ? ordered.length : before, 0, unsent);
  }
  return ordered;
};
