import type {MessageRecord} from './MessageRecord';

/** What conversations have to tell the two inboxes. */
export const inboxes = {
  // TODO(messaging): removeInboxNewEntry of the InboxNewStore, only on this phone
  removeRequest: (_peerID: number) => {},

  // TODO(messaging): after an answer of the server: newMessageAdded or updateConvLastMessage of the InboxSidedStore, setFirstInboxSidedLoaded
  showSentMessage: (_message: MessageRecord, _peerUUID: string) => {},

  // TODO(messaging): updateConversations of the InboxSidedStore
  refresh: () => {},

  // TODO(messaging): updateConversationIsSeen of the InboxSidedStore
  markSeen: (_peerID: number) => {},

  // TODO(messaging): removeInboxNewEntry of the InboxNewStore and removeEntryByUserID of the InboxSidedStore, also on the server
  deleteConversation: async (_peerID: number) => {},
};
