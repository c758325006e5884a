import {type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {type ConversationRouteParams, ConversationScreen} from './conversation/ConversationScreen';
import {InboxNew} from './inbox/InboxNew';
import {InboxSided} from './inbox/InboxSided';
import {Report} from './report/Report';

export type MessagingPages = {
  inboxSided: {screen?: string} | undefined;
  inboxNew: {screen?: string} | undefined;
  conversation: ConversationRouteParams;
  report: {userID: number; userUUID: string};
};

export const messagingPages: PageTable<MessagingPages> = {
  inboxSided: {screen: () => InboxSided, edges: WHITE_EDGES, isPrivate: true},
  inboxNew: {screen: () => InboxNew, edges: WHITE_EDGES},
  conversation: {screen: () => ConversationScreen, edges: WHITE_EDGES, isPrivate: true},
  report: {screen: () => Report, edges: WHITE_EDGES},
};
