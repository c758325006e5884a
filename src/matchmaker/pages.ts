import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {unbuilt} from '../shell/navigation/UnbuiltPage';

export type MatchmakerPages = {
  halvirasServices: {screen?: string} | undefined;
  halvirasServicesHireMe: NoParams;
  halvirasInbox: {screen?: string} | undefined;
  halviras101C: {halviraUUID: string};
  halviras101M: {halviraUUID: string};
  halviras102: {halviraUUID: string; peerUUID: string; peerID: number};
};

const homeHeader = {leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false} as const;

export const matchmakerPages: PageTable<MatchmakerPages> = {
  // TODO(matchmaker): the services
  halvirasServices: {screen: unbuilt({...homeHeader, page: 'halvirasServices', title: 'HALVIRAS_SERVICES'})},
  // TODO(matchmaker): the page for matchmakers
  halvirasServicesHireMe: {screen: unbuilt({page: 'halvirasServices', title: 'HALVIRAS_TITLE'})},
  // TODO(matchmaker): the matchmakers' inbox
  halvirasInbox: {screen: unbuilt({...homeHeader, page: 'inbox', title: 'INBOX'}), edges: WHITE_EDGES, isPrivate: true},
  // TODO(matchmaker): the member's conversation
  halviras101C: {screen: unbuilt({page: 'halviras101C', title: 'HALVIRAS_INBOX'}), edges: WHITE_EDGES, isPrivate: true},
  // TODO(matchmaker): the conversation with proposals
  halviras101M: {screen: unbuilt({page: 'halviras101M', title: 'HALVIRAS_INBOX'}), edges: WHITE_EDGES, isPrivate: true},
  // TODO(matchmaker): the conversation of three
  halviras102: {screen: unbuilt({page: 'halviras102', title: 'HALVIRAS_INBOX'}), edges: WHITE_EDGES, isPrivate: true},
};
