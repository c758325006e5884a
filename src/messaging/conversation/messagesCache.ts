import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {type KeptMessage, type MessageRecord, reviveMessage} from './MessageRecord';

const NEWEST = 20;

/** Keeps the newest messages, so that the conversation opens with them. What is still being sent isn't a message yet. */
export const saveMessagesToCache = ({peerID, messageEntries}: {peerID: number; messageEntries: readonly MessageRecord[]}) => {
  const newest = messageEntries.filter(({status}) => status !== 'loading').slice(0, NEWEST);
  if (newest.length > 0) MMKVStorageAdapter.cacheCallSetMessagesArray(peerID, newest);
  else MMKVStorageAdapter.cacheCallDeleteMessagesArray(peerID);
};

export const readMessagesFromCache = (peerID: number) => {
  const stored = MMKVStorageAdapter.cacheCallGetMessagesArray<KeptMessage>(peerID);
  if (!Array.isArray(stored)) return [];
  return stored.filter(({status}) => status !== 'error' && status !== 'loading').map(reviveMessage);
};
