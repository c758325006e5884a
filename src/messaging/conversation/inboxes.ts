import {getUserInboxNewStore} from '../inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../inbox/InboxSidedStore';
import type {MessageRecord} from './MessageRecord';

/** What conversations have to tell the two inboxes. */
export const inboxes = {
  removeRequest: (peerID: number) => void getUserInboxNewStore().removeInboxNewEntry(peerID, true),

  showSentMessage: (message: MessageRecord, peerUUID: string) => {
    const inbox = getUserInboxSidedStore();
    if (inbox.conversationExists(message.conversationID)) inbox.updateConvLastMessage(message.conversationID, message, 1);
    else inbox.newMessageAdded(message, 1, true, peerUUID);
  },

  refresh: () => void getUserInboxSidedStore().updateConversations(),

  /** Also one that was deleted and in which only the peer has written since. */
  showsChat: (peerID: number) => getUserInboxSidedStore().peersShown.has(peerID),

  markSeen: (peerID: number) => void getUserInboxSidedStore().updateConversationIsSeen(peerID),

  deleteConversation: async (peerID: number) => {
    await getUserInboxNewStore().removeInboxNewEntry(peerID, false);
    await getUserInboxSidedStore().removeEntryByUserID(peerID, false);
  },
};
