import {type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {unbuilt} from '../shell/navigation/UnbuiltPage';
import {type ConversationRouteParams, ConversationScreen} from './conversation/ConversationScreen';
import {InboxSided} from './inbox/InboxSided';

export type MessagingPages = {
  inboxSided: {screen?: string} | undefined;
  inboxNew: {screen?: string} | undefined;
  conversation: ConversationRouteParams;
  report: {userID: number; userUUID: string};
};

const inbox = unbuilt({page: 'inbox', title: 'INBOX', leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false});

export const messagingPages: PageTable<MessagingPages> = {
  inboxSided: {screen: () => InboxSided, edges: WHITE_EDGES, isPrivate: true},
  // TODO(messaging): the requests
  inboxNew: {screen: inbox, edges: WHITE_EDGES},
  conversation: {screen: () => ConversationScreen, edges: WHITE_EDGES, isPrivate: true},
  // TODO(messaging): the report
  report: {screen: unbuilt({page: 'report', title: 'REPORT_A_PROBLEM'}), edges: WHITE_EDGES},
};
