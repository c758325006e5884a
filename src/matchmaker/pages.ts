import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {getOpenConversation} from './conversation/MatchmakerConversation';
import {Halviras101CScreen, Halviras101MScreen, Halviras102Screen} from './conversation/MatchmakerConversationScreen';
import {HalvirasInbox} from './inbox/HalvirasInbox';
import {getUserHalvirasInboxStore} from './inbox/HalvirasInboxStore';
import {MatchmakerServicesTab} from './services/MatchmakerServicesTab';
import {WorkWithUsScreen} from './services/WorkWithUsScreen';

export type MatchmakerPages = {
  halvirasServices: {screen?: string} | undefined;
  halvirasServicesHireMe: NoParams;
  halvirasInbox: {screen?: string} | undefined;
  /** Nobody's id until the service has assigned a matchmaker. */
  halviras101C: {halviraUUID: string};
  halviras101M: {halviraUUID: string};
  halviras102: {halviraUUID: string; peerUUID: string; peerID: number};
};

/** The next question or proposal comes with the same buttons. */
const countOpenQuestions = () => getOpenConversation()?.messages.filter(({type, response}) => type === 'automated' && response < 0).length;

const conversation = {edges: WHITE_EDGES, isPrivate: true, getTarget: countOpenQuestions} as const;

export const matchmakerPages: PageTable<MatchmakerPages> = {
  halvirasServices: {screen: () => MatchmakerServicesTab},
  halvirasServicesHireMe: {screen: () => WorkWithUsScreen},
  halvirasInbox: {
    screen: () => HalvirasInbox,
    edges: WHITE_EDGES,
    isPrivate: true,
    countUnread: () => getUserHalvirasInboxStore().inboxUnreadCount,
  },
  halviras101C: {...conversation, screen: () => Halviras101CScreen},
  halviras101M: {...conversation, screen: () => Halviras101MScreen},
  halviras102: {...conversation, screen: () => Halviras102Screen},
};
