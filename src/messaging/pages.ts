import {getRateUsStore} from '../settings/rating/RateUsStore';
import {type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {type ConversationRouteParams, ConversationScreen} from './conversation/ConversationScreen';
import {InboxNew} from './inbox/InboxNew';
import {getUserInboxNewStore} from './inbox/InboxNewStore';
import {InboxSided} from './inbox/InboxSided';
import {getUserInboxSidedStore} from './inbox/InboxSidedStore';
import {Report} from './report/Report';

export type MessagingPages = {
  inboxSided: {screen?: string} | undefined;
  inboxNew: {screen?: string} | undefined;
  conversation: ConversationRouteParams;
  report: {userID: number; userUUID: string};
};

/** Whoever has just chatted may have something good to say. */
const askForRating = () => {
  void getRateUsStore().checkIfShouldShowRateUsPopup();
  return false;
};

export const messagingPages: PageTable<MessagingPages> = {
  inboxSided: {
    screen: () => InboxSided,
    edges: WHITE_EDGES,
    isPrivate: true,
    countUnread: () => getUserInboxSidedStore().inboxSidedUnreadCount,
  },
  inboxNew: {
    screen: () => InboxNew,
    edges: WHITE_EDGES,
    countUnread: () => getUserInboxNewStore().entriesCount,
    // An answer brings the next card. Whoever skips may go on skipping.
    getTarget: () => getUserInboxNewStore().entriesCount,
  },
  conversation: {screen: () => ConversationScreen, edges: WHITE_EDGES, isPrivate: true, onBack: askForRating},
  report: {screen: () => Report, edges: WHITE_EDGES},
};
